/*
 * Pins the calendar-day helpers and the Polish phrases built on them, from reading a text to
 * telling its distance from now. The expected hours hold only in Warsaw's time zone. Where a
 * result depends on the present moment, the test sets a fake clock before it calls the helper.
 */
import { daysAgo } from './daysAgo';
import { addDays, dayOf, daysBetween, parseDate, toDay, today, yearsSince } from './day';
import { formatDay } from './formatDay';
import { timeSince } from './timeSince';

// A fake clock left running would decide what "today" is in the tests that follow.
afterEach(() => jest.useRealTimers());

test('days move by calendar across the clock changes, months and years', () => {
  // Poland's clocks change on 2026-03-29 and 2026-10-25 (the suite runs in Europe/Warsaw).
  for (const [from, count, to] of [
    ['2026-03-28', 1, '2026-03-29'],
    ['2026-03-29', 1, '2026-03-30'],
    ['2026-10-25', 1, '2026-10-26'],
    ['2026-03-30', -2, '2026-03-28'],
    ['2024-02-28', 2, '2024-03-01'],
    ['2026-12-31', 1, '2027-01-01'],
  ] as const) {
    // The 25th of October has 25 hours: 24 hours after its midnight it is 23:00 on the same day,
    // so adding hours would miss the 26th.
    expect(addDays(from, count)).toBe(to);
    expect(daysBetween(from, to)).toBe(count);
  }
});

test('dates are read in local time, and only real ones', () => {
  expect(toDay(parseDate('2024-06-05 23:59:59')!)).toBe('2024-06-05');
  expect(parseDate('2024-06-05 10:20:30')!.getHours()).toBe(10);
  // February 2024 has 29 days, so the 31st is refused instead of rolling over into March.
  for (const text of ['', null, undefined, 'jutro', '2024-02-31', '2024-13-01']) {
    expect(parseDate(text)).toBeNull();
  }
});

test.each([
  ['2026-06-04T22:30:00Z', '2026-06-05 00:30'],
  ['2026-06-04T22:30:00.123Z', '2026-06-05 00:30'],
  ['2026-06-05T00:30:00+02:00', '2026-06-05 00:30'],
  ['2026-06-04 19:00:00-0330', '2026-06-05 00:30'],
  ['2026-06-05T00:30', '2026-06-05 00:30'],
  ['2026-06-05', '2026-06-05 00:00'],
])('%s is %s here', (text, here) => {
  // With "-0330" both hours and minutes count as behind UTC: 19:00 becomes 22:30 UTC, which is
  // 00:30 of the next day in Warsaw's summer time.
  expect(formatDay(text, 'yyyy-MM-dd HH:mm')).toBe(here);
  expect(dayOf(text)).toBe('2026-06-05');
});

test('just after midnight it is the new local day, though not yet in UTC', () => {
  // In UTC this is still 22:10 on the 4th.
  jest.useFakeTimers({ now: new Date(2026, 5, 5, 0, 10) });
  expect(today()).toBe('2026-06-05');
});

test('a birthday counts from its own day on', () => {
  // Months count from 0, so 11 is December. 2026 - 2008 gives 18, less one until the 18th begins.
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 23, 59) });
  expect(yearsSince('2008-12-18')).toBe(17);
  jest.setSystemTime(new Date(2026, 11, 18));
  expect(yearsSince('2008-12-18')).toBe(18);
  expect(yearsSince('')).toBeNaN();
});

test('Polish phrases take the month in the genitive', () => {
  expect(formatDay('2024-06-05', 'd MMMM yyyy')).toBe('5 czerwca 2024');
  expect(formatDay('2024-06-05', 'LLLL')).toBe('czerwiec');
  expect(formatDay('2024-06-05', 'EEEE')).toBe('środa');
  expect(formatDay('', 'd MMMM')).toBe('');
});

test('a day of 23 hours is a day, too', () => {
  // Noon plays no part in the result: the distance runs from midnight to midnight, here 23 hours.
  jest.useFakeTimers({ now: new Date(2026, 2, 30, 12) });
  expect(daysAgo('2026-03-29')).toBe('dzień temu');
});

test.each([
  ['2026-06-05 10:00:01', 'mniej niż minutę temu'], // a faster clock has written it
  ['2026-06-05 09:00:00', 'około godziny temu'],
  ['2026-06-05 08:00:00', 'około 2 godzin temu'],
  ['2026-06-02 10:00:00', '3 dni temu'],
  ['2026-05-01 10:00:00', 'około miesiąca temu'],
  ['2025-06-01 10:00:00', 'około roku temu'],
  ['2024-04-01 10:00:00', 'około 2 lat temu'],
  ['', ''],
])('at ten o’clock on the 5th of June "%s" was "%s"', (time, text) => {
  // The first row lies one second ahead of this clock and is cut back to now.
  jest.useFakeTimers({ now: new Date(2026, 5, 5, 10, 0) });
  expect(timeSince(time)).toBe(text);
});
