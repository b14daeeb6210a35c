/*
 * Tests how `UseMessaging` handles what reaches the app from outside. Spies record the listeners
 * it registers when it is rendered, and each test then calls the latest of them by hand, as the
 * platform would. `showAlertByCategory` is mocked, so its calls tell whether a message got
 * through, while the store and the secure storage are used directly. `start` has to come first,
 * since before it there is no listener to call.
 */
import { getInitialNotification } from '@react-native-firebase/messaging';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { store } from '@/core/store/store';
import { setAuthState, setProfileState } from '@/features/account/store';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import type { RemoteMessage } from '@/platform/RemoteMessage';
import { secureStore } from '@/platform/secureStore';
import { showAlertByCategory } from './showAlertByCategory';
import { UseMessaging } from './UseMessaging';

let mockPlatform = 'android';
jest.mock('@/platform/platformName', () => ({
  // A getter, so that each read sees the current value; a plain property would keep the platform
  // from when the factory ran. Jest lets a hoisted factory use an outer variable only if its name
  // starts with `mock`.
  get platformName() {
    return mockPlatform;
  },
}));
jest.mock('./showAlertByCategory');

const onMessage = jest.spyOn(push, 'onMessage');
const onOpened = jest.spyOn(push, 'onOpened');
const onPress = jest.spyOn(localNotifications, 'onPress');
const onAppState = jest.spyOn(AppState, 'addEventListener');

const message: RemoteMessage = { notification: { title: 'Tytuł' }, data: {} };

/** Lets everything run that was started. */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));

async function start() {
  render(<UseMessaging />);
  await settle();
}

beforeEach(() => {
  mockPlatform = 'android';
  store.dispatch(setAuthState({ token: 'token', social: {} }));
});

// Only the text `true` counts, after conversion to a string. The boolean `true` therefore passes,
// while `TRUE` and a missing field don't.
test.each([
  ['true', true],
  [true, true],
  ['false', false],
  ['TRUE', false],
  [undefined, false],
])(
  'force_update_profile %p: the profile is outdated %p',
  async (force_update_profile, isOutdated) => {
    // Loaded beforehand, because otherwise `loaded` could not show the change to outdated.
    store.dispatch(setProfileState({ loaded: true }));
    await start();
    onMessage.mock.lastCall![0]({ data: { force_update_profile } });
    expect(store.getState().profile.loaded).toBe(!isOutdated);
    expect(showAlertByCategory).toHaveBeenCalledTimes(1);
  },
);

test('a message tells of new posts, an empty marker of none', async () => {
  await start();
  act(() => onMessage.mock.lastCall![0]({ data: { social_keep_up: 'feed-2' } }));
  // An empty marker is falsy and is skipped, so `feed-2` from the message before it must survive.
  act(() => onMessage.mock.lastCall![0]({ data: { social_keep_up: '' } }));
  expect(store.getState().social.currentFeed).toBe('feed-2');
});

test('a pressed local notification is shown, those of the stopwatch are not', async () => {
  await start();
  const notification = { id: '7', title: 'Trening', body: 'Już czas' };
  // Three presses, one alert: `clear` and `silent` are dropped, and only the one without an action
  // goes on.
  for (const action of ['clear', 'silent', undefined]) {
    act(() => onPress.mock.lastCall![0]({ ...notification, data: { action } }));
  }
  expect(showAlertByCategory).toHaveBeenCalledTimes(1);
  expect(showAlertByCategory).toHaveBeenCalledWith(
    expect.objectContaining({ notification: { title: 'Trening', body: 'Już czas' } }),
    false,
  );
});

test('a message that started the app is shown once: iOS tells of it as an opened one', async () => {
  mockPlatform = 'ios';
  await start();
  expect(getInitialNotification).not.toHaveBeenCalled();

  mockPlatform = 'android';
  jest.mocked(getInitialNotification).mockResolvedValueOnce(message as never);
  await start();
  expect(showAlertByCategory).toHaveBeenCalledTimes(1);
});

test('a message that is told in both ways is shown once', async () => {
  const pressed = { ...message, messageId: 'm1' };
  // The start reports `m1` first, then the opened listener reports it again and is ignored. `m2`
  // differs from the remembered id, so the count rises to two.
  jest.mocked(getInitialNotification).mockResolvedValueOnce(pressed as never);
  await start();
  act(() => onOpened.mock.lastCall![0](pressed));
  expect(showAlertByCategory).toHaveBeenCalledTimes(1);
  act(() => onOpened.mock.lastCall![0]({ ...message, messageId: 'm2' }));
  expect(showAlertByCategory).toHaveBeenCalledTimes(2);
});

test('whoever returns to the app has no news waiting', async () => {
  const setBadge = jest.spyOn(localNotifications, 'setBadge');
  await start();
  // The arguments of `addEventListener` are the event name and the listener; only the listener is
  // needed.
  const [, tellState] = onAppState.mock.lastCall!;
  tellState('background');
  tellState('active');
  // One call in all: going to the background must leave the badge alone.
  expect(setBadge.mock.calls).toEqual([[0]]);
});

test('without a user a message is for nobody; at start the stored one counts', async () => {
  // An empty token in the store makes the handler ask the secure storage, which answers in a
  // promise. Hence each message is followed by `settle` before anything is expected.
  store.dispatch(setAuthState({ token: '' }));
  await start();
  act(() => onOpened.mock.lastCall![0](message));
  await settle();
  expect(showAlertByCategory).not.toHaveBeenCalled();

  await secureStore.setToken('stored');
  act(() => onOpened.mock.lastCall![0](message));
  await settle();
  expect(showAlertByCategory).toHaveBeenCalledTimes(1);
});

test('without an answer about the start nothing is shown and nothing breaks', async () => {
  jest.spyOn(push, 'getInitialMessage').mockRejectedValueOnce(new Error('no push service'));
  await start();
  expect(showAlertByCategory).not.toHaveBeenCalled();
});
