import * as v from 'valibot';

/** `missing` says which password is asked for. */
export const passwordRules = (missing: string) =>
  v.pipe(
    v.string(),
    v.nonEmpty(missing),
    v.minLength(6, 'Hasło musi mieć minimum 6 znaków.'),
    v.maxLength(64, 'Hasło może mieć maksymalnie 64 znaki'),
  );
