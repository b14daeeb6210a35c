/*
 * Runs the catalogue, course and hub widget against the real store and navigation, with requests
 * answered by the testing helpers. Most tests set an answer, open screens, press something by its
 * spoken name and call `settle` before looking at the result. Holding an answer back and releasing
 * it later is how the races between presses and navigation are produced.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as analytics from '@/core/analytics';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { goBack, push } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import { MovaraWidget } from '@/features/training/hub/MovaraWidget';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { getAll } from './actions';
import BrowseScreen from './browse/BrowseScreen';
import CourseScreen from './course/CourseScreen';
import CoursesScreen from './browse/CoursesScreen';
import { loadData } from './store';
import { signedOut } from '@/core/store/rootReducer';

const LIST = '/content/movara/list';
const ACCESS = 'content/movara/access';
const MOVARA = { service_key: 'movara', service_end: '2099-12-31' };
/**
 * It has no level, cover or warnings on purpose of the defaults: the list is expected to call it
 * "Początkujący". The chapter at 330 seconds serves the player test below.
 */
const course = {
  id: 7,
  title: 'Poranny rozruch',
  timetable: [
    { name: 'Szyja', seconds: 0 },
    { name: 'Biodra', seconds: 330 },
  ],
  video: {},
} as any;

/**
 * Replaced for the whole file, so no real dialog opens and the tests can read the messages.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const shown = () => navigationRef.getCurrentRoute();

// Signing out comes first, so whatever it clears is filled again by the account state set after
// it.
beforeEach(() => {
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ ...authDefaults, services: [MOVARA], socialEnabled: true }));
  answer(LIST, { courses: [course], recommended: [7, 8] });
});

test('one damaged course costs at most its own row, and no figure is "NaN"', async () => {
  const bare = { id: 8, title: 'Bez filmu', level: '5', video: [], warnings: null };
  // One usable chapter, one without a time and one null. Only the first may become a row, and its
  // text "75" must read as 0:01:15.
  const chapters = [{ name: 'Start', seconds: '75' }, { name: 'Kiedyś' }, null];
  answer(LIST, {
    courses: [{ title: 'Bez numeru' }, { ...bare, timetable: chapters }, { id: 9 }, course],
    recommended: null,
  });
  // `Main` is a mere starting point; the list is loaded before the courses screen is pushed on top
  // of it.
  openScreens({ Main: null, MovaraCourses: CoursesScreen, MovaraCourse: CourseScreen });
  await act(() => store.dispatch(getAll(true)));
  act(() => push('MovaraCourses'));
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Bez filmu, Zaawansowany' }));
  await settle();
  expect(screen.getAllByRole('button', { name: /rozpocznij od/ })).toHaveLength(1);
  expect(screen.getByText('0:01:15')).toBeOnTheScreen();
  expect(screen.getByLabelText('Kolana: obciążenie 0 na 3')).toBeOnTheScreen();
});

describe('the way into the courses', () => {
  test('asks for nothing until the account has the service, then at once', async () => {
    // Only `services` is overwritten, so the rest of the account stays as `beforeEach` left it.
    store.dispatch(setAuthState({ services: [] }));
    openScreens({ Movara: BrowseScreen });
    await settle();
    expect(screen.getByRole('button', { name: 'Zaczynam teraz' })).toBeOnTheScreen();
    expect(requestsTo(LIST)).toHaveLength(0);
    // No press and no new focus in between: the change in the store alone has to bring the list.
    act(() => void store.dispatch(setAuthState({ services: [MOVARA] })));
    await settle();
    expect(screen.getByRole('button', { name: 'Poranny rozruch, Początkujący' })).toBeOnTheScreen();
  });

  test.each([
    ['their own tab', BrowseScreen],
    ['the hub', MovaraWidget],
  ])('%s: a failed load can be tried again, a new day brings a new catalogue', async (_, Way) => {
    // The clock stands still late in the evening and moves only by `setSystemTime`. The two timers
    // left real keep running by themselves.
    jest.useFakeTimers({
      now: new Date(2026, 4, 4, 23),
      doNotFake: ['setTimeout', 'setImmediate'],
    });
    loseConnection(LIST);
    openScreens({ Movara: Way, FullPlayer: null });
    await settle();
    expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
    answer(LIST, { courses: [course], recommended: [7] });
    press(/Spróbuj ponownie/);
    await settle();
    // Covers the screen and comes back, which gives it focus anew, then returns how many list
    // requests there have been so far.
    const look = async () => {
      act(() => navigationRef.navigate('FullPlayer' as never));
      act(goBack);
      await settle();
      return requestsTo(LIST).length;
    };
    // The failed request and the retry make 2; coming back on the same day adds none.
    expect(await look()).toBe(2);
    // The next morning brings the third request.
    jest.setSystemTime(new Date(2026, 4, 5, 6));
    expect(await look()).toBe(3);
    // A clock put back to the day before must not bring a fourth.
    jest.setSystemTime(new Date(2026, 4, 4, 6));
    expect(await look()).toBe(3);
    jest.useRealTimers();
  });
});

describe('a course', () => {
  // Fills the store directly, so the course opens without a list request.
  const open = () => {
    store.dispatch(loadData({ courses: [course], recommended: [] }));
    openScreens({ MovaraCourse: CourseScreen, FullPlayer: null }, { id: 7 });
  };

  test('the newest press alone opens the player, whatever the statistics do', async () => {
    // This promise never settles; a start that waited for it would never reach the player.
    jest.spyOn(analytics, 'movaraPlayerShown').mockImplementation(() => new Promise(() => {}));
    open();
    answer(ACCESS, { source_uri: 'first.mp4' });
    const release = holdAnswers(ACCESS);
    press('Rozpocznij trening');
    await settle();
    // The second press gets its answer while the first is still waiting.
    holdAnswers(ACCESS)();
    answer(ACCESS, { source_uri: 'second.mp4' });
    press(/^Biodra/);
    await settle();
    const player = shown();
    expect(player).toMatchObject({
      name: 'FullPlayer',
      params: { source: 'second.mp4', initialSeconds: 330, eventName: 'movara', eventData: 7 },
    });
    release();
    await settle();
    // `toBe` compares the route object itself, so even a repeated navigation with equal parameters
    // would fail.
    expect(shown()).toBe(player);
  });

  test('a film that comes after its course was left stays closed; a refused one is told', async () => {
    open();
    answer(ACCESS, { source_uri: 'film.mp4' });
    const release = holdAnswers(ACCESS);
    press('Rozpocznij trening');
    await settle();
    // Opened by hand without parameters. The late film would have brought some, so `undefined`
    // below proves that it didn't navigate.
    act(() => navigationRef.navigate('FullPlayer' as never));
    release();
    await settle();
    expect(shown()?.params).toBeUndefined();
    act(goBack);
    answer(ACCESS, { errno: 403, error: ['Dostęp wygasł.'] });
    press('Rozpocznij trening');
    await settle();
    expect(showAlert).toHaveBeenCalledWith('', 'Dostęp wygasł.');
    // The label is back only when the spinner is gone, so a refusal must also end the waiting.
    expect(screen.getByText('Rozpocznij trening')).toBeOnTheScreen();
  });

  test('the heart follows the answer, and two quick presses are one', async () => {
    open();
    const path = 'user/favorite/movaras';
    answer(path, { User: { profile: { favoriteMovaras: [7] } } });
    press('Dodaj do ulubionych');
    press('Dodaj do ulubionych');
    await settle();
    // One request for two presses, and it carries the whole list of favourites.
    expect(requestsTo(path).map(({ data }) => data)).toEqual([{ items: [7] }]);
    // An answer without the favourites leaves the stored list as it was, although the press asked
    // for removal.
    answer(path, {});
    press('Usuń z ulubionych');
    await settle();
    expect(store.getState().auth.favoriteMovaras).toEqual([7]);
  });
});
