/*
 * Opens the page of advice with the real store and set answers, to check when it loads, waits,
 * shows its html or tells of a failure.
 */
import { screen } from '@testing-library/react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import * as page from '@/components/webPages/HtmlPage';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { getRecommendations } from './actions';
import RecommendationsPageScreen from './RecommendationsPageScreen';
import { signedOut } from '@/core/store/rootReducer';

const PAGES = '/plan/user/recommendations';

/**
 * Draws nothing; the tests read the html from the props of its last call.
 */
const HtmlPage = jest.spyOn(page, 'HtmlPage').mockReturnValue(null as never);
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * The id is the text '7' while the service answers the number 7, so the page must be found across
 * both forms.
 */
const openPage = () =>
  openScreens({ RecommendationsPageModal: RecommendationsPageScreen }, { id: '7', title: 'Woda' });

beforeEach(() => {
  // The tests share one store. Pages left from the first test would keep the second from sending
  // any request.
  store.dispatch(signedOut());
  answer(PAGES, { items: [{ id: 7, title: 'Woda', html: '<p>Pij</p>', order: 1 }] });
});

test('a page waits for a load that somebody else began, and needs none when it is there', async () => {
  const release = holdAnswers(PAGES);
  void store.dispatch(getRecommendations(true));
  const first = openPage();
  await settle();
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  release();
  await settle();
  expect(HtmlPage.mock.lastCall![0].html).toBe('<p>Pij</p>');

  first.unmount();
  openPage();
  // Stands before `settle`, so the loading sign mustn't appear even in the first render.
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  await settle();
  // The early load and both openings share one request.
  expect(requestsTo(PAGES)).toHaveLength(1);
});

test('a failed load is told, and the next opening tries again', async () => {
  loseConnection(PAGES);
  openPage();
  await settle();
  expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  screen.unmount();
  openPage();
  await settle();
  // One request for each opening: a failed load doesn't count as loaded.
  expect(requestsTo(PAGES)).toHaveLength(2);
});
