/*
 * Runs `useLoadedPart` with loads made by `loadPart` against the app's real store, and counts
 * requests and told failures. The store outlives a test, so each one dispatches `signedOut` before
 * it begins; each also makes its own load, because `loadPart` remembers its latest load and visit
 * in a closure. `tell` receives the failures that a screen would show.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { setState as setGalleryState } from '@/features/gallery/store';
import type { OwnProduct } from '@/features/products/records';
import { loadOwnItems, setProductsState } from '@/features/products/store';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { settle } from '@/testing/settle';
import { loadPart } from './loadPart';
import { useLoadedPart } from './useLoadedPart';
import { signedOut } from '../store/rootReducer';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a failure is not tried again by itself', async () => {
  store.dispatch(signedOut());
  const request = jest.fn(() => Promise.reject('no connection'));
  const part = () => store.getState().gallery;
  const load = loadPart({
    part,
    mark: setGalleryState,
    request,
    // Not reached here, since the request is refused each time; `loadPart` just requires it.
    store: () => setGalleryState({}),
  });
  const tell = jest.fn();
  renderHook(() => useLoadedPart(part, load, tell), { wrapper });
  await settle(50);
  expect(request).toHaveBeenCalledTimes(1);
  expect(tell.mock.calls).toEqual([['no connection']]);
});

test.each([
  ['its own', false],
  ["somebody else's", true],
])('a load without a connection, %s, is made up for when that is back', async (_, isOther) => {
  jest.useFakeTimers();
  try {
    store.dispatch(signedOut());
    // An answer takes 500 ms, so a status drawn while a load is under way gets into `shown`.
    const request = jest.fn(() => new Promise((answer) => setTimeout(answer, 500)));
    if (!isOther) request.mockRejectedValueOnce(CONNECTION_MESSAGE);
    const part = () => store.getState().gallery;
    const load = loadPart({
      part,
      mark: setGalleryState,
      request,
      store: () => setGalleryState({ loaded: true, pending: false }),
    });
    const tell = jest.fn();
    const shown: string[] = [];
    renderHook(() => void shown.push(useLoadedPart(part, load, tell).status), { wrapper });
    await act(() => jest.advanceTimersByTimeAsync(1_000));
    if (isOther) {
      request.mockRejectedValueOnce(CONNECTION_MESSAGE);
      // The load rejects with the request's failure, which its caller has to catch. The screen
      // didn't start this load, so it tells nothing, yet it sees `failed` in the store and makes
      // up for it.
      await act(() => store.dispatch(load(true)).catch(() => undefined));
    }
    expect(shown.at(-1)).toBe('error');
    shown.length = 0;
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(shown.at(-1)).toBe('loaded');
    expect(shown).not.toContain(isOther ? 'reloading' : 'initialLoading'); // it would flicker
    expect(request).toHaveBeenCalledTimes(isOther ? 3 : 2);
    expect(tell).toHaveBeenCalledTimes(isOther ? 0 : 1);
  } finally {
    jest.useRealTimers();
  }
});

test('what an earlier visit has read stays in sight until it is read anew, once and without a word', async () => {
  stayOn('2027-01-04');
  store.dispatch(signedOut());
  let name = 'Chleb';
  const request = jest.fn(async () => ({ products: [{ id: 1, title: name } as OwnProduct] }));
  const part = () => store.getState().products;
  const load = loadPart({ part, mark: setProductsState, request, store: loadOwnItems });
  const tell = jest.fn();
  const open = () => renderHook(() => useLoadedPart(part, load, tell), { wrapper });
  const { result } = open();
  // A second screen on the same part: it must cause no request of its own, neither now nor at the
  // next visit.
  open();
  await settle(20);
  expect(request).toHaveBeenCalledTimes(1);

  name = 'Chleb żytni'; // by another phone
  request.mockRejectedValueOnce(CONNECTION_MESSAGE);
  await lookAgainOn('2027-01-05');
  expect(request).toHaveBeenCalledTimes(2);
  expect(result.current).toMatchObject({ status: 'loaded', isKnown: true });
  expect(part().ownProducts[0]!.title).toBe('Chleb');

  // The refused reading left `failed` beside `loaded`, so even an unforced load asks again in the
  // same visit, as request 3. The load after it finds no failure and asks for nothing.
  await act(() => store.dispatch(load()));
  expect(part()).toMatchObject({ failed: false, ownProducts: [{ title: 'Chleb żytni' }] });
  await act(() => store.dispatch(load()));
  expect(request).toHaveBeenCalledTimes(3);
  expect(tell).not.toHaveBeenCalled();
});

test('the next user’s data is read although that of the last one is still being read anew', async () => {
  stayOn('2027-01-04');
  store.dispatch(signedOut());
  const request = jest.fn(async () => ({ products: [] as OwnProduct[] }));
  const part = () => store.getState().products;
  const load = loadPart({ part, mark: setProductsState, request, store: loadOwnItems });
  await store.dispatch(load());
  // This request never ends, so the reading begun on the next day stays under way for good.
  // Signing out empties the part, and as it is no longer `loaded`, the last load asks anew. If it
  // were handed the promise under way instead, the test would hang.
  request.mockReturnValueOnce(new Promise(() => undefined));
  jest.setSystemTime(new Date('2027-01-05T12:00:00'));
  void store.dispatch(load());
  store.dispatch(signedOut());
  await store.dispatch(load());
  expect(part().loaded).toBe(true);
});
