import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { setProductsState } from '@/features/products/store';
import { settle } from '@/testing/settle';
import { loadPart } from './loadPart';
import { useLoadedPart } from './useLoadedPart';
import { signedOut } from '../store/rootReducer';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test.each([true, false])(
  'a failure is not tried again by itself (marked: %s)',
  async (isMarked) => {
    store.dispatch(signedOut());
    const request = jest.fn(() => Promise.reject('no connection'));
    const part = () => store.getState().products;
    const load = loadPart({
      part,
      mark: ({ loaded, pending, failed }) =>
        setProductsState({ loaded, pending, ...(isMarked && { failed }) }),
      request,
      store: () => setProductsState({}),
    });
    const tell = jest.fn();
    renderHook(() => useLoadedPart(part, load, tell), { wrapper });
    await settle(50);
    expect(request).toHaveBeenCalledTimes(1);
    expect(tell.mock.calls).toEqual([['no connection']]);
  },
);

test.each([
  ['its own', false],
  ["somebody else's", true],
])('a load without a connection, %s, is made up for when that is back', async (_, isOther) => {
  jest.useFakeTimers();
  try {
    store.dispatch(signedOut());
    const request = jest.fn().mockResolvedValue('data');
    if (!isOther) request.mockRejectedValueOnce(CONNECTION_MESSAGE);
    const part = () => store.getState().products;
    const load = loadPart({
      part,
      mark: setProductsState,
      request,
      store: () => setProductsState({ loaded: true, pending: false }),
    });
    const tell = jest.fn();
    const { result } = renderHook(() => useLoadedPart(part, load, tell), { wrapper });
    await act(() => jest.advanceTimersByTimeAsync(1_000));
    if (isOther) {
      request.mockRejectedValueOnce(CONNECTION_MESSAGE);
      await act(() => store.dispatch(load(true)).catch(() => undefined));
    }
    expect(result.current.status).toBe('error');
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(result.current.status).toBe('loaded');
    expect(request).toHaveBeenCalledTimes(isOther ? 3 : 2);
    expect(tell).toHaveBeenCalledTimes(isOther ? 0 : 1);
  } finally {
    jest.useRealTimers();
  }
});
