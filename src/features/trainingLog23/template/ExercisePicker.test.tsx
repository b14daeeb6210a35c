import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { ExercisePicker } from './ExercisePicker';

test('an exercise of two categories is one row; what was cancelled is gone at the next opening', async () => {
  const addExercises = jest.fn();
  const picker = (show: boolean) => (
    <ExercisePicker show={show} handleClose={() => undefined} addExercises={addExercises} />
  );
  const { rerender } = renderInApp(picker(true));
  const search = () => screen.getByPlaceholderText('Nazwa ćwiczenia...');
  /** The footer's; the search has an "Anuluj" of its own. */
  const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle();

  fireEvent.changeText(search(), 'deska na przedramionach');
  fireEvent.press(screen.getByRole('checkbox')); // there is one
  press('Anuluj');
  rerender(picker(false));
  rerender(picker(true)); // before the picker has faded out and cleared itself
  await settle(400);
  expect(search().props.value).toBe('');

  // The system's back leaves the choice as it was.
  fireEvent.changeText(search(), 'pompki klasyczne');
  fireEvent.press(screen.getByRole('checkbox'));
  rerender(picker(false));
  await settle(400);
  rerender(picker(true));
  await settle(400);
  press('Dodaj, wybrane: 1');
  expect(addExercises).toHaveBeenCalledWith([1832]);
});
