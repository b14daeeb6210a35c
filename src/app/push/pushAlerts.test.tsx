/*
 * Runs push alerts from the incoming message to the opened screen or the sent request, with real
 * banners, store and navigation but prepared network answers and a fake clock.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigationRef';
import { redirectToMain } from '@/core/navigation/redirects';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { setAuthState } from '@/features/account/store';
import { dietPartnerSetState } from '@/features/dietPartner/store';
import { getAll } from '@/features/irrigation/actions';
import { push } from '@/platform/push';
import type { RemoteMessage } from '@/platform/RemoteMessage';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { passTime } from '@/testing/passTime';
import { stackOf } from '@/testing/stackOf';
import { BannerHost } from '@/components/alerts/BannerHost';
import { clearBanners } from '@/components/alerts/bannerQueue';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { UseMessaging } from './UseMessaging';

/**
 * Silenced, but still recorded, so tests can read which error text the user would get.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const Tabs = createBottomTabNavigator();
const Dashboard = () => null;
/**
 * The screens are empty; only their names count, as the redirects navigate by them.
 */
const TabMore = stackOf({ TabMoreBrowse: null, Chat: null, NotificationsBrowse: null });
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Dashboard" component={Dashboard} />
    <Tabs.Screen name="TabMore" component={TabMore} />
  </Tabs.Navigator>
);
/**
 * `Auth` comes before `Main`, so a fresh start has no tabs yet. Tests that need them call `signIn`
 * after `startApp`.
 */
const Screens = stackOf({
  App: stackOf({ Auth: null, Main }),
  DietPartner: null,
  MeasurementsAddAll: null,
  SocialPost: null,
  SocialProfile: null,
});

/**
 * Waits 500 ms, which covers the 250 ms that the drink button still holds after closing.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await passTime(500);
};
const currentRoute = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name, params };
};

/** The app as it has just started, before it knows its user. */
async function startApp() {
  render(
    <DisplayModeProvider>
      <Provider store={store}>
        <UseMessaging />
        <NavigationContainer ref={navigationRef}>
          <Screens />
        </NavigationContainer>
        <BannerHost />
      </Provider>
    </DisplayModeProvider>,
  );
  await passTime(1000);
}

async function signIn() {
  act(redirectToMain);
  await passTime(100);
}

/** A push message arrives while the app is in the foreground. */
const onMessage = jest.spyOn(push, 'onMessage');
async function receive(category: string, data?: object | string, title = 'Tytuł') {
  // The body is built from the title, so a test can look for either one exactly. An object is sent
  // as JSON, while a string goes out untouched, which lets a test send broken JSON.
  const message: RemoteMessage = {
    notification: { title, body: `${title}: treść` },
    data: { category, data: typeof data === 'object' ? JSON.stringify(data) : data },
  };
  act(() => onMessage.mock.lastCall![0](message));
  await passTime(1000);
}

beforeEach(() => {
  // Months count from zero, so this is 5 June, ten seconds before midnight. A test that lets more
  // time pass ends up on the next day.
  jest.useFakeTimers({ now: new Date(2026, 5, 5, 23, 59, 50) });
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ token: 'token', userGender: '' }));
});

afterEach(async () => {
  // Banners left open by one test must not hold back those of the next.
  act(() => clearBanners(true));
  await passTime(1000);
});

// The comment and the watching buddy carry the same two keys, so the category alone decides
// between post and profile. A missing post key, JSON that is cut off and the text `null` all have
// to end the same way: the alert closes and `Dashboard` stays.
test.each([
  { category: 'user.message', button: 'Zobacz wiadomość', opens: ['Chat', { initialMessage: '' }] },
  { category: 'user.measurements', button: 'Aktualizuj pomiary', opens: ['MeasurementsAddAll'] },
  { category: 'user.partnership', button: 'Więcej', opens: ['DietPartner'] },
  {
    category: 'social.post.comment',
    data: { post_public_key: 'p1', profile_public_key: 'u1' },
    button: 'Zobacz',
    opens: ['SocialPost', { id: 'p1' }],
  },
  {
    category: 'social.profile.buddy_watching',
    data: { post_public_key: 'p1', profile_public_key: 'u1' },
    button: 'Zobacz',
    opens: ['SocialProfile', { id: 'u1' }],
  },
  {
    category: 'social.post',
    data: { profile_public_key: 'u1' },
    button: 'Zobacz',
    opens: ['Dashboard'],
  },
  { category: 'social.post', data: '{"post_pub', button: 'Zobacz', opens: ['Dashboard'] },
  { category: 'social.post', data: 'null', button: 'Zobacz', opens: ['Dashboard'] },
  { category: 'social.post.like', button: 'Ustawienia', opens: ['NotificationsBrowse'] },
])('$category: "$button" closes and opens $opens', async ({ category, data, button, opens }) => {
  await startApp();
  await signIn();
  await receive(category, data);
  expect(screen.getByText('Tytuł: treść')).toBeVisible();
  await press(button);
  expect(screen.queryByText('Tytuł: treść')).toBeNull();
  // With one entry in `opens`, `params` is `undefined`, and that matches a route without
  // parameters.
  const [name, params] = opens;
  expect(currentRoute()).toEqual({ name, params });
});

test('the partner accepts: the screen about it, which may be open, shows the new status', async () => {
  store.dispatch(dietPartnerSetState({ state: 'pending' }));
  await startApp();
  await signIn();
  await receive('user.partnership');
  // No answer has been prepared for the request made when the alert appears, so the status is
  // still the old one. The answer set next is therefore picked up by the request that the button
  // sends.
  expect(store.getState().dietPartner.state).toBe('pending');
  answer('user/partnership/status', { state: 'active' });
  await press('Więcej');
  expect(store.getState().dietPartner.state).toBe('active');
});

// `constructor` is a name that plain objects inherit, so a careless lookup by category would find
// a function there. It has to behave like any other unknown category, whose alert closes with a
// tap on its text.
test.each([
  ['notificaiton.irrigation', false],
  ['notificaiton.tips', true],
  ['notificaiton.motivations', true],
  ['notificaiton.trainings', true],
  ['notificaiton.meals', true],
  ['user.measurements', false],
  ['user.partnership', false],
  ['user.message', false],
  ['social.post', true],
  ['social.profile.buddy_watching', true],
  ['notification.tips', true],
  ['constructor', true],
])('a tap on the text of %s closes it: %s', async (category, closes) => {
  await startApp();
  await receive(category);
  fireEvent.press(screen.getByText('Tytuł: treść'));
  await passTime(500);
  expect(screen.queryByText('Tytuł: treść') === null).toBe(closes);
});

test('a message that started the app shows once, and its screen opens once the tabs exist', async () => {
  // Answers one start only; later starts get the usual result again.
  jest.spyOn(push, 'getInitialMessage').mockResolvedValueOnce({
    notification: { title: 'Ekspert', body: 'Odpowiedź' },
    data: { category: 'user.message' },
  });
  await startApp();
  expect(screen.getAllByText('Odpowiedź')).toHaveLength(1);
  await press('Zobacz wiadomość');
  expect(screen.queryByText('Odpowiedź')).toBeNull();
  // The alert has closed, but the redirect is still waiting because there are no tabs. Signing in
  // creates them, and only then does `Chat` open.
  expect(currentRoute().name).toBe('Auth');
  await signIn();
  expect(currentRoute().name).toBe('Chat');
});

// The tip queues behind the chat message and appears once that is closed. Water doesn't queue: it
// replaces the tip at once. The toast then clears the water alert too, and after the toast has
// gone nothing comes back.
test('messages wait for each other; water and community take over, toasts remove them all', async () => {
  await startApp();
  await receive('user.message', undefined, 'Czat');
  await receive('notificaiton.tips', undefined, 'Porada');
  expect(screen.queryByText('Porada')).toBeNull();
  await press('Zamknij');
  await passTime(1000);
  expect(screen.getByText('Porada')).toBeVisible();
  await receive('notificaiton.irrigation', undefined, 'Woda');
  expect(screen.queryByText('Porada')).toBeNull();
  // Looked up by its body, as the irrigation alert doesn't show the title.
  expect(screen.getByText('Woda: treść')).toBeVisible();

  act(() => BaseNotify({ title: 'Zapisano', componentProps: { type: 'success' } }));
  await passTime(1000);
  expect(screen.getByText('Zapisano')).toBeVisible();
  await passTime(1000);
  expect(screen.queryByText(/Zapisano|Woda/)).toBeNull();
});

describe('"Wyłącz"', () => {
  test('switches the category off and closes', async () => {
    answer('/notifications', { notifications: { meals: { active: false, configs: null } } });
    await startApp();
    await receive('notificaiton.meals');
    await press('Wyłącz');
    // The body names just the one category, `meals`, taken from the part of the message category
    // after the dot.
    expect(requestsTo('/notifications')[0]?.data).toEqual({
      meals: { active: false, configs: null },
    });
    expect(screen.queryByText('Tytuł')).toBeNull();
  });

  test('leaves the banner when that fails, also when it is tapped twice', async () => {
    answer('/notifications', { errno: 5, error: 'Nie udało się.' });
    // Holding the answer keeps the first request under way during the second tap, so that tap has
    // to be ignored. Without the hold the first could be finished before it, and a second request
    // would be right.
    const release = holdAnswers('/notifications');
    await startApp();
    await receive('notificaiton.irrigation');
    await press('Wyłącz');
    await press('Wyłącz');
    release();
    await passTime(500);
    // Counts only `POST`, so that reading the settings isn't mistaken for a second attempt.
    const sent = requestsTo('/notifications').filter(({ method }) => method === 'POST');
    expect(sent).toHaveLength(1);
    expect(showAlert).toHaveBeenCalledWith('', 'Nie udało się.');
    expect(screen.getByText('Tytuł: treść')).toBeVisible();
  });
});

describe('"Wypij"', () => {
  // The bodies of the `PUT` requests alone, since the water is also read from the same address.
  const booked = () =>
    requestsTo('/irrigation')
      .filter(({ method }) => method === 'PUT')
      .map(({ data }) => data);

  test('books one glass on the day of the press, once the water is known', async () => {
    answer('/irrigation', { items: [{ date: '2026-06-05', value: 500 }] });
    await startApp();
    await receive('notificaiton.irrigation'); // it is 23:59:52 now
    const release = holdAnswers('/irrigation');
    await press('Wypij');
    // While the booking is under way the button is called `Gotowe`. Pressing it under that name
    // must not add another glass.
    await press('Gotowe');
    // Takes the clock past midnight while the answers are held. The booking must still carry 5
    // June, the day of the press.
    await passTime(20_000);
    expect(booked()).toEqual([]);
    release();
    await passTime(500);
    // The day goes from 500 to 750, yet the request carries the 250 that were added, not the new
    // total.
    expect(booked()).toEqual([{ date: '2026-06-05', value: 250 }]);
    expect(screen.queryByText('Tytuł: treść')).toBeNull();
  });

  test('pressed again after a lost answer it books no second glass', async () => {
    answer('/irrigation', { items: [{ date: '2026-06-05', value: 500 }] });
    await startApp();
    // Loads the water beforehand, so the first press can send its `PUT` straight away and it is
    // that request whose answer gets lost.
    await act(() => store.dispatch(getAll()));
    await receive('notificaiton.irrigation');
    loseConnection('/irrigation');
    await press('Wypij');
    expect(showAlert).toHaveBeenCalledWith('', 'Błąd połączenia. Prosimy spróbować później.');
    // The glass did arrive although the answer was lost. The retry still aims at 500 + 250 = 750
    // and finds 750, so there is nothing left to send; the one booking counted below is the lost
    // one.
    answer('/irrigation', { items: [{ date: '2026-06-05', value: 750 }] });
    await press('Wypij');
    expect(booked()).toHaveLength(1);
    expect(screen.queryByText('Tytuł: treść')).toBeNull();
  });
});

describe('a granted badge', () => {
  // Only `female` gets the feminine form; an empty gender falls back to the masculine one.
  test.each([
    ['female', 'Zdobyłaś kolejne osiągnięcie! Oby tak dalej.'],
    ['', 'Zdobyłeś kolejne osiągnięcie! Oby tak dalej.'],
  ])('speaks to the user (%s) and goes with a tap', async (userGender, slogan) => {
    store.dispatch(setAuthState({ userGender }));
    await startApp();
    await receive('user.badge', { badge_type: 'badge_collector' });
    expect(screen.getByText('Kolekcjoner')).toBeVisible();
    fireEvent.press(screen.getByText(slogan));
    await passTime(500);
    expect(screen.queryByText(slogan)).toBeNull();
  });

  // The first badge has a picture but no texts. An unknown badge, a name that is no badge and data
  // that isn't JSON have no picture either, yet the popup must still appear with its general
  // heading.
  test.each([
    ['{"badge_type":"badge_explorer_month"}', 1],
    ['{"badge_type":"badge_unknown"}', 0],
    ['{"badge_type":"logo"}', 0],
    ['zepsute', 0],
  ])('%s has no texts, and %d pictures', async (data, pictures) => {
    await startApp();
    await receive('user.badge', data);
    const popup = screen.getByRole('button', { name: 'Gratulacje! Otrzymujesz odznakę' });
    expect(popup).toBeVisible();
    // Counts the host elements by their type name, as a picture here has no text or role to search
    // for.
    expect(screen.UNSAFE_queryAllByType('Image' as never)).toHaveLength(pictures);
  });
});
