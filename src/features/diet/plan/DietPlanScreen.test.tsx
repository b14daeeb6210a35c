/*
 * Drives the whole plan screen through its buttons, with canned answers to its requests, the real
 * store and a clock set to 4 May 2026. The store outlives a screen, so each test starts from the
 * state that `beforeEach` dispatches. Moves between pages need help: a test presses a button, then
 * `slide` plays the scrolling that a phone would do. `settle` stands between an action and its
 * check wherever something has to arrive first.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AppState, Dimensions, ScrollView } from 'react-native';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import type { DietLogItem } from '@/features/dietLog/records';
import { loadData } from '@/features/dietLog/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { getDietPlan } from '../actions/getDietPlan';
import type { PlanMeal } from '../records';
import { dietPlanLoadData, dietPlanUpdateMeal } from '../store';
import DietPlanScreen from './DietPlanScreen';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/platform/showAlert');

const PLAN = '/plan/diet/extended';

/**
 * The id joins date and title, as in "2026-05-04-Kanapki", which the partner test expects in the
 * route. Two meals with the same title on one day need ids of their own.
 */
const meal = (date: string, title: string, other: Partial<PlanMeal> = {}) =>
  ({
    id: `${date}-${title}`,
    date,
    title,
    hours: '07:30',
    label: 'Śniadanie',
    ...other,
  }) as PlanMeal;

const plan = {
  diet: [
    meal('2026-05-03', 'Wczorajsza'),
    meal('2026-05-04', 'Owsianka', { nutritions: { energy: 439.5 } }),
    meal('2026-05-05', 'Jajecznica'),
    meal('2026-05-06', 'Placki'),
    meal('2026-05-14', 'Twarożek'),
  ],
  diet_partner: [meal('2026-05-04', 'Kanapki')],
};

/**
 * `DietPlanMeal` is registered without a screen of its own, so that the tests can navigate to it
 * and back.
 */
async function openPlan() {
  openScreens({ DietPlan: DietPlanScreen, DietPlanMeal: null });
  await settle();
}

/**
 * Takes the last match, so of several buttons with the same name the one latest in the tree is
 * pressed. Without a match it throws, which fails the test.
 */
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
const shownDay = () => screen.getByRole('button', { name: /otwórz kalendarz/ });
/**
 * `queryByText` throws on two matches, so a text asked for here may stand on the screen once at
 * most.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;

/** The phone's part of a move: the pager scrolls where it was told to and comes to rest. */
async function slide() {
  // The first scroll view in the tree is the pager; those of the single days come after it.
  const [pager] = screen.UNSAFE_getAllByType(ScrollView);
  // `scrollTo` is a mock that moves nothing, so the target of its last call is handed back as a
  // scroll event. Call this after a press that makes the pager scroll, or there is no target to
  // read.
  const { x } = (pager!.instance.scrollTo as jest.Mock).mock.lastCall![0];
  fireEvent.scroll(pager!, { nativeEvent: { contentOffset: { x, y: 0 } } });
  await settle(100);
}

/**
 * Takes the month counted from 1: `setTime(5, 6, 8, 0)` is 6 May, 08:00. It moves the clock
 * without running any timers.
 */
const setTime = (...time: [number, number, number, number]) => {
  const [month, day, hour, minute] = time;
  jest.setSystemTime(new Date(2026, month - 1, day, hour, minute));
};

beforeEach(() => {
  // Fakes the date but leaves these timers real, so that waiting for them goes on as usual without
  // advancing a clock by hand.
  jest.useFakeTimers({
    now: new Date(2026, 4, 4, 10),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'],
  });
  Dimensions.set({ window: { width: 400, height: 800, scale: 1, fontScale: 1 } });
  const service = { packages: { diet: { active: true, running: true } } };
  store.dispatch(setAuthState({ ...authDefaults, services: [{ service_key: 'plan', service }] }));
  store.dispatch(signedOut());
  store.dispatch(signedOut());
  answer(PLAN, plan);
});
afterEach(() => jest.useRealTimers());

test('a loader stands alone until the plan has come; a plan that is there shows at once', async () => {
  const release = holdAnswers(PLAN);
  await openPlan();
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  // The bar with the date is absent as well until the plan has come.
  expect(screen.queryAllByRole('button')).toEqual([]);
  release();
  await settle();
  expect(isShown('Owsianka')).toBe(true);
  // Unmounting leaves the plan in the store, so the second opening shows it without a second
  // request; the count below covers both.
  screen.unmount();

  await openPlan();
  expect(isShown('Owsianka')).toBe(true);
  expect(requestsTo(PLAN)).toHaveLength(1);
});

test('the bar leads through the days and back to today', async () => {
  await openPlan();
  expect(within(shownDay()).getByText('2026-05-04, pon.')).toBeTruthy();
  // The home button is still mounted on today's page but hidden from accessibility, so a search by
  // role misses it.
  expect(screen.queryByRole('button', { name: 'Dzisiaj' })).toBeNull();

  await press('Poprzedni dzień');
  await slide();
  expect(within(shownDay()).getByText('2026-05-03, niedz.')).toBeTruthy();
  expect(isShown('Wczorajsza')).toBe(true);

  // Needs no `slide`: the bar and the page show today right after the press.
  await press('Dzisiaj');
  expect(within(shownDay()).getByText('2026-05-04, pon.')).toBeTruthy();
  expect(isShown('Owsianka')).toBe(true);
});

test('the calendar marks the days with meals and shows the pressed one', async () => {
  await openPlan();
  await press(/otwórz kalendarz/);
  // A day's name ends with the labels of its dots. 14 May has an own meal and none of the
  // partner's; 4 May, checked further down, has both, the own one first.
  await press('czwartek, 14 maja 2026, Twoje posiłki');
  await settle();
  expect(within(shownDay()).getByText('2026-05-14, czw.')).toBeTruthy();
  expect(isShown('Twarożek')).toBe(true);

  await press(/otwórz kalendarz/);
  await press('Dzisiaj');
  expect(
    screen.getByRole('button', {
      name: 'poniedziałek, 4 maja 2026, dzisiaj, wybrany, Twoje posiłki, Posiłki partnera',
    }),
  ).toBeTruthy();
  expect(isShown('Owsianka')).toBe(true);
});

test("the partner's meals can only be opened, and make way when the partnership ends", async () => {
  await openPlan();
  expect(screen.queryByRole('tab')).toBeNull();
  // The tabs appear with the partnership, although the partner's meals were in the plan from the
  // start.
  act(() => void store.dispatch(setAuthState({ partnership: true })));
  fireEvent.press(screen.getByRole('tab', { name: 'Posiłki partnera' }));
  expect([isShown('Owsianka'), isShown('Kanapki')]).toEqual([false, true]);
  expect(screen.queryByRole('button', { name: /^(Wymień|Dodaj)/ })).toBeNull();
  await press('Więcej, Kanapki');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'DietPlanMeal',
    params: { id: '2026-05-04-Kanapki', title: '07:30 Śniadanie', mode: 'partner' },
  });

  await act(async () => goBack());
  // Ends the partnership while the partner's tab is chosen; the screen has to fall back to the own
  // meals.
  act(() => void store.dispatch(setAuthState({ partnership: false })));
  expect([isShown('Owsianka'), isShown('Kanapki')]).toEqual([true, false]);
});

test('after midnight today is the new day, and another day stays on screen', async () => {
  await openPlan();
  setTime(5, 5, 0, 1);
  // Leaving for another screen and coming back gives the plan focus again, now one minute past
  // midnight.
  await act(async () => navigate('DietPlanMeal', { id: '', title: '' }));
  await act(async () => goBack());
  expect(within(shownDay()).getByText('2026-05-05, wt.')).toBeTruthy();
  expect(isShown('Jajecznica')).toBe(true);

  // The spy has to be in place before the screen mounts anew, or the listeners registered on
  // mounting would go unrecorded.
  const changes = jest.spyOn(AppState, 'addEventListener');
  screen.unmount();
  await openPlan();
  await press('Następny dzień');
  await slide();
  expect(isShown('Placki')).toBe(true);
  setTime(5, 6, 8, 0);
  // Plays the app's return to the foreground by calling the recorded listeners.
  await act(async () => changes.mock.calls.forEach(([, listener]) => listener('active')));
  // The shown date stays at 6 May although today moved from the 5th to the 6th. The page's
  // distance from today thus went from 1 to 0, and the home button is gone.
  expect(within(shownDay()).getByText('2026-05-06, śr.')).toBeTruthy();
  expect(isShown('Placki')).toBe(true);
  expect(screen.queryByRole('button', { name: 'Dzisiaj' })).toBeNull();
});

test('a cleared plan loads again where it was; one that fails to load never passes for an empty one', async () => {
  await openPlan();
  await press('Następny dzień');
  await slide();
  loseConnection(PLAN);
  // Failure and hold are both set before the plan is cleared, because clearing it sets off the new
  // request at once.
  const release = holdAnswers(PLAN);
  act(() => void store.dispatch(signedOut()));
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  release();
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
  // After a failure the list of meals is empty too, but the screen mustn't claim that the day has
  // none.
  expect(screen.queryByText(/Brak posiłków/)).toBeNull();

  const releaseQuietTry = holdAnswers(PLAN);
  // This try comes from outside the screen, and its error is swallowed here. While it runs, the
  // retry button stays instead of giving way to a loader.
  act(() => void store.dispatch(getDietPlan()).catch(() => undefined));
  expect(isShown('Spróbuj ponownie')).toBe(true);
  releaseQuietTry();
  await settle();

  answer(PLAN, plan);
  await press('Spróbuj ponownie');
  await settle();
  // Jajecznica belongs to 5 May, so the day chosen before the plan was cleared is still the shown
  // one.
  expect(isShown('Jajecznica')).toBe(true);
});

test('a card says what the meal is, whether it was eaten, and opens its modals', async () => {
  // Same day, hour and title: the two differ in id, `num` and energy, and the one without energy
  // reads 0 kcal.
  const twice = [
    meal('2026-05-04', 'Zupa', { id: '1', nutritions: { energy: 300 }, num: 1 }),
    meal('2026-05-04', 'Zupa', { id: '2', num: 3 }),
  ];
  store.dispatch(dietPlanLoadData({ diet: twice }));
  const eaten = { type: 'user_diet_meal', date: '2026-05-04', title: 'Zupa' } as DietLogItem;
  // An entry names its meal by date and title, not by id. The one of 4 May therefore marks a
  // single card of the two, and the one of 5 May doesn't count for this day.
  store.dispatch(loadData({ items: [eaten, { ...eaten, date: '2026-05-05' }] }));
  await openPlan();

  expect(screen.getByRole('button', { name: '07:30 Śniadanie, Zupa, 300 kcal' })).toBeTruthy();
  expect(screen.getByRole('button', { name: '07:30 Śniadanie, Zupa, 0 kcal' })).toBeTruthy();
  expect(screen.getAllByRole('button', { name: 'Dodany, Zupa' })).toHaveLength(1);
  expect(screen.getAllByRole('button', { name: 'Dodaj do dziennika, Zupa' })).toHaveLength(1);

  await press('Dodany, Zupa');
  await settle(500);
  // The string has to match the whole label, so this finds the modal and not a card's button,
  // whose label goes on with the title.
  expect(screen.getByLabelText('Dodaj do dziennika')).toBeTruthy();
  // Changes the second meal in the store under the open modal; its card has to follow.
  act(() => void store.dispatch(dietPlanUpdateMeal({ meal: { ...twice[1]!, title: 'Pierogi' } })));
  expect(isShown('Pierogi')).toBe(true);
});

test('a failed entry keeps its modal, also when its answer tells of a changed plan', async () => {
  const service = { packages: { diet: { active: true, running: true, syncObject: 'old' } } };
  store.dispatch(setAuthState({ services: [{ service_key: 'plan', service }] }));
  answer('/diet/diary', { items: [] });
  await openPlan();
  await press('Dodaj do dziennika, Owsianka');
  await settle(500);
  // The header differs from the `syncObject` "old" set above, which makes the app fetch the plan
  // again even though the entry itself failed.
  const headers = { 'x-sync-user-diet': 'new' };
  answer('/diet/diary', { errno: 1, error: 'Dziennik jest zamknięty.' }, { headers });
  // Holds that second fetch, so the checks below run while it is under way: the old plan and the
  // modal must both still be there.
  const release = holdAnswers(PLAN);
  await press(/^Śniadanie, 0 kcal/);
  await settle(500);
  expect(showAlert).toHaveBeenCalledWith('', 'Dziennik jest zamknięty.');
  expect(requestsTo(PLAN)).toHaveLength(2);
  expect(isShown('Owsianka')).toBe(true);
  expect(screen.getByLabelText('Dodaj do dziennika')).toBeTruthy();
  release();
  await settle();
  // Checked again once the new plan has arrived, since replacing the meals could take the modal
  // away with its card.
  expect(screen.getByLabelText('Dodaj do dziennika')).toBeTruthy();
});
