import { answer, requestsTo } from '@/testing/answerRequests';
import {
  addOwnMealAPI,
  getProductByKeyAPI,
  proposeOwnImageToProductAPI,
  removeOwnMealAPI,
  removeOwnProductAPI,
  searchProductsAPI,
  searchProductsCodeAPI,
  updateOwnProductAPI,
  updateOwnProductImageAPI,
} from './requests';
import type { OwnMealValues, OwnProductValues } from './records';

test('codes, keys and ids each stay one segment of the path', async () => {
  const id = 'a/../b?c#ż';
  const segment = 'a%2F..%2Fb%3Fc%23%C5%BC';
  await Promise.allSettled([
    searchProductsCodeAPI(id),
    getProductByKeyAPI(id),
    proposeOwnImageToProductAPI(null, id),
    addOwnMealAPI({} as OwnMealValues, id),
    removeOwnMealAPI(id),
    updateOwnProductAPI({} as OwnProductValues, id),
    updateOwnProductImageAPI(null, id),
    removeOwnProductAPI(id),
  ]);
  expect(requestsTo().map(({ path }) => path)).toEqual([
    `/diet/diary/${segment}`,
    `/diet/diary/product/${segment}`,
    `diet/diary/product/custom/photo/${segment}`,
    `/user/meal/${segment}`,
    `/user/meal/${segment}`,
    `diet/diary/user/product/${segment}`,
    `diet/diary/user/product/photo/${segment}`,
    `diet/diary/user/product/${segment}`,
  ]);
});

test('a search answers products, and "" rejects it when it is called off', async () => {
  answer('/diet/diary/autocomplete', { suggestions: [{ value: 'Jabłko' }] });
  expect(await searchProductsAPI('jabł')).toEqual({ suggestions: [{ value: 'Jabłko' }] });
  expect(requestsTo()[0]).toMatchObject({ method: 'POST', data: { q: 'jabł' } });
  const search = new AbortController();
  const searching = searchProductsAPI('jabł', search.signal);
  search.abort();
  await expect(searching).rejects.toBe('');
});
