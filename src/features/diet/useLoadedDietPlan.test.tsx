/*
 * Checks when the hooks for the plan and the meals of the day send requests, and what a screen is
 * told meanwhile. Hooks are rendered against the app's real store, with prepared answers in place
 * of the service. A test sets the answers first, then opens screens or clears the store, lets
 * everything settle and counts the requests by path. The counts add up within a test, so a later
 * expectation includes the earlier loads.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { manageErrors } from '@/core/errors/manageErrors';
import { store } from '@/core/store/store';
import { clearAllData } from '@/features/account/actions/clearAllData';
import { setAuthState } from '@/features/account/store';
import { useLoadedDiary } from '@/features/dietLog/useLoadedDiary';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { useLoadedDayMeals } from './dayMeal/useLoadedDayMeals';
import { dietPlanSetState } from './store';
import { useLoadedDietPlan } from './useLoadedDietPlan';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/core/errors/manageErrors');

const PLAN = '/plan/diet/extended';
const DAY_MEALS = '/diet/day/meals';
const kasza = { title: 'Kasza', date: '2026-05-04', meal_lp: 1 };

/**
 * One store for all rendered hooks: only so can two screens see each other's load.
 */
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/** Opens a screen that shows the plan and notes what the hook said at each drawing. */
function openPlan() {
  // `push` returns the new length, which becomes the hook's result. After three drawings
  // `result.current` is 3, and `drawn[2]` is what the last one said. This still holds once a test
  // has emptied `drawn` and the hook has drawn again.
  const drawn: boolean[] = [];
  const { result } = renderHook(() => drawn.push(isOnItsWay(useLoadedDietPlan().status)), {
    wrapper,
  });
  return { drawn, isLoading: () => drawn[result.current - 1] };
}

beforeEach(() => {
  // The store outlives a test, so what the one before left in it has to go.
  store.dispatch(signedOut());
  answer(PLAN, { diet: [{ id: '1', date: '2026-05-04' }] });
  answer(DAY_MEALS, { items: [] });
});

test('a plan that is there is neither loaded nor hidden', async () => {
  store.dispatch(dietPlanSetState({ loaded: true }));
  const { drawn } = openPlan();
  await settle();
  expect(drawn).not.toContain(true);
  expect(requestsTo(PLAN)).toEqual([]);
});

test('a cleared plan is loaded again, once for all open screens, and is never drawn as empty', async () => {
  const first = openPlan();
  openPlan();
  expect(first.isLoading()).toBe(true);
  await settle();
  expect(first.isLoading()).toBe(false);

  // While the answer is held, the load can't end, so `false` could only come from a drawing of the
  // emptied plan. Emptying `drawn` drops what was noted before the clear.
  const release = holdAnswers(PLAN);
  first.drawn.length = 0;
  act(() => void store.dispatch(signedOut()));
  expect(first.drawn).not.toContain(false);
  release();
  await settle();
  expect(first.isLoading()).toBe(false);
  // One request for the two openings and one for the clear.
  expect(requestsTo(PLAN)).toHaveLength(2);
});

test('an answer that tells of a changed plan ends in a loaded one, without going round', async () => {
  const service = { packages: { diet: { syncObject: 'old' } } };
  store.dispatch(setAuthState({ services: [{ service_key: 'plan', service }] }));
  openPlan();
  await settle();
  // The header differs from the `syncObject` in the profile, which tells that the plan has
  // changed. The repeated load of the meals brings the same header again and must not start
  // another round, so both counts end at two.
  answer(DAY_MEALS, { items: [] }, { headers: { 'x-sync-user-diet': 'new' } });
  renderHook(() => useLoadedDayMeals(), { wrapper });
  await settle();
  expect(requestsTo(PLAN)).toHaveLength(2);
  expect(requestsTo(DAY_MEALS)).toHaveLength(2);
  expect(store.getState().diet).toMatchObject({
    dietPlan: { loaded: true, meals: [{ id: '1' }] },
    dayMeals: { loaded: true, pending: false },
  });
});

test('a changed plan is loaded once for all who show it, also while the profile is late or fails', async () => {
  const service = { packages: { diet: { syncObject: 'old' } } };
  store.dispatch(setAuthState({ token: 'a', services: [{ service_key: 'plan', service }] }));
  const headers = { 'x-sync-user-diet': 'newer' };
  answer(DAY_MEALS, { items: [{ date: '2026-05-04', title: 'Sernik' }] }, { headers });
  answer(PLAN, { diet: [] }, { headers });
  // Without a profile the held `syncObject` can't be brought up to date, while the answers go on
  // naming a newer one.
  loseConnection('/user/profile');
  const widget = () => renderHook(() => useLoadedDayMeals(), { wrapper });
  openPlan();
  [widget(), widget()].forEach(({ result }) =>
    expect(result.current.status).toBe('initialLoading'),
  );
  await settle(200);
  expect(requestsTo(PLAN).length).toBeLessThanOrEqual(2);
  expect(requestsTo(DAY_MEALS).length).toBeLessThanOrEqual(2);
  expect(requestsTo('/user/profile').length).toBeLessThanOrEqual(2);
  // `[{}]` asks for exactly one day, whatever it contains.
  expect(store.getState().diet.dayMeals).toMatchObject({ loaded: true, days: [{}] });
});

test('a failed load is shown once and waits for the next clear or opening', async () => {
  loseConnection(PLAN);
  const { isLoading } = openPlan();
  await settle();
  expect(isLoading()).toBe(false);
  expect(jest.mocked(manageErrors).mock.calls).toEqual([[CONNECTION_MESSAGE]]);
  expect(requestsTo(PLAN)).toHaveLength(1);

  const again = openPlan();
  // The new screen says from its first drawing that a load is on its way, although the flags still
  // tell of the failure.
  expect(again.drawn).not.toContain(false);
  await settle();
  act(() => void store.dispatch(signedOut()));
  await settle();
  // Two openings and one clear, which both open screens share.
  expect(requestsTo(PLAN)).toHaveLength(3);
});

test('what never arrived is asked for again when the app returns, quietly', async () => {
  const changes = jest.spyOn(AppState, 'addEventListener');
  const returnToApp = async () => {
    // Plays the return to the app by calling the listeners registered so far.
    act(() => changes.mock.calls.forEach(([, listener]) => listener('active')));
    await settle();
  };
  answer('/diet/diary', { items: [kasza] });
  loseConnection('/diet/diary');
  loseConnection(PLAN);
  openPlan();
  renderHook(useLoadedDiary, { wrapper });
  await settle();
  await returnToApp();
  expect(requestsTo(PLAN)).toHaveLength(2);
  // The second failure of the plan adds no alert to the one from opening.
  expect(manageErrors).toHaveBeenCalledTimes(1);

  answer('/diet/diary', { items: [kasza] });
  answer(PLAN, { diet: [] });
  await returnToApp();
  await returnToApp();
  expect(store.getState().dietLog.items).toMatchObject([kasza]);
  // The first return loads the plan. The second finds it loaded, or there would be four requests.
  expect(requestsTo(PLAN)).toHaveLength(3);
});

test('signing out clears the plan and asks for nothing', async () => {
  openPlan();
  await settle();
  // After a bare `signedOut()` an open screen loads again, as the tests above show. After
  // `clearAllData` the screen is still mounted too, but must stay quiet.
  await act(() => store.dispatch(clearAllData()));
  expect(requestsTo(PLAN)).toHaveLength(1);
});

test('the meals of the day are loaded anew after a clear', async () => {
  renderHook(useLoadedDayMeals, { wrapper });
  await settle();
  act(() => void store.dispatch(signedOut()));
  await settle();
  expect(requestsTo(DAY_MEALS)).toHaveLength(2);
});
