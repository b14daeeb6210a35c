/*
 * Tables for comparing what was sent with what is held. Direction matters in the first: nothing
 * held stands for a sent "0", but a held 0 doesn't stand for an empty text.
 */
import { isKeptAs, isSameText } from './isKeptAs';

test.each([
  [1.5, '1.50', true],
  ['Chleb', ' Chleb ', true],
  [undefined, '', true],
  [undefined, '0', true],
  [0, '', false],
  ['Chleb', 'Bułka', false],
])('%j stands for %j, which was sent: %j', (held, sent, isKept) => {
  expect(isKeptAs(held, sent)).toBe(isKept);
});

// Case, blanks, signs and entities drop out: both "mleko 3,2 %" and "Mleko 3,2%" become "mleko32".
test.each([
  ['Ser & szynka ', 'Ser &amp; szynka', true],
  ['mleko 3,2 %', 'Mleko 3,2%', true],
  ['Mleko', 'Mleko roślinne', false],
  ['', undefined, true],
])('"%s" may have become "%s": %j', (sent, kept, may) => expect(isSameText(kept, sent)).toBe(may));
