/*
 * Tests the steps from the phone's samples through the thunks and the store to the tile, with the
 * phone's health data and the service's answers replaced. Each test begins with a new account that
 * has no access and a service that knows no days. The first half calls the thunks directly: access
 * per account, what a synchronisation reads and sends, and when one is due. The second half
 * renders the tile and lets time pass, to see what it shows and how often it sends.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { signInNumber } from '@/core/api/signInNumber';
import { addDays, parseDate, today } from '@/core/dates/day';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { healthData, type HealthRangeData } from '@/platform/healthData';
import { isAppInFront } from '@/platform/isAppInFront';
import { keyValueStore } from '@/platform/keyValueStore';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { passTime } from '@/testing/passTime';
import { settle } from '@/testing/settle';
import { checkHealthAccess, checkSteps, getAll, syncAllow } from './actions';
import { getStepsByDate, healthAccess } from './selectors';
import { updateData } from './store';
import { StepsWidget } from './widget/StepsWidget';

// In front unless a test says otherwise for a single call.
jest.mock('@/platform/isAppInFront', () => ({ isAppInFront: jest.fn(() => true) }));

/**
 * The phone's permission. Asking grants it, and it then holds for the whole phone, whichever
 * account is signed in, until the next test begins.
 */
let isAllowed: boolean;
const ask = jest.spyOn(healthData, 'ask').mockImplementation(async () => (isAllowed = true));
jest.spyOn(healthData, 'isAllowed').mockImplementation(async () => isAllowed);
const read = jest.spyOn(healthData, 'read');
/**
 * The tile's listener is never called by itself: a test takes it from the last call and runs it.
 * The function returned is what the tile calls to stop listening.
 */
const onNewSteps = jest.spyOn(healthData, 'onNewSteps').mockReturnValue(() => undefined);

const walked = (data: Partial<HealthRangeData>) =>
  read.mockResolvedValue({ steps: [], distance: [], ...data });
const sample = (value: number, day = today()) => ({ value, startDate: parseDate(day)! });
/**
 * One entry for each PUT, holding the days it carried; reads of the same path don't count.
 */
const sent = () =>
  requestsTo('/steps').flatMap(({ method, data }) =>
    method === 'PUT' ? [(data as { items: object[] }).items] : [],
  );

/**
 * The sign-in number has to change along with the account: the thunks compare it after each wait
 * to notice that somebody else is signed in.
 */
function signIn(userEmail: string) {
  signInNumber.endSignIn();
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ token: 'token', userEmail }));
}

// The random address keeps a test from finding access that an earlier one stored. `mockClear`
// forgets the calls only; the implementations stay.
beforeEach(() => {
  isAllowed = false;
  ask.mockClear();
  read.mockClear();
  signIn(`${Math.random()}@example.com`);
  answer('/steps', { items: [], highestDate: null });
});

test('access belongs to the account that asked for it, and each keeps its own', async () => {
  signIn('ann@example.com');
  // Without `force` somebody who was never asked isn't asked now either.
  expect(await store.dispatch(checkHealthAccess())).toBe(false);
  expect(await store.dispatch(checkHealthAccess(true))).toBe(true);

  signIn('ben@example.com'); // the phone still allows it
  // Ben has not asked for access, so the phone's permission isn't even looked at.
  expect(await store.dispatch(checkHealthAccess())).toBe(false);
  expect(healthAccess(store.getState()).granted).toBe(false);

  // With `force` the phone's standing permission is enough. No question is put to Ben, which is
  // why `ask` ends at one call, Ann's.
  expect(await store.dispatch(checkHealthAccess(true))).toBe(true);

  signIn('ann@example.com');
  expect(await store.dispatch(checkHealthAccess())).toBe(true);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('who comes from an older version stays connected', async () => {
  // This record names no account; the one signed in now takes it over, without `force`.
  await keyValueStore.setJson('@googleFit', { requested: true, granted: true });
  isAllowed = true;
  expect(await store.dispatch(checkHealthAccess())).toBe(true);
});

test('out of sight nothing is read: a locked iPhone gives nothing, and that is no refusal', async () => {
  await store.dispatch(checkHealthAccess(true));
  isAllowed = false;
  // Holds for one call, the check inside `checkSteps`. That check ends before it touches the
  // store, so `granted` stays true although the phone would now say no.
  jest.mocked(isAppInFront).mockReturnValueOnce(false);
  await store.dispatch(checkSteps(true));
  expect(read).not.toHaveBeenCalled();
  expect(healthAccess(store.getState()).granted).toBe(true);
});

describe('a synchronisation', () => {
  // Without access `checkSteps` would stop before reading.
  beforeEach(() => store.dispatch(checkHealthAccess(true)));

  test('begins a year ago, rounds each sample and leaves out what the phone doesn’t know', async () => {
    walked({
      steps: [sample(12.5), sample(100)],
      distance: [sample(10.4), sample(10.4), sample(700, addDays(today(), -1))],
    });
    await store.dispatch(checkSteps(true));
    // With no day known, reading begins 365 days back. It ends at tomorrow's date, so that all of
    // today is inside.
    expect(read.mock.lastCall).toEqual([
      parseDate(addDays(today(), -365)),
      parseDate(addDays(today(), 1)),
    ]);
    // 12.5 becomes 13, and with 100 that is 113. Twice 10.4 gives 10 + 10 = 20, where rounding the
    // sum of 20.8 would give 21. Yesterday has no `steps` at all, rather than a 0 that would claim
    // nobody walked.
    expect(sent()).toEqual([
      [
        { date: today(), steps: 113, distance: 20 },
        { date: addDays(today(), -1), distance: 700 },
      ],
    ]);

    // After a flight to the west, or from a phone with a wrong date, the service knows days to come.
    const [lastWeek, nextMonth] = [addDays(today(), -7), addDays(today(), 30)];
    // The highest date lies ahead of today, so the latest of the days up to today counts: 7 days
    // ago, not 9, although the list is unsorted.
    const days = [{ date: lastWeek }, { date: nextMonth }, { date: addDays(today(), -9) }];
    answer('/steps', { items: days, highestDate: nextMonth });
    await store.dispatch(getAll(true));
    await store.dispatch(checkSteps(true));
    expect(read.mock.lastCall![0]).toEqual(parseDate(lastWeek));
  });

  test('sends nothing for an empty phone, and nothing in the name of the next user', async () => {
    walked({});
    await store.dispatch(checkSteps(true));
    // The flag has to be released even when there was nothing to send, or every later
    // synchronisation would be turned away.
    expect(store.getState().steps.pending).toBe(false);

    // The account changes while the phone is being read. The 5000 steps belong to the one before,
    // so they must not go out under Ben's sign-in.
    read.mockImplementation(async () => {
      signIn('ben@example.com');
      return { steps: [sample(5000)], distance: [] };
    });
    await store.dispatch(checkSteps(true));
    expect(sent()).toEqual([]);
  });
});

// The limit is 120 000 ms, itself included. An empty text is no date, so nothing is due. A time
// two hours ahead gives a negative difference, which isn't due either. Texts with a zone and
// without one both have to be understood.
test.each([
  ['', 0, false],
  ['2026-06-05T12:00:00', 119_000, false],
  ['2026-06-05T12:00:00', 120_000, true],
  [new Date(2026, 5, 5, 14).toISOString(), 120_000, false], // by a clock that was wrong
  [new Date(2026, 5, 5, 12).toISOString(), 120_000, true],
])('after an update at "%s" and %i ms the next is due: %s', (last, passed, isDue) => {
  // The clock stands at local noon on 5 June (months count from 0) plus the time passed.
  jest.useFakeTimers({ now: new Date(2026, 5, 5, 12).getTime() + passed });
  expect(syncAllow(last)).toBe(isDue);
  jest.useRealTimers();
});

test.each([{}, null, ''])('%j for the days is none, and figures may be texts', async (none) => {
  answer('/steps', { items: none });
  await store.dispatch(getAll());
  expect(store.getState().steps.days).toEqual([]);
  // The day without a date is dropped, the text becomes a number, and the empty distance counts as
  // unknown, which the selector shows as 0.
  answer('/steps', { items: [{ steps: 5 }, { date: today(), steps: '8373', distance: '' }] });
  // The days are loaded already, so only `true` fetches them again.
  await store.dispatch(getAll(true));
  expect(getStepsByDate(store.getState(), today())).toMatchObject({ steps: 8373, distance: 0 });
  expect(store.getState().steps.days).toHaveLength(1);
});

test('a day without a count never makes a sum "NaN", and an equal one stays the same record', () => {
  store.dispatch(updateData({ items: [{ date: '2026-06-05', distance: 700 }] }));
  const [before] = store.getState().steps.days;
  // The same figures again: the reducer keeps the held object instead of making an equal one, and
  // `toBe` checks that identity.
  store.dispatch(updateData({ items: [{ date: '2026-06-05', distance: 700 }] }));
  expect(store.getState().steps.days[0]).toBe(before);
  expect(getStepsByDate(store.getState(), '2026-06-05')).toEqual({
    date: '2026-06-05',
    steps: 0,
    distance: 700,
  });
});

describe('the tile', () => {
  const open = async () => {
    openScreens({ Dashboard: () => <StepsWidget date={today()} today /> });
    await settle(50);
  };

  // The first load finds no days, so the tile offers to connect. The tap gives access, which
  // brings up the chart, and that sends the count. The distance shown comes from the service's
  // answer, as the phone gave none.
  test('connects by a tap, and shows what was walked', async () => {
    walked({ steps: [sample(8373)] });
    await open();
    answer('/steps', { items: [{ date: today(), steps: 8373, distance: 3400 }] });
    fireEvent.press(screen.getByRole('button', { name: 'Połącz z Google Fit' }));
    await settle(50);
    expect(screen.getByText('8\u00a0373')).toBeOnTheScreen();
    expect(screen.getByText('3.4 km')).toBeOnTheScreen();

    // Somebody walks on, and the phone says so.
    walked({ steps: [sample(9100)] });
    const grown = [{ date: today(), steps: 9100, distance: 3900 }];
    answer('/steps', { items: grown, highestDate: today() });
    // Runs the listener that the tile handed over. It sends with `force`, so the two minutes
    // between updates don't hold it back.
    await act(async () => onNewSteps.mock.lastCall![0]());
    await settle(50);
    expect(sent().at(-1)).toEqual([{ date: today(), steps: 9100 }]);
    expect(screen.getByText('9\u00a0100')).toBeOnTheScreen();
  });

  test('shows what was walked although the service didn’t answer at first', async () => {
    await store.dispatch(checkHealthAccess(true));
    await store.dispatch(getAll());
    walked({ steps: [sample(8200)] });
    loseConnection('/steps');
    // The faked clock starts at the real time, so `today()` is still the day the samples were made
    // for.
    jest.useFakeTimers({ now: Date.now() });
    openScreens({ Dashboard: () => <StepsWidget date={today()} today /> });
    await passTime(1000);
    // The service is back after one second; a later try within the next 30 s has to bring the
    // count to the tile.
    answer('/steps', { items: [{ date: today(), steps: 8200 }] });
    await passTime(30_000);
    expect(screen.getByText('8\u00a0200')).toBeOnTheScreen();
    jest.useRealTimers();
  });

  test('sends a count that the service has refused no second time', async () => {
    await store.dispatch(checkHealthAccess(true));
    await store.dispatch(getAll());
    walked({ steps: [sample(8200)] });
    // A refusal is an answer, unlike a lost connection: `checkSteps` reports the count as told,
    // and in two minutes it isn't sent again.
    answer('/steps', { errno: 1, error: 'Błąd' });
    jest.useFakeTimers({ now: Date.now() });
    openScreens({ Dashboard: () => <StepsWidget date={today()} today /> });
    await passTime(120_000);
    expect(sent()).toHaveLength(1);
    jest.useRealTimers();
  });

  test('sends a count later that the phone couldn’t read whole at once', async () => {
    await store.dispatch(checkHealthAccess(true));
    await store.dispatch(getAll());
    walked({ steps: [sample(8200)] });
    // The two single answers are used up before the lasting one from `walked`: the first read
    // succeeds, the second fails, and those after it succeed again. The failed read must not count
    // as sent, so one PUT still follows.
    read.mockResolvedValueOnce({ steps: [sample(8200)], distance: [] });
    read.mockRejectedValueOnce(new Error('RemoteException'));
    jest.useFakeTimers({ now: Date.now() });
    openScreens({ Dashboard: () => <StepsWidget date={today()} today /> });
    await passTime(60_000);
    expect(sent()).toHaveLength(1);
    jest.useRealTimers();
  });

  // Access is there and only the days are missing, so the tile must offer a new try and not the
  // connect button.
  test('asks a connected person for another try, not to connect, when the service fails', async () => {
    await store.dispatch(checkHealthAccess(true));
    walked({});
    loseConnection('/steps');
    await open();
    expect(screen.queryByText(/Połącz/)).toBeNull();
    answer('/steps', { items: [{ date: today(), steps: 12_000, distance: 9000 }] });
    fireEvent.press(screen.getByRole('button', { name: /Spróbuj ponownie/ }));
    await settle(50);
    expect(screen.getByText('12\u00a0000')).toBeOnTheScreen();
  });
});
