/*
 * Tests reading an article, marking it and browsing the marked ones, against the real store with
 * prepared answers in place of the service. The cases are about order and loss: an answer that
 * comes too late, a change whose answer never arrives, and a category that empties while it is
 * chosen. Each test starts signed in with no favourites, so the lists it sets up are its own.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { deflateSync, gzipSync } from 'node:zlib';
import * as htmlPage from '@/components/webPages/HtmlPage';
import { navigate } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import * as alerts from '@/platform/showAlert';
import { toggleFavorite } from './actions';
import ArticleScreen from './ArticleScreen';
import { FavoritesScreen } from './browse/FavoritesScreen';

/**
 * The page is replaced by a mock that draws nothing; the document it would show is read from its
 * `html` prop.
 */
const HtmlPage = jest.spyOn(htmlPage, 'HtmlPage').mockReturnValue(null as never);
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const TOGGLE = '/user/favorite/articles';
const LIST = '/user/favorite/articles/list';
const profile = (favoriteArticles: number[]) => ({
  User: { personal: {}, studio: {}, profile: { favoriteArticles } },
});

beforeEach(() => {
  HtmlPage.mockClear();
  showAlert.mockClear();
  store.dispatch(setAuthState({ token: 'abc', favoriteArticles: [] }));
});

test('an article shows what came last for it, whatever the compression, and is asked for again', async () => {
  const body = (text: string, compress = gzipSync) => ({
    bgz_html: compress(text).toString('base64'),
  });
  answer('/article/5?mode=light', body('<p>Żurek</p>', deflateSync));
  answer('/article/6?mode=light', { bgz_html: 'to nie jest tekst' });
  // Holds back the answer for article 5, so that it can arrive after the screen has moved on to
  // article 6.
  const release = holdAnswers('/article/5?mode=light');
  openScreens({ ArticleModal: ArticleScreen }, { id: '5', title: 'Zupy' });
  await settle();

  await act(async () => navigate('ArticleModal', { id: 6, title: 'Sosy' }));
  // The answer for 5 comes last but must not be drawn under the title of 6, whose own text can't
  // be unpacked; so HtmlPage has not been called at all.
  release();
  await settle();
  expect(HtmlPage).not.toHaveBeenCalled();
  expect(screen.UNSAFE_getAllByProps({ title: 'Sosy' })).not.toHaveLength(0);

  // Now 6 gets a gzip body where 5 had a deflate one; the same reading must cope with both.
  answer('/article/6?mode=light', body('<p>Pesto</p>'));
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  await settle();
  expect(HtmlPage.mock.lastCall![0].html).toBe('<p>Pesto</p>');
  expect(showAlert).not.toHaveBeenCalled();
});

test('a heart whose answer got lost is read, or the next press would undo it', async () => {
  const press = () => store.dispatch(toggleFavorite(5)).catch(() => undefined);
  loseConnection(TOGGLE);
  await press();
  expect(store.getState().auth.favoriteArticles).toEqual([]);
  expect(store.getState().profile.failed).toBe(true); // the list of favourites may hold it already

  // The service did mark article 5, though its answer was lost. This press only reads the profile
  // and finds [5]: the single request to TOGGLE is still the lost one.
  answer(TOGGLE, profile([]));
  answer('/user/profile', profile([5]));
  await press();
  expect(store.getState().auth.favoriteArticles).toEqual([5]);
  expect(requestsTo(TOGGLE)).toHaveLength(1);

  // With the state known again, the third press does send a change, and the empty list in its
  // answer takes the heart off.
  answer(TOGGLE, profile([]));
  await press();
  expect(requestsTo(TOGGLE)[1]!.data).toEqual({ items: [5] });
  expect(store.getState().auth.favoriteArticles).toEqual([]);

  answer(TOGGLE, {}); // doesn't say what is marked now
  await press();
  expect(store.getState().auth.favoriteArticles).toEqual([5]);

  loseConnection(TOGGLE);
  answer('/user/profile', profile([]));
  await store.dispatch(toggleFavorite(5)); // the profile shows that it was done: no failure
  expect(store.getState().auth.favoriteArticles).toEqual([]);
});

test('favourites are chosen by category until it has none left', async () => {
  const soup = { id: 1, title: 'Zupy', category: { id: 6, name: 'Kuchnia' } };
  const squat = { id: 2, title: 'Przysiady', category: { id: 2, name: 'Trening' } };
  const run = { id: 3, title: 'Bieganie', category: { id: 2, name: 'Trening' } };
  store.dispatch(setAuthState({ favoriteArticles: [1, 2, 3] }));
  // A failed load must not look like an empty list, so the text for no favourites has to stay
  // away.
  loseConnection(LIST);
  openScreens({ Favorites: FavoritesScreen });
  await settle();
  expect(screen.queryByText('Tu pojawią się Twoje ulubione artykuły.')).toBeNull();

  answer(LIST, { items: [soup, squat, run] });
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  await settle();
  // Categories stand in the order of their ids, Trening (2) before Kuchnia (6), although the soup
  // comes first in the answer.
  expect(screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel)).toEqual([
    'Wszystkie',
    'Trening',
    'Kuchnia',
  ]);
  fireEvent.press(screen.getByText('Kuchnia'));
  expect(screen.queryByText('Przysiady')).toBeNull();

  // The soup was the only article of the chosen Kuchnia. The choice falls back to all articles,
  // and with one category left the tabs go too.
  answer(LIST, { items: [squat, run] });
  act(() => void store.dispatch(setAuthState({ favoriteArticles: [2, 3] })));
  await settle();
  expect(screen.getByText('Przysiady')).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
});
