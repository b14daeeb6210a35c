/*
 * Checks how `lazyScreen` gets from loading to a shown screen: through a failure and a retry by
 * hand, through a retry when the app becomes active, and in its call to ignore second taps. Each
 * test passes its own loader, so no loaded component carries over from one test to the next.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import * as secondTap from '@/platform/secondTap';
import { lazyScreen } from './lazyScreen';

const inTheme = { wrapper: DisplayModeProvider };
/**
 * Keeps the expected load failures out of the test output and records them, so that the first test
 * can compare them.
 */
const told = jest.spyOn(console, 'error').mockImplementation();

test('a failed load is told to the developer and can be tried again, and a loaded screen stays loaded', async () => {
  const failure = new Error('brak sieci');
  const load = jest
    .fn()
    .mockRejectedValueOnce(failure)
    .mockResolvedValue({ default: ({ name }: { name: string }) => <Text>Cześć, {name}</Text> });
  const Screen = lazyScreen(load);
  // Wrapping alone must not load anything; the loader runs only once the screen is mounted.
  expect(load).not.toHaveBeenCalled();

  render(<Screen name="Anna" />, inTheme);
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  await screen.findByText('Przepraszamy, Wystąpił błąd.');
  expect(told.mock.calls).toEqual([[failure]]);
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await screen.findByText('Cześć, Anna');

  // The component is kept in the closure of `lazyScreen`, not in the mounted screen, so it
  // outlives this unmount. The second render has to show it at once, hence `getByText` without
  // waiting.
  screen.unmount();
  render(<Screen name="Jan" />, inTheme);
  expect(screen.getByText('Cześć, Jan')).toBeOnTheScreen();
  // One call that failed and one that succeeded; the second mount adds none.
  expect(load).toHaveBeenCalledTimes(2);
});

test('what could not load for want of a connection is tried again when the app comes back to the front', async () => {
  const appState = jest.spyOn(AppState, 'addEventListener');
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('brak sieci'))
    .mockResolvedValue({ default: () => <Text>Plan</Text> });
  const Screen = lazyScreen(load);
  render(<Screen />, inTheme);
  await screen.findByText('Przepraszamy, Wystąpił błąd.');
  // Calls the handler that was registered last, as the system would on a return to the app. The
  // async `act` lets the new load settle.
  await act(async () => appState.mock.lastCall![1]('active'));
  await screen.findByText('Plan');
});

test.each([true, false])(
  'a screen that comes takes no second tap, one that is drawn behind another keeps no press away: %s',
  async (isFocused) => {
    // Spying again on a method that is already spied on gives the same spy, so calls from the
    // previous case have to be cleared.
    const ignoreSecondTap = jest.spyOn(secondTap, 'ignoreSecondTap').mockClear();
    const Screen = lazyScreen(async () => ({ default: () => <Text>Plan</Text> }));
    render(
      <NavigationContext value={{ isFocused: () => isFocused, addListener: jest.fn() } as never}>
        <Screen />
      </NavigationContext>,
      inTheme,
    );
    await screen.findByText('Plan');
    expect(ignoreSecondTap.mock.calls.length > 0).toBe(isFocused);
  },
);
