/*
 * Checks the field rules without any screen, one row per field, input and expected message;
 * undefined means the input is valid. The code rule depends on a length and a number, so it is
 * built here for 6 digits and SMS 3.
 */
import { safeParse } from 'valibot';
import { smsCode } from './smsCode';
import { validators } from './validators';

const rules = { ...validators, sms: smsCode(6, 3) };

// Rows sit at the edges: 2 and 3 characters for a login, 5 and 6 for a password. The long address
// has 60 + 12 = 72 characters and gets the e-mail wording, while 65 plain letters get the login
// wording.
test.each<[keyof typeof rules, string, string | undefined]>([
  ['login', '', 'Proszę podać login lub adres e-mail'],
  ['login', 'an', 'Login musi zawierać minimum 3 znaki'],
  ['login', 'ann', undefined],
  ['login', 'a'.repeat(65), 'Login może zawierać maksmylanie 64 znaki'],
  ['login', `${'a'.repeat(60)}@example.com`, 'Adres e-mail może zawierać maksmylanie 64 znaki'],
  ['password', '', 'Proszę podać hasło'],
  ['password', '12345', 'Niepoprawna długość hasła'],
  ['password', 'a'.repeat(65), 'Niepoprawna długość hasła'],
  ['password', '123456', undefined],
  ['name', '', 'Proszę podać imię'],
  ['name', 'Ł', 'Długość imienia musi wynosić minimum 2 znaki'],
  ['name', '1', 'Długość imienia musi wynosić minimum 2 znaki'],
  ['name', 'a'.repeat(65), 'Maksymalna dopuszczalna długość imienia to 64 znaki'],
  ['name', 'A1', 'Imię zawiera niedozwolone znaki'],
  ['name', 'Anna-Maria', 'Imię zawiera niedozwolone znaki'],
  ['name', 'Anna Maria', 'Imię zawiera niedozwolone znaki'],
  ['name', 'Żółcisława ', undefined],
  ['name', 'Ольга', undefined],
  ['email', '', 'Proszę podać adres e-mail'],
  ['email', 'ania@', 'Niepoprawny adres e-mail'],
  ['email', 'ania nowak@example.com', 'Niepoprawny adres e-mail'],
  ['email', ' Ania@example.com ', undefined],
  ['sms', '', 'Błędny kod aktywacyjny. Czy na pewno podajesz kod nr. 3?'],
  ['sms', '12345', 'Kod SMS musi zawierać dokładnie 6 znaków.'],
  ['sms', '1234567', 'Kod SMS musi zawierać dokładnie 6 znaków.'],
  ['sms', '12345a', 'Kod SMS musi zawierać dokładnie 6 znaków.'],
  ['sms', '123456', undefined],
])('%s "%s": %s', (field, text, message) => {
  // Stops at the first broken rule, so the order of the pipe picks the message: '1' is reported as
  // too short before its characters are looked at.
  const { issues } = safeParse(rules[field], text, { abortPipeEarly: true });
  expect(issues?.[0].message).toBe(message);
});
