/*
 * Drives the plan card through the real store and checks which of its two offers, buying a plan or
 * filling in the questionnaire, can be pressed. A plan goes into the account state first, then the
 * card renders and the fake clock is moved on, so the checks see a settled screen. Later plan
 * changes go through the same store while the card stays mounted, which is how closing, reopening
 * and leaving are tested.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as redirects from '@/core/navigation/redirects';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { openAddress } from '@/platform/openAddress';
import type { PlanService } from '@/features/account/records';
import { authDefaults, setAuthState } from '@/features/account/store';
import { renderInApp } from '@/testing/renderInApp';
import { PlanStatusModal } from './PlanStatusModal';

// Without a factory jest replaces the module's functions by mocks, so pressing the questionnaire
// button navigates nowhere and only the call is counted.
jest.mock('@/core/navigation/redirects');
jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn() }));

const BUY = 'Kup plan';
const QUESTIONNAIRE = 'Wypełnij ankietę';

/**
 * Starts from `authDefaults` on each call, so nothing from an earlier plan or gender stays behind.
 * Without a service the list is empty, which stands for an account with no plan.
 */
const setPlan = (service?: PlanService, userGender = '') =>
  act(() => {
    const services = service ? [{ service_key: 'plan', service }] : [];
    store.dispatch(setAuthState({ ...authDefaults, userGender, services }));
  });

/**
 * The plan must be in the store before the render, as the card decides on its first render whether
 * to open.
 */
function open(service?: PlanService, gender?: string) {
  setPlan(service, gender);
  renderInApp(<PlanStatusModal />);
  rest();
}

/**
 * Moves the fake clock on inside `act`, so that timers and the state changes they cause are done
 * before the next check.
 */
const rest = () => act(() => jest.advanceTimersByTime(1000));
const press = (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  rest();
};
/**
 * Names come back in this fixed order, whatever their order on screen; other buttons, such as
 * "Zamknij", are left out.
 */
const offers = () =>
  [BUY, QUESTIONNAIRE].filter((name) => screen.queryByRole('button', { name }) !== null);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// A plan to renew alone opens nothing, yet adds the buy offer once a questionnaire has opened the
// card. The status '101' is sent as text because the card compares it after `Number()`.
test.each<[string, PlanService | undefined, string[]]>([
  ['no plan service', undefined, []],
  ['a plan in order', { order: { status: 7 } }, []],
  ['a plan to renew', { shouldRenew: true }, []],
  ['a plan to buy', { shouldBuy: true }, [BUY]],
  ['an order on offer', { order: { status: '101' as never } }, [BUY]],
  ['a questionnaire', { shouldQuestionnaire: true }, [QUESTIONNAIRE]],
  [
    'a plan to renew and a questionnaire',
    { shouldRenew: true, shouldQuestionnaire: true },
    [BUY, QUESTIONNAIRE],
  ],
])('with %s', (_, service, expected) => {
  open(service);
  expect(offers()).toEqual(expected);
});

// The card remembers "true false" as its reasons. Renewal and status 101 leave that text as it is,
// so the card stays closed; the questionnaire makes it "true true", and the card opens with both
// offers.
test('once closed it opens again only when a reason changes', () => {
  open({ shouldBuy: true });
  press('Zamknij');
  expect(offers()).toEqual([]);
  setPlan({ shouldBuy: true, shouldRenew: true, order: { status: 101 } });
  rest();
  expect(offers()).toEqual([]);
  setPlan({ shouldBuy: true, shouldQuestionnaire: true });
  rest();
  expect(offers()).toEqual([BUY, QUESTIONNAIRE]);

  press(QUESTIONNAIRE);
  expect(redirects.redirectToSurvey).toHaveBeenCalledTimes(1);
  expect(offers()).toEqual([]);
});

// Nobody closes the card here: the wish to show it stays set, but with neither offer left `isOpen`
// turns false.
test('it leaves when a plan was bought meanwhile', () => {
  open({ shouldBuy: true });
  setPlan({ order: { status: 7 } });
  rest();
  expect(screen.queryByRole('button')).toBeNull();
});

// An empty gender gets the same page as "male". The address is made to fail on opening, to show
// that the rejection neither breaks nor closes the card.
test.each([
  ['female', '/kobieta'],
  ['male', '/plany_treningowe'],
  ['', '/plany_treningowe'],
])('the gender "%s" reads on at %s, and the card stays', (gender, page) => {
  jest.mocked(openAddress).mockRejectedValue(new Error('blocked'));
  open({ shouldBuy: true }, gender);
  press('Dowiedz się więcej');
  expect(openAddress).toHaveBeenCalledWith(settings.siteOrigin + page);
  expect(offers()).toEqual([BUY]);
});
