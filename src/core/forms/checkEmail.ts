import { email, is, pipe, string } from 'valibot';

const EmailAddress = pipe(string(), email());

/** Whether a text has the form of an e-mail address. */
export const checkEmail = (text: string): boolean => is(EmailAddress, text);
