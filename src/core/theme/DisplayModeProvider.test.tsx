/*
 * Checks which theme `DisplayModeProvider` shows at start and after a chosen mode. `start` fakes
 * the system's scheme, stores a mode if it gets one, and renders the hook inside the provider. It
 * returns the live `result`, so `current` follows later changes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Appearance } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { DisplayModeProvider, useDisplayMode } from './DisplayModeProvider';
import { styledDark, styledLight } from './styledTheme';

async function start(system: 'light' | 'dark' | null, stored?: string) {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(system);
  if (stored) await keyValueStore.setText('@themeMode', stored);
  const { result } = renderHook(useDisplayMode, { wrapper: DisplayModeProvider });
  // Lets the read of the stored mode end inside `act`, before a test looks.
  await act(async () => undefined);
  return result;
}

test.each([
  ['light', undefined, styledLight],
  [null, undefined, styledLight],
  ['dark', undefined, styledDark],
  ['dark', 'light', styledLight],
  ['light', 'Dark', styledLight],
] as const)('system %s, stored %s', async (system, stored, shown) => {
  const displayMode = await start(system, stored);
  expect(displayMode.current.styledTheme).toBe(shown);
  // The start doesn't write the system's mode down: with nothing stored, the key still gives null.
  expect(await keyValueStore.getText('@themeMode')).toBe(stored ?? null);
});

test('a chosen mode is kept; one that can’t be kept is not shown either', async () => {
  const displayMode = await start('light');
  await act(() => displayMode.current.setDisplayThemeMode('dark'));
  expect(displayMode.current.styledTheme).toBe(styledDark);
  expect(await keyValueStore.getText('@themeMode')).toBe('dark');

  // Fails the next write only, so the switch that follows the write isn't reached.
  jest.spyOn(keyValueStore, 'setText').mockRejectedValueOnce(new Error('full'));
  await act(() => expect(displayMode.current.setDisplayThemeMode('light')).rejects.toThrow('full'));
  expect(displayMode.current.styledTheme).toBe(styledDark);
});
