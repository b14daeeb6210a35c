/*
 * Checks how typed decimals are read and sums rounded.
 */
import { readDecimal, toHundredths, withComma, withoutCrumbs } from './decimals';

// Only the first comma becomes a point, so "1,2,3" turns into "1.2,3" and fails the pattern;
// "1e999" passes it but overflows.
test.each([
  ['', undefined],
  ['1,5', 1.5],
  ['1.5', 1.5],
  [' -2,50 ', -2.5],
  [',5', 0.5],
  ['5,', 5],
  ['1e2', 100],
  [' ', 0],
  ['1,2,3', NaN],
  ['1.2,3', NaN],
  ['2 500', NaN],
  ['0x10', NaN],
  ['Infinity', NaN],
  ['1e999', NaN],
  [',', NaN],
])('"%s" reads as %s', (text, value) => expect(readDecimal(text)).toBe(value));

test('sums show no tails', () => {
  expect(withComma(0.1 + 0.2)).toBe('0,3');
  expect(withComma(250)).toBe('250');
  expect(toHundredths(1.005 + 2)).toBe(3.01);
  expect(withoutCrumbs(0.57 * 100)).toBe(57);
});
