/*
 * Renders `Select` in a small form, opens it, chooses the second item and checks the reported item
 * and position, the button's new text and that the list is gone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { Select } from './Select';

test('shows what is chosen and reports a new choice', () => {
  const units = [{ label: 'g' }, { label: 'sztuka' }];
  const chosen = jest.fn();
  // `Select` doesn't keep the choice itself, so a parent has to hold the index and hand it back;
  // otherwise the button would go on saying "Wybierz".
  function Form() {
    // -1 lies outside the list, so nothing is chosen at first.
    const [index, setIndex] = useState(-1);
    return (
      <Select
        label="Jednostka"
        items={units}
        selectedIndex={index}
        onSelect={(item, position) => {
          chosen(item, position);
          setIndex(position);
        }}
        defaultButtonText="Wybierz"
        rowText={({ label }) => label}
      />
    );
  }
  render(<Form />, { wrapper: DisplayModeProvider });
  // The button's accessible name joins the label and the text shown, which lets it tell the state
  // before and after.
  fireEvent.press(screen.getByRole('button', { name: 'Jednostka, Wybierz' }));
  fireEvent.press(screen.getByRole('option', { name: 'sztuka' }));
  expect(chosen).toHaveBeenCalledWith({ label: 'sztuka' }, 1);
  expect(screen.getByRole('button', { name: 'Jednostka, sztuka' })).toBeOnTheScreen();
  expect(screen.queryByRole('option')).toBeNull();
});
