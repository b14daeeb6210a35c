import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { lazyScreen } from './lazyScreen';

const inTheme = { wrapper: DisplayModeProvider };

test('a failed load can be tried again, and a loaded screen stays loaded', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('brak sieci'))
    .mockResolvedValue({ default: ({ name }: { name: string }) => <Text>Cześć, {name}</Text> });
  const Screen = lazyScreen(load);
  expect(load).not.toHaveBeenCalled();

  render(<Screen name="Anna" />, inTheme);
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  await screen.findByText('Przepraszamy, Wystąpił błąd.');
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await screen.findByText('Cześć, Anna');

  screen.unmount();
  render(<Screen name="Jan" />, inTheme);
  expect(screen.getByText('Cześć, Jan')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});
