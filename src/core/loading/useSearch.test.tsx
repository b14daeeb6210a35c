/*
 * Runs the search hook against a request that fails for lack of a connection, and counts under
 * fake timers how often that is told while the quiet tries go on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { useSearch } from './useSearch';

test('a search lost for lack of a connection is told once, and found when that is back', async () => {
  jest.useFakeTimers();
  const request = jest.fn(async (_text: string): Promise<string[]> => {
    throw CONNECTION_MESSAGE;
  });
  const onFailure = jest.fn();
  const { result } = renderHook(() => useSearch('ryż', request, { onFailure }));
  const waitAMinute = async () => {
    // A quiet try only sets state; its effect must run before the 300 ms typing timer exists, so
    // each second gets its own act.
    for (let second = 0; second < 60; second += 1) {
      await act(() => jest.advanceTimersByTimeAsync(1000));
    }
  };
  await waitAMinute();
  expect(request.mock.calls.length).toBeGreaterThan(2);
  expect(onFailure).toHaveBeenCalledTimes(1);

  // This drops the stored failure, so the next one counts as new.
  act(() => result.current.searchAgain());
  await waitAMinute();
  expect(onFailure).toHaveBeenCalledTimes(2);
  request.mockResolvedValue(['Ryż biały']);
  await waitAMinute();
  expect(result.current).toMatchObject({ found: ['Ryż biały'], failure: undefined });
  jest.useRealTimers();
});
