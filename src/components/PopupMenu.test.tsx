/*
 * Checks with fake timers that a chosen entry of `PopupMenu` runs once and only after its modal is
 * no longer visible, and that closing the menu without a choice runs nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { PopupMenu } from './PopupMenu';

test('a chosen entry runs once, when the menu has gone', () => {
  jest.useFakeTimers();
  const isMenuOpen = () => screen.UNSAFE_getByType(Modal).props.visible as boolean;
  // The check sits inside the mock because visibility matters at the moment of the call; after
  // `pass` the menu would be closed in either case.
  const remove = jest.fn(() => expect(isMenuOpen()).toBe(false));
  const edit = jest.fn();
  render(
    <PopupMenu
      label="Więcej opcji"
      items={[
        { label: 'Edytuj', onPress: edit },
        { label: 'Usuń', onPress: remove },
      ]}
    />,
    { wrapper: DisplayModeProvider },
  );
  // `act` lets React apply what the timers set off; 1000 ms outlasts the menu's fade of 120.
  const pass = () => act(() => jest.advanceTimersByTime(1000));
  const open = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Więcej opcji' }));
    pass();
  };

  open();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  pass();
  expect(isMenuOpen()).toBe(false);

  open();
  // Kept in a variable so that the second press hits the same entry while the menu is already
  // closing.
  const entry = screen.getByRole('menuitem', { name: 'Usuń' });
  fireEvent.press(entry);
  fireEvent.press(entry);
  pass();
  expect(remove).toHaveBeenCalledTimes(1);
  expect(edit).not.toHaveBeenCalled();
  jest.useRealTimers();
});
