/*
 * Runs both service screens with answered requests and a replaced page component. What a screen
 * would show is read from the props that the page last received, and links are pressed by calling
 * its `onLink`. Opened addresses and login requests are recorded, which makes it possible to check
 * where a link went and whether it asked for a login.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Appearance, Linking } from 'react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import * as page from '@/components/webPages/HtmlPage';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import ExchangeMealsScreen from './ExchangeMealsScreen';
import SupplementationScreen from './SupplementationScreen';

const ADVICE = '/plan/supplementation';
const LOGIN = '/shop/auth/one-time-token-query';

/**
 * The replacement draws nothing, so no web view is needed; its calls keep the html and the link
 * handler.
 */
const HtmlPage = jest.spyOn(page, 'HtmlPage').mockReturnValue(null as never);
const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

async function open(Screen: () => React.ReactNode) {
  renderInApp(<Screen />);
  await settle();
}

/**
 * Reads the latest render, so a test must let the screen settle before asking, and fails if no
 * page was ever drawn.
 */
const shownPage = () => HtmlPage.mock.lastCall![0];
/**
 * The async `act` waits for pending promise work, so that the effects of a press are in place when
 * it returns.
 */
const pressLink = (address: string, innerTarget = '') =>
  act(async () => shownPage().onLink(address, innerTarget));

const setPlan = (service?: object) =>
  store.dispatch(setAuthState({ services: service ? [{ service_key: 'plan', service }] : [] }));

// The fixed origin makes maker.example the maker's site, whatever the settings hold. The answers
// are the usual case, and a test may replace them before it opens a screen.
beforeEach(() => {
  jest.replaceProperty(settings, 'siteOrigin', 'https://maker.example');
  answer(ADVICE, { supplementation: { html: '<p>Witamina D</p>' } });
  answer(LOGIN, { params: [{ key: 'token', value: 'abc' }] });
});

const BUY = 'Odbierz ogólne zalecenia suplementacyjne za darmo.';
const WAIT = 'Eksperci przygotowują dla Ciebie ogólne zalecenia suplementacyjne!';

// The renewal case has an order and still gets the purchase text. In the last row the advice is
// present but its html is empty, which has to read as not ready instead of as a blank page.
test.each([
  ['no plan service', undefined, {}, BUY],
  ['a plan to renew', { order: {}, shouldRenew: true }, { supplementation: null }, BUY],
  ['a running plan', { order: {} }, { supplementation: { html: '' } }, WAIT],
])('%s and no advice yet', async (_, service, given, text) => {
  setPlan(service);
  answer(ADVICE, given);
  await open(SupplementationScreen);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a failed load is told and can be tried again', async () => {
  loseConnection(ADVICE);
  await open(SupplementationScreen);
  expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);

  answer(ADVICE, { supplementation: { html: '<p>Witamina D</p>' } });
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  // Checked before settling, as the loading sign stands only until the repeated request is
  // answered.
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  await settle();
  expect(shownPage().html).toBe('<p>Witamina D</p>');
});

// The first three links ask for no login: a foreign host that merely mentions the maker's name in
// its query, a relative address and a phone number. Of these only the foreign one is opened.
test("a link opens outside, on the maker's site with the user signed in, one login at a time", async () => {
  await open(SupplementationScreen);
  await pressLink('https://apteka.example/?ref=maker.example');
  await pressLink('/wzgledny');
  await pressLink('tel:500');
  expect(requestsTo(LOGIN)).toHaveLength(0);

  // Holding back the login answer keeps the first link busy. The second maker link then opens at
  // once without a token, and the phone number is dropped.
  const release = holdAnswers(LOGIN);
  await pressLink('https://maker.example/sklep?token=old');
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  await pressLink('https://maker.example/kontakt');
  await pressLink('tel:501');
  // Leaving the screen doesn't cancel the login: once released, the first link still opens, with
  // "old" replaced by the new token "abc". It comes last because it had to wait.
  screen.unmount();
  release();
  await settle();
  expect(requestsTo(LOGIN)).toHaveLength(1);
  expect(opened.mock.calls.flat()).toEqual([
    'https://apteka.example/?ref=maker.example',
    'https://maker.example/kontakt',
    'https://maker.example/sklep?token=abc',
  ]);
});

// Only the address for the given mode is answered here, so the expected html proves that the
// display mode reached the request.
test.each(['light', 'dark'] as const)('the exchangers come for the %s mode', async (mode) => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(mode);
  answer(`/diet/exchangers?mode=${mode}`, { html: `<p>${mode}</p>` });
  await open(ExchangeMealsScreen);
  expect(shownPage().html).toBe(`<p>${mode}</p>`);
});
