/*
 * Checks the feature mostly through rendered screens and the requests they send: starting a
 * challenge, the countdown, the end of a challenge, the history and the badges. The service is
 * played by answer, loseConnection and holdAnswers, and requestsTo tells what was asked of it. The
 * tests share one store, so each sets the state it relies on. Those that use fake timers set the
 * clock before rendering and bring the real one back at the end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setAuthState } from '@/features/account/store';
import { store } from '@/core/store/store';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { getAll } from './actions';
import AddChallengeStack from './add/AddChallengeStack';
import { getGrantedBadges, getUserBadges } from './badges/badges';
import { BadgeTiles } from './badges/BadgeTiles';
import ChallengesBrowseScreen from './browse/ChallengesBrowseScreen';
import { HistoryItem } from './parts/HistoryItem';
import { Timer } from './parts/Timer';
import { loadData } from './store';

/**
 * Replaces the alert with one that does nothing, so that a failed start can be checked by counting
 * calls.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * getByRole throws unless exactly one button has the name, so a press also proves that the button
 * is there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

describe('taking one up', () => {
  const openStack = () => openScreens({ AddChallenge: AddChallengeStack });

  test('adults’ challenges are dimmed for the young and hidden on kids’ accounts', () => {
    // Somebody born on 1 January seventeen years back is 17 on every day of the current year, so
    // the test doesn't depend on when it is run.
    const year = new Date().getFullYear();
    store.dispatch(setAuthState({ userBirthday: `${year - 17}-01-01`, isKids: false }));
    openStack();
    expect(screen.getByRole('button', { name: 'Żadnego alkoholu' })).toBeDisabled();
    expect(screen.getByRole('button', { name: 'Żadnej pizzy' })).toBeEnabled();
    screen.unmount();
    store.dispatch(setAuthState({ isKids: true }));
    openStack();
    expect(screen.queryByRole('button', { name: 'Żadnego alkoholu' })).toBeNull();
    screen.unmount();
    // Puts neutral values back, as the store outlives this test.
    store.dispatch(setAuthState({ userBirthday: '', isKids: false }));
  });

  test('a challenge of one’s own needs a proper name, and keeps it when the start fails', async () => {
    store.dispatch(loadData({}));
    openStack();
    press('Utwórz własne wyzwanie');
    press('Zaczynam!');
    expect(await screen.findByText('Proszę podać nazwę wyzwania.')).toBeOnTheScreen();
    const name = screen.getByLabelText('Nazwa wyzwania');
    // Letters of other alphabets, digits, "½", brackets, commas and full stops pass; an
    // exclamation mark and an emoji don't. The last entry has to be a right one, because it stays
    // in the field for the start below.
    for (const [title, isRight] of [
      ['Źdźbło (½ h), 3. dzień', true],
      ['Nie jem!', false],
      ['Ogień 🔥', false],
      ['Бег', true],
    ] as const) {
      fireEvent.changeText(name, title);
      const message = 'Nazwa wyzwania zawiera niedozwolone znaki';
      await waitFor(() => expect(screen.queryByText(message) === null).toBe(isRight));
    }
    loseConnection('/challenges');
    press('Zaczynam!');
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
    expect(name).toHaveProp('value', 'Бег');
    answer('/challenges', {});
    press('Zaczynam!');
    // getAllAPI reads from the same path, so the request that creates is picked out by its method.
    const sent = () => requestsTo('/challenges').find(({ method }) => method === 'PUT');
    await waitFor(() => expect(sent()).toBeDefined());
    // Only the name was typed; the 7 days, the icon and the colour are what the form sends when
    // they are left alone.
    expect(sent()?.data).toEqual({
      challenge_type: 'custom',
      challenge_days: 7,
      custom_title: 'Бег',
      custom_icn: 0,
      custom_color: '#0057ba',
    });
  });
});

test('the clock counts down in days, and stands at zero for what is over or no date', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 5, 10, 0, 0) });
  // The pattern matches bare digits, which leaves out the labels under the numbers.
  const values = () => screen.getAllByText(/^\d+$/).map(({ props }) => props.children);
  renderInApp(<Timer endDate="2028-01-05 12:03:04" />);
  // Months count from zero in the Date constructor, so the clock stands at 5 January 2027,
  // 10:00:00. The end is 365 days, 2 hours, 3 minutes and 4 seconds later.
  expect(values()).toEqual(['365', '02', '03', '04']);
  screen.rerender(<Timer endDate="kiedyś" />);
  expect(values()).toEqual(['00', '00', '00', '00']);
  jest.useRealTimers();
});

test('a challenge that ends while it is watched leaves its card for the history', async () => {
  const end = new Date(2027, 0, 5, 10, 0, 0);
  // Starts three seconds before the end, so the 5.5 seconds below lead to 2.5 seconds past it.
  jest.useFakeTimers({ now: Number(end) - 3000 });
  const item = {
    id: 1,
    challenge: 'no_sweets',
    days: 7,
    create_date: '2026-12-29 10:00:00',
    end_date: '2027-01-05 10:00:00',
  };
  answer('/challenges', { challenges: [item], all: [] });
  await store.dispatch(getAll(true));
  openScreens({ ChallengesBrowse: ChallengesBrowseScreen });
  // The phone's clock is ahead of the service's.
  await act(() => jest.advanceTimersByTimeAsync(5500));
  // The service still reports the challenge as under way, so the card stays. The two requests are
  // the one from getAll and one repeated since.
  expect(screen.getByText('Żadnych słodyczy')).toBeOnTheScreen();
  expect(requestsTo('/challenges')).toHaveLength(2);
  // From here the service agrees that it is over, and a further request within two seconds has to
  // bring that in.
  answer('/challenges', { challenges: [], all: [{ ...item, state: 'success' }] });
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByRole('button', { name: 'Pomyślnie ukończone, 1' })).toBeOnTheScreen();
  expect(screen.getByText('Brak aktywnych wyzwań')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('who returns days after the end has the list asked for once', async () => {
  stayOn('2027-01-04');
  const item = { id: 1, challenge: 'no_sweets', days: 7, end_date: '2027-01-05 10:00:00' };
  answer('/challenges', { challenges: [item], all: [] });
  await store.dispatch(getAll(true));
  openScreens({ ChallengesBrowse: ChallengesBrowseScreen });
  answer('/challenges', { challenges: [], all: [] });
  // Keeps the answer back while the clock ticks on, so that a request sent on each tick would show
  // up in the count below.
  const release = holdAnswers('/challenges');
  await lookAgainOn('2027-01-08');
  await settle(1100); // the clock on the card has moved on
  release();
  await settle(20);
  expect(screen.getByText('Brak aktywnych wyzwań')).toBeOnTheScreen();
  expect(requestsTo('/challenges')).toHaveLength(2);
});

test('who gave up reads how many whole days they held out', () => {
  const item = {
    id: 1,
    challenge: 'no_sweets',
    days: 7,
    state: 'failed',
    create_date: '2027-01-01 12:00:00',
    end_date: '2027-01-08 12:00:00',
  };
  renderInApp(<HistoryItem item={{ ...item, fail_date: '2027-01-05 08:00:00' }} gender="male" />);
  // From 1 January 12:00 to 5 January 08:00 is 3 days and 20 hours, which counts as 3. The second
  // date is 23 hours after the start, which counts as 0 and hides the line.
  expect(screen.getByText('Wytrwałeś 3 dni!')).toBeOnTheScreen();
  screen.rerender(<HistoryItem item={{ ...item, fail_date: '2027-01-02 11:00:00' }} />);
  expect(screen.queryByText(/^Wytrwa/)).toBeNull();
});

test('badges: those granted first, or in their own order; one pages through all of them', () => {
  store.dispatch(
    setAuthState({
      badges: [
        { type: 'badge_walk', received_at: '2026-01-01' },
        { type: 'badge_of_tomorrow', received_at: '2026-01-01' },
        { type: 'badge_walk', received_at: '2026-06-05' },
      ],
    }),
  );
  const state = store.getState();
  // badge_walk was granted twice, and the later date is the one kept.
  expect(getUserBadges(state)[0]).toMatchObject({ type: 'badge_walk', received_at: '2026-06-05' });
  const badges = getUserBadges(state, false);
  // In their own order the first granted badge has index 12, which is why its page reads 13/14
  // below and one press of "Następne" reaches the last.
  expect(badges.findIndex(({ received_at }) => received_at)).toBe(12);
  expect(
    getGrantedBadges([
      { type: 'badge_analyst', received_at: '2026-01-01' },
      { type: 'badge_of_tomorrow', received_at: '2026-01-01' },
      { type: 'badge_master', received_at: '2026-01-01' },
    ]).map(({ type }) => type),
  ).toEqual(['badge_analyst', 'badge_master']);

  renderInApp(<BadgeTiles badges={badges} />);
  press('Spacerem przez Świat, zdobyte');
  expect(screen.getByText('13/14')).toBeOnTheScreen();
  expect(screen.getByText('piątek, 05 czerwca 2026')).toBeOnTheScreen();
  press('Następne');
  expect(screen.getByText('Analityk')).toBeOnTheScreen();
  expect(screen.queryByText('Zdobyte osiągnięcie')).toBeNull();
  expect(screen.getByRole('button', { name: 'Następne' })).toBeDisabled();
});
