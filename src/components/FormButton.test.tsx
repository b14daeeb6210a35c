import { fireEvent, render, screen } from '@testing-library/react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { styledLight } from '@/core/theme/styledTheme';
import { FormButton } from './FormButton';

test.each([
  { state: {}, presses: 1, caption: true, background: styledLight.formBtnBgPrimary },
  {
    state: { disabled: true },
    presses: 0,
    caption: true,
    background: styledLight.formBtnBgPending,
  },
  {
    state: { pending: true },
    presses: 0,
    caption: false,
    background: styledLight.formBtnBgPrimary,
  },
  {
    state: { disabled: true, pending: true },
    presses: 0,
    caption: false,
    background: styledLight.formBtnBgPrimary,
  },
])('$state', ({ state, presses, caption, background }) => {
  const save = jest.fn();
  render(<FormButton label="Zapisz" btnAction={save} {...state} />, {
    wrapper: DisplayModeProvider,
  });
  const button = screen.getByRole('button', { name: 'Zapisz' });
  fireEvent.press(button);
  expect(save).toHaveBeenCalledTimes(presses);
  expect(screen.queryByText('Zapisz') !== null).toBe(caption);
  expect(button).toHaveStyle({ backgroundColor: background });
});
