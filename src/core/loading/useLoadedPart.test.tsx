import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { ActionSetStateOwn, DietLogClear } from '@/features/dietLog/store';
import { settle } from '@/testing/settle';
import { loadPart } from './loadPart';
import { useLoadedPart } from './useLoadedPart';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test.each([true, false])(
  'a failure is not tried again by itself (marked: %s)',
  async (isMarked) => {
    store.dispatch(DietLogClear());
    const request = jest.fn(() => Promise.reject('no connection'));
    const part = () => {
      const { status, ...own } = store.getState().dietLog.own;
      return { ...own, pending: status === 'pendingLoading' };
    };
    const load = loadPart({
      part,
      mark: ({ loaded, pending, failed }) =>
        ActionSetStateOwn({
          ...(isMarked && { failed }),
          loaded,
          status: pending ? 'pendingLoading' : '',
        }),
      request,
      store: () => ActionSetStateOwn({}),
    });
    const tell = jest.fn();
    renderHook(() => useLoadedPart(part, load, tell), { wrapper });
    await settle(50);
    expect(request).toHaveBeenCalledTimes(1);
    expect(tell.mock.calls).toEqual([['no connection']]);
  },
);
