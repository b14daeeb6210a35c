/*
 * Runs the exercise preview screen against the app's store, with requests answered, held back or
 * cut off by the test helpers. It follows the favourite mark and the stars from a press through
 * the request to the store and back to the screen, and checks the address opened in the browser.
 * The tests share one store, so the setup before each of them puts the account and the answers
 * back to a known start.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import * as page from '@/components/webPages/HtmlPage';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { rateAction } from '../actions';
import ExerciseScreen from './ExerciseScreen';
import { signedOut } from '@/core/store/rootReducer';

const MARK = '/user/favorite/exercises';
const RATINGS = 'user/data';
const RATE = 'user/exercise/rate';

// The page that would draw the exercise's text gives null here, as these tests look at the
// controls around it.
jest.spyOn(page, 'HtmlPage').mockReturnValue(null as never);
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const press = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

async function open(params: object) {
  openScreens({ ExercisePreviewModal: ExerciseScreen }, params);
  await settle();
}

beforeEach(() => {
  store.dispatch(signedOut());
  // Set after the sign-out, so that each test begins with exactly one marked exercise, 1864.
  store.dispatch(setAuthState({ ...authDefaults, favoriteExercises: [1864] }));
  answer(RATINGS, { exercise_rates: { 5592: '2' } });
});

test('the mark is known and taken off whether the id came as a number or as a text', async () => {
  answer(MARK, { User: { profile: { favoriteExercises: [] } } });
  await open({ id: '1864', title: 'Martwy ciąg' });
  press('Usuń z ulubionych');
  // The second press comes before the first is answered. The request flips the mark, so sending it
  // twice would put the mark back; the single body below shows that the second press sent nothing.
  press('Usuń z ulubionych');
  await settle();
  expect(requestsTo(MARK).map(({ data }) => data)).toEqual([{ items: [1864] }]);
  expect(screen.getByRole('button', { name: 'Dodaj do ulubionych' })).toBeOnTheScreen();
});

test('stars rest while they load, and a load never undoes a rating', async () => {
  const release = holdAnswers(RATINGS);
  await open({ id: 1864 });
  // The ratings are still held back at this point, so the press must send no rating.
  press('Oceń na 2', 'radio');
  await settle();
  expect(requestsTo(RATE)).toHaveLength(0);
  answer(RATE, {});
  // Goes through the store because the stars on the screen don't react yet; the held load is let
  // go only after this rating is in.
  await act(async () => store.dispatch(rateAction(1864, 4)));
  answer(RATINGS, { exercise_rates: { 1864: '4' } });
  release();
  await settle(20);
  expect(screen.getByRole('radio', { name: 'Oceń na 4' })).toBeChecked();
});

test('stars that failed to load are loaded by a press, then given; a failed one changes nothing', async () => {
  loseConnection(RATINGS);
  await open({ id: 1864 });
  // A failed load on opening stays silent; the alert counted below comes from the press.
  expect(showAlert).not.toHaveBeenCalled();
  answer(RATINGS, { exercise_rates: { 5592: '2' } });
  loseConnection(RATE);
  // One press does two things here: it loads the ratings, which now works, and then sends the
  // rating, which fails. Hence one alert, and a store that has the loaded '2' but nothing for
  // 1864.
  press('Oceń na 4', 'radio');
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(store.getState().exercisesAtlas.ratings).toEqual({ 5592: '2' });
  answer(RATE, {});
  press('Oceń na 4', 'radio');
  await settle();
  // The loaded rating stays the text '2', while the one just given is kept as the number 4.
  expect(store.getState().exercisesAtlas.ratings).toEqual({ 5592: '2', 1864: 4 });
  expect(screen.getByText('Twoja ocena:')).toBeOnTheScreen();
});

test('a rating of which nobody knows shows once the ratings can be read again', async () => {
  await open({ id: 1864 });
  // Only after the screen has settled, so that the waiting below can be skipped through without
  // touching the opening.
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  loseConnection(RATE);
  loseConnection(RATINGS);
  press('Oceń na 4', 'radio');
  // Neither the rating's answer nor the list of ratings gets through in these five seconds, so
  // whether the 4 was kept is unknown until the list can be read again.
  await wait(5_000);
  answer(RATINGS, { exercise_rates: { 1864: '4' } });
  await wait(60_000);
  expect(screen.getByRole('radio', { name: 'Oceń na 4' })).toBeChecked();
  jest.useRealTimers();
});

// An address without a query gets one with "?"; one that has "?b=1" is continued with "&", and its
// "#c" stays at the very end.
test.each([
  [
    'https://maker.example/a',
    /^https:\/\/maker\.example\/a\?utm_source=training&[^#]*=no-exercise$/,
  ],
  ['https://maker.example/a?b=1#c', /^https:\/\/maker\.example\/a\?b=1&utm_source=training&.*#c$/],
])('an exercise without a readable text opens at %s', async (url, expected) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // No id and a text that can't be unpacked: the screen then offers the browser.
  await open({ url, bgzhtml: 'nieczytelne' });
  press('Zobacz w przeglądarce');
  await settle();
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(expected));
});
