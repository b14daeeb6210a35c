/*
 * Drives the note screen through the app's store and navigation with prepared answers to its
 * requests: saving after a lost answer, correcting an old note and removing one. Each test fills
 * the log, opens the screen on top of Main and then looks at the requests sent, and where it
 * matters at the route or the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { push } from '@/core/navigation/navigate';
import { today } from '@/core/dates/day';
import { store } from '@/core/store/store';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { tl23SetState } from '../store';
import NoteScreen from './NoteScreen';

const SAVE = 'training/diary/v2/note';
/**
 * Alerts are swallowed, so a test answers one by calling the onPress of a button from the latest
 * call.
 */
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const note = (id: number) => ({ id, type: 'note' as const, date: today(), body: 'Lekko' });

test('a new note that was taken although its answer got lost isn’t there twice', async () => {
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems: [note(5)] }));
  openScreens({ Main: null, TrainingLog23Note: NoteScreen });
  act(() => push('TrainingLog23Note'));
  await settle();
  const save = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Zapisz zmiany' }));
    await settle();
  };
  fireEvent.changeText(screen.getByLabelText('Treść notatki'), 'Lekko');
  loseConnection(SAVE);
  await save();
  act(() => alert.mock.lastCall![2]![0]!.onPress!());
  // The log now holds note 6, the one whose answer got lost, so the second save has to carry id 6
  // instead of null; otherwise the same note would be stored twice.
  answer('training/diary/v2/data', { items: [note(6), note(5)] });
  answer(SAVE, { note: note(6) });
  fireEvent.changeText(screen.getByLabelText('Treść notatki'), 'Lekko i krótko');
  await save();
  await settle(400);
  expect(requestsTo(SAVE).map(({ data }) => data)).toMatchObject([
    { id: null, body: 'Lekko' },
    { id: 6, body: 'Lekko i krótko' },
  ]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
});

test('a corrected note keeps its day', async () => {
  // A past date tells the note's own day apart from today, which the form would fall back to
  // without one.
  const old = { ...note(5), date: '2026-01-05' };
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems: [old] }));
  openScreens({ Main: null, TrainingLog23Note: NoteScreen });
  act(() => push('TrainingLog23Note', { id: 5 }));
  fireEvent.changeText(await screen.findByLabelText('Treść notatki'), 'Ciężko');
  answer(SAVE, { note: old });
  fireEvent.press(screen.getByRole('button', { name: 'Zapisz zmiany' }));
  await settle();
  expect(requestsTo(SAVE)).toMatchObject([{ data: { id: 5, body: 'Ciężko', date: '2026-01-05' } }]);
});

test('a note is removed as a note, once the user has said so', async () => {
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems: [note(5)] }));
  openScreens({ Main: null, TrainingLog23Note: NoteScreen });
  act(() => push('TrainingLog23Note', { id: 5 }));
  await settle();
  answer(`${SAVE}/5`, { deletedId: 5 });
  fireEvent.press(screen.getByRole('button', { name: 'usuń notatkę' }));
  await settle(500); // nobody answers faster
  // Nothing may be sent while the question stands unanswered, even though an answer to the
  // deletion is already prepared.
  expect(requestsTo()).toEqual([]);
  // The button is looked up by the start of its text, so the order of the buttons doesn't matter
  // here.
  act(() => alert.mock.lastCall![2]!.find(({ text }) => text?.startsWith('Tak'))!.onPress!());
  await settle(20);
  expect(requestsTo()).toMatchObject([{ method: 'DELETE', path: `${SAVE}/5` }]);
  expect(store.getState().trainingLog23.trainingLogItems).toEqual([]);
});
