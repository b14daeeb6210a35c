/*
 * Tests the survey screen through real navigation, with requests answered by the testing helpers
 * and the web view replaced by a stub. Each test opens RatingForm from Dashboard and then plays
 * the page's moves by hand, or changes the answers, and looks at the route, the requests and what
 * is on screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import WebView from 'react-native-webview';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { today } from '@/core/dates/day';
import { navigationRef } from '@/core/navigation/navigationRef';
import { navigate } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { keyValueStore } from '@/platform/keyValueStore';
import * as alerts from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import RatingScreen from './RatingScreen';

jest.mock('@/components/alerts/BaseNotify');
// A plain string makes the web view a host element of that name: no native view is needed, and its
// props can be read.
jest.mock('react-native-webview', () => 'WebView');
/**
 * Keeps alerts from opening but still counts them.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const ACCESS = 'user/service-satisfaction/access';
const SURVEY = 'https://tervanta.example/us/abc';

async function openSurvey() {
  store.dispatch(setAuthState({ token: 'token' }));
  openScreens({ Dashboard: null, RatingForm: RatingScreen });
  await act(async () => navigate('RatingForm'));
}

const page = () => screen.UNSAFE_queryByType(WebView);
/**
 * The stub never navigates, so its handler is called directly; `act` lets the updates that follow
 * settle.
 */
const goTo = (url: string) => act(async () => page()?.props.onNavigationStateChange({ url }));
const route = () => navigationRef.getCurrentRoute()?.name;
const noSurvey = /^Dziękujemy za wypełnienie formularza/;

// By default a survey is due and the profile loads; a test overrides either one before the step
// that needs it.
beforeEach(() => {
  answer(ACCESS, { status: 'ok', webview_uri: SURVEY });
  answer('/user/profile', { User: { personal: {}, profile: {}, studio: {} } });
});

test('the closing page ends the survey for today, also when the profile does not load', async () => {
  await openSurvey();
  await waitFor(() => expect(page()?.props.source).toEqual({ uri: SURVEY }));
  // A move within the survey that changes only the hash must not count as leaving it, so no
  // profile is asked for.
  await goTo(`${SURVEY}/#pytanie-2`);
  expect(requestsTo('/user/profile')).toEqual([]);

  // finishForm goes on when the profile fails, so the date is still stored and the screen still
  // closes.
  loseConnection('/user/profile');
  await goTo(`${SURVEY}/dziekujemy`);
  await waitFor(() => expect(route()).toBe('Dashboard'));
  expect(await keyValueStore.getText('@silentRatingUntilDate')).toBe(today());
  expect(BaseNotify).toHaveBeenCalledWith({
    title: 'Dziękujemy za wypełnienie ankiety',
    duration: 3000,
    componentProps: { type: 'success' },
  });
});

test('a page that leaves the survey counts as done; without a fresh profile it stays', async () => {
  await openSurvey();
  await waitFor(() => expect(page()).not.toBeNull());
  loseConnection('/user/profile');
  // Leaving counts as done only once the profile has loaded; until then the status stays 'ok' and
  // so does the page.
  await goTo('https://tervanta.example/konto');
  expect(page()).not.toBeNull();

  answer('/user/profile', { User: { personal: {}, profile: {}, studio: {} } });
  await goTo('https://tervanta.example/');
  expect(await screen.findByText(noSurvey)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Zamknij'));
  expect(route()).toBe('Dashboard');
  expect(BaseNotify).not.toHaveBeenCalled();
});

test('a failure can be tried again and asks for a fresh address', async () => {
  loseConnection(ACCESS);
  await openSurvey();
  const retry = await screen.findByRole('button', { name: 'Spróbuj ponownie' });
  expect(showAlert).toHaveBeenCalledTimes(1);
  // The answer changes before the retry, so the text expected below can only come from a second
  // request.
  answer(ACCESS, { status: 'no_need_at_this_time' });
  fireEvent.press(retry);
  expect(await screen.findByText(noSurvey)).toBeOnTheScreen();
  expect(page()).toBeNull();
});

test('an address that others could read on its way is not shown', async () => {
  answer(ACCESS, { status: 'ok', webview_uri: 'http://tervanta.example/us/abc' });
  await openSurvey();
  expect(await screen.findByRole('button', { name: 'Spróbuj ponownie' })).toBeOnTheScreen();
  expect(page()).toBeNull();
});
