import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { settle } from './settle';

/**
 * Stops the clock at noon of a day until the test ends, while timers go on. The library's own waits need
 * the clock: use `settle`.
 */
export const stayOn = (day: string): void =>
  void jest.useFakeTimers({
    now: new Date(`${day}T12:00:00`),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'],
  });

/** The app was left open since `stayOn`, and somebody looks at it again on that day. */
export async function lookAgainOn(day: string): Promise<void> {
  jest.setSystemTime(new Date(`${day}T12:00:00`));
  const { calls } = jest.mocked(AppState.addEventListener).mock;
  await act(async () => calls.forEach(([, listener]) => listener('active')));
  await settle(20);
}

afterEach(() => jest.useRealTimers());
