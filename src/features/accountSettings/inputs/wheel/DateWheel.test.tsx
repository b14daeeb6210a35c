/*
 * Turns one column of the date wheel by a single step and checks which day comes out. The wheel is
 * driven by accessibility actions instead of gestures, and a small parent holds the value as a
 * form would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { toDay } from '@/core/dates/day';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { DateWheel } from './DateWheel';

/**
 * Written on each render of `Wheel`, so after a turn it holds the day the parent has accepted.
 */
let chosen: string;

function Wheel({ start }: { start: Date }) {
  const [value, setValue] = useState(start);
  chosen = toDay(value);
  return (
    <DisplayModeProvider>
      <DateWheel
        value={value}
        earliest={new Date(1920, 5, 15)}
        latest={new Date(2019, 5, 15)}
        onChange={setValue}
      />
    </DisplayModeProvider>
  );
}

const turn = (column: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByLabelText(column), 'accessibilityAction', { nativeEvent: { actionName } });

// One month after 31 January 2016 would be 31 February, so the 29th is taken. From 1 June 2019 a
// month leads to 1 July, beyond the latest day, hence 15 June.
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
  expect(chosen).toBe(toDay(start)); // as given, until the wheel is turned
  turn(column, direction);
  expect(chosen).toBe(expected);
});
