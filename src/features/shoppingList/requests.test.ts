/*
 * Pins how the list requests repair patchy answers and how a product change falls back to reading
 * its list. `answer` sets what a path returns, and `requestsTo` shows what was sent there.
 */
import { answer, requestsTo } from '@/testing/answerRequests';
import { getAllAPI, getListAPI, updateProductAPI } from './requests';

test('lists with holes are made whole; what is no list and no product is left out alone', async () => {
  // The string '3' becomes 3 and null becomes 0; `{}` has no id and is dropped.
  answer('/shopping/lists/simple', { items: [{ id: 1, total: '3', checked: null }, {}] });
  expect((await getAllAPI()).items).toEqual([{ id: 1, title: '', total: 3, checked: 0 }]);

  answer('shopping/list/1', { items: [{ id: 1, products: {} }], lastAdded: null });
  expect(await getListAPI(1)).toMatchObject({
    items: [{ title: '', products: [] }],
    lastAdded: [],
  });
  // Of three entries, null and `{}` go, while the product with an id gets its defaults.
  answer('shopping/list/1', { items: [{ id: 1, products: [{ id: 5, units: null }, null, {}] }] });
  expect((await getListAPI(1)).items?.[0]?.products).toEqual([
    { id: 5, title: '', units: '', category: '', amount: null },
  ]);
});

test('a change answered without its list has not emptied it', async () => {
  answer('/shopping/list/1/product/5', { items: null });
  answer('shopping/list/1', { items: [{ id: 1, products: [{ id: 5 }] }] });
  expect((await updateProductAPI(1, { id: 5, checked: true })).items?.[0]?.products).toHaveLength(
    1,
  );
  // The fallback rereads the list; the change itself must not be sent twice.
  expect(requestsTo('/shopping/list/1/product/5')).toHaveLength(1);
});
