/*
 * Runs texts typed by hand through the form schemas and compares the first message each one gives.
 * The expected value `undefined` stands for a text that is accepted. The table covers the plain
 * schemas, and the second test covers `seriesValue`, which has to be called with the units first.
 */
import * as v from 'valibot';
import { validators } from './validators';

type Rule = Exclude<keyof typeof validators, 'seriesValue'>;

const messageOf = (schema: v.GenericSchema, text: string) =>
  v.safeParse(schema, text).issues?.[0].message;

test.each<[Rule, Record<string, string | undefined>]>([
  [
    'seriesReps',
    {
      ' ': 'Liczba serii musi być większa od zera.',
      ',5': 'Liczba serii musi być większa od zera.',
      '1,5': 'Liczba powtórzeń musi być liczbą całkowitą.',
      '5,': undefined,
    },
  ],
  [
    'durationHours',
    {
      '12,5': 'Dopuszczalna długość treningu to 12 godzin.',
      '1,5': 'Liczba godzin musi być liczbą całkowitą.',
      '-1': 'Liczba godzin musi być dodatnia.',
      '': undefined,
    },
  ],
  ['breakRest', { '60': 'Wartość maksmylana to 59', '60,5': 'Wartość musi być liczbą całkowitą.' }],
  ['noteBody', { a: 'Notatka musi zawierać minimum 2 znaki.', '  ': undefined }],
])('%s says what is wrong', (rule, cases) => {
  // One object is built per rule and compared as a whole, so a failure shows all texts of the rule
  // at once, and the name of the rule in the title.
  const told = Object.keys(cases).map((text) => [text, messageOf(validators[rule], text)]);
  expect(Object.fromEntries(told)).toEqual(cases);
});

test('a series needs a value only where its units ask for one', () => {
  expect(messageOf(validators.seriesValue('kg'), '')).toBe('To Pole jest wymagane.');
  expect(messageOf(validators.seriesValue('-'), '')).toBeUndefined();
  expect(messageOf(validators.seriesValue('-'), '1,2,3')).toBe('Błędnie wypełnione pole.');
  expect(messageOf(validators.seriesValue('kg'), '2,5')).toBeUndefined();
});
