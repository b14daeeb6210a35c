/*
 * Table tests for two ways of picking days: `pickDay`, which toggles single days and fills a range
 * from one pick, and `pickRange`, which keeps a start and an end. The tables use day numbers that
 * are turned into dates, so cases can cross the end of March.
 */
import { pickRange } from '../older/pickRange';
import { pickDay } from './pickDay';

/** Days of March 2026, and from 32 on of April; the clocks change on the 29th. */
const day = (number: number) =>
  number > 31
    ? `2026-04-${String(number - 31).padStart(2, '0')}`
    : `2026-03-${String(number).padStart(2, '0')}`;
/**
 * Both ends count: `days(27, 33)` gives seven dates, from 27 March to 2 April.
 */
const days = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => day(from + index));

test.each([
  ['a first day', [], 20, [day(20)], false],
  ['a later one fills what lies between', [day(27)], 33, days(27, 33), false],
  ['fourteen days are allowed', [day(20)], 33, days(20, 33), false],
  ['more are cut', [day(20)], 40, days(20, 33), true],
  ['an earlier one joins alone', [day(20)], 10, [day(20), day(10)], false],
  ['the same one leaves', [day(20)], 20, [], false],
  ['one inside a run leaves', days(10, 12), 11, [day(10), day(12)], false],
  ['with two picked nothing is filled', days(10, 11), 20, [...days(10, 11), day(20)], false],
  ['the fifteenth is refused', days(10, 23), 30, days(10, 23), true],
])('picking days: %s', (_, before, pressed, picked, isTooLong) => {
  expect(pickDay(before, day(pressed))).toEqual({ picked, isTooLong });
});

// Equal ends mean that only the start is chosen. From 20, day 33 is the fourteenth, so 34 is cut
// back to it.
test.each([
  ['a later day ends the range', [20, 20], 33, [20, 33], false],
  ['fifteen days are cut to fourteen', [20, 20], 34, [20, 33], true],
  ['an earlier day begins anew', [20, 20], 10, [10, 10], false],
  ['so does any day after a whole range', [20, 25], 27, [27, 27], false],
])('choosing a range: %s', (_, [from, to], pressed, [newFrom, newTo], isTooLong) => {
  expect(pickRange({ from: day(from!), to: day(to!) }, day(pressed))).toEqual({
    from: day(newFrom!),
    to: day(newTo!),
    isTooLong,
  });
});
