/*
 * Types Arabic and Persian digits into the field and checks what `onChangeText` receives: plain
 * digits and a decimal comma with number keys, the text untouched with the default ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from './TextInput';

test.each([
  ['decimal-pad', '٢٥٠٫٥', '250,5'],
  ['number-pad', '۱۲۳', '123'],
  ['default', 'ćwiartka ٣', 'ćwiartka ٣'],
] as const)('keys for numbers write digits that are read here: %s', (keys, typed, expected) => {
  const change = jest.fn();
  render(<TextInput accessibilityLabel="Ilość" keyboardType={keys} onChangeText={change} />);
  fireEvent.changeText(screen.getByLabelText('Ilość'), typed);
  expect(change).toHaveBeenCalledWith(expected);
});
