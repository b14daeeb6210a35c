import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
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

test('nothing in a folded body can be reached, and it is found again as it was left', () => {
  jest.useFakeTimers();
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
  expect(body()).toBe(field);
  jest.useRealTimers();
});
