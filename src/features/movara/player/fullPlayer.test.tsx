/*
 * Plays the film's part against the player screen, with a mocked film component and a fake clock.
 * The mock keeps its latest props in `mockFilm`, so a test makes the film load, progress or fail
 * by calling those callbacks, and seeks collect in `soughtTo`. Turns of the phone and changes of
 * the status bar are written to `done` in the order they happen, which is what the first two tests
 * compare. The tests run on exact waits, so `pass` must move the clock before a delayed effect can
 * be expected.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle, useLayoutEffect } from 'react';
import { Text } from 'react-native';
import type { VideoProps } from '@/components/Video';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { orientation } from '@/platform/orientation';
import { systemBars } from '@/platform/systemBars';
import { answer, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { stackOf } from '@/testing/stackOf';
import FullPlayerScreen from './FullPlayerScreen';

/** What the film on the screen was given, and the seconds it was sent to. */
let mockFilm: VideoProps | undefined;
let soughtTo: number[] = [];

/**
 * Draws nothing, so what a test finds on the screen comes from the player itself.
 */
function MockVideo({ ref, ...props }: VideoProps) {
  useImperativeHandle(ref, () => ({ seek: (seconds) => void soughtTo.push(seconds) }));
  // Without a dependency list this runs after each render, so `mockFilm` is current as soon as an
  // event has been handled. With an empty list the checks of `paused` and `muted` would read the
  // first props for good.
  useLayoutEffect(() => {
    mockFilm = props;
  });
  return null;
}
// Jest lifts this call above the imports and lets the factory refer to outer names only if they
// begin with "mock", in any case. The arrow function puts off reading `MockVideo` until the film
// is drawn.
jest.mock('@/components/Video', () => ({ Video: (props: VideoProps) => MockVideo(props) }));

const done: string[] = [];
/**
 * The async form lets promises settle between timers, and `act` applies the state changes they
 * cause before the test goes on.
 */
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const tell = (event: () => void) => act(async () => event());
const button = (name: string) => screen.getByRole('button', { name });

/**
 * The dashboard lies beneath the player, so that `goBack` has somewhere to lead.
 */
async function openPlayer(params?: RouteParams['FullPlayer']) {
  openScreens({ Dashboard: () => <Text>Kurs</Text>, FullPlayer: FullPlayerScreen });
  await act(async () => navigate('FullPlayer', params));
}

beforeEach(() => {
  // Comes before any screen is opened, since a wait begun on the real clock would not move with
  // `pass`.
  jest.useFakeTimers();
  mockFilm = undefined;
  soughtTo = [];
  // Emptied in place, as the array is a constant that the spies below push to.
  done.length = 0;
  jest.spyOn(orientation, 'lockToLandscape').mockImplementation(() => void done.push('landscape'));
  jest.spyOn(orientation, 'lockToPortrait').mockImplementation(() => void done.push('portrait'));
  jest
    .spyOn(systemBars, 'showStatusBar')
    .mockImplementation((isShown) => void done.push(isShown ? 'bar' : 'no bar'));
  answer('/user/event', {});
});
afterEach(() => jest.useRealTimers());

test('the phone turns once the screen is there, and back before it goes', async () => {
  await openPlayer({ source: 'https://a/film.mp4' });
  // At 700 ms the phone hasn't turned yet. Leaving now must drop the turn altogether, so `done` is
  // still empty two seconds later, with no needless turn back either.
  await pass(700);
  await tell(goBack);
  await pass(2000);
  expect(done).toEqual([]);
  expect(screen.getByText('Kurs')).toBeOnTheScreen();

  await act(async () => navigate('FullPlayer', { source: 'https://a/film.mp4' }));
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  await pass(800);
  expect(done).toEqual(['no bar', 'landscape']);
  // Two quick presses count as one: the way back is taken once, and "portrait" and "bar" each
  // appear a single time.
  await tell(() => {
    goBack();
    goBack();
  });
  await pass(2000);
  expect(done).toEqual(['no bar', 'landscape', 'portrait', 'bar']);
  expect(screen.getByText('Kurs')).toBeOnTheScreen();
});

test('the phone turns back also when a banner leads past the film', async () => {
  openScreens({ Main: stackOf({ TabStart: null, TabMore: null }), FullPlayer: FullPlayerScreen });
  await act(async () => navigate('FullPlayer', { source: 'https://a/film.mp4' }));
  await pass(800);
  // Here the player is left by navigating elsewhere, not by `goBack`, and the same turn back has
  // to happen.
  await tell(() => navigate('TabMore'));
  await pass(2000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('TabMore');
  expect(done).toEqual(['no bar', 'landscape', 'portrait', 'bar']);
});

test('a chapter plays from its second, and its buttons come and go', async () => {
  await openPlayer({
    source: 'https://a/film.mp4',
    initialSeconds: 95,
    eventName: 'movara',
    eventData: 7,
  });
  await pass(800);
  expect(screen.queryByRole('button', { name: 'Wstrzymaj' })).toBeNull();
  await tell(() => mockFilm!.onLoad!(3820.9));
  await tell(() => mockFilm!.onReady!());
  // The chapter's start is sought once, though both `onLoad` and `onReady` have been called by
  // now.
  expect(soughtTo).toEqual([95]);
  expect(mockFilm).toMatchObject({ paused: false, muted: false });
  expect(requestsTo('/user/event')).toMatchObject([
    { data: { event_name: 'movara', event_data: 7 } },
  ]);

  // The film hides the buttons once it is loaded; a press shows them for five seconds.
  expect(screen.queryByRole('button', { name: 'Wstrzymaj' })).toBeNull();
  fireEvent.press(button('Pokaż przyciski'));
  await pass(300);
  // The time shown is what is left: 3820.9 less 95 is 3725 whole seconds, or 1:02:05.
  expect(screen.getByText('1:02:05')).toBeOnTheScreen();
  await pass(5000);
  expect(screen.queryByRole('button', { name: 'Wstrzymaj' })).toBeNull();

  // The position moves on at most twice a second.
  await tell(() => [96.2, 97.4].forEach((position) => mockFilm!.onProgress!(position)));
  fireEvent.press(button('Pokaż przyciski'));
  await pass(300);
  // Of the two positions told together only 96.2 counts: 3820.9 less 96.2 leaves 3724 whole
  // seconds, 1:02:04. Had 97.4 been taken, it would read 1:02:03.
  expect(screen.getByText('1:02:04')).toBeOnTheScreen();

  fireEvent.press(button('Wstrzymaj'));
  // Nine seconds are well past the usual five, yet the next line still finds a button: while the
  // film is paused they stay.
  await pass(9000);
  expect(mockFilm).toMatchObject({ paused: true });
  fireEvent.press(button('Odtwórz'));
  await pass(4000);
  fireEvent.press(button('Wycisz'));
  expect(mockFilm).toMatchObject({ paused: false, muted: true });
  // Muting hides the buttons at once, so the one that would turn the sound on again isn't there.
  expect(screen.queryByRole('button', { name: 'Włącz dźwięk' })).toBeNull();

  // The film pauses while the slider is moved, and then plays on from there.
  fireEvent.press(button('Pokaż przyciski'));
  await pass(300);
  const slider = screen.getByLabelText('Miejsce w filmie');
  fireEvent(slider, 'slidingStart');
  expect(mockFilm).toMatchObject({ paused: true });
  // While the thumb moves, the time left follows it, 3820.9 less 3810 being 10 whole seconds, but
  // nothing is sought yet.
  fireEvent(slider, 'valueChange', 3810);
  expect(screen.getByText('0:00:10')).toBeOnTheScreen();
  fireEvent(slider, 'slidingComplete', 3811.5);
  // The place is cut to whole seconds, 3811.5 to 3811, and sought only when the slider is let go.
  expect(soughtTo).toEqual([95, 3811]);
  expect(mockFilm).toMatchObject({ paused: false });
  expect(screen.getByText('0:00:09')).toBeOnTheScreen();
});

test('a lost connection is told, and the film goes on where it broke off', async () => {
  await openPlayer({ source: 'https://a/film.mp4', eventName: 'movara', eventData: '7' });
  await pass(800);
  await tell(() => mockFilm!.onLoad!(100));
  await tell(() => mockFilm!.onReady!());
  // Longer than the half second between two positions that are taken, so that 42.5 is sure to
  // count.
  await pass(600);
  await tell(() => mockFilm!.onProgress!(42.5));
  await tell(() => mockFilm!.onFailure!());
  expect(screen.getByText('Nie udało się odtworzyć filmu.')).toBeOnTheScreen();
  expect(button('Zamknij')).toBeOnTheScreen();

  fireEvent.press(button('Spróbuj ponownie'));
  await tell(() => mockFilm!.onLoad!(100));
  // The first start sought 0, as no `initialSeconds` was given. The retry seeks 42, the last known
  // position without its fraction.
  expect(soughtTo).toEqual([0, 42]);
  // The second loading sends no second usage event.
  expect(requestsTo('/user/event')).toHaveLength(1);

  // A browser that refuses to play with sound leaves a film that can be started.
  await tell(() => mockFilm!.onReady!());
  await tell(() => mockFilm!.onStop!());
  await pass(300);
  fireEvent.press(button('Odtwórz'));
  expect(mockFilm).toMatchObject({ paused: false });
});

test('without a film there is nothing but the way back', async () => {
  await openPlayer();
  await pass(10_000);
  expect(mockFilm).toBeUndefined();
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  fireEvent.press(button('Zamknij'));
  await pass(2000);
  // Only the end of the list is compared, which leaves open what happened before the player was
  // closed.
  expect(done.slice(-2)).toEqual(['portrait', 'bar']);
  expect(requestsTo('/user/event')).toHaveLength(0);
});
