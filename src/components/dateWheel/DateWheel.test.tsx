/*
 * Tests the date wheel through what a user does: accessibility actions, a scroll that comes to
 * rest, and a press on a shortcut in the sheet. The wheel is controlled, so a small host component
 * holds its value and prints it as text for the assertions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { toDay } from '@/core/dates/day';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { renderInApp } from '@/testing/renderInApp';
import type { BottomSheetHandle } from '../BottomSheet';
import { DateSheet } from './DateSheet';
import { DateWheel } from './DateWheel';

/**
 * Keeps the chosen date as a real caller would; without the state a second turn would start from
 * the old value. The range runs from 15 June 1920 to 15 June 2019, as months count from 0.
 */
function Wheel({ start }: { start: Date }) {
  const [value, setValue] = useState(start);
  return (
    <DisplayModeProvider>
      <DateWheel
        value={value}
        earliest={new Date(1920, 5, 15)}
        latest={new Date(2019, 5, 15)}
        onChange={setValue}
      />
      <Text testID="chosen">{toDay(value)}</Text>
    </DisplayModeProvider>
  );
}

/**
 * Moves a column by one row without scrolling, by the action a screen reader sends; the column is
 * found by its Polish label.
 */
const turn = (column: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByLabelText(column), 'accessibilityAction', { nativeEvent: { actionName } });

test.each([
  [
    'a shorter month takes its last day',
    new Date(2016, 0, 31),
    'Miesiąc',
    'increment',
    '2016-02-29',
  ],
  ['a year without the leap day', new Date(2016, 1, 29), 'Rok', 'increment', '2017-02-28'],
  [
    'past the range the last day counts',
    new Date(2019, 5, 1),
    'Miesiąc',
    'increment',
    '2019-06-15',
  ],
  [
    'a day beside the range comes back into it',
    new Date(2023, 2, 4),
    'Dzień',
    'increment',
    '2019-06-15',
  ],
] as const)('%s', (_name, start, column, direction, expected) => {
  render(<Wheel start={start} />);
  expect(screen.getByTestId('chosen')).toHaveTextContent(toDay(start)); // as given, until the wheel is turned
  turn(column, direction);
  expect(screen.getByTestId('chosen')).toHaveTextContent(expected);
});

test('the text on which a column stops is chosen', () => {
  render(<Wheel start={new Date(1990, 4, 1)} />);
  // The columns stand in the order day, month, year, so the second list holds the months.
  const [, months] = screen.UNSAFE_getAllByType(ScrollView);
  const stopAt = (y: number) =>
    fireEvent(months!, 'momentumScrollEnd', { nativeEvent: { contentOffset: { y } } });
  // 403 / 40 is 10.075, which rounds to row 10, November, as rows count from 0.
  stopAt(10 * 40 + 3); // a phone stops between two pixels
  expect(screen.getByTestId('chosen')).toHaveTextContent('1990-11-01');
  stopAt(0);
  expect(screen.getByTestId('chosen')).toHaveTextContent('1990-01-01');
});

// The sheet is rendered at 23:59 on 31 January and opened at 00:01 on 1 February, while its day
// prop stays the same. "Dzisiaj" must then give 1 February, not the day of the first render.
test('a sheet opened after midnight counts from the new day', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 23, 59) });
  const sheet = createRef<BottomSheetHandle>();
  const onChange = jest.fn();
  renderInApp(<DateSheet ref={sheet} day="2027-01-31" onChange={onChange} />);
  // Moves the clock alone; the timers run only when time is advanced after opening.
  jest.setSystemTime(new Date(2027, 1, 1, 0, 1));
  act(() => sheet.current!.open());
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByLabelText('Dzisiaj'));
  expect(onChange).toHaveBeenCalledWith('2027-02-01');
  jest.useRealTimers();
});
