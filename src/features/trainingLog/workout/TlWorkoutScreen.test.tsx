/*
 * Plays whole workouts on the real screen and store, with the server's answers given, lost or held
 * back by the test. What matters in most cases is the pair of `sent()`, the trainings that went
 * out, and `draft()`, the unfinished workout that remains. An empty id in a request makes a new
 * training and a filled one corrects a saved one, so the lists of ids show whether a workout was
 * saved twice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as analytics from '@/core/analytics';
import { navigationRef } from '@/core/navigation/navigationRef';
import { push } from '@/core/navigation/navigate';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import * as alerts from '@/platform/showAlert';
import { signals } from '@/platform/signals';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { readDraft, Tl_initCurrentTraining, Tl_saveCurrentTraining } from '../actions';
import type { TlSentTraining, TlTraining, TlWorkoutDraft } from '../records';
import { getAllReducer } from '../store';
import TlWorkoutScreen from './TlWorkoutScreen';

const SAVE = 'training/diary/save';
const DATA = 'training/diary/data';
/**
 * `UNKNOWN` is an id that the atlas lacks.
 */
const [SQUAT, PUSH_UP, UNKNOWN] = [1941, 1832, 999_999];

/**
 * The saved training that new workouts take their previous series from. The unknown exercise
 * stands first, so mistakes in counting places show up at the squat.
 */
const last: TlTraining = {
  id: 5,
  type: 'training',
  templateID: 3,
  date: '2027-01-04',
  title: 'Nogi',
  duration: '00:50:00',
  exercisesList: [
    { id: UNKNOWN, series: [{ reps: 4, value: 10, units: 'kg' }] },
    {
      id: SQUAT,
      series: [
        { reps: 8, value: 60, units: 'kg' },
        { reps: 6, value: 62.5, units: 'kg' },
      ],
    },
  ],
};
/**
 * The notes go by place: the second belongs to the squat, and must still do so when the unknown
 * exercise before it isn't shown.
 */
const plan = {
  id: 3,
  title: 'Nogi',
  type: 'plan' as const,
  exercises: [UNKNOWN, SQUAT, PUSH_UP].map(String),
  notes: ['Nieznane', 'Plecy proste', 'Do upadłego'],
};

const alert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const draft = () => readDraft(store.getState());
/**
 * Several exercises can have a button of the same name; the first on the screen is pressed.
 */
const press = (name: string | RegExp) =>
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
const sent = () => requestsTo(SAVE).map(({ data }) => data as TlSentTraining);

/**
 * `Main` lies beneath the workout, so going back or closing has somewhere to lead.
 */
async function open(params: RouteParams['TrainingLogWorkout']) {
  openScreens({ Main: null, TrainingLogWorkout: TlWorkoutScreen });
  act(() => push('TrainingLogWorkout', params));
  await settle(20);
}

// The log and the draft live in the shared store, so both are set anew before each test.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(signedOut());
  store.dispatch(Tl_saveCurrentTraining(null));
  store.dispatch(getAllReducer({ items: [last], templates: [plan] }));
});

test('a workout by a plan: last time is copied as shown, kept at once, and saved once though the answer got lost', async () => {
  await open({ templateID: 3 });
  expect(screen.getByText('Plecy proste')).toBeTruthy(); // the note stays with its exercise, though the one before is unknown
  press('Zakończ trening');
  await settle();
  expect(alert.mock.lastCall![0]).toBe('Brak serii');
  // Neither opening a plan nor a refused finish leaves an unfinished workout behind.
  expect(draft()).toBeNull();

  // With the first previous series (8 × 60) removed, the second moves up and is offered as series
  // 1.
  press('Usuń serię 1');
  press('Seria 1, jak poprzednio: 6 × 62.5 kg');
  expect(screen.getByRole('button', { name: 'Seria 1: 6 × 62.5 kg' })).toBeTruthy();
  expect(draft()!.exercisesList[0]!.series).toMatchObject([{ reps: '6', value: '62.5' }]);

  // With both requests lost, the app can't learn whether the workout arrived, so the draft stays
  // and remembers what was sent.
  loseConnection(SAVE);
  loseConnection(DATA);
  press('Zakończ trening');
  await settle(20);
  expect(draft()!.sent).toMatchObject([{ title: 'Nogi' }]);
  // The first try did arrive: the server now has it as training 6.
  const made = { ...sent()[0]!, id: 6, type: 'training' as const };
  answer(DATA, { items: [made, last], templates: [plan] });
  answer(SAVE, { training: made });
  // Neither a failing storage nor failing analytics may keep a saved workout from being finished.
  jest.spyOn(keyValueStore, 'setText').mockRejectedValue(undefined);
  jest.spyOn(analytics, 'trainingLogWorkoutAdded').mockImplementation(() => {
    throw new Error('no analytics');
  });
  await settle(500);
  press('Zakończ trening');
  await settle(400);
  jest.mocked(keyValueStore.setText).mockRestore();
  // The second try finds training 6 in the log and corrects it, where another empty id would have
  // made a double.
  expect(sent().map(({ id }) => id)).toEqual(['', '6']);
  expect(draft()).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
});

test('a corrected training keeps what the atlas lacks, and takes the place of no unfinished one', async () => {
  const unfinished = { trainingID: '', title: 'Dzisiejszy', exercisesList: [] };
  store.dispatch(Tl_saveCurrentTraining(unfinished as unknown as TlWorkoutDraft));
  await open({ trainingID: '5' });
  // This removes the only series of the unknown exercise; the next press takes the squat's second,
  // 6 × 62.5.
  press('Usuń serię 1');
  press('Usuń serię 2');
  expect(draft()).toMatchObject(unfinished);

  press('Czas trwania treningu');
  await settle(400);
  // The trailing comma is accepted: "5," becomes 5 minutes, sent as "00:05:00".
  fireEvent.changeText(screen.getByLabelText('Minut'), '5,');
  press('Zatwierdź');
  await settle(400);
  answer(SAVE, { training: last });
  press('Zakończ trening');
  await settle(400);
  // The unknown exercise goes back with an empty list instead of vanishing, and the ids are sent
  // as texts.
  expect(sent()).toEqual([
    {
      id: '5',
      templateID: '3',
      date: '2027-01-04',
      title: 'Nogi',
      duration: '00:05:00',
      exercisesList: [
        { id: UNKNOWN, series: [] },
        { id: SQUAT, series: [last.exercisesList![1]!.series![0]] },
      ],
    },
  ]);
  expect(draft()).toMatchObject(unfinished);

  // Left halfway, it goes on where it was.
  store.dispatch(Tl_saveCurrentTraining(null));
  // The first round empties the unknown exercise. In the second, the first such button is
  // therefore the squat's, and 8 × 60 goes. Had the correction begun anew, the squat would still
  // have both series.
  const removeSeries = async () => {
    act(() => push('TrainingLogWorkout', { trainingID: 5 }));
    await settle(20);
    press('Usuń serię 1');
    act(() => navigationRef.goBack());
    await settle(400);
  };
  await removeSeries();
  await removeSeries();
  expect(draft()!.exercisesList.map(({ series }) => series.map(({ reps }) => reps))).toEqual([
    [],
    ['6'],
  ]);
});

test('what another phone has corrected since a saved training was opened is kept', async () => {
  await open({ trainingID: 5 });
  // The other phone has added a third squat series, 12 × 40, after this screen was opened.
  const [unknown, squat] = last.exercisesList!;
  const series = [...squat!.series!, { reps: 12, value: 40, units: 'kg' as const }];
  const corrected = { ...last, exercisesList: [unknown!, { ...squat!, series }] };
  act(() => void store.dispatch(getAllReducer({ items: [corrected], templates: [plan] })));
  press('Usuń serię 1');
  answer(SAVE, { training: corrected });
  press('Zakończ trening');
  await settle(400);
  // Only the series removed here is missing; the squat goes out with all three, not with the two
  // seen at opening.
  expect(sent()[0]!.exercisesList).toEqual([
    { id: UNKNOWN, series: [] },
    { id: SQUAT, series },
  ]);
});

test('after a restart the workout goes on; one that had arrived is not sent as a new one', async () => {
  const play = jest.spyOn(signals, 'play');
  // Two tries are remembered that differ in their duration, and the draft has changed since. The
  // workout must be recognised by what was sent, not by what it holds now.
  const body = { ...last, id: '', templateID: '3', title: 'Resztka', exercisesList: [] };
  const { type: _, ...wasSent } = { ...body, duration: '00:40:00' };
  const unfinished: TlWorkoutDraft = {
    templateID: '3',
    type: 'plan',
    trainingID: '',
    title: 'Resztka',
    date: '2027-01-04',
    duration: '00:00:00',
    dateStart: new Date(Date.now() - 3_600_000).toISOString(),
    breakEnd: new Date(Date.now() - 1000).toISOString(),
    exercisesList: [
      {
        id: SQUAT,
        title: 'Przysiad',
        series: [
          { reps: '5', value: '70', units: 'kg', pReps: '', pValue: '', pUnits: 'kg' },
          { reps: '9', value: '70', units: '-', pReps: '', pValue: '', pUnits: 'kg' },
        ],
      },
    ],
    sent: [wasSent, { ...wasSent, duration: '00:41:00' }],
  };
  store.dispatch(Tl_saveCurrentTraining(unfinished));
  await open({ getCurrent: true });
  await settle(20);
  expect(play.mock.calls).toEqual([['dbeep']]); // the break is long over
  expect(draft()!.breakEnd).toBeNull();
  // The timer counts from `dateStart`, an hour ago, and not from the stored duration of zero.
  expect(screen.getByText(/^01:00:0/)).toBeTruthy();

  // The log holds the first of the two tries as training 7, so finishing corrects it.
  answer(DATA, { items: [{ ...wasSent, id: 7, type: 'training' }, last], templates: [plan] });
  answer(SAVE, { training: { ...last, id: 7 } });
  press('Zakończ trening');
  await settle(400);
  expect(sent().map(({ id }) => id)).toEqual(['7']);

  // A correction ends too when it is finished without a change; the app before this one kept no key.
  const correction = { ...unfinished, trainingID: '7', breakEnd: null, sent: undefined };
  // The draft is written to the storage as text and read back, as at a start of the app.
  // `JSON.stringify` leaves out the undefined `sent`.
  await keyValueStore.setText('@currentTraining', JSON.stringify(correction));
  await store.dispatch(Tl_initCurrentTraining());
  act(() => push('TrainingLogWorkout', { getCurrent: true }));
  await settle(20);
  press('Zakończ trening');
  await settle(400);
  expect(draft()).toBeNull();
});

test('who goes back while a workout is sent may finish it again or begin another one', async () => {
  await open({ templateID: 3 });
  press('Seria 1, jak poprzednio: 8 × 60 kg');
  answer(SAVE, { training: { ...last, id: 6 } });
  // Leaves the screen while the request is still open, and returns the function that lets the
  // answer through.
  const finishAndGoBack = async () => {
    const release = holdAnswers(SAVE);
    press('Zakończ trening');
    await settle(20);
    act(() => navigationRef.goBack());
    await settle(400);
    return release;
  };
  const answerFirst = await finishAndGoBack();
  act(() => push('TrainingLogWorkout', { getCurrent: true }));
  await settle(20);
  press('Seria 2, jak poprzednio: 6 × 62.5 kg');
  press('Zakończ trening');
  await settle(20);
  answerFirst();
  await settle(400);
  // The second finish was pressed before the first was answered, yet it goes out with id 6: it
  // waits for that answer.
  expect(sent().map(({ id }) => id)).toEqual(['', '6']);
  expect(draft()).toBeNull();

  // Series entered while the workout is sent stay unfinished, and later correct the saved one.
  act(() => push('TrainingLogWorkout', { templateID: 3 }));
  await settle(20);
  press('Seria 1, jak poprzednio: 8 × 60 kg');
  const answerLate = await finishAndGoBack();
  act(() => push('TrainingLogWorkout', { getCurrent: true }));
  await settle(20);
  press('Seria 2, jak poprzednio: 6 × 62.5 kg');
  act(() => navigationRef.goBack());
  await settle(400);
  answerLate();
  await settle(400);
  // The late answer doesn't clear the draft, as series 2 isn't part of what was sent.
  expect(draft()!.exercisesList[0]!.series).toMatchObject([{ reps: '8' }, { reps: '6' }]);
  act(() => push('TrainingLogWorkout', { getCurrent: true }));
  await settle(20);
  press('Zakończ trening');
  await settle(400);
  expect(sent().map(({ id }) => id)).toEqual(['', '6', '', '6']);
  expect(draft()).toBeNull();

  act(() => push('TrainingLogWorkout', { templateID: 3 }));
  await settle(20);
  press('Seria 1, jak poprzednio: 8 × 60 kg');
  const answerSecond = await finishAndGoBack();
  // Another workout with a key of its own takes the draft's place before the answer comes; the
  // answer may only end the one it belongs to.
  const newer = { ...draft()!, key: 'newer', title: 'Następny' };
  store.dispatch(Tl_saveCurrentTraining(newer));
  answerSecond();
  await settle(400);
  expect(draft()).toMatchObject({ title: 'Następny' });
});

// The log is there but has no training 42, so the screen tells this and closes by itself.
test('what no longer exists says so and goes back', async () => {
  await open({ trainingID: 42 });
  await settle(400);
  expect(alert.mock.lastCall![1]).toBe('Nie ma już tego treningu.');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
});
