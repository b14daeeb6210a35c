/*
 * Tests the notification settings from the store's actions up to the settings screen and the
 * training form, with answers to requests prepared for each path. Many cases turn on what happens
 * when an answer is lost, incomplete or late: the app then reads all settings anew and compares
 * them with the change it wanted. The store is shared by the tests, so it is cleared before each
 * one, and a test loads `stored` itself if it needs settings to begin with.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { TimeWheel } from '@/components/dateWheel/TimeWheel';
import { navigate } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { permissions } from '@/platform/permissions';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { changeMeal, getAll, removeConfig, updateConfig } from './actions';
import { getRequiredConfigs } from './categories';
import { getNotificationTraining, getTrainings } from './selectors';
import NotificationsScreen from './settings/NotificationsScreen';
import { loadData, NotificationsClear, updateData } from './store';
import { nextTrainingTime } from './training/nextTrainingTime';
import { removeEmojis } from './training/removeEmojis';
import TrainingScreen from './training/TrainingScreen';

const PATH = '/notifications';
const CONFIG = '/notifications/config/';
/**
 * `seen` and `paused` stand for fields that the service adds on its own and that must survive a
 * change.
 */
const training = {
  id: 7,
  label: 'Nogi',
  day_of_week: 3,
  hours_from: 18,
  minutes_from: 30,
  push_before: 30,
  active: false,
  seen: 'by the service',
  paused: null,
};
const meal = { id: 1, order: 1, label: 'Śniadanie', hours_from: 8, minutes_from: 0, active: false };
const stored = {
  trainings: { active: true, configs: [training] },
  meals: { active: true, configs: [meal] },
  tips: { active: false, configs: [] },
};

const check = jest.spyOn(permissions, 'checkNotifications');
jest.spyOn(permissions, 'openSettings').mockResolvedValue();
jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);

/**
 * Settles afterwards, so that requests started by the press have been answered before the test
 * looks at the result.
 */
const press = async (name: string) => {
  await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
  await settle();
};

/**
 * The id is text, as a route may carry it, though the stored one is a number.
 */
const openForm = async (params?: { id: string }) => {
  openScreens({ NotificationsBrowse: null, NotificationsTraining: TrainingScreen });
  act(() => navigate('NotificationsTraining', params));
  await settle();
};

beforeEach(() => {
  store.dispatch(NotificationsClear());
  check.mockResolvedValue('granted');
  // Irrigation, meals and trainings are meant only for accounts with the service "play", so
  // without it their switches could not be tested.
  const services = [
    { service_key: 'play', service_start: '2020-01-01', service_end: '2100-01-01' },
  ];
  store.dispatch(setAuthState({ services, socialEnabled: false }));
});

test('an answer to a change is no reading of all settings', () => {
  store.dispatch(updateData({ notifications: { tips: { active: false, configs: [] } } }));
  // Only a full reading may set `loaded`. If the answer to one change did so, the categories it
  // doesn't name would pass for read.
  expect(store.getState().notifications).toMatchObject({ loaded: false });
  store.dispatch(loadData({ notifications: stored }));
  store.dispatch(updateData({ notifications: { tips: { active: true, configs: [] } } }));
  expect(store.getState().notifications).toMatchObject({
    loaded: true,
    categories: { ...stored, tips: { active: true } },
  });
  // Found by "7" although the stored id is the number 7.
  expect(getNotificationTraining(store.getState(), '7')).toEqual(training);
  // An empty list in place of the categories means that there are none, and it replaces what was
  // held.
  store.dispatch(loadData({ notifications: [] }));
  expect(getNotificationTraining(store.getState(), 7)).toBeNull();
});

// Flags become booleans, and numbers sent as text become numbers: "8" turns into 8. A null
// reminder is dropped and missing minutes become 0, but the id stays text and the unknown `seen`
// is kept.
test.each([
  [undefined, {}],
  ['', {}],
  [{ tips: {} }, { tips: { active: false, configs: [] } }],
  [{ meals: { active: true, configs: {} } }, { meals: { active: true, configs: [] } }],
  [
    {
      meals: {
        active: 1,
        configs: [null, { id: '1', active: 0, order: '1', hours_from: '8', seen: 5 }],
      },
    },
    {
      meals: {
        active: true,
        configs: [{ id: '1', active: false, order: 1, hours_from: 8, minutes_from: 0, seen: 5 }],
      },
    },
  ],
])('settings sent as %j are made whole', (notifications, categories) => {
  store.dispatch(loadData({ notifications } as never));
  expect(store.getState().notifications.categories).toEqual(categories);
});

test('a change answered without its reminders has not removed them', async () => {
  const trainings = () => store.getState().notifications.categories.trainings!.configs;
  store.dispatch(loadData({ notifications: stored }));
  answer(`${CONFIG}7`, { notifications: { trainings: { active: true } } });
  // The answer above lacks the trainings' reminders, so all settings are asked for again, and that
  // fails too. The removal still counts as done, but the list stays as it was, since nothing has
  // told what is left.
  loseConnection(PATH);
  await store.dispatch(removeConfig(7));
  expect(trainings()).toEqual([training]);
  // In a full reading, a category without reminders does mean that it has none.
  answer(PATH, { notifications: { trainings: { active: true } } });
  await store.dispatch(removeConfig(7));
  expect(trainings()).toEqual([]); // the service was asked anew: none is left
});

test.each([
  ['Powiadomienia od godziny, 08:15', { hours_from: 9, minutes_from: 45 }],
  ['Do godziny, 20:30', { hours_to: 9, minutes_to: 45 }],
])('"%s" changes what it names', async (name, changed) => {
  const water = { hours_from: 8, minutes_from: 15, hours_to: 20, minutes_to: 30, interval: 60 };
  answer(PATH, { notifications: { irrigation: { active: true, configs: [water] } } });
  openScreens({ NotificationsBrowse: NotificationsScreen });
  await settle();
  await press(name);
  // The wheel is reached by its type and its `onChange` called directly, in place of a real
  // scroll.
  act(() => void screen.UNSAFE_getByType(TimeWheel).props.onChange({ hours: 9, minutes: 45 }));
  await press('Zapisz');
  // The whole reminder is sent, with only the named pair of hour and minutes changed.
  expect(requestsTo(PATH).at(-1)!.data).toEqual({
    irrigation: { active: true, configs: [{ ...water, ...changed }] },
  });
});

test('the screen asks for leave, then tells a failed reading instead of switches that are off', async () => {
  check.mockResolvedValue('blocked');
  loseConnection(PATH);
  openScreens({ NotificationsBrowse: NotificationsScreen });
  await settle();
  expect(screen.getByRole('button', { name: 'Przejdź do ustawień' })).toBeTruthy();
  // While notifications are blocked the settings aren't even asked for.
  expect(requestsTo(PATH)).toHaveLength(0);
  screen.unmount();

  check.mockResolvedValue('granted');
  openScreens({ NotificationsBrowse: NotificationsScreen });
  await settle();
  // After a failed reading the switch is missing altogether. Shown as off, it would claim
  // something that nobody knows.
  expect(screen.queryByLabelText('Godziny posiłków')).toBeNull();
  answer(PATH, { notifications: stored });
  await press('Spróbuj ponownie');
  expect(screen.getByLabelText('Godziny posiłków')).toHaveProp('on', true);
  expect(screen.getByText('Środa • 18:30')).toBeTruthy();

  // The answer holds just an interval, so the check below can only be met by the defaults that the
  // app itself sent.
  answer(PATH, { notifications: { irrigation: { active: true, configs: [{ interval: 45 }] } } });
  fireEvent(screen.getByLabelText('Odpowiednie nawodnienie'), 'valueChange', true);
  await settle();
  expect(requestsTo(PATH).at(-1)!.data).toEqual({
    irrigation: { active: true, configs: getRequiredConfigs('irrigation', true, []) },
  });

  // With the answers held back, both presses come before the first change is confirmed. The switch
  // has to show each wish at once, and the second press must turn around what is shown, not what
  // is stored.
  const release = holdAnswers(PATH);
  for (const isOn of [true, false]) {
    const motivation = screen.getByLabelText('Codzienna motywacja');
    await act(async () => void fireEvent(motivation, 'valueChange'));
    expect(motivation).toHaveProp('on', isOn);
  }
  release();
  await settle();
  // Readings carry no `motivations` and fall out here, which leaves the two changes in the order
  // they were sent.
  const sent = requestsTo(PATH).flatMap(({ data }) => (data as any)?.motivations ?? []);
  expect(sent.map(({ active }) => active)).toEqual([true, false]);
});

// Each row holds a thunk that is dispatched twice. It reckons its change from the store anew each
// time, so the first failure doesn't spoil the second attempt.
test.each([
  [
    CONFIG,
    changeMeal(1, () => ({ active: true })),
    { meals: { active: true, configs: [{ ...meal, active: true }] } },
  ],
  [`${CONFIG}7`, removeConfig(7), { trainings: { active: true, configs: [] } }],
])('a change to %s counts as done when the service shows it', async (path, change, changed) => {
  store.dispatch(loadData({ notifications: stored }));
  loseConnection(path);
  // The change gets no answer, and the settings read afterwards don't show it, so it has failed
  // and the store stays as it was.
  answer(PATH, { notifications: stored });
  await expect(store.dispatch(change)).rejects.toBeTruthy();
  expect(store.getState().notifications.categories).toEqual(stored);

  loseConnection(path);
  // The answer is lost again, but this time the reading shows the change. It was therefore carried
  // out, and the action succeeds with what was read.
  answer(PATH, { notifications: { ...stored, ...changed } });
  await store.dispatch(change);
  expect(store.getState().notifications.categories).toMatchObject({ ...stored, ...changed });
});

test('a reminder that another phone has removed leaves the list when it is to be changed', async () => {
  store.dispatch(loadData({ notifications: stored }));
  const refusal = { errno: 404, error: 'Nie ma już tego przypomnienia.' };
  answer(`${CONFIG}7`, refusal);
  answer(PATH, { notifications: { ...stored, trainings: { active: true, configs: [] } } });
  // The refusal still reaches the caller, who has to tell the user, while the settings read after
  // it take the reminder off the list.
  await expect(store.dispatch(updateConfig({ label: 'Nogi' }, 7))).rejects.toEqual(refusal);
  expect(getTrainings(store.getState())).toEqual([]);
});

test('of two quick changes of one meal none is lost', async () => {
  store.dispatch(loadData({ notifications: stored }));
  const release = holdAnswers(CONFIG);
  answer(CONFIG, {
    notifications: { meals: { active: true, configs: [{ ...meal, active: true }] } },
  });
  // Both are started before any answer has come. The second must wait and start from the first
  // one's answer; reckoned at once, it would send `active: false` and undo the tick.
  const changes = [
    store.dispatch(changeMeal(1, ({ active }) => ({ active: !active }))),
    store.dispatch(changeMeal(1, () => ({ hours_from: 9 }))),
  ];
  release();
  await Promise.all(changes);
  expect(requestsTo(CONFIG).map(({ data }) => data)).toEqual([
    { ...meal, active: true, category: 'meals' },
    { ...meal, active: true, hours_from: 9, category: 'meals' },
  ]);
});

test('an hour that another phone has set stays when the meal is ticked right on return', async () => {
  const withMeal = (fields: object) => ({
    notifications: { meals: { active: true, configs: [{ ...meal, ...fields }] } },
  });
  stayOn('2027-01-04');
  answer(PATH, withMeal({}));
  await store.dispatch(getAll());
  answer(PATH, withMeal({ hours_from: 9 }));
  answer(CONFIG, withMeal({ hours_from: 9, active: true }));
  // A day later the settings held are due for another reading. The change starts while that
  // reading is still under way and must wait for it, or it would send back the old hour, 8.
  jest.setSystemTime(new Date('2027-01-05T12:00:00'));
  void store.dispatch(getAll());
  await store.dispatch(changeMeal(1, () => ({ active: true })));
  expect(requestsTo(CONFIG)[0]!.data).toMatchObject({ hours_from: 9, active: true });
});

test('a new reminder whose answer got lost is there once, as corrected since', async () => {
  answer(PATH, { notifications: {} });
  await store.dispatch(getAll());
  await openForm();
  await press('Gotowe');
  expect(screen.getByText('Proszę podać nazwę treningu.')).toBeTruthy();
  expect(requestsTo(CONFIG)).toHaveLength(0);

  fireEvent.changeText(screen.getByLabelText('Nazwa treningu'), 'Plecy 💪');
  // The emoji is cut out before sending but the space in front of it stays, hence "Plecy " below.
  await settle();
  loseConnection(CONFIG);
  // With the reading lost as well, the app can't know whether the reminder was made.
  loseConnection(PATH);
  await press('Gotowe');
  const [sent] = requestsTo(CONFIG);
  expect(sent!.data).toMatchObject({ label: 'Plecy ', category: 'trainings', push_before: 30 });

  // The service did make it, under the id 9, which the form learns only from the next reading.
  const made = { ...(sent!.data as object), id: 9 };
  answer(PATH, { notifications: { trainings: { active: true, configs: [made] } } });
  const corrected = { ...made, label: 'Barki' };
  answer(`${CONFIG}9`, { notifications: { trainings: { active: true, configs: [corrected] } } });
  fireEvent.changeText(screen.getByLabelText('Nazwa treningu'), 'Barki');
  await press('Gotowe');
  // The second press sends no new reminder but corrects number 9, so the training isn't there
  // twice.
  expect(requestsTo(CONFIG)).toHaveLength(1);
  expect(requestsTo(`${CONFIG}9`)[0]!.data).toMatchObject(corrected);
  expect(getNotificationTraining(store.getState(), 9)).toMatchObject({ label: 'Barki' });
});

// Opened and saved without an edit: `seen` and even the null in `paused` go back untouched. Saving
// also switches the reminder on, though it was stored as inactive.
test('what the service put into a reminder travels back with it', async () => {
  answer(PATH, { notifications: stored });
  await store.dispatch(getAll());
  answer(`${CONFIG}7`, { notifications: {} });
  await openForm({ id: '7' });
  await press('Gotowe');
  expect(requestsTo(`${CONFIG}7`)[0]!.data).toEqual({
    ...training,
    active: true,
    category: 'trainings',
  });
});

// The time goes to the nearest five minutes: 10:07 gives 10:05, and 23:58 gives midnight, which
// moves Sunday, 7, on to Monday, 1.
test.each([
  ['2026-05-03T23:58', { day_of_week: 1, hours_from: 0, minutes_from: 0 }], // a Sunday
  ['2026-05-03T10:07', { day_of_week: 7, hours_from: 10, minutes_from: 5 }],
  ['2026-05-04T10:07', { day_of_week: 1, hours_from: 10, minutes_from: 5 }],
])('a reminder begun at %s proposes %j', (now, time) => {
  expect(nextTrainingTime(new Date(now))).toEqual(time);
});

// A joined family, a flag and a keycap with its digit each go as one, while plain digits and ©
// stay. The three spaces around them remain. Half of a surrogate pair, as a cut through an emoji
// leaves it, goes too.
test.each([
  ['Bieg 10 km © 👨‍👩‍👧 🇵🇱 5️⃣', 'Bieg 10 km ©   '],
  ['abc\uD83D', 'abc'],
])('%j loses whole emoji only', (text, left) => expect(removeEmojis(text)).toBe(left));
