/*
 * Drives the stopwatch and the duration sheet through what a person sees and presses, on fake
 * timers and a clock set by hand. Sounds and notifications are replaced by spies that write into
 * `phone`, so a test can compare what was heard and what is still scheduled. Each test calls
 * `open` first, which creates the form that the helpers then use.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { store } from '@/core/store/store';
import { localNotifications } from '@/platform/localNotifications';
import { signals } from '@/platform/signals';
import { renderInApp } from '@/testing/renderInApp';
import { tl23UpdateSettings } from '../../actions/tl23UpdateSettings';
import { WorkoutDuration } from '../sheets/WorkoutDuration';
import {
  createWorkoutForm,
  WorkoutFormContext,
  type WorkoutForm,
  type WorkoutValues,
} from '../workoutForm';
import { BtnStopwatch } from './BtnStopwatch';
import { startCountdown } from './startCountdown';
import { clearStopwatchNotification } from './stopwatchNotification';
import { WorkoutStopwatch } from './WorkoutStopwatch';

const MINUTE = 60_000;
/**
 * Written without a zone and so read as local time, which lets the last test expect the same date
 * wherever it runs.
 */
const NOW = new Date('2027-01-04T18:00:00').getTime();

/** What the phone has been asked to do. */
const phone = { heard: [] as string[], alarm: null as number | null, clock: null as number | null };

/**
 * Replaced by each `open`; a test that needs two workouts has to keep the first one itself.
 */
let form: WorkoutForm;
const open = (values: Partial<WorkoutValues> = {}) => {
  form = createWorkoutForm({
    items: [],
    date: null,
    dateTimeStart: null,
    stopwatchMode: null,
    stopwatchDateStart: null,
    stopwatchDateEnd: null,
    ...values,
  });
  // The pill has to come first, because `pill` takes the first button in the tree.
  return renderInApp(
    <WorkoutFormContext value={form}>
      <BtnStopwatch />
      <WorkoutStopwatch />
      <WorkoutDuration />
    </WorkoutFormContext>,
  );
};

/**
 * The async variant lets promises settle too, so `pass(0)` is enough to wait for a notification to
 * be scheduled.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** As when the page sleeps: the clock goes on, its timers don't. */
const sleep = async (ms: number) => {
  // This moves the date without firing a timer. The second that follows lets the next tick notice,
  // so `sleep(60_000)` takes 61 seconds by the clock.
  jest.setSystemTime(Date.now() + ms);
  await pass(1000);
};
const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role as 'button', { name }));
  await pass(0);
};
const openSheet = async (sheet: 'stopwatch' | 'duration' = 'stopwatch') => {
  act(() => form.sheets[sheet].current!.open());
  await pass(1000);
};
const closeSheet = async () => {
  act(() => void form.sheets.stopwatch.current!.close());
  await pass(1000);
};
/**
 * Hidden elements are included, since an open sheet may hide what lies behind it from
 * accessibility.
 */
const pill = () =>
  screen.getAllByRole('button', { includeHiddenElements: true })[0]!.props.accessibilityLabel;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  AppState.currentState = 'active';
  Object.assign(phone, { heard: [], alarm: null, clock: null });
  jest.spyOn(signals, 'play').mockImplementation((sound) => void phone.heard.push(sound));
  jest.spyOn(localNotifications, 'showCountdown').mockImplementation(async (_shown, end) => {
    phone.clock = end;
  });
  jest.spyOn(localNotifications, 'setAlarm').mockImplementation(async (_alarm, time) => {
    phone.alarm = time;
  });
  // One cancel clears both the alarm and the running clock, so a null in `phone` means taken back
  // or not yet set.
  jest.spyOn(localNotifications, 'cancel').mockImplementation(async () => {
    phone.alarm = phone.clock = null;
  });
});
afterEach(() => jest.useRealTimers());

test('a rest runs by the clock, whatever the timers miss, and signals its end once', async () => {
  open();
  await openSheet();
  const begin = Date.now();
  await press('01:30');
  expect(pill()).toBe('Przerwa 01:30');
  // 90 seconds were chosen: the end lies one second later, at 91, and the alarm two seconds after
  // that, at 93.
  expect(phone).toEqual({ heard: ['beep'], clock: begin + 91_000, alarm: begin + 93_000 });

  // 61 of the 91 seconds are gone. The label shows one second less than the 30 that remain, hence
  // 00:29; after 29 more, one second is left and it reads 00:00.
  await sleep(60_000);
  expect(pill()).toBe('Przerwa 00:29');
  await pass(29_000);
  expect(pill()).toBe('Przerwa 00:00');
  expect(phone.heard).toEqual(['beep']);
  // A new rest takes the old one's place: no signal at the old end.
  act(() => startCountdown(form, 30));
  // 30 seconds end at 31,000 ms, so the signal is due on the very last millisecond. The old rest's
  // end falls within this stretch and must stay silent.
  await pass(30_999);
  expect(phone.heard).toEqual(['beep', 'beep']);
  await pass(1);
  expect(pill()).toBe('Odlicz przerwę');
  expect(phone).toEqual({ heard: ['beep', 'beep', 'dbeep'], clock: null, alarm: null });
});

// Each row gives the button, the tab it is on and what the pill shows afterwards.
test.each([
  ['Pomiń przerwę', 'Odlicz przerwę', 'Odlicz przerwę'],
  ['Reset', 'Stoper', 'Odlicz przerwę'],
  ['Start', 'Stoper', 'Stoper 00:00'],
])('"%s" ends a rest and takes its alarm back', async (button, tab, shown) => {
  open();
  act(() => startCountdown(form, 60));
  await openSheet();
  await press(tab, 'tab');
  await press(button);
  expect(pill()).toBe(shown);
  expect(phone.alarm).toBeNull();
  await closeSheet();
  // Opening and closing took a second each, so this reaches 62 seconds, past the 61 at which the
  // rest would have signalled its end.
  await pass(MINUTE);
  expect(phone.heard).toEqual(['beep']);
});

test('a rest found on opening goes on silently; in the background its alarm calls', async () => {
  const end = new Date(NOW + 20_000);
  // The rest is in the form before anything is mounted, so no beep marks its start, yet its alarm
  // is set for two seconds after its end.
  open({ stopwatchMode: 'countdown', stopwatchDateStart: new Date(NOW), stopwatchDateEnd: end });
  await pass(0);
  expect(phone).toMatchObject({ heard: [], alarm: NOW + 22_000 });
  AppState.currentState = 'background';
  // 21 seconds go past the end at 20: the app stays silent in the background and leaves the alarm
  // at 22 in place.
  await pass(21_000);
  expect(phone).toMatchObject({ heard: [], alarm: NOW + 22_000 });

  // The phone slept over the end, and its timer with it: no beep for a rest long over.
  AppState.currentState = 'active';
  act(() => startCountdown(form, 30));
  await pass(0);
  // Drops the beep of the start, so that the list shows just what happens at the end.
  phone.heard = [];
  // The date jumps but the timer doesn't: it fires after its 31 seconds, when the rest has been
  // over for about five minutes.
  jest.setSystemTime(Date.now() + 5 * MINUTE);
  await pass(31_000);
  expect(phone.heard).toEqual([]);
});

test('a rest keeps its alarm when that of another open workout is skipped', async () => {
  open();
  act(() => startCountdown(form, 30));
  // Both workouts stay mounted and share one phone, so a skip in the first could take away the
  // alarm of the second.
  const other = form;
  open();
  act(() => startCountdown(form, 60));
  await pass(0);
  act(() => other.set({ stopwatchDateEnd: null }));
  await pass(0);
  // 60 seconds, one more to the end and two more to the alarm make 63.
  expect(phone.alarm).toBe(NOW + 63_000);
  await clearStopwatchNotification(form.get().stopwatchDateEnd!);
  expect(phone.alarm).toBeNull();
});

test('nothing is scheduled for a rest that was skipped meanwhile, nor against a refusal', async () => {
  let answerSettings = (_settings: { notifications: boolean; exactAlarms: boolean }) => {};
  // The first question is held open. The promise's function runs at once, so `answerSettings` is
  // the real resolver before anything asks.
  const getSettings = jest
    .spyOn(localNotifications, 'getSettings')
    .mockReturnValueOnce(new Promise((resolve) => (answerSettings = resolve)));
  open();
  act(() => startCountdown(form, 60));
  await pass(0);
  // The rest is skipped while the answer is pending; the permission that arrives afterwards must
  // not bring its alarm back.
  act(() => form.set({ stopwatchDateEnd: null }));
  answerSettings({ notifications: true, exactAlarms: true });
  await pass(0);
  expect(phone.alarm).toBeNull();

  for (const settings of [
    { notifications: false, exactAlarms: true },
    { notifications: true, exactAlarms: false },
  ]) {
    getSettings.mockResolvedValue(settings);
    act(() => startCountdown(form, 60));
    await pass(0);
    expect(phone.alarm).toBeNull();
  }
  // The last settings of the loop still hold, notifications allowed and exact alarms refused,
  // which is the one case that shows the hint.
  await openSheet();
  expect(screen.getByText('Włącz')).toBeOnTheScreen();

  // Switched off during a rest: the next one takes the old alarm back all the same.
  getSettings.mockResolvedValue({ notifications: true, exactAlarms: true });
  act(() => startCountdown(form, 60));
  await pass(0);
  expect(phone.alarm).not.toBeNull();
  await act(() => store.dispatch(tl23UpdateSettings({ stopwatchNotifications: false })));
  act(() => startCountdown(form, 30));
  await pass(0);
  expect(phone.alarm).toBeNull();
  // The store is shared by the tests in this file, so the setting is put back for those that
  // follow.
  await act(() => store.dispatch(tl23UpdateSettings({ stopwatchNotifications: true })));
});

test('"Odlicz ponownie" takes the fields as "Start" does, and shows them when they are wrong', async () => {
  open();
  await openSheet();
  // An empty minute field with 75 seconds is refused, so "Start" leaves the pill idle.
  fireEvent.changeText(screen.getByLabelText('minuty'), '');
  fireEvent.changeText(screen.getByLabelText('sekundy'), '75');
  await press('Start');
  expect(pill()).toBe('Odlicz przerwę');

  act(() => startCountdown(form, 1)); // a set was saved
  // A rest of 1 second ends after 2. It began without the fields, which still hold the wrong 75
  // when "Odlicz ponownie" reads them.
  await pass(2000);
  await press('Odlicz ponownie');
  expect(screen.getByLabelText('sekundy').props['aria-invalid']).toBe(true);
  fireEvent.changeText(screen.getByLabelText('sekundy'), '45');
  await press('Start');
  expect(pill()).toBe('Przerwa 00:45');
});

test('the length of a rest that was set stands there for the next one', async () => {
  open();
  await openSheet();
  fireEvent.changeText(screen.getByLabelText('minuty'), '2');
  fireEvent.changeText(screen.getByLabelText('sekundy'), '15');
  await press('Start');
  await closeSheet();
  // 2:15 is 135 seconds, and the extra one makes 136: the rest has just ended.
  await pass(136_000);
  await openSheet();
  await press('Odlicz ponownie');
  expect(pill()).toBe('Przerwa 02:15');
});

test('the timer counts past the hour, stays when stopped, and goes on from there', async () => {
  open();
  await openSheet();
  await press('Stoper', 'tab');
  await press('Start');
  // 75 minutes and 8.4 seconds plus the second inside `sleep` give 75:09.4, shown without the
  // fraction and without turning into hours.
  await sleep(75 * MINUTE + 8400);
  expect(pill()).toBe('Stoper 75:09');
  await press('Stop');
  await sleep(MINUTE);
  await closeSheet();
  await openSheet();
  expect(screen.getByText('75:09')).toBeOnTheScreen();
  // The minute that passed while it was stopped isn't counted, so one second more gives 75:10.
  await press('Start');
  await pass(1000);
  expect(pill()).toBe('Stoper 75:10');

  // A rest that begins by itself is what the sheet opens on.
  await closeSheet();
  // The timer's tab was chosen last, so finding the rest here shows that a running rest goes
  // before `lastTab`.
  act(() => startCountdown(form, 60));
  await openSheet();
  expect(screen.getByText('Pomiń przerwę')).toBeOnTheScreen();
});

test('a fixed duration stands until the clock is let run on from it', async () => {
  const start = new Date(NOW - 5 * MINUTE);
  open({ dateTimeStart: start });
  await openSheet('duration');
  // 13 hours are refused, and the form keeps no duration at all.
  fireEvent.changeText(screen.getByLabelText('godziny'), '13');
  await press('Zatwierdź');
  expect(form.get().duration).toBeUndefined();
  fireEvent.changeText(screen.getByLabelText('godziny'), '1');
  fireEvent.changeText(screen.getByLabelText('sekundy'), '5');
  await press('Zatwierdź');
  expect(form.get()).toMatchObject({ duration: '01:00:05', dateTimeStart: start });

  await pass(1000);
  await openSheet('duration');
  // The start is moved back by the fixed 1:00:05, counted from the press, so the clock runs on
  // from that value. The duration becomes null, as it would otherwise go on standing still.
  const now = Date.now();
  await press('Włącz odliczanie');
  expect(form.get()).toMatchObject({
    duration: null,
    dateTimeStart: new Date(now - 60 * MINUTE - 5000),
    date: '2027-01-04',
  });
});
