/*
 * Checks the diet actions against the real store, with the service's answers faked. Tests dispatch
 * a thunk, steer its answer by setting, holding or losing it, and then compare the diet state and
 * the requests that went out. Much of it concerns timing: loads overtaken by other changes, queued
 * swaps, and changes whose answer was lost. The store is shared by the tests, so each starts from
 * a signed-out state.
 */
import type { AppThunk } from '@/core/store/AppThunk';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import type { PlanMeal } from '../records';
import { dietPlanLoadData, dietPlanUpdateMeal } from '../store';
import { replaceIngredient, replaceMeal } from './changeMeal';
import { getDayMeals } from './getDayMeals';
import { getDietPlan } from './getDietPlan';
import { rateMeal } from './rateMeal';
import { reloadDietPlan } from './reloadDietPlan';
import { signedOut } from '@/core/store/rootReducer';

const PLAN = '/plan/diet/extended';
const SAVE_SWAP = '/plan/diet/meal/replacement/save';

/**
 * Has just the fields these tests need; the cast hides that the rest of a PlanMeal is missing.
 */
const meal = (id: string, title: string) => ({ id, title, date: '2026-05-04' }) as PlanMeal;
const swap = (id: string, title: string) => ({ id, title });

const diet = () => store.getState().diet;
/**
 * Reads the store anew at each call, so a result kept in a variable is a snapshot from before
 * later dispatches.
 */
const plan = () => diet().dietPlan;

// Without this, meals, ratings and the `loaded` mark of one test would leak into the next, and an
// unforced load might send nothing.
beforeEach(() => {
  store.dispatch(signedOut());
});

// One test fakes the clock, while others wait on a real `setTimeout` and would hang if it stayed
// faked.
afterEach(() => jest.useRealTimers());

test('the plan is asked for once, and again only by force or after a clear', async () => {
  answer(PLAN, { diet: [meal('1', 'Owsianka')] });
  const load = store.dispatch(getDietPlan());
  // This second call returns while the first is still on its way: it neither sends a request nor
  // waits for the result, as the pending state below shows.
  await store.dispatch(getDietPlan());
  expect(plan()).toMatchObject({ loaded: false, pending: true, meals: [] });
  await load;
  await store.dispatch(getDietPlan());
  expect(plan()).toMatchObject({
    loaded: true,
    pending: false,
    meals: [meal('1', 'Owsianka')],
    partnerMeals: [],
    ratings: {},
    tomorrow_start_date: null,
  });
  // Three calls so far, one request: the second found the load pending, the third found the plan
  // loaded.
  expect(requestsTo(PLAN)).toHaveLength(1);

  await store.dispatch(getDietPlan(true));
  store.dispatch(signedOut());
  await store.dispatch(getDietPlan());
  // The forced load is the second request and the one after signing out the third.
  expect(requestsTo(PLAN)).toHaveLength(3);
});

test('a plan that starts tomorrow keeps the day of loading', async () => {
  // Months count from zero, so this is 4 May, half an hour before midnight. `nextTick` and
  // `setImmediate` stay real so that the awaited request can still finish.
  jest.useFakeTimers({
    now: new Date(2026, 4, 4, 23, 30),
    doNotFake: ['nextTick', 'setImmediate'],
  });
  answer(PLAN, { diet: [], tomorrow_start: true });
  await store.dispatch(getDietPlan());
  expect(plan().tomorrow_start_date).toBe('2026-05-04');
});

test('a failed load keeps the meals of the earlier one and may be tried again', async () => {
  store.dispatch(dietPlanLoadData({ diet: [meal('1', 'Owsianka')] }));
  loseConnection(PLAN);
  await expect(store.dispatch(getDietPlan(true))).rejects.toBe(CONNECTION_MESSAGE);
  // `loaded` is false although the old meals are still there, which is why the next call needs no
  // force to send a request.
  expect(plan()).toMatchObject({ loaded: false, pending: false, meals: [{ title: 'Owsianka' }] });
  answer(PLAN, { diet: [] });
  await store.dispatch(getDietPlan());
  expect(plan()).toMatchObject({ loaded: true, meals: [] });
});

test('the failure of a load that a clear overtook does not end the one after it', async () => {
  loseConnection(PLAN);
  // Keeps the answer back until the returned function is called, so the test decides which load
  // ends first.
  const failEarlier = holdAnswers(PLAN);
  const earlier = store.dispatch(getDietPlan());
  await new Promise((resolve) => setTimeout(resolve)); // the request is out
  store.dispatch(signedOut());
  answer(PLAN, { diet: [meal('1', 'Owsianka')] });
  const answerLater = holdAnswers(PLAN);
  const later = store.dispatch(getDietPlan());
  await new Promise((resolve) => setTimeout(resolve));

  failEarlier();
  await expect(earlier).rejects.toBe(CONNECTION_MESSAGE);
  // The earlier failure arrives while the later load is still out. Were it to reset `pending`, a
  // further call would send a second request alongside.
  expect(plan().pending).toBe(true);
  answerLater();
  await later;
  expect(plan()).toMatchObject({ loaded: true, pending: false });
});

test('what a load brings from before a clear, a swap or a later load is dropped', async () => {
  const begun = () => new Promise((resolve) => setTimeout(resolve));
  const OLD = { diet: [meal('1', 'Owsianka')] };
  const NEW = { diet: [meal('1', 'Pierogi')] };
  // Three things that can overtake a load; each runs after the load's request has gone out and
  // before its answer is let through.
  const meanwhile = {
    clear: () => store.dispatch(signedOut()),
    swap: () => store.dispatch(dietPlanUpdateMeal({ meal: meal('1', 'Pierogi') })),
    load: () => store.dispatch(getDietPlan(true)),
  };
  for (const happens of Object.values(meanwhile)) {
    store.dispatch(dietPlanLoadData(OLD));
    answer(PLAN, OLD);
    const release = holdAnswers(PLAN);
    const load = store.dispatch(getDietPlan(true));
    await begun();
    // A fresh hold, released at once, lets the requests from here on pass, while the first one
    // waits for `release`. Without it the `load` case would wait for itself.
    holdAnswers(PLAN)();
    answer(PLAN, NEW);
    await happens();
    release();
    await load;
    // After a clear nothing else fetches the plan, so the overtaken load itself has to end with
    // the new meals.
    expect(plan()).toMatchObject({ loaded: true, pending: false, meals: NEW.diet });
  }
});

test('a reload by hand counts from its start, also when it fails', async () => {
  const pressed = new Date(2026, 4, 4, 12);
  store.dispatch(dietPlanLoadData({ diet: [meal('1', 'Owsianka')] }));
  const before = plan();
  answer(PLAN, { errno: 1, error: 'Błąd' });
  await expect(store.dispatch(reloadDietPlan(pressed))).rejects.toMatchObject({ error: 'Błąd' });
  expect(diet().dietReload.date).toBe(pressed);
  // Compared by identity: a failed reload must not touch the plan at all, although the date of the
  // attempt is already kept.
  expect(plan()).toBe(before);

  answer(PLAN, { diet: [meal('2', 'Zupa')] });
  await store.dispatch(reloadDietPlan(pressed));
  expect(plan().meals).toMatchObject([meal('2', 'Zupa')]);
  expect(requestsTo(PLAN).map(({ method }) => method)).toEqual(['POST', 'POST']);
});

test("a swap changes the user's own meal in that place and nothing else", async () => {
  const both = [meal('1', 'Owsianka'), meal('2', 'Zupa')];
  store.dispatch(dietPlanLoadData({ diet: both, diet_partner: both }));
  // The answer has the id as the number 2 while the plan has the text '2'; the meal must be found
  // all the same.
  answer(SAVE_SWAP, { meal: { ...meal('2', 'Pierogi'), id: 2 } });
  await store.dispatch(replaceMeal(swap('77', 'Pierogi'), '2026-05-04', 3));
  expect(plan().meals.map(({ title }) => title)).toEqual(['Owsianka', 'Pierogi']);
  // The partner's plan has meals with the same ids, so this would catch an update that goes by id
  // across both lists.
  expect(plan().partnerMeals).toEqual(both);
  expect(requestsTo(SAVE_SWAP)[0]?.data).toEqual({ id: '77', date: '2026-05-04', num: 3 });
});

test.each([
  ['no meal', {}],
  ['a meal without an id', { meal: meal('', 'Pierogi') }],
  ['a meal that the plan lacks', { meal: meal('9', 'Pierogi') }],
])(
  'an exchange answered with %s changes nothing, and the plan does not count as loaded',
  async (_, body) => {
    answer('plan/diet/meal/exchangers', body);
    const before = diet();
    await store.dispatch(replaceIngredient('9', 40, 5, 6));
    // The same object, not merely an equal one. The plan isn't loaded here, so an answer without a
    // meal doesn't set off a reread either.
    expect(diet()).toBe(before);
    expect(requestsTo('plan/diet/meal/exchangers')[0]).toMatchObject({
      method: 'PUT',
      data: { id: '9', meal_id: 40, product_src_id: 5, product_dst_id: 6 },
    });
  },
);

test('two swaps of one slot: the later one stays, however slow the first answer', async () => {
  const begun = () => new Promise((resolve) => setTimeout(resolve));
  store.dispatch(dietPlanLoadData({ diet: [meal('2', 'Zupa')] }));
  answer(SAVE_SWAP, { meal: meal('2', 'Pierogi') });
  const release = holdAnswers(SAVE_SWAP);
  const first = store.dispatch(replaceMeal(swap('77', 'Pierogi'), '2026-05-04', 3));
  await begun();
  holdAnswers(SAVE_SWAP)();
  answer(SAVE_SWAP, { meal: meal('2', 'Leczo') });
  const second = store.dispatch(replaceMeal(swap('78', 'Leczo'), '2026-05-04', 3));
  // Gives the second swap the chance to overtake the first. As both go in turn under one key, it
  // has to wait, and its answer is applied last.
  await begun();
  release();
  await Promise.all([first, second]);
  expect(plan().meals).toMatchObject([meal('2', 'Leczo')]);
});

test('a change whose answer got lost counts once the plan shows it, and else the plan is read', async () => {
  const place = { ...meal('2026-05-04_3', 'Zupa'), num: 3 };
  // An exchange shows in the ingredient's `id`, while `orginal_id` keeps the plan's own product: 5
  // replaced by 6 reads as id 6, original 5.
  const before = { ...place, ingredients: [{ id: 5, orginal_id: 5 }] };
  const after = { ...place, ingredients: [{ id: 6, orginal_id: 5 }] };
  const changes: [string, () => AppThunk<Promise<void>>, object][] = [
    [
      SAVE_SWAP,
      () => replaceMeal(swap('77', 'Leczo'), place.date, 3),
      { ...place, title: 'Leczo' },
    ],
    ['plan/diet/meal/exchangers', () => replaceIngredient(place.id, 40, 5, 6), after],
  ];
  for (const [path, change, changed] of changes) {
    loseConnection(path);
    // Already looks changed, but on the next day. It must not pass for the requested change: a
    // swap is looked up by date and number, an exchange by the meal's id.
    const nextDay = { ...changed, id: '2026-05-05_3', date: '2026-05-05' }; // the same dish
    answer(PLAN, { diet: [before, nextDay] });
    // The reread plan still has the old meal in that place, so the lost connection is reported,
    // yet the plan just read stays in the store.
    await expect(store.dispatch(change())).rejects.toBe(CONNECTION_MESSAGE);
    expect(plan().meals).toMatchObject([before, nextDay]);
    answer(PLAN, { diet: [changed] });
    // The answer is lost again, but now the plan shows the change, so the same call succeeds.
    await store.dispatch(change());
    expect(plan().meals).toMatchObject([changed]);
  }

  loseConnection('plan/diet/meal/rate');
  answer(PLAN, { ratings: { 40: 4 } });
  await store.dispatch(rateMeal('40', 4));
  expect(plan().ratings).toEqual({ 40: 4 });
});

test('a refused swap isn’t taken for made because both titles begin alike', async () => {
  // Both titles begin with "Kanapki z serem białym i" and differ only in the last word. If just
  // the beginnings were compared, the meal already in the slot could pass for the wanted one.
  const held = { ...meal('1', 'Kanapki z serem białym i pomidorem'), date: '2026-05-04', num: 3 };
  answer(PLAN, { diet: [held] });
  answer(SAVE_SWAP, { errno: 1, error: 'Nie można.' });
  const wanted = swap('7', 'Kanapki z serem białym i rzodkiewką');
  await expect(store.dispatch(replaceMeal(wanted, held.date, 3))).rejects.toMatchObject({
    errno: 1,
  });
});

test('a rate is kept once the service has it', async () => {
  loseConnection('plan/diet/meal/rate');
  await expect(store.dispatch(rateMeal('40', 2))).rejects.toBe(CONNECTION_MESSAGE);
  // The rate is stored only after sending has succeeded, so a failure leaves nothing to undo.
  expect(plan().ratings).toEqual({});
  answer('plan/diet/meal/rate', {});
  await store.dispatch(rateMeal('40', 5));
  expect(plan().ratings).toEqual({ 40: 5 });
  // Index 1 is the second attempt, after the lost one; the id given as the text '40' goes out as a
  // number.
  expect(requestsTo('plan/diet/meal/rate')[1]?.data).toEqual({ meal_id: 40, rate: 5 });
});

test('the meals of the day are asked for each time, but never twice at once', async () => {
  const path = '/diet/day/meals';
  answer(path, { items: [{ date: '2026-05-04', title: 'Sernik' }] });
  await Promise.all([
    store.dispatch(getDayMeals('unless pending')),
    store.dispatch(getDayMeals('unless pending')),
  ]);
  expect(requestsTo(path)).toHaveLength(1);
  loseConnection(path);
  await expect(store.dispatch(getDayMeals('unless pending'))).rejects.toBe(CONNECTION_MESSAGE);
  // The failure ends `pending` and keeps the days from before, so a later call may try again.
  expect(diet().dayMeals).toMatchObject({
    loaded: false,
    pending: false,
    days: [{ title: 'Sernik' }],
  });
});
