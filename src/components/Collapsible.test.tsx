/*
 * Presses and reopens a folding body under fake timers. The first test drives it through a small
 * stateful parent, the second rerenders it by hand and presses its content in mid-motion. Time
 * passes only when a test advances it inside act, so a motion can be caught halfway or run to its
 * end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { Collapsible } from './Collapsible';

function Panel() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(!isOpen)}>Notatka</Text>
      <Collapsible isOpen={isOpen}>
        <TextInput aria-label="Treść" />
      </Collapsible>
    </>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('nothing in a folded body can be reached, and it is found again as it was left', () => {
  render(<Panel />);
  const toggle = () => {
    fireEvent.press(screen.getByText('Notatka'));
    act(() => jest.advanceTimersByTime(1000));
  };
  const body = () => screen.queryByLabelText('Treść');
  expect(body()).toBeNull();
  toggle();
  const field = body();
  expect(field).toBeTruthy();
  toggle();
  expect(body()).toBeNull();
  toggle();
  // The same instance, not merely an equal one: folding hides the content and never unmounts it.
  expect(body()).toBe(field);
});

test('what still moves takes no press', () => {
  const press = jest.fn();
  const body = (isOpen: boolean) => (
    <Collapsible isOpen={isOpen}>
      <Text onPress={press}>Wymień</Text>
    </Collapsible>
  );
  const { rerender } = render(body(false));
  rerender(body(true));
  const [, content] = screen.UNSAFE_getAllByType(View);
  // The test renderer lays nothing out, so the height is handed in; without it the motion would
  // never start.
  fireEvent(content!, 'layout', { nativeEvent: { layout: { height: 300 } } });
  // 100 of the motion's 250 ms, so the body is still moving.
  act(() => jest.advanceTimersByTime(100));
  fireEvent.press(screen.getByText('Wymień'));
  expect(press).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByText('Wymień'));
  expect(press).toHaveBeenCalledTimes(1);
});
