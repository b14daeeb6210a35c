/*
 * Checks how the form button looks and answers in each state, then whether its captions stand out
 * from their backgrounds in both themes. The table renders the real button, while the contrast
 * test only does sums on the theme's colours.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { styledDark, styledLight } from '@/core/theme/styledTheme';
import { FormButton } from './FormButton';

// Pending outranks disabled: the last row sets both and still expects the spinner on the primary
// background, not the greyed one.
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
  // Found by its accessibility label, which stays when the spinner replaces the caption.
  const button = screen.getByRole('button', { name: 'Zapisz' });
  fireEvent.press(button);
  expect(save).toHaveBeenCalledTimes(presses);
  expect(screen.queryByText('Zapisz') !== null).toBe(caption);
  expect(button).toHaveStyle({ backgroundColor: background });
});

/** As the web's accessibility guidelines count it: 1 for equal colours, 21 for black on white. */
function contrast(...colors: [string, string]) {
  const [darker, lighter] = colors
    .map((color) => {
      // Doubles each digit of a short colour, so "#0af" becomes "#00aaff"; the # is no word
      // character and stays single.
      const digits = color.length === 4 ? color.replace(/\w/g, '$&$&') : color;
      const [red, green, blue] = [1, 3, 5].map((at) => {
        const share = parseInt(digits.slice(at, at + 2), 16) / 255;
        return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
      });
      // The 0.05 keeps black from dividing by zero: white over black is 1.05 / 0.05 = 21.
      return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue! + 0.05;
    })
    .sort((one, other) => one - other);
  return lighter! / darker!;
}

test.each([styledLight, styledDark])('captions can be read in the $mode mode', (theme) => {
  expect(contrast(theme.formBtnTextPending, theme.formBtnBgPending)).toBeGreaterThan(3);
  expect(contrast(theme.formBtnTextPrimary, theme.formBtnBgPrimary)).toBeGreaterThan(4.5);
});
