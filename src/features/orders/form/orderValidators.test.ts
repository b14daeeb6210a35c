/*
 * Runs each row's value through the validator of its field and compares the first issue's message;
 * undefined stands for a value that passes.
 */
import * as v from 'valibot';
import { OrderValidators } from './orderValidators';

const NAME = 'Imię zawiera niedozwolone znaki';
const NAME_LENGTH = 'Długość imienia powinna wynosić od 3-32 znaków.';
const SURNAME = 'Nazwisko zawiera niedozwolone znaki';
const PHONE = 'Proszę podać poprawny numer telefonu.';

// "J1" breaks two rules, the characters and the length. Expecting NAME pins their order: the
// pattern must stay ahead of the length check.
test.each([
  ['name', 'Łucja ', undefined],
  ['name', 'Jo', NAME_LENGTH],
  ['name', 'J1', NAME],
  ['name', 'Anna Maria', NAME],
  ['name', 'e\u0308wa', NAME],
  ['name', 'a'.repeat(33), NAME_LENGTH],
  ['name', '', 'To pole jest wymagane.'],
  ['surname', 'Nowak-Zając', undefined],
  ['surname', "O'Hara", SURNAME],
  ['phone', '12345678', PHONE],
  ['phone', '+++++++++', undefined],
  ['phone', '\u202a+48\u00a0601\u00a0234\u00a0567\u202c', undefined], // copied from the phone's contacts
  ['phone', '', 'Numer telefonu jest wymagany.'],
  ['terms', false, 'Proszę zaakceptować regulamin serwisu.'],
] as const)('%s "%s"', (field, value, message) => {
  // The cast gives schemas of different input types one common type.
  const { issues } = v.safeParse(OrderValidators[field] as v.GenericSchema, value);
  expect(issues?.[0].message).toBe(message);
});
