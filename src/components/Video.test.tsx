/*
 * Drives `Video` with a fake player and checks which orders it gives. Props, app state and screen
 * changes go in, `done` lists the resulting calls in order, and `tell` plays the phone's part by
 * sending events. All tests share one player: its list is emptied before each, but its other
 * fields and listeners carry over.
 */
import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { createRef } from 'react';
import { AppState } from 'react-native';
import { goBack, push } from '@/core/navigation/navigate';
import { openScreens } from '@/testing/openScreens';
import { Video, type VideoHandle } from './Video';

/** The phone's player: tells its events on demand and lists what it was told to do. */
function playerDouble() {
  // Holds one listener a name: a later one replaces the earlier, and `remove` leaves it in place.
  const listeners: Record<string, (event: unknown) => void> = {};
  const done: string[] = [];
  return {
    done,
    currentTime: 0,
    playing: true,
    status: 'readyToPlay',
    play: () => done.push('play'),
    pause: () => done.push('pause'),
    replay: () => done.push('replay'),
    addListener(name: string, listener: (event: unknown) => void) {
      listeners[name] = listener;
      return { remove: () => undefined };
    },
    // Throws when nothing has registered for that name. `act` lets the state changes settle before
    // the next check.
    tell: (name: string, event?: unknown) => act(() => listeners[name]!(event)),
  };
}

jest.mock('expo-video', () => ({ VideoView: () => null, useVideoPlayer: jest.fn() }));

const player = playerDouble();
beforeEach(() => {
  // Emptied in place, because `play`, `pause` and `replay` push to this very array.
  player.done.length = 0;
  jest.mocked(useVideoPlayer).mockReturnValue(player as never);
});

test('a film that has ended begins anew, but not after somebody has gone back in it', () => {
  const onEnd = jest.fn();
  const ref = createRef<VideoHandle>();
  const view = (paused: boolean) => (
    <Video ref={ref} source="a.mp4" paused={paused} onEnd={onEnd} />
  );
  const { rerender } = render(view(false));

  player.tell('playToEnd');
  expect(onEnd).toHaveBeenCalledTimes(1);
  rerender(view(true));
  rerender(view(false));
  expect(player.done).toEqual(['play', 'pause', 'replay']);

  // The film ends a second time, but the seek to 7 takes it off its end, so going on means `play`
  // and not `replay`.
  player.tell('playToEnd');
  rerender(view(true));
  act(() => ref.current!.seek(7));
  expect(player.currentTime).toBe(7);
  rerender(view(false));
  expect(player.done.at(-1)).toBe('play');
});

test('a film rests while the app is away, and a paused one stays paused after that', () => {
  // Sets the state before telling the listeners, so that both ways of asking agree. `configurable`
  // allows the property to be defined again at the next call.
  const goTo = (state: string) => {
    Object.defineProperty(AppState, 'currentState', { value: state, configurable: true });
    act(() =>
      jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell(state as never)),
    );
  };
  const { rerender } = render(<Video source="a.mp4" />);
  goTo('background');
  goTo('active');
  expect(player.done).toEqual(['play', 'pause', 'play']);

  // Three entries stand already, so the slice starts with the new prop's `pause`. Leaving and
  // returning must add neither a second `pause` nor a `play`.
  rerender(<Video source="a.mp4" paused />);
  goTo('background');
  goTo('active');
  expect(player.done.slice(3)).toEqual(['pause']);
});

// Both kinds pause when covered. On return the one without controls plays again, while with
// controls `pause` stays the last entry.
test.each([
  [false, 'play'],
  [true, 'pause'], // its own buttons decide from then on
])('a film rests beneath other screens; with controls: %s, after that: %s', (controls, after) => {
  openScreens({ Main: () => <Video source="a.mp4" controls={controls} />, SocialContacts: null });
  act(() => push('SocialContacts'));
  expect(player.done.at(-1)).toBe('pause');
  act(goBack);
  expect(player.done.at(-1)).toBe(after);
});

test('a film that the system stops says so, one that waits for its data or its viewer does not', () => {
  jest.useFakeTimers();
  const onStop = jest.fn();
  const { rerender } = render(<Video source="a.mp4" onStop={onStop} />);
  // Halts the film for a second of fake time before it runs again, so an `onStop` that comes with
  // some delay is counted as well.
  const stand = (status: string) => {
    Object.assign(player, { playing: false, status });
    player.tell('playingChange', { isPlaying: false });
    act(() => jest.advanceTimersByTime(1000));
    player.tell('playingChange', { isPlaying: true });
  };
  // The first halt waits for data and the second falls in a pause, so neither may report. Only the
  // third, ready and not paused, counts.
  stand('loading');
  rerender(<Video source="a.mp4" onStop={onStop} paused />);
  stand('readyToPlay');
  expect(onStop).not.toHaveBeenCalled();
  rerender(<Video source="a.mp4" onStop={onStop} />);
  stand('readyToPlay');
  expect(onStop).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

// Muted or not, a running film keeps the screen on; muted and looping together let it sleep. The
// field stays on the shared player, so each change between rows shows that `Video` wrote it anew.
test.each([
  [{}, true],
  [{ paused: true }, false],
  [{ muted: true }, true],
  [{ muted: true, loop: true }, false],
])('a phone stays awake for a film that is watched: %p', (props, isAwake) => {
  render(<Video source="a.mp4" {...props} />);
  expect(player).toMatchObject({ keepScreenOnWhilePlaying: isAwake });
});
