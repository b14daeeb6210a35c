/*
 * Checks which notice an empty day shows and where its buttons lead, using the real store with
 * faked time, redirects and alerts. `openEmptyDay` puts an account's plan service into the store
 * and renders the page; `press` then acts on a button by its accessible name. The cases follow the
 * order of the conditions in `NoMeals`, the edges of the plan's dates and the clock of the reload
 * lock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as redirects from '@/core/navigation/redirects';
import { store } from '@/core/store/store';
import type { PlanPackage, PlanService } from '@/features/account/records';
import { authDefaults, setAuthState } from '@/features/account/store';
import { showAlert } from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { renderInApp } from '@/testing/renderInApp';
import type { PlanMode } from '../records';
import { dietPlanLoadData } from '../store';
import { NoMeals } from './NoMeals';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/core/navigation/redirects');
jest.mock('@/platform/showAlert');

/**
 * Must be the same day as the faked clock in `beforeEach`, since the reload lock and the stored
 * dates use the clock while the page gets this string.
 */
const TODAY = '2026-05-20';
const PLAN = '/plan/diet/extended';
const showNextDay = jest.fn();

type Service = PlanService & { diet?: PlanPackage };

function openEmptyDay(
  plan: Service | null,
  {
    date = TODAY,
    mode = 'own',
    gender = '',
  }: { date?: string; mode?: PlanMode; gender?: string } = {},
) {
  // Lets a case write `diet` at the top level instead of nesting it in `packages`. A null plan
  // gives an empty list of services, so the account has no plan service whatever.
  const service = { packages: { diet: plan?.diet }, ...plan };
  const services = plan ? [{ service_key: 'plan', service }] : [];
  store.dispatch(setAuthState({ ...authDefaults, userGender: gender, services }));
  renderInApp(<NoMeals date={date} today={TODAY} mode={mode} showNextDay={showNextDay} />);
}

const running = { active: true, running: true };
const ordered = { active: true };
const untilMay31 = { diet: running, order: { Plan: { plan_end: '2026-05-31' } } };
/**
 * The async `act` also waits for promise callbacks that the press sets off, so the state is
 * settled before the next expectation.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  // Month 4 is May, as months count from 0. Noon in local time keeps the date at May 20 in every
  // time zone.
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) });
  store.dispatch(signedOut());
  // Makes the plan count as known. Without it the cases of a running plan would end at the loading
  // error.
  store.dispatch(dietPlanLoadData({}));
});
afterEach(() => jest.useRealTimers());

// Several rows set two conditions at once to fix their order: buying wins over renewing, renewing
// wins over a plan in the making, and a running plan ignores `shouldRenew`.
test.each<[string, Service, string | RegExp]>([
  ['buying comes first', { shouldBuy: true, shouldRenew: true }, 'dietetyczne i treningowe'],
  ['an ended plan', { shouldRenew: true, diet: ordered }, 'Twój obecny plan się zakończył'],
  ['a missing questionnaire', { shouldQuestionnaire: true, diet: ordered }, /uzupełnienie ankiety/],
  ['a plan in the making', { diet: ordered }, /dla Ciebie plan/],
  ['a plan for training only', { possibleExtendPackage: 1 }, 'Brak planu dietetycznego'],
  ['a running plan', { shouldRenew: true, diet: running }, 'Brak posiłków w tym dniu!'],
])('%s', (_, service, text) => {
  openEmptyDay(service);
  expect(screen.getByText(text)).toBeTruthy();
});

test('an account without a plan service may buy one, whatever the day', async () => {
  openEmptyDay(null, { date: '2026-01-01' });
  await press('Zobacz więcej');
  expect(redirects.redirectToPurchase).toHaveBeenCalledTimes(1);
});

const SOON = /widoczne wkrótce/;
const EMPTY = 'Brak posiłków w tym dniu!';

// The edges on both sides: today itself is not "soon", the plan's last day still is, and the day
// after it isn't. Just today's page offers the reload.
test.each([
  ['2026-05-19', EMPTY, false],
  [TODAY, EMPTY, true],
  ['2026-05-21', SOON, false],
  ['2026-05-31', SOON, false],
  ['2026-06-01', EMPTY, false],
])('the empty page of %s in a plan until the end of May', (date, text, canReload) => {
  openEmptyDay(untilMay31, { date });
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('Pobierz ponownie') !== null).toBe(canReload);
});

test('the day before the first one leads there', async () => {
  store.dispatch(dietPlanLoadData({ tomorrow_start: true }));
  openEmptyDay(untilMay31);
  await press('Zobacz posiłki');
  expect(showNextDay).toHaveBeenCalledTimes(1);
});

// `shouldBuy` would lead to the purchase page in mode 'own', so this shows that the partner's
// branch comes first.
test("the partner's empty day asks nothing of the own plan", async () => {
  openEmptyDay({ shouldBuy: true }, { mode: 'partner' });
  expect(screen.getByText(/Brak posiłków partnera/)).toBeTruthy();
  await press('Wyślij wiadomość');
  expect(redirects.redirectToChat).toHaveBeenCalledWith('', true);
});

test.each([
  ['female', /Pani zamówienie/],
  ['', /Pana zamówienie/],
])('a plan in the making speaks to the gender "%s"', (gender, text) => {
  openEmptyDay({ diet: ordered }, { gender });
  expect(screen.getByText(text)).toBeTruthy();
});

test('the plan is reloaded once in five minutes, also after a failure', async () => {
  loseConnection(PLAN);
  openEmptyDay(untilMay31);
  await press('Pobierz ponownie');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(showAlert).toHaveBeenCalledTimes(1);

  // 10 of the 300 seconds have passed, so this press sends nothing and shows 290; after 60 more it
  // is 230.
  answer(PLAN, { diet: [] });
  await press('Pobierz ponownie');
  expect(screen.getByText('Ponów próbę za 290 sek.')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.getByText('Ponów próbę za 230 sek.')).toBeTruthy();
  await press('Pobierz ponownie');
  expect(requestsTo(PLAN)).toHaveLength(1);

  // 10 + 60 + 230 makes exactly 300 seconds since the first press, when the lock opens.
  await act(() => jest.advanceTimersByTimeAsync(230_000));
  expect(screen.queryByText(/Ponów próbę/)).toBeNull();
  await press('Pobierz ponownie');
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(showAlert).toHaveBeenLastCalledWith('', 'Twoja dieta jest aktualna.');
  expect(requestsTo(PLAN).map(({ method }) => method)).toEqual(['POST', 'POST']);
});
