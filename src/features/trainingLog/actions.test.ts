/*
 * Tests the training log's thunks on the app's real store, with the service's answers set by path.
 * A test fills the log through `getAllReducer` or an answer for `DATA`, runs a thunk, and then
 * checks the store or the ids that were sent. Losing an answer, holding it back or changing it
 * between two steps brings about the cases where the store and the service disagree. The last test
 * also reads the device's storage, where unfinished workouts are kept by their owner's email.
 */
import { setAuthState } from '@/features/account/store';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import {
  readDraft,
  Tl_getAll,
  Tl_initCurrentTraining,
  Tl_removeNote,
  Tl_removeTraining,
  Tl_saveCurrentTraining,
  Tl_saveNote,
  Tl_saveTemplate,
} from './actions';
import { forgetStorageTraining, loadFromStorageTraining } from './deviceStorage';
import type { TlNote, TlTraining, TlWorkoutDraft } from './records';
import { getAllMarkedDates, getPreviousSeries } from './selectors';
import { getAllReducer, updateNote } from './store';

const DATA = 'training/diary/data';
const log = () => store.getState().trainingLog;

const training = (id: number, date = '2027-01-04', reps = 8): TlTraining => ({
  id,
  type: 'training',
  templateID: '',
  date,
  title: 'Nogi',
  duration: '00:45:00',
  exercisesList: [{ id: 1941, series: [{ reps, value: 60, units: 'kg' }] }],
});
const note = (id: number, body = 'Lekko'): TlNote => ({
  id,
  type: 'note',
  date: '2027-01-04',
  body,
});

beforeEach(() => store.dispatch(signedOut()));

test('a note never takes the place of the training with its id', async () => {
  store.dispatch(getAllReducer({ templates: [], items: [training(5), note(6)] }));
  // The note's id is the text '5' and the training's is the number 5. The log must keep both, so a
  // record is known by its type as well as by its id.
  store.dispatch(updateNote({ note: { ...note(5), id: '5' } }));
  expect(log().trainingLogItems.map(({ type }) => type)).toEqual(['note', 'training', 'note']);
  answer('training/diary/note/5', { deletedId: 5 });
  await store.dispatch(Tl_removeNote(5));
  expect(log().trainingLogItems).toEqual([training(5), note(6)]);
  // Training 5 and note 6 fall on the same day, which therefore has two dots.
  expect(getAllMarkedDates(store.getState())['2027-01-04']?.dots).toHaveLength(2);
});

test('the series of last time never come from the training that is being edited', () => {
  // Training 2 takes the default date and reps, 2027-01-04 and 8, so it is the latest of the three
  // though it comes last in the list.
  const items = [training(1, '2027-01-01', 5), training(3, '2027-01-03', 9), training(2)];
  store.dispatch(getAllReducer({ templates: [], items }));
  const reps = (edited: string) =>
    getPreviousSeries(store.getState(), ['1941', 7], edited).map((all) => all[0]?.reps);
  // Nothing is being edited, so the latest training gives 8. Exercise 7 is in no training and has
  // no series.
  expect(reps('')).toEqual([8, undefined]);
  // With training 2 left out, the latest is training 3 of 2027-01-03, with 9 reps.
  expect(reps('2')).toEqual([9, undefined]);
});

test('a new note or plan whose answer got lost is found and changed, not made again', async () => {
  store.dispatch(getAllReducer({ items: [note(1)], templates: [] }));
  loseConnection('training/diary/note');
  // The log can't be read either, so the search for the lost note fails too and the save has to
  // reject.
  loseConnection(DATA);
  const save = (body: string) =>
    store.dispatch(Tl_saveNote({ id: '', date: '2027-01-04', body }, 'note'));
  await expect(save('Lekko')).rejects.toBeTruthy();
  // Note 2 is in the log now but wasn't in the store at the first save, so the next save under the
  // same key takes it for the lost one.
  answer(DATA, { items: [note(2), note(1)] });
  answer('training/diary/note', { note: note(2, 'Ciężko') });
  await save('Ciężko');
  const sentIds = requestsTo('training/diary/note').map(({ data }) => (data as TlNote).id);
  // The second request carries the id that was found; another '' would have made a second note.
  expect(sentIds).toEqual(['', '2']);
  expect(log().trainingLogItems).toEqual([note(2, 'Ciężko'), note(1)]);

  const saved = note(1, 'Krótko');
  answer('training/diary/note', { note: saved });
  await store.dispatch(Tl_saveNote(saved, ''));
  expect(log().trainingLogItems).toEqual([note(2, 'Ciężko'), saved]); // in its place

  const template = { id: 9, title: 'Plan A', type: 'custom', exercises: ['1', '1'] };
  loseConnection('training/diary/template');
  // The log has a template with the same title and the same exercises, "1,1" when joined, so the
  // save resolves with its id although its own answer is lost.
  answer(DATA, { templates: [template] });
  const plan = { id: '', title: 'Plan A', exercises: ['1', '1'] };
  expect(await store.dispatch(Tl_saveTemplate(plan, 'plan'))).toBe(9);
});

test('a log asked for before a removal doesn’t bring the entry back', async () => {
  answer(DATA, { items: [training(5)] });
  // The load begins before the removal and its answer is held back, so it ends only after training
  // 5 is gone.
  const release = holdAnswers(DATA);
  const load = store.dispatch(Tl_getAll());
  await settle();
  answer('training/diary/entry/5', { deletedId: 5 });
  // Puts training 5 in the store by hand, since the held load hasn't brought it yet.
  store.dispatch(getAllReducer({ templates: [], items: [training(5)] }));
  await store.dispatch(Tl_removeTraining(5));
  answer(DATA, { items: [] });
  release();
  await load;
  expect(log().trainingLogItems).toEqual([]);
});

test('an unfinished workout outlives the removal of an old one, not of its own training', async () => {
  const draft = { title: 'Nogi', date: '2027-01-04', trainingID: '5' } as TlWorkoutDraft;
  store.dispatch(getAllReducer({ templates: [], items: [training(6), training(5)] }));
  store.dispatch(Tl_saveCurrentTraining(draft));
  for (const id of [5, 6]) answer(`training/diary/entry/${id}`, { deletedId: id });
  await store.dispatch(Tl_removeTraining(6));
  // `toMatchObject`, because saving adds the owner's `userEmail` to the draft.
  expect(readDraft(store.getState())).toMatchObject(draft);
  // The draft's `trainingID` is the text '5' and the removed id the number 5; they count as the
  // same, so the draft ends with its training.
  await store.dispatch(Tl_removeTraining(5));
  expect(readDraft(store.getState())).toBeNull();
});

test('an unfinished workout waits for its owner, and goes with the account', async () => {
  const draft = { title: 'Nogi', trainingID: '', exercisesList: [] as object[] } as TlWorkoutDraft;
  store.dispatch(setAuthState({ userEmail: 'marek@example.com' }));
  store.dispatch(Tl_saveCurrentTraining(draft));

  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: 'ania@example.com' }));
  await store.dispatch(Tl_initCurrentTraining());
  // `Tl_initCurrentTraining` fills only an empty place. Null therefore means both that signing out
  // cleared the first user's draft from the store and that it wasn't loaded for the second.
  expect(readDraft(store.getState())).toBeNull();
  store.dispatch(Tl_saveCurrentTraining({ ...draft, title: 'Ani' }));

  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: 'marek@example.com' }));
  await store.dispatch(Tl_initCurrentTraining());
  // The second user's draft was saved in between and must not have overwritten this one on the
  // device.
  expect(readDraft(store.getState())).toMatchObject({ title: 'Nogi' });

  await forgetStorageTraining('marek@example.com');
  expect(await loadFromStorageTraining('marek@example.com')).toBeNull();
  // Forgetting one email leaves the draft kept under the other.
  expect(await loadFromStorageTraining('ania@example.com')).toMatchObject({ title: 'Ani' });
});
