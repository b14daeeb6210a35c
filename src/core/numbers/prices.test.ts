/*
 * Checks how prices given as numbers or texts are written and compared.
 */
import { formatCurrency, isOtherPrice, priceText, type Price } from './prices';

test.each([
  [0, '0 zł', '0,00'],
  ['0', '0 zł', '0,00'],
  ['', '', '0,00'],
  [99, '99 zł', '99.00'],
  [99.5, '99.50 zł', '99.50'],
  ['99.5', '99.50 zł', '99.50'],
  ['175,00', '175,00 zł', '175.00'],
  ['1 299,90 zł', '1 299,90 zł', '1299.90'],
  ['-12.345', '-12.35 zł', '-12.35'],
  [undefined, '', '--'],
  [null, '', '--'],
  ['brak', '', '--'],
])('%p is written as "%s", and "%s" in the partner program', (price, text, amount) => {
  expect([priceText(price as Price), formatCurrency(price)]).toEqual([text, amount]);
});

// The exponent has to be read along with the digits: without it the text "5.5e-17" would count as
// 5.5.
test.each([5.5e-17, '5.5e-17', -5.5e-17])('%p, which a sum leaves over, is no price', (crumb) => {
  // The negative crumb is written "-0.00", which turns into -0; toBe tells that from 0, so
  // Math.abs drops the sign.
  expect(Math.abs(Number(formatCurrency(crumb)))).toBe(0);
});

test('another spelling is no other price', () => {
  const spellings = [175, '175.00', '175,00', '175 zł'];
  expect(spellings.filter((price) => isOtherPrice(price, 175))).toEqual([]);
  expect([isOtherPrice('174,99', 175), isOtherPrice(undefined, 175)]).toEqual([true, false]);
});
