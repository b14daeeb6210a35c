/*
 * Pins how two readings of a failure differ: for an error body without words one gives the general
 * text, the other undefined.
 */
import { getErrorText, getSaidText } from './getErrorText';

const FALLBACK = 'Przepraszamy wystąpił błąd systemu.';

test.each([
  [{ error: 'Brak listy' }, 'Brak listy', 'Brak listy'],
  [{ error: { title: ['Podaj nazwę'] } }, 'Podaj nazwę', 'Podaj nazwę'],
  [{ errno: 500, error: '' }, undefined, FALLBACK],
  [{ errno: 500, error: {} }, undefined, FALLBACK],
  ['Błąd połączenia', FALLBACK, FALLBACK],
  [undefined, undefined, null],
])('%j says %j', (failure, said, shown) => {
  // A plain text has no `error` field, so both fall back to the general one.
  expect(getSaidText(failure)).toBe(said);
  expect(getErrorText(failure)).toBe(shown);
});
