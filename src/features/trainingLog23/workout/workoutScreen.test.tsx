/*
 * Runs the workout screen against the real store and the device's storage, with only the service's
 * answers arranged by the tests. They follow a workout from its start or its correction through
 * saving, refusal, a lost connection and a change of user. What matters is checked in up to three
 * places: the store, what the device holds for a person, and the requests sent. Held answers keep
 * a save under way for as long as a test needs, and settle lets pending work finish before
 * anything is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { clearAllData } from '@/features/account/actions/clearAllData';
import { setAuthState } from '@/features/account/store';
import { today } from '@/core/dates/day';
import { navigationRef } from '@/core/navigation/navigationRef';
import { goBack, push } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { tl23GetAll } from '../actions/tl23GetAll';
import {
  tl23GiveUp,
  tl23RemoveWorkout,
  tl23RestoreWorkouts,
  tl23SaveCurrentWorkout,
} from '../actions/workouts';
import { loadCorrections, loadFromStorageTraining } from '../deviceStorage';
import Tl23WorkoutScreen from './Tl23WorkoutScreen';
import { signedOut } from '@/core/store/rootReducer';

/**
 * New and corrected workouts are both sent here; the tests tell them apart by the id in the data.
 */
const SAVE = 'training/diary/v2/save';
const PERSON = 'marek@example.com';
const SQUAT = 1941;

/**
 * In the saved workout this set counts as done, so the form offers set 2 next. From the template
 * it is only planned, so there the form offers set 1.
 */
const exercise = {
  type: 'exercise',
  exerciseId: SQUAT,
  series: [{ reps: 8, value: 60, type: 'weight' }],
};
const saved = {
  id: 5,
  type: 'training',
  title: 'Stary',
  date: '2027-01-04',
  duration: '00:45:00',
  items: [exercise],
};

const log = () => store.getState().trainingLog23;
/**
 * Reads the first person's storage whoever is signed in, which lets a test look at it after a
 * change of user.
 */
const onDevice = () => loadFromStorageTraining(PERSON);
/**
 * Takes the first match, and throws if there is none. With two workout screens open the first
 * belongs to the lower one.
 */
const press = (name: string | RegExp) =>
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);

/**
 * Main lies beneath the workout, so a test can see that finishing or going back leads there.
 */
async function open(params?: object) {
  const view = openScreens({ Main: null, TrainingLog23Workout: Tl23WorkoutScreen });
  act(() => push('TrainingLog23Workout', params));
  await settle();
  return view;
}

// The person is set before the stored workout is cleared, since the device keeps workouts by
// person. The answers must be in place before the log is loaded at the end.
beforeEach(async () => {
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: PERSON }));
  await store.dispatch(tl23SaveCurrentWorkout(null));
  answer('training/diary/v2/data', {
    templates: [{ id: 3, title: 'Nowy', type: 'custom', items: [exercise] }],
    items: [saved],
  });
  // The id differs from that of the workout already in the log, so a newly saved one can't be
  // taken for it.
  answer(SAVE, { training: { ...saved, id: 6 } });
  await store.dispatch(tl23GetAll());
});

test('a workout is kept from its start on, set by set', async () => {
  await open({ templateId: '3' });
  press(/^Czas trwania/);
  await settle(400);
  press('00:45:00');
  await settle(400);
  // The duration has been set, but a new workout is kept only once its clock has started.
  expect(log().currentWorkout).toBeNull();
  press('Rozpocznij trening');
  press('Dodaj serię 1');
  const note = screen.getByLabelText('Notatka do ćwiczenia');
  fireEvent.changeText(note, 'Lekko ');
  fireEvent(note, 'blur');
  fireEvent.changeText(note, 'Za lekko '); // typed before the first text was trimmed
  await settle(400);
  // The second text got no blur, yet it must arrive trimmed and must not be replaced by the first
  // one.
  expect(await onDevice()).toMatchObject({
    title: 'Nowy',
    duration: '00:45:00',
    items: [{ series: [{ reps: 8, value: 60 }], clientNote: 'Za lekko' }],
  });
});

// The corrected set is the first of the list again afterwards, now with 12 repetitions, and adding
// goes on at set 2 with the weight of 60 carried over.
test('a set that is corrected stays the one it is, and the next one follows it', async () => {
  await open({ templateId: 3 });
  press('Rozpocznij trening');
  press('Dodaj serię 1');
  await settle(400);
  press('Opcje serii 1');
  await settle(400);
  fireEvent.press(screen.getByRole('menuitem', { name: 'Edytuj' }));
  await settle(400);
  fireEvent.changeText(screen.getByLabelText('Powtórzenia'), '12');
  press('Zapisz serię 1');
  await settle(400);
  press('Dodaj serię 2');
  await settle();
  expect(log().currentWorkout).toMatchObject({
    items: [{ series: [{ reps: 12, value: 60 }, { value: 60 }] }],
  });
});

test('a workout begun in the app before this one goes on set by set', async () => {
  // There only a set that was filled in had the key of its row.
  const planned = { reps: null, value: null, type: 'weight', flag: null, historyReps: 6 };
  // Only the first row has an id. The two planned ones are alike, so filling one must not fill the
  // other.
  const series = [{ ...planned, id: 'a', reps: 8, value: 60 }, planned, planned];
  const begun = { templateId: 3, dateTimeStart: '2027-01-04T17:00:00.000Z', duration: null };
  const text = JSON.stringify({ ...begun, items: [{ ...exercise, series }] });
  // Written straight to the storage, past the app's own saving, to get the older form. Signing out
  // and in again then makes the app read it afresh.
  await keyValueStore.setText('@currentWorkout23', text);
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: PERSON }));
  await store.dispatch(tl23RestoreWorkouts());
  await open();
  press('Dodaj serię 2');
  await settle(400);
  // Set 2 takes its weight of 60 from the set just done and its 6 repetitions from the last
  // workout; set 3 stays empty.
  expect(await onDevice()).toMatchObject({
    items: [{ series: [{ reps: 8 }, { reps: 6, value: 60 }, { reps: null }] }],
  });
});

test('correcting an old workout leaves the unfinished one alone', async () => {
  await store.dispatch(tl23SaveCurrentWorkout({ key: 'a', title: 'Dzisiejszy', items: [] }));
  // The id is text here while the log holds the number 5; both must find the same workout.
  await open({ id: '5' });
  press('Dodaj serię 2');
  press('Zakończ trening');
  await settle();
  // The correction goes out under its own id, with its old day and duration instead of today's and
  // a running clock.
  expect(requestsTo(SAVE)[0]!.data).toMatchObject({
    id: 5,
    date: '2027-01-04',
    duration: '00:45:00',
  });
  expect(await onDevice()).toMatchObject({ title: 'Dzisiejszy' });
  expect(log().currentWorkout).toMatchObject({ title: 'Dzisiejszy' });
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
});

test('each correction is kept by its workout, beside an unfinished one, until that is deleted', async () => {
  await store.dispatch(tl23SaveCurrentWorkout({ key: 'a', title: 'Dzisiejszy', items: [] }));
  answer('training/diary/v2/data', { items: [{ ...saved, id: 8 }] });
  await store.dispatch(tl23GetAll(true));
  const first = await open({ id: 8 });
  // Focus may mark the field as touched in the form, but a touched field doesn't count as a
  // change.
  fireEvent(screen.getByLabelText('Powtórzenia'), 'focus');
  expect(log().corrections).toEqual([]); // nothing has changed yet
  press('Dodaj serię 2');
  await settle();
  press('Wróć');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
  // Taken down so that the screen opened below has to start from what was kept and not from a form
  // still alive.
  first.unmount();

  // The login expires, and the same person signs in again.
  await store.dispatch(clearAllData());
  store.dispatch(setAuthState({ userEmail: PERSON }));
  await store.dispatch(tl23GetAll());
  await open({ id: '8' });
  // The offer of set 3 shows that the second set outlived the sign-out.
  press('Dodaj serię 3');
  await settle();
  // Three empty objects demand exactly three sets, whatever is in them.
  expect(log().corrections).toMatchObject([{ id: 8, items: [{ series: [{}, {}, {}] }] }]);
  expect(await onDevice()).toMatchObject({ title: 'Dzisiejszy' });

  answer('training/diary/v2/entry/8', { deletedId: 8 });
  await act(() => store.dispatch(tl23RemoveWorkout(8)));
  // Deleting must clear the correction both in the store and on the device, or it would return at
  // the next sign-in.
  expect(log().corrections).toEqual([]);
  expect(await loadCorrections(PERSON)).toEqual([]);
});

test('what a screen above has corrected is not undone by the one beneath', async () => {
  await open({ id: 5 });
  act(() => push('TrainingLog23Workout', { id: 5 }));
  await settle();
  // Both screens have this button; the last match belongs to the upper one, which the press helper
  // would not reach.
  const above = screen.getAllByRole('button', { name: 'Dodaj serię 2' }).at(-1)!;
  fireEvent.press(above);
  await settle();
  act(() => goBack());
  await settle();
  // The lower screen has to offer set 3, so it must have taken over the set added above. Had it
  // kept its own two-set view, the correction would end with one set too few.
  press('Dodaj serię 3');
  await settle();
  expect(log().corrections).toMatchObject([{ items: [{ series: [{}, {}, {}] }] }]);
});

// After the second tick the workout equals the one that was opened. It must still be written, or
// the device would go on holding the first tick.
test('a tick of a correction that is taken back at once is not kept', async () => {
  const warmUp = { items: [{ exerciseId: SQUAT }] };
  answer('training/diary/v2/data', { items: [{ ...saved, warmUp, warmUpDone: false }] });
  await store.dispatch(tl23GetAll(true));
  await open({ id: 5 });
  const tick = () =>
    fireEvent(screen.getByLabelText(/^(Oznacz jako|Rozgrzewka) wykonan/), 'valueChange');
  tick();
  expect(log().corrections).toMatchObject([{ warmUpDone: true }]);
  tick();
  expect(log().corrections).toMatchObject([{ warmUpDone: false }]);
});

test('a workout whose answer got lost is not saved a second time', async () => {
  // Title, day and duration equal those of the workout about to be sent, so these three alone
  // can't tell which entry is the one whose answer got lost.
  const twin = { ...saved, title: 'Nowy', date: today(), duration: '00:00:00' };
  const templates = log().trainingLogTemplates;
  answer('training/diary/v2/data', { templates, items: [twin] });
  await store.dispatch(tl23GetAll(true));
  await open({ templateId: 3 });
  press('Rozpocznij trening');
  loseConnection(SAVE);
  press('Zakończ trening');
  await settle();
  // Builds the entry as the service would list it, from what was really sent; the id is left out
  // and given as 6 below.
  const { id: _none, ...sent } = requestsTo(SAVE)[0]!.data as typeof saved;
  answer('training/diary/v2/data', { templates, items: [twin, { ...sent, id: 6 }] });
  answer(SAVE, { training: { ...sent, id: 6 } });
  press('Dodaj serię 1');
  press('Zakończ trening');
  await settle();
  // The second request must name entry 6 and not its twin 5, and carry the set that was added
  // between the two attempts.
  expect(requestsTo(SAVE)[1]!.data).toMatchObject({ id: 6, items: [{ series: [{ reps: 8 }] }] });
  // The twin and the saved workout; a third entry would mean it had been saved twice.
  expect(log().trainingLogItems).toHaveLength(2);
  expect(await onDevice()).toBeNull();
});

test.each([
  ['nothing is unfinished', undefined, 'Nie ma już tego treningu.'],
  ['the saved one is gone', { id: 77 }, 'Nie ma już tego treningu.'],
  ['the log can’t be loaded', { id: 5 }, 'Przepraszamy, Wystąpił błąd.'],
])('says why there is no workout: %s', async (_reason, params, text) => {
  if (params?.id === 5) {
    // Empties the store, because the log loaded before each test would otherwise still answer for
    // workout 5.
    store.dispatch(signedOut());
    loseConnection('training/diary/v2/data');
  }
  await open(params);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a workout on its way to the service can’t be resumed or sent again, and never comes back', async () => {
  const first = await open({ templateId: 3 });
  press('Rozpocznij trening');
  // While it is finished it takes no changes, and after a refusal it does again.
  answer(SAVE, { errno: 1, error: ['Nie teraz.'] });
  press('Zakończ trening');
  // The save of the first press is still under way, so this one must send nothing, and the set
  // pressed next must not be added.
  press('Zakończ trening');
  press('Dodaj serię 1');
  await settle();
  // Set 1 is still waiting to be filled in, which shows that the press during the save was
  // dropped.
  expect(screen.getByText('Uzupełnij serię nr 1')).toBeTruthy();
  expect(requestsTo(SAVE)).toHaveLength(1);
  // After the refusal the form takes changes again, and this one reaches the device.
  fireEvent.changeText(screen.getByLabelText('Notatka do ćwiczenia'), 'Lekko');
  await settle();
  expect(await onDevice()).toMatchObject({ items: [{ clientNote: 'Lekko' }] });

  answer(SAVE, { training: { ...saved, id: 6 } });
  const release = holdAnswers(SAVE);
  press('Zakończ trening');
  await settle();
  // Neither the text nor the blur may be kept now, or the finished workout would be stored again
  // as an unfinished one.
  fireEvent.changeText(screen.getByLabelText('Notatka do ćwiczenia'), 'Za późno');
  fireEvent(screen.getByLabelText('Notatka do ćwiczenia'), 'blur');
  first.unmount();

  // Opened without parameters, the screen looks for the unfinished workout. While that is being
  // saved it shows that it is loading instead of offering it.
  await open();
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  release();
  await settle(400);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
  // One request was refused and one accepted; opening the screen again has added none.
  expect(requestsTo(SAVE)).toHaveLength(2);
  expect(await onDevice()).toBeNull();
  expect(log().currentWorkout).toBeNull();
});

test('a new workout waits for no save, and a finished one that is refused comes back after it', async () => {
  const first = await open({ templateId: 3 });
  press('Rozpocznij trening');
  press('Dodaj serię 1');
  answer(SAVE, { errno: 1, error: ['Nie teraz.'] });
  const release = holdAnswers(SAVE);
  press('Zakończ trening');
  await settle();
  first.unmount();

  await open({ templateId: 3 });
  press('Rozpocznij trening');
  await settle(400);
  release();
  await settle(400);
  // The refusal has arrived, but the place of the unfinished workout belongs to the second one,
  // whose set is still empty.
  expect(await onDevice()).toMatchObject({ items: [{ series: [{ reps: null }] }] });
  // Giving up the second workout frees the place, and the refused one returns with its set of 8
  // repetitions and its one sent attempt.
  store.dispatch(tl23GiveUp(log().currentWorkout!));
  await settle();
  expect(await onDevice()).toMatchObject({ sent: [{}], items: [{ series: [{ reps: 8 }] }] });
});

test('what was written during a save never reaches the next user of the phone', async () => {
  const view = await open({ templateId: 3 });
  press('Rozpocznij trening');
  const release = holdAnswers(SAVE);
  press('Zakończ trening');
  await settle();
  // Typed while the save is held, so it is a change that waits for the outcome when the user
  // changes.
  fireEvent.changeText(screen.getByLabelText('Notatka do ćwiczenia'), 'Lekko');
  view.unmount();
  await store.dispatch(clearAllData());
  store.dispatch(setAuthState({ userEmail: 'anna@example.com' }));
  // Nor does the save keep the next user from training.
  await store.dispatch(tl23GetAll());
  await open({ templateId: 3 });
  press('Rozpocznij trening');
  await settle();
  expect(log().currentWorkout).toMatchObject({ userEmail: 'anna@example.com' });
  // Cleared on purpose: whatever turned up after the release could then only come from the first
  // person's save.
  await store.dispatch(tl23SaveCurrentWorkout(null));
  release();
  await settle();
  expect(log().currentWorkout).toBeNull();
  expect(await loadFromStorageTraining('anna@example.com')).toBeNull();
  // The first person's workout is still under their own address, where the next user doesn't see
  // it.
  expect(await onDevice()).toMatchObject({ title: 'Nowy' });
});

test('a workout given up during its save does not come back when that is refused', async () => {
  await open({ templateId: 3 });
  press('Rozpocznij trening');
  answer(SAVE, { errno: 1, error: ['Nie teraz.'] });
  const release = holdAnswers(SAVE);
  press('Zakończ trening');
  await settle();
  // The refusal comes only after this. It would normally bring the workout back, so giving up has
  // to be remembered beyond the save.
  store.dispatch(tl23GiveUp(log().currentWorkout!));
  release();
  await settle();
  expect(log().currentWorkout).toBeNull();
  expect(await onDevice()).toBeNull();
});

test('new parameters don’t touch an open form', async () => {
  await open({ templateId: 3 });
  press('Rozpocznij trening');
  // Id 5 is a real entry of the log, so a form that followed its parameters would show "Stary"
  // here.
  act(() => navigationRef.setParams({ id: 5 } as never));
  await settle();
  expect(screen.getByRole('header', { name: 'Nowy' })).toBeTruthy();
  // Still a new workout: with an id its changes would be kept as a correction of a saved one.
  expect(log().currentWorkout?.id).toBeUndefined();
});

test.each([
  ['by a press', () => press('Spróbuj ponownie')],
  ['by itself', () => act(() => void store.dispatch(tl23GetAll()))],
])('a log that is asked for again, %s, calls no workout missing, and opens it', async (_, ask) => {
  // The screen first fails to load the log, so that there is something to ask for again.
  store.dispatch(signedOut());
  loseConnection('training/diary/v2/data');
  await open({ id: '5' });
  answer('training/diary/v2/data', { items: [saved] });
  const release = holdAnswers('training/diary/v2/data');
  ask();
  // The answer is still held, so the log is neither loaded nor known to lack the workout. The
  // message that it is gone would be wrong at this point.
  await settle(50);
  expect(screen.queryByText(/Nie ma już/)).toBeNull();
  release();
  expect(await screen.findByText('Zakończ trening')).toBeOnTheScreen();
});
