/*
 * Feeds malformed answers to the requests and to the store, and checks that whole records come
 * out.
 */
import { store } from '@/core/store/store';
import { answer } from '@/testing/answerRequests';
import { getCategoriesAPI, getCategoryAPI, getFavoritesAPI } from './requests';
import { loadData } from './store';

const soup = { id: 1, title: 'Zupy' };

// An object or an empty text in place of a list gives an empty list. Null and the article without
// a title are dropped, while a category sent as `[]` costs the article only its category.
test.each([
  ['article/categories', getCategoriesAPI, { categories: {} }, []],
  ['article/category/6', () => getCategoryAPI(6), { articles: [null, { id: 2 }, soup] }, [soup]],
  ['/user/favorite/articles/list', getFavoritesAPI, { items: '' }, []],
  ['/user/favorite/articles/list', getFavoritesAPI, { items: [{ ...soup, category: [] }] }, [soup]],
])('%s is made whole', async (path, request: () => Promise<unknown>, sent, expected) => {
  answer(path, sent);
  expect(await request()).toEqual(expected);
});

test.each([
  [undefined, []],
  [{}, []],
  [
    [
      null,
      { target: 'dieta-1', articles: {} },
      { target: 'dieta-2', title: 'Kuchnia', articles: [soup] },
    ],
    [
      { target: 'dieta-1', title: '', description: '', articles: [] },
      { target: 'dieta-2', title: 'Kuchnia', description: '', articles: [soup] },
    ],
  ],
])("articles of the app's places sent as %j", (sections, expected) => {
  // `as never` lets through shapes that the type of the answer forbids.
  store.dispatch(loadData({ sections } as never));
  expect(store.getState().articles.sections).toEqual(expected);
});
