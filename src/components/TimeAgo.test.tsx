/*
 * Checks the shown words against a fake clock, first as a minute passes and then after a jump in
 * time.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { TimeAgo } from './TimeAgo';

// Runs after a failed test too, so the fake clock doesn't outlive it.
afterEach(() => jest.useRealTimers());

test('a time stays true while it is on screen, also over a phone’s sleep', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 2, 12, 0, 10) });
  const appState = jest.spyOn(AppState, 'addEventListener');
  render(<TimeAgo time="2027-01-02 12:00:00" />);
  expect(screen.getByText('przed chwilą')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('minutę temu')).toBeOnTheScreen();

  // Moves the clock without firing timers, so only the app's return can refresh the text. 27 hours
  // round to one day.
  jest.setSystemTime(new Date(2027, 0, 3, 15, 0, 0));
  act(() => appState.mock.lastCall![1]('active'));
  expect(screen.getByText('dzień temu')).toBeOnTheScreen();
});
