/*
 * Checks the month arithmetic directly and the rest through the drawn calendar. Days are looked up
 * by their spoken label, so each lookup also checks the weekday, the date and what is said of the
 * marks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { MonthCalendar } from './MonthCalendar';
import { monthOf, weeksOf } from './months';

const onDayPress = jest.fn();
/**
 * The given props come last and so override the default handler; the provider is there for the
 * theme that the styles read.
 */
const show = (props: Partial<ComponentProps<typeof MonthCalendar>>) =>
  render(<MonthCalendar onDayPress={onDayPress} {...props} />, { wrapper: DisplayModeProvider });
/**
 * Throws unless exactly one button matches, so a day drawn twice fails as well as a missing one.
 */
const day = (name: string | RegExp) => screen.getByRole('button', { name });

// Each row has a month, the gaps before its first day and its length. February 2024 begins on a
// Thursday, hence 3; February 2027 begins on a Monday and fills four weeks exactly.
test.each([
  ['2024-02', 3, 29],
  ['2026-03', 6, 31], // the clock moves on its last Sunday
  ['2026-10', 3, 31],
  ['2027-02', 0, 28],
])('%s fills whole weeks from Monday', (month, daysBefore, length) => {
  const days = weeksOf(monthOf(`${month}-01`)).flat();
  expect(days.length % 7).toBe(0);
  expect(days.indexOf(`${month}-01`)).toBe(daysBefore);
  // The set drops repeats, so a day that came twice or was skipped would show in the size.
  const own = new Set(days.filter(Boolean));
  expect([own.size, [...own].at(-1)]).toEqual([length, `${month}-${length}`]);
});

test('one day carries all its marks at once and says what they mean', () => {
  const dots = [
    { key: 'own', color: '#67cc0d', label: 'Twoje posiłki' },
    { key: 'partner', color: '#5763af', label: 'Posiłki partnera' },
  ];
  const band = { color: '#16bbfb', starts: true };
  show({ selectedDay: '2024-02-29', marks: { '2024-02-29': { dots, band, cellColor: 'red' } } });

  const leapDay = day('czwartek, 29 lutego 2024, wybrany, Twoje posiłki, Posiłki partnera');
  // Only host elements have a string as their type; this leaves out the components around them
  // that carry the same styles.
  const colors = leapDay
    .findAll(({ type }) => typeof type === 'string')
    .map(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor);
  expect(colors).toEqual(expect.arrayContaining(['#16bbfb', '#67cc0d', '#5763af']));
  expect(colors).not.toContain('red'); // the selection covers the day's own colour

  // The month after the opening one is drawn too, and its days report their own date.
  fireEvent.press(day('piątek, 1 marca 2024'));
  expect(onDayPress).toHaveBeenCalledWith('2024-03-01');
});

test('"today" moves on at midnight', () => {
  // The clock is set before rendering, so that the calendar starts on 4 January; two minutes later
  // it is 00:01 on the 5th.
  jest.useFakeTimers({ now: new Date(2027, 0, 4, 23, 59) });
  show({ marks: {} });
  act(() => jest.advanceTimersByTime(120_000));
  // A string has to match the whole label, so this finds the 4th only once "dzisiaj" is gone from
  // it.
  expect(day('poniedziałek, 4 stycznia 2027')).toBeTruthy();
  expect(day('wtorek, 5 stycznia 2027, dzisiaj')).toBeTruthy();
  jest.useRealTimers();
});

test('days outside the limits are not pressed', () => {
  show({ initialDay: '2024-02-10', firstDay: '2024-02-10', lastDay: '2024-03-05' });
  for (const name of ['piątek, 9 lutego 2024', 'środa, 6 marca 2024']) fireEvent.press(day(name));
  expect(onDayPress).not.toHaveBeenCalled();
  for (const name of ['sobota, 10 lutego 2024', 'wtorek, 5 marca 2024']) fireEvent.press(day(name));
  expect(onDayPress.mock.calls.flat()).toEqual(['2024-02-10', '2024-03-05']);
  // The list ends with the month of lastDay, so April is not merely disabled but absent.
  expect(screen.queryByText('Kwiecień 2024')).toBeNull();
});
