/*
 * Presses rows and tiles by their accessible names and watches where the press goes: to the mocked
 * `follow`, or to the item's own action. Since `getByRole` throws when no button has the name,
 * each `press` checks the label too. The `follow` mock is shared by the tests, so call counts
 * depend on what ran before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { follow } from '@/core/navigation/navigate';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { MenuBasicList } from './MenuBasicList';
import { MenuList } from './MenuList';

jest.mock('@/core/navigation/navigate', () => ({ follow: jest.fn() }));
const inTheme = { wrapper: DisplayModeProvider };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a row of the basic list leads somewhere, else runs its action, else does nothing', () => {
  const action = jest.fn();
  const target = { routeName: 'Chat', params: { initialMessage: 'Cześć' } } as const;
  render(
    <MenuBasicList
      items={[
        { id: 1, title: 'Czat', navigate: target, action },
        { id: 2, title: 'Wyloguj', action },
        { id: 3, title: 'Nic' },
      ]}
    />,
    inTheme,
  );
  press('Czat');
  expect(follow).toHaveBeenCalledWith(target);
  expect(action).not.toHaveBeenCalled();
  press('Wyloguj');
  // Called with no arguments: the press event must not leak into the action.
  expect(action).toHaveBeenCalledWith();
  press('Nic');
  // Still the one call from the first row.
  expect(follow).toHaveBeenCalledTimes(1);
});

test('a row whose action takes its time shows it, and takes no further press', async () => {
  // Holds the action's promise open until the test calls `finish`.
  let finish = () => {};
  const action = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  render(<MenuBasicList items={[{ id: 3, title: 'Wyloguj się', action }]} />, inTheme);
  press('Wyloguj się');
  press('Wyloguj się');
  expect(screen.getByRole('button', { name: 'Wyloguj się', busy: true })).toBeDisabled();
  // The async `act` lets the row react to the settled promise before the next press. Two calls in
  // the end mean that the second press was dropped and the third counted.
  await act(async () => finish());
  press('Wyloguj się');
  expect(action).toHaveBeenCalledTimes(2);
});

test('a tile leads somewhere, tells what is new, and does without a picture that does not exist', () => {
  render(
    <MenuList
      items={[
        { id: 1, title: 'Czat', img: 'navChat', chat: true, navigate: { routeName: 'Chat' } },
        { id: 2, title: 'Pomiary', img: 'brak takiego', newLabel: true },
      ]}
    />,
    inTheme,
  );
  // What is new is part of the button's name, after the title.
  press('Czat, nowa wiadomość');
  expect(follow).toHaveBeenLastCalledWith({ routeName: 'Chat' });
  press('Pomiary, nowość');
  expect(screen.getByText('Nowość')).toBeOnTheScreen();
});
