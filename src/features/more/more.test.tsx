/*
 * Renders the plan bar and the home screen against the real store and checks which texts appear.
 * Plan cases set fake time and auth state before opening the screen; the children's case compares
 * menu ids and then the visible rows for both kinds of account. The store is shared between the
 * tests, so each sets the services it needs.
 */
import { screen } from '@testing-library/react-native';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { openScreens } from '@/testing/openScreens';
import { menuInfoKids, menuMainKids } from './menus';
import MoreHomeScreen from './MoreHomeScreen';
import { PlanDurationBar } from './PlanDurationBar';

jest.mock('expo-intent-launcher', () => ({}));

afterEach(() => jest.useRealTimers());

const planUntil = (plan_end: string) => {
  const service = { shouldRenew: true, order: { Plan: { plan_start: '2026-03-01', plan_end } } };
  const plan = { service_key: 'plan', service_start: '', service_end: plan_end, service };
  store.dispatch(setAuthState({ services: [plan] as never }));
};

// The clocks go forward on 29 March: that day has 23 hours.
test.each([
  ['2026-03-30', / 2 dni/, false],
  ['2026-03-29', / 1 dzień/, false],
  ['2026-04-04', / 7 dni/, false],
  ['2026-04-05', / 8 dni/, true],
])('late on 28 March a plan until %s has%s left', (end, left, isTooEarly) => {
  // In a zone with that change only 23.5 hours remain until 30 March begins, yet two calendar days
  // must be counted. 4 and 5 April test both sides of the limit of 7 days.
  jest.useFakeTimers({ now: new Date('2026-03-28T23:30') });
  planUntil(end);
  openScreens({ TabMoreBrowse: PlanDurationBar });
  expect(screen.getByText(left)).toBeTruthy();
  // Both platform variants of renewalOffer begin with these words.
  expect(screen.queryByText(/^Przedłuż plan/) === null).toBe(isTooEarly);
});

test('a plan that ends today has no days to count', () => {
  jest.useFakeTimers({ now: new Date('2026-03-28T01:00') });
  planUntil('2026-03-28');
  openScreens({ TabMoreBrowse: PlanDurationBar });
  expect(screen.queryByText(/Obecny plan/)).toBeNull();
});

test('children find what is meant for them', () => {
  // Id 8 in the second list is the Google Fit row, so hasGoogleFit has to be truthy here.
  expect([menuMainKids, menuInfoKids].map((menu) => menu.map(({ id }) => id))).toEqual([
    [1, 2, 3, 8, 9],
    [4, 6, 8, 9, 3],
  ]);
  const ways = (isKids: boolean) => {
    // The empty list clears the plan that earlier tests left in the store.
    store.dispatch(setAuthState({ isKids, services: [] }));
    openScreens({ TabMoreBrowse: MoreHomeScreen });
    const shown = ['Pomiary ciała', 'Artykuły', 'Kontakt z ekspertem', 'Twoje zamówienia'].filter(
      (name) => screen.queryByText(name),
    );
    screen.unmount();
    return shown;
  };
  expect(ways(false)).toHaveLength(4);
  expect(ways(true)).toEqual(['Pomiary ciała']);
});
