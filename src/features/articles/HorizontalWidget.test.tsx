/*
 * Mounts two widgets for different places on one screen, with the real store and answered
 * requests. It checks what is drawn, where a press leads, and that loading and failing happen once
 * for both together.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import * as alerts from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { HorizontalWidget } from './HorizontalWidget';
import { loadData } from './store';

/**
 * Keeps real alerts from opening and counts the calls.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const sections = [
  {
    target: 'dieta-1',
    title: 'Warto wiedzieć',
    description: '',
    articles: [
      { id: 1, title: 'Śniadanie', image: 'https://example.com/1.jpg' },
      { id: 2, title: 'Bez obrazka' },
    ],
  },
  { target: 'dieta-2', title: 'Pusto', description: '', articles: [] },
];

/**
 * Two widgets at once are needed to show that they share a request and an alert.
 */
const Hub = () => (
  <>
    <HorizontalWidget target="dieta-1" />
    <HorizontalWidget target="dieta-2" />
  </>
);

// The store is shared by the tests in this file, so each begins by loading an answer without
// sections.
beforeEach(() => store.dispatch(loadData({})));

test('each place shows its own articles, and asks for them once together', async () => {
  answer('/news', { sections });
  openScreens({ Hub, ArticleModal: null });
  await settle();
  expect(requestsTo('/news')).toHaveLength(1);
  expect(screen.getByText('Warto wiedzieć')).toBeOnTheScreen();
  // A section without articles doesn't even show its title.
  expect(screen.queryByText('Pusto')).toBeNull();
  // Without an image there is no card, though the article is in the section.
  expect(screen.queryByText('Bez obrazka')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Śniadanie' }));
  // Lets the navigation started by the press finish before the route is read.
  await act(async () => undefined);
  const { name, params } = navigationRef.getCurrentRoute()!;
  expect([name, params]).toEqual(['ArticleModal', { title: 'Śniadanie', id: 1 }]);
});

test('a lost connection is told once, and what was there stays', async () => {
  store.dispatch(loadData({ sections }));
  loseConnection('/news');
  openScreens({ Hub });
  await settle();
  // Both widgets are on screen during the failure, yet the user sees a single alert.
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Warto wiedzieć')).toBeOnTheScreen();
  expect(store.getState().articles.pending).toBe(false);
});
