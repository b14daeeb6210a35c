/*
 * Checks how header buttons treat presses: none gets through while an action runs, and handlers
 * are called without the press event. Buttons are found by their spoken Polish names, so a changed
 * label breaks these tests. Most render inside `DisplayModeProvider`; the back button gets the
 * navigation theme instead.
 */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { HeaderBtn } from './HeaderBtn';
import { HeaderBtnReloadAsync } from './HeaderBtnReloadAsync';
import { HeaderBtnRemove } from './HeaderBtnRemove';
import { articleHeaderOptions, customBackHeaderOptions } from './headerPresets';
import { customBackButton as iosBackButton } from './platformHeader.ios';

const inTheme = { wrapper: DisplayModeProvider };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the pill takes no press while its action is under way', () => {
  const publish = jest.fn();
  render(<HeaderBtn label="Opublikuj" handlePress={publish} />, inTheme);
  press('Opublikuj');
  // With no arguments listed, this also fails if the press event is passed on.
  expect(publish).toHaveBeenCalledWith();
  screen.rerender(<HeaderBtn label="Opublikuj" handlePress={publish} pending />);
  press('Opublikuj');
  expect(publish).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Opublikuj')).toBeNull();
});

test.each([
  ['Usuń', HeaderBtnRemove],
  ['Odśwież', HeaderBtnReloadAsync],
])('"%s" takes no press until its last run has ended', async (name, Button) => {
  // Each run puts its own `resolve` here, so the test decides when the action ends.
  let end = () => undefined as void;
  const run = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<Button handlePress={run} />, inTheme);
  // Kept for both presses, because after the first one a spinner may stand where a second lookup
  // would search.
  const button = screen.getByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  expect(run).toHaveBeenCalledTimes(1);
  // Lets the promise settle and the button render again before the next lookup.
  await act(async () => end());
  press(name);
  expect(run).toHaveBeenCalledTimes(2);
  await act(async () => end());
});

test('the own back button stands on iOS only, and runs its handler alone', () => {
  jest.useFakeTimers();
  const handleBack = jest.fn();
  // No `headerLeft` is expected here, while the iOS variant, imported by its full file name,
  // supplies one below.
  expect(customBackHeaderOptions({ handleBack })).toEqual({
    title: '',
    headerShadowVisible: true,
  });
  render(
    <ThemeProvider value={DefaultTheme}>
      {iosBackButton(handleBack).headerLeft!({ canGoBack: true })}
    </ThemeProvider>,
  );
  press('Wstecz');
  // Runs whatever the button may have put off, so the count covers late calls too.
  jest.runAllTimers();
  expect(handleBack).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('an article header switches the favourite', async () => {
  const toggle = jest.fn(async () => undefined);
  const { headerRight } = articleHeaderOptions({
    title: 'Białko',
    isFavorite: true,
    handleToggleFavorite: toggle,
  });
  render(headerRight!({}) as ReactElement, inTheme);
  press('Usuń z ulubionych');
  // Gives the state updates that follow the resolved promise time to finish inside `act`.
  await act(async () => undefined);
  expect(toggle).toHaveBeenCalledWith();
});
