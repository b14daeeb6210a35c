/*
 * Plays an interruption through: a workout lies in the device's storage, the log answers with a
 * 502, and the widget has to offer the workout without any alert. `Alert.alert` is replaced by a
 * spy, so the test itself presses the confirming button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { setAuthState } from '@/features/account/store';
import { store } from '@/core/store/store';
import {
  saveInStorageTraining,
  loadFromStorageTraining,
} from '@/features/trainingLog23/deviceStorage';
import { answer } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { CurrentWorkoutWidget } from './CurrentWorkoutWidget';
import { signedOut } from '@/core/store/rootReducer';

const LOG = 'training/diary/v2/data';
const PERSON = 'marek@example.com';

test('an interrupted workout is offered at once, though the log can’t be read, until it is given up', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: PERSON }));
  // Must be stored before the screen opens, as the widget restores on mounting, and for the same
  // address that the auth state holds.
  await saveInStorageTraining({ title: 'Nogi', userEmail: PERSON, items: [] }, PERSON);
  answer(LOG, '<html>', { status: 502 });
  openScreens({ Dashboard: CurrentWorkoutWidget });
  await settle(20);
  expect(screen.getByText('Nogi')).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Zrezygnuj z treningu' }));
  // The arguments are title, message and buttons; only the third is needed.
  const [, , buttons] = alert.mock.lastCall!;
  await settle(500); // nobody answers faster
  act(() => buttons!.find(({ text }) => text === 'Tak, rezygnuję!')!.onPress!());
  await settle();
  expect(screen.queryByText('Nogi')).toBeNull();
  // The stored copy must go as well, not just the bar.
  expect(await loadFromStorageTraining(PERSON)).toBeNull();
});
