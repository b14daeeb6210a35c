/*
 * Drives the text field as a user would and checks what it reports, shows and hides. One test
 * keeps the text in a parent's state, since the field holds none itself; the others pass a fixed
 * value and rerender where it must change. Each render is wrapped in the theme provider.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { InputBasic } from './InputBasic';

const inTheme = { wrapper: DisplayModeProvider };
const ignore = () => undefined;

test('shows the text it is given, also when it is set later, and reports what is typed', async () => {
  const user = userEvent.setup();
  const reported: string[] = [];
  function Form() {
    const [login, setLogin] = useState('');
    return (
      <InputBasic
        label="Login"
        value={login}
        onChange={(text) => {
          // Records the text this handler closed over beside the new one. A handler kept from the
          // first render would report ">ab" for the second key instead of "a>ab".
          reported.push(`${login}>${text}`);
          setLogin(text);
        }}
        onBlur={() => setLogin('zapamiętany')}
      />
    );
  }
  render(<Form />, inTheme);
  const field = screen.getByLabelText('Login');

  await user.type(field, 'ab');
  // Each change is reported to the newest handler, which knows the text before it.
  expect(reported).toEqual(['>a', 'a>ab']);
  // Typing ends with a blur, which sets the remembered login; the same field must show it, not a
  // remounted one.
  expect(screen.getByDisplayValue('zapamiętany')).toBe(field);
});

// An error shows only when there is one and the field was touched, so either condition missing
// hides it.
test.each([
  { error: 'Za krótkie', touched: true, shown: true },
  { error: 'Za krótkie', touched: false, shown: false },
  { error: undefined, touched: true, shown: false },
])('error $error, touched $touched: shown $shown', ({ error, touched, shown }) => {
  render(
    <InputBasic label="Hasło" value="" onChange={ignore} error={error} touched={touched} />,
    inTheme,
  );
  expect(screen.queryByText('Za krótkie') !== null).toBe(shown);
});

test('a secret text starts hidden and can be read after a press', () => {
  render(<InputBasic label="Hasło" value="tajne" onChange={ignore} secure />, inTheme);
  const field = screen.getByLabelText('Hasło');
  // The same element is asked after each press, as its props follow the latest render.
  expect(field.props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Pokaż znaki' }));
  expect(field.props.secureTextEntry).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'Ukryj znaki' }));
  expect(field.props.secureTextEntry).toBe(true);
});

test('the label leaves its place to the text and takes it back', () => {
  // The label is hidden from screen readers, so the query must ask for hidden elements too.
  // Flattening merges the style list, where a later fontSize wins.
  const labelSize = () =>
    StyleSheet.flatten(screen.getByText('Imię', { includeHiddenElements: true }).props.style)
      .fontSize;
  render(<InputBasic label="Imię" value="Anna" onChange={ignore} />, inTheme);
  // 13 is the default small size above a text; 16 is the size of the label standing in an empty
  // field.
  expect(labelSize()).toBe(13);
  screen.rerender(<InputBasic label="Imię" value="" onChange={ignore} />);
  expect(labelSize()).toBe(16);
});
