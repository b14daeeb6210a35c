/** What both sides read of an invitation. */
export const invitationText =
  'Po zaakceptowaniu zaproszenia Twoje konto zostanie powiązane z kontem partnera. Uzyskasz dostęp do generowania wspólnej listy zakupowej oraz podglądu diety partnera.';
