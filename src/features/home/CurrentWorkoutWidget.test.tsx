import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';
import { setAuthState } from '@/features/account/store';
import { store } from '@/core/store/store';
import {
  saveInStorageTraining,
  loadFromStorageTraining,
} from '@/features/trainingLog23/deviceStorage';
import { answer, loseConnection } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { CurrentWorkoutWidget } from './CurrentWorkoutWidget';
import { signedOut } from '@/core/store/rootReducer';

const LOG = 'training/diary/v2/data';
const PERSON = 'marek@example.com';

test('an interrupted workout comes back as soon as the log can be loaded, until it is given up', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  const lookAgain = jest.spyOn(AppState, 'addEventListener');
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: PERSON }));
  await saveInStorageTraining({ title: 'Nogi', userEmail: PERSON, items: [] }, PERSON);
  loseConnection(LOG);
  openScreens({ Dashboard: CurrentWorkoutWidget });
  await settle(20);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Nogi')).toBeNull();
  act(() => alert.mock.lastCall![2]![0]!.onPress!());

  answer(LOG, { items: [] });
  act(() => lookAgain.mock.calls.forEach(([event, tell]) => event === 'change' && tell('active')));
  await settle(20);
  expect(screen.getByText('Nogi')).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'Zrezygnuj z treningu' }));
  const [, , buttons] = alert.mock.lastCall!;
  await settle(500); // nobody answers faster
  act(() => buttons!.find(({ text }) => text === 'Tak, rezygnuję!')!.onPress!());
  await settle();
  expect(screen.queryByText('Nogi')).toBeNull();
  expect(await loadFromStorageTraining(PERSON)).toBeNull();
});
