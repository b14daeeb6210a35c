/*
 * Checks the phone's guard against second taps by handing made-up touches to the shield's capture
 * handler and moving a fake clock. The remembered taps and the cover live in module variables that
 * outlast a test, so order matters: a touch is recorded first, then something opens, then the next
 * touch is judged. Each touch carries its own time, apart from the clock on which the cover is
 * taken away.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';
import { ignoreSecondTap, SecondTapShield } from './secondTap';
import { showAlert } from './showAlert';

const cover = () => screen.queryByTestId('SecondTapShield__Cover', { includeHiddenElements: true });
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** A finger comes down; tells whether its tap is taken away from what lies there. */
let isTaken: (pageX: number, pageY: number, timestamp?: number) => boolean;

let start = 0;

beforeEach(() => {
  jest.useFakeTimers({ now: (start += 60_000) }); // long after the last test's taps
  render(
    <SecondTapShield>
      <Text>Zapisz</Text>
    </SecondTapShield>,
  );
  const { onStartShouldSetResponderCapture } = screen.root.props;
  isTaken = (pageX, pageY, timestamp = Date.now()) =>
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY, timestamp } });
});
afterEach(() => jest.useRealTimers());

test('after a tap that opened something, only its second half is taken away', () => {
  expect(isTaken(100, 100)).toBe(false);
  act(ignoreSecondTap);
  // The cover reaches 44 to each side of the tap: 100 - 44 = 56, and 2 * 44 = 88. The next touch,
  // at (110, 95), is only about 11 away from it.
  expect(cover()).toHaveStyle({ left: 56, top: 56, width: 88, height: 88 });
  pass(200);
  expect(isTaken(110, 95)).toBe(true);
  expect(isTaken(100, 200)).toBe(false); // elsewhere taps count at once
  pass(300);
  expect(cover()).toBeNull();
  expect(isTaken(100, 100)).toBe(false);
});

test('quick taps that open nothing all count', () => {
  for (let tap = 0; tap < 5; tap++) {
    // The opener that the test before left behind is a minute old, so it takes nothing away here.
    expect(isTaken(100, 100)).toBe(false);
    pass(80);
  }
});

test('a second tap that had to wait for the screen it opened is still one', () => {
  isTaken(100, 100);
  pass(900); // busy drawing
  act(ignoreSecondTap);
  // This touch arrives at 900 ms but came down at 200, and the earlier time decides.
  expect(isTaken(100, 100, start + 200)).toBe(true);
  expect(isTaken(100, 100, start + 900)).toBe(false);
});

test('an alert is neither answered by the tap that opened it nor pressed through', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const remove = jest.fn();
  const press = () => act(() => show.mock.lastCall![2]![0]!.onPress!());
  isTaken(100, 100);
  showAlert('Usunąć?', '', [{ text: 'Usuń', onPress: remove }], { cancelable: true });
  pass(200);
  press();
  expect(remove).not.toHaveBeenCalled();
  // The early press left the alert unanswered, so it was shown again.
  expect(show).toHaveBeenCalledTimes(2);
  pass(2000);
  // The remembered tap now lies an hour ahead of the clock, and the press must count all the same.
  jest.setSystemTime(start - 3_600_000); // the phone's clock is set back
  press();
  expect(remove).toHaveBeenCalledTimes(1);
  // The phone doesn't tell where the alert was pressed.
  expect(cover()).toHaveStyle({ top: 0, bottom: 0, left: 0, right: 0 });
});
