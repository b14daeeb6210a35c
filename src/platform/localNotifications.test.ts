/*
 * Checks both directions between `localNotifications` and the mocked notification kit. For
 * presses, the test takes the listener that `onPress` has registered and calls it with events of
 * its own. For what is shown and set, it takes the arguments the mock has recorded and puts them
 * through the kit's real validators, loaded with `requireActual`.
 */
import notifee, { EventType, type Event } from 'react-native-notify-kit';
import { localNotifications } from './localNotifications';

test('only presses of what the app itself has shown are told', () => {
  const onPress = jest.fn();
  localNotifications.onPress(onPress);
  const tell = jest.mocked(notifee.onForegroundEvent).mock.lastCall![0];
  const event = (type: EventType, notification: object) => ({ type, detail: { notification } });

  tell(event(EventType.DELIVERED, { id: 'stopwatch' }) as Event);
  // This one is a press too, but its `remote` part marks it as a push message, which `pressed`
  // leaves out.
  tell(event(EventType.PRESS, { id: 'push', remote: { messageId: '1' } }) as Event);
  expect(onPress).not.toHaveBeenCalled();
  tell(event(EventType.PRESS, { id: 'stopwatch' }) as Event);
  expect(onPress).toHaveBeenCalledWith({ id: 'stopwatch' });
});

test("what is asked of the phone passes the notification kit's own checks", async () => {
  const check = (name: string) =>
    jest.requireActual(`react-native-notify-kit/dist/validators/${name}`).default;
  // `channel` is the app's own field: `toNative` takes it out and passes it on as
  // `android.channelId`.
  const rest = { id: 'rest', title: 'Trening', body: 'Przerwa', channel: 'loud' };
  const end = Date.now() + 60_000;

  await localNotifications.createChannel({
    id: 'loud',
    name: 'Training Log',
    sound: 'dbeep',
    vibration: [100, 500],
  });
  expect(
    check('validateAndroidChannel')(jest.mocked(notifee.createChannel).mock.lastCall![0]),
  ).toMatchObject({
    sound: 'dbeep',
    vibration: true,
    vibrationPattern: [100, 500],
    importance: 4,
    visibility: 1,
  });

  // `showCountdown` returns early on iOS, so this part needs a platform name other than 'ios'.
  await localNotifications.showCountdown(rest, end);
  const [clock] = jest.mocked(notifee.displayNotification).mock.lastCall!;
  expect(check('validateNotification')(clock)).toMatchObject({
    id: 'rest',
    android: {
      channelId: 'loud',
      showChronometer: true,
      chronometerDirection: 'down',
      timestamp: end,
      autoCancel: false,
    },
  });

  await localNotifications.setAlarm({ ...rest, sound: 'dbeep', data: { action: 'clear' } }, end);
  const [alarm, trigger] = jest.mocked(notifee.createTriggerNotification).mock.lastCall!;
  expect(check('validateNotification')(alarm)).toMatchObject({
    id: 'rest',
    data: { action: 'clear' },
  });
  // The sound is named without an ending; for iOS `toNative` makes "dbeep.wav" of "dbeep", while
  // the channel above keeps the bare name.
  expect(check('validateIOSNotification')(alarm.ios)).toMatchObject({ sound: 'dbeep.wav' });
  expect(check('validateTrigger')(trigger)).toMatchObject({
    timestamp: end,
    alarmManager: { type: 4 },
  });
});
