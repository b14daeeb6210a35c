import { maxLength, minLength, nonEmpty, pipe, regex, string, trim } from 'valibot';
import { checkEmail } from '@/core/forms/checkEmail';
import { emailRules, patterns } from '@/core/forms/rules';

/** The rules of the account forms' fields, in checking order. */
export const validators = {
  login: pipe(
    string(),
    nonEmpty('Proszę podać login lub adres e-mail'),
    minLength(3, 'Login musi zawierać minimum 3 znaki'), // as the settings take it
    maxLength(64, ({ input, requirement }) =>
      checkEmail(input)
        ? `Adres e-mail może zawierać maksmylanie ${requirement} znaki`
        : `Login może zawierać maksmylanie ${requirement} znaki`,
    ),
  ),
  password: pipe(
    string(),
    nonEmpty('Proszę podać hasło'),
    minLength(6, 'Niepoprawna długość hasła'),
    maxLength(64, 'Niepoprawna długość hasła'),
  ),
  name: pipe(
    string(),
    trim(),
    nonEmpty('Proszę podać imię'),
    minLength(2, ({ requirement }) => `Długość imienia musi wynosić minimum ${requirement} znaki`),
    maxLength(
      64,
      ({ requirement }) => `Maksymalna dopuszczalna długość imienia to ${requirement} znaki`,
    ),
    regex(patterns.firstName, 'Imię zawiera niedozwolone znaki'),
  ),
  email: emailRules,
};
