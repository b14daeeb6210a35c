import * as v from 'valibot';

/** The service's own rules for what people enter; the messages reach them as they stand. */
export const password = v.pipe(
  v.string('Proszę podać hasło'),
  v.minLength(6, 'Hasło musi mieć minimum 6 znaków.'),
  v.maxLength(64, 'Hasło może mieć maksymalnie 64 znaki'),
);

export const email = v.pipe(v.string(), v.trim(), v.email('Niepoprawny adres e-mail'));

export const firstName = v.pipe(
  v.string(),
  v.trim(),
  v.nonEmpty('Proszę podać imię'),
  v.maxLength(64),
);

/** Sent with every sign-in; a phone without permission for push messages sends null. */
export const device = {
  firebaseId: v.nullish(v.string(), null),
  deviceId: v.nullish(v.string(), ''),
};
