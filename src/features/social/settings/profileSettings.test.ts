/*
 * Checks how a stored profile becomes form values and when the rules accept a city.
 */
import { is } from 'valibot';
import { getUpdateFields, profileRules, registerDefaultFields } from './profileSettings';

test('switches come as numbers, texts or booleans; the login is always on', () => {
  const stored = {
    perm_login: 0,
    perm_age: '1',
    perm_name: 1,
    perm_avatar: true,
    perm_weight: 'x',
  };
  // The 'x' isn't a number, so that switch stays off; the login's 0 is overruled.
  expect(getUpdateFields({ ...stored, address_city: '' })).toEqual({
    ...registerDefaultFields,
    perm_age: true,
    perm_name: true,
    perm_avatar: true,
  });
  expect(getUpdateFields(null)).toBe(registerDefaultFields);
});

// The last row shows that the limit of 100 holds for a hidden city too.
test.each([
  [false, null, true],
  [false, '', true],
  [true, '', false],
  [true, null, false],
  [true, 'Łódź', true],
  [false, 'x'.repeat(101), false],
])('shows the city: %s, "%s"', (perm_address_city, address_city, isRight) => {
  const values = { ...registerDefaultFields, perm_address_city, address_city };
  expect(is(profileRules(values), values)).toBe(isRight);
});
