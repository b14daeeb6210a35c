import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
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
