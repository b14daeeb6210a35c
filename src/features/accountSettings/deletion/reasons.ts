/** Why people leave, as the service knows it and as they read it. */
export const reasons = [
  { value: 'another-account', label: 'Mam już inne konto' },
  { value: 'unsatisfactory-app', label: 'Aplikacja nie spełniła moich oczekiwań' },
  { value: 'unsatisfactory-service', label: 'Usługa nie spełniła moich oczekiwań' },
  { value: 'too-many-mails', label: 'Dostaję zbyt wiele wiadomości e-mail' },
  { value: 'dont-want-to-say', label: 'Nie chcę podawać' },
];
