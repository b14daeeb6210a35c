import { nonEmpty, pipe, regex, string } from 'valibot';

/** The rules of a code that came by SMS; the codes are numbered. */
export const smsCode = (digits: number, smsNumber: string | number) =>
  pipe(
    string(),
    nonEmpty(`Błędny kod aktywacyjny. Czy na pewno podajesz kod nr. ${smsNumber}?`),
    regex(new RegExp(`^[0-9]{${digits}}$`), `Kod SMS musi zawierać dokładnie ${digits} znaków.`),
  );
