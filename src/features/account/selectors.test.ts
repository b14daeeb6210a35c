/*
 * Checks the account selectors against small made-up states, with the clock held one minute before
 * a midnight. A state is built by laying a few fields over the defaults, then passed straight to
 * the selectors; no store runs. Answers that depend on the date are read twice, before and after
 * the clock moves, while the state object stays the same.
 */
import type { RootState } from '@/core/store/rootReducer';
import * as select from './selectors';
import type { ServiceEntry } from './records';
import { authDefaults, type AuthState } from './store';

/**
 * The cast is needed because only the `auth` part exists; a selector that reads another part of
 * the root state would find undefined here.
 */
const withAuth = (auth: Partial<AuthState>) =>
  ({ auth: { ...authDefaults, ...auth } }) as RootState;
const withServices = (...services: ServiceEntry[]) => withAuth({ services });

// Months count from 0, so 11 is December, and the time is local: 17 December 2026, 23:59.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 17, 23, 59) }));
afterEach(() => jest.useRealTimers());

test('a service is open on its last day and closed after midnight, without a new profile', () => {
  // Neither entry carries `exists`, which then counts as true for a service that was found.
  const state = withServices(
    { service_key: 'play', service_end: '2026-12-17', price: 0 },
    { service_key: 'movara', service_end: '2026-12-17' },
  );
  const open = () => [
    select.hasPlayService(state),
    select.hasMovaraService(state),
    select.getPlayService(state).available,
  ];
  expect(open()).toEqual([true, true, true]);
  // `toBe` compares identity: the same entry and the same running flag must give the very same
  // object, or components that select it would render again for nothing.
  expect(select.getPlayService(state)).toBe(select.getPlayService(state));
  // A price of 0 is a real price; only a missing one becomes 20.
  expect(select.getPlayService(state).price).toBe(0);
  // Just the clock moves. A result remembered by the state alone would still say true here.
  jest.setSystemTime(new Date(2026, 11, 18));
  expect(open()).toEqual([false, false, false]);
});

test('without services nothing is open', () => {
  const state = withServices();
  expect(select.hasPlayService(state)).toBe(false);
  // `toEqual` skips undefined properties, so the undefined `service_end` needs no mention.
  expect(select.getPlayService(state)).toEqual({ exists: false, price: 20, available: false });
  expect(select.getPlanService(state)).toEqual({});
  // Two separate states without a plan share one empty object, which keeps the selectors built on
  // it from recomputing.
  expect(select.getPlanService(state)).toBe(select.getPlanService(withServices()));
  expect(select.getPlanDietService(state)).toEqual({ available: false });
  expect(select.getPlanSupplementationService(state)).toEqual({ available: false });
});

test('the plan tells which of its packages are open', () => {
  const diet = { active: 1, running: 1, fromDate: '2026-12-01', toDate: '2026-12-31' };
  const plan = (service: object) => withServices({ service_key: 'plan', service });
  const running = plan({ packages: { diet }, shouldBuy: false, shouldRenew: false });
  expect(select.getPlanDietService(running)).toEqual({
    available: true,
    fromDate: '2026-12-01',
    toDate: '2026-12-31',
  });
  // Supplementation has no package of its own: a plan that isn't empty and asks for neither buying
  // nor renewing opens it.
  expect(select.getPlanSupplementationService(running).available).toBe(true);

  // `running: 0` closes the diet and the shopping list, which share one selector; `shouldRenew`
  // closes supplementation.
  const ended = plan({ packages: { diet: { ...diet, running: 0 } }, shouldRenew: true });
  expect(select.getPlanShoppingListService(ended).available).toBe(false);
  expect(select.getPlanSupplementationService(ended).available).toBe(false);
});

test('the wizard asks for what is missing; activity level 0 is an answer', () => {
  const complete = {
    userGender: 'female',
    userBirthday: '1990-05-01',
    userWeight: 60,
    userHeight: '170',
    userGoal: 'lose_weight',
    userActivity: 0,
  };
  expect(select.getFieldsToComplete(withAuth(complete))).toEqual([]);
  // The result follows the wizard's order, weight before height, not the order of the overrides.
  expect(
    select.getFieldsToComplete(withAuth({ ...complete, userHeight: 0, userWeight: '' })),
  ).toEqual(['userWeight', 'userHeight']);
  expect(select.getFieldsToComplete(withAuth({ ...complete, userActivity: null }))).toEqual([
    'userActivity',
  ]);
});

test('age counts completed birthdays; who gave none is an adult, but has no age to compute with', () => {
  const state = withAuth({ userBirthday: '2008-12-18' });
  expect([select.getAge(state), select.getBmrData(state).age]).toEqual([17, 17]);
  jest.setSystemTime(new Date(2026, 11, 18));
  expect([select.getAge(state), select.getBmrData(state).age]).toEqual([18, 18]);
  // `toEqual` treats NaN as equal to NaN, which `===` would not.
  expect([select.getAge(withAuth({})), select.getBmrData(withAuth({})).age]).toEqual([18, NaN]);
});

test.each([
  ['true', false, false],
  [1, 0, false],
  [false, '0', true],
  ['0', null, true],
])('consents %p and %p: ask for marketing %p', (marketingEmail, marketingPhone, ask) => {
  // One granted consent is enough to stop the question; `1` beside `0` gives false.
  const state = withAuth({ marketingEmail, marketingPhone });
  expect(select.getOrderData(state).askForMarketing).toBe(ask);
});
