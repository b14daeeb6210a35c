import notifee, { EventType, type Event } from 'react-native-notify-kit';
import { localNotifications } from './localNotifications';

test('only presses of what the app itself has shown are told', () => {
  const onPress = jest.fn();
  localNotifications.onPress(onPress);
  const tell = jest.mocked(notifee.onForegroundEvent).mock.lastCall![0];
  const event = (type: EventType, notification: object) => ({ type, detail: { notification } });

  tell(event(EventType.DELIVERED, { id: 'stopwatch' }) as Event);
  tell(event(EventType.PRESS, { id: 'push', remote: { messageId: '1' } }) as Event);
  expect(onPress).not.toHaveBeenCalled();
  tell(event(EventType.PRESS, { id: 'stopwatch' }) as Event);
  expect(onPress).toHaveBeenCalledWith({ id: 'stopwatch' });
});
