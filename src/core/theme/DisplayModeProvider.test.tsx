import { act, render, screen } from '@testing-library/react-native';
import { Appearance, Text } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { DisplayModeProvider, useDisplayMode } from './DisplayModeProvider';

let displayMode: ReturnType<typeof useDisplayMode>;

function Probe() {
  displayMode = useDisplayMode();
  return <Text>{`${displayMode.themeMode} ${displayMode.styledTheme.bg}`}</Text>;
}

async function start(system: 'light' | 'dark' | null, stored?: string) {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(system);
  if (stored) await keyValueStore.setText('@themeMode', stored);
  render(<Probe />, { wrapper: DisplayModeProvider });
  await act(async () => undefined);
}

test.each([
  ['light', undefined, 'light #ffffff'],
  [null, undefined, 'light #ffffff'],
  ['dark', undefined, 'dark #17171b'],
  ['dark', 'light', 'light #ffffff'],
  ['light', 'Dark', 'light #ffffff'],
] as const)('system %s, stored %s', async (system, stored, shown) => {
  await start(system, stored);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(await keyValueStore.getText('@themeMode')).toBe(stored ?? null);
});

test('a chosen mode is kept; one that can’t be kept is not shown either', async () => {
  await start('light');
  await act(() => displayMode.setDisplayThemeMode('dark'));
  expect(screen.getByText('dark #17171b')).toBeOnTheScreen();
  expect(await keyValueStore.getText('@themeMode')).toBe('dark');

  jest.spyOn(keyValueStore, 'setText').mockRejectedValueOnce(new Error('full'));
  await act(() => expect(displayMode.setDisplayThemeMode('light')).rejects.toThrow('full'));
  expect(screen.getByText('dark #17171b')).toBeOnTheScreen();
});
