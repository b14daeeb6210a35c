/*
 * Runs the form's rules on typed texts and compares the message each text gets with the expected
 * one. Each row names a rule and maps texts to messages, with undefined for a text that passes.
 */
import * as v from 'valibot';
import { validators } from './validators';

test.each<[keyof typeof validators, Record<string, string | undefined>]>([
  [
    'duration',
    {
      '': 'To pole jest wymagane.',
      '0': 'Podaj wartość w zakresie 1-720 min',
      '721': 'Podaj wartość w zakresie 1-720 min',
      '1.5': 'Podaj wartość w postaci liczby całkowitej',
      '1,5': 'Błędnie wypełnione pole.',
      ' ': 'Błędnie wypełnione pole.',
      '720': undefined,
    },
  ],
  ['burned_calories', { '2001': 'Podaj wartość w zakresie 1-2000 kcal', '2 000': undefined }],
  [
    'title',
    {
      '': 'Podaj nazwę aktywności.',
      'km/h': 'Nazwa aktywności zawiera niedozwolone znaki',
      [`/${'a'.repeat(32)}`]: 'Nazwa aktywności może mieć maksymalnie 32 znaki.',
      'Żużel (25%)': undefined,
    },
  ],
])('%s says what is wrong', (rule, cases) => {
  // Only the first issue counts, so the order of checks in a pipe is tested too: a slash and 32
  // letters break both the length and the character rule, and the length is told.
  const told = Object.keys(cases).map((text) => [
    text,
    v.safeParse(validators[rule], text).issues?.[0].message,
  ]);
  expect(Object.fromEntries(told)).toEqual(cases);
});
