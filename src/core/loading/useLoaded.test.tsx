/*
 * Drives `useLoaded` and `usePages` with requests that the tests answer or refuse themselves, so
 * that a test decides which load ends first and what happens in between. Where `service` is used,
 * `asked` keeps the requests in the order of asking, and its length tells whether the hook has
 * asked again. `manageErrors` is mocked, and its calls tell a failure that raised an alert from
 * one that stayed quiet. The tests of repeated tries run on fake timers and give the real ones
 * back in `finally`, or a failed test would leave the next ones with a stopped clock.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { manageErrors } from '@/core/errors/manageErrors';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { settle } from '@/testing/settle';
import { useLoaded } from './useLoaded';
import { usePages } from './usePages';

jest.mock('@/core/errors/manageErrors');

const appState = jest.spyOn(AppState, 'addEventListener');
/**
 * Every "change" listener that the spy has recorded hears "active", also one whose screen has been
 * closed since: the record doesn't shrink when a listener is removed.
 */
const returnToApp = () =>
  act(() => appState.mock.calls.forEach(([event, hear]) => event === 'change' && hear('active')));

/** Answers in the order in which the test gives them. */
function service() {
  const asked: { of: string; answer: (data: string) => void; fail: (reason: string) => void }[] =
    [];
  const request = (of: string) =>
    new Promise<string>((answer, fail) => void asked.push({ of, answer, fail }));
  return { asked, request };
}

/**
 * `of` goes both into the request and into the options, so a rerender with another one starts a
 * new load, and `asked` gets its next entry.
 */
function open(of = 'a') {
  const { asked, request } = service();
  const hook = renderHook((props: { of: string }) => useLoaded(() => request(props.of), props), {
    initialProps: { of },
  });
  return { asked, ...hook, shown: () => hook.result.current };
}

test('an answer for something else, or to an earlier load, reaches nobody', async () => {
  const { asked, rerender, shown, unmount } = open();
  rerender({ of: 'b' });
  asked[1]!.answer('B1');
  await settle();
  asked[0]!.answer('A');
  await settle();
  expect(shown()).toMatchObject({ status: 'loaded', data: 'B1' });

  act(() => void shown().refresh());
  expect(shown()).toMatchObject({ status: 'refreshing', data: 'B1' });
  // The refresh is asked[2] and the reload asked[3]. The reload raises the load number, so B2 is
  // dropped although it arrives last.
  act(() => void shown().reload());
  asked[3]!.answer('B3');
  await settle();
  asked[2]!.answer('B2');
  await settle();
  expect(shown()).toMatchObject({ status: 'loaded', data: 'B3' });

  rerender({ of: 'c' });
  expect(shown()).toMatchObject({ status: 'initialLoading', data: undefined });
  // Closing runs the effect's cleanup, which raises the load number. The failure that follows
  // therefore counts as late and is neither kept nor told.
  unmount();
  asked[4]!.fail('too late');
  await settle();
  expect(manageErrors).not.toHaveBeenCalled();
});

test('a failure is told once, keeps the data, and somebody who looks again asks again', async () => {
  const { asked, shown } = open();
  asked[0]!.fail('no connection');
  await settle();
  expect(shown()).toMatchObject({ status: 'error', failure: 'no connection' });
  // A load begun by a return is quiet: its failure goes to `checkAuthError` instead of
  // `manageErrors`, so the count below stays at 1 after two failures.
  returnToApp();
  expect(shown().status).toBe('initialLoading');
  asked[1]!.fail('no connection');
  await settle();
  expect(manageErrors).toHaveBeenCalledTimes(1);

  returnToApp();
  asked[2]!.answer('A');
  await settle();
  // The last load went well, so there is no failure left to make up for, and the return asks for
  // nothing.
  returnToApp();
  expect(asked).toHaveLength(3);
  act(() => void shown().reload());
  asked[3]!.fail('no connection');
  await settle();
  expect(shown()).toMatchObject({ status: 'error', data: 'A' });
});

test('in each later visit it is read anew; if that is refused, what was read stays without a word', async () => {
  stayOn('2027-01-04');
  jest.mocked(manageErrors).mockClear();
  const request = jest.fn(async () => 'A');
  const { result } = renderHook(() => useLoaded(request, { eachVisit: true }));
  await settle();
  request.mockRejectedValueOnce({ errno: 500 });
  await lookAgainOn('2027-01-05');
  expect(result.current).toMatchObject({ status: 'loaded', data: 'A' });
  request.mockResolvedValueOnce('B');
  // The refused reload has left its `failure` behind a status of "loaded". That alone makes the
  // next return ask a third time, though the day is the same.
  await lookAgainOn('2027-01-05');
  expect(result.current).toMatchObject({ status: 'loaded', data: 'B' });
  expect(request).toHaveBeenCalledTimes(3);
  expect(manageErrors).not.toHaveBeenCalled();
});

test('what was changed during a load is not undone by its answer', async () => {
  const { asked, shown } = open();
  asked[0]!.answer('old');
  await settle();
  act(() => void shown().reload());
  act(() => shown().change((data) => `${data}, changed`));
  // This answer was asked for before the change, and the count of changes has gone from 0 to 1
  // since. So it is dropped and the same load asks again as asked[2], still "reloading".
  asked[1]!.answer('old');
  await settle();
  expect(shown()).toMatchObject({ status: 'reloading', data: 'old, changed' });
  asked[2]!.answer('new');
  await settle();
  expect(shown()).toMatchObject({ status: 'loaded', data: 'new' });
});

test('pages follow one another; a failed one is told and asked for again, an item is there once', async () => {
  // 7 ends page 1 and begins page 2, as happens when a new item pushes the list down between two
  // requests. Page 3 is missing, so asking for it throws until the test adds it.
  const pages: Record<number, number[]> = { 1: [9, 8, 7], 2: [7, 6, 5] };
  const request = jest.fn(async (page: number) => {
    if (!pages[page]) throw 'no connection';
    return { items: pages[page].map((id) => ({ id })), hasMore: page < 3 };
  });
  const { result } = renderHook(() => usePages(request));
  const ids = () => result.current.items.map(({ id }) => id);
  const loadMore = async () => {
    act(() => {
      void result.current.loadMore();
      void result.current.loadMore(); // the list's end is told more than once
    });
    // Read before the answer is in, so it tells whether a page is on its way: "loadingMore" for
    // page 2, but "loaded" once page 3 has said that nothing follows.
    const { status } = result.current;
    await settle();
    return status;
  };
  await settle();
  expect(await loadMore()).toBe('loadingMore');
  expect(ids()).toEqual([9, 8, 7, 6, 5]);

  await loadMore();
  expect(manageErrors).toHaveBeenCalledWith('no connection');
  expect(result.current).toMatchObject({ status: 'loaded', page: 2, hasMore: true });
  pages[3] = [4];
  await loadMore();
  expect(await loadMore()).toBe('loaded');
  expect(ids()).toEqual([9, 8, 7, 6, 5, 4]);

  act(() => result.current.changeItems((items) => items.slice(1)));
  expect(ids()).toEqual([8, 7, 6, 5, 4]);
  // A refresh begins the list anew from page 1: the items of pages 2 and 3 go, and so does the
  // change made above.
  pages[1] = [10, 9];
  act(() => void result.current.refresh());
  await settle();
  expect(ids()).toEqual([10, 9]);
});

test('a lost connection is tried again by itself, quietly and more and more seldom; a refusal is not', async () => {
  jest.useFakeTimers();
  // The step of 0 ms lets promises and effects run first, so that a timer they set is there before
  // the clock moves on by `ms`.
  const pass = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(0)); // what has just been answered is drawn
    await act(() => jest.advanceTimersByTimeAsync(ms));
  };
  try {
    const { asked, rerender, shown } = open();
    asked[0]!.fail(CONNECTION_MESSAGE);
    await pass(5_000);
    expect(asked).toHaveLength(2);
    expect(shown().status).toBe('error');
    asked[1]!.fail(CONNECTION_MESSAGE);
    // The second wait is longer than the first: one try came within 5 s of the first failure, but
    // the next comes only between 5 and 10 s after the second.
    await pass(5_000);
    expect(asked).toHaveLength(2);
    await pass(5_000);
    asked[2]!.answer('A');
    await pass(100_000);
    expect(shown()).toMatchObject({ status: 'loaded', data: 'A' });
    expect(asked).toHaveLength(3);
    expect(manageErrors).toHaveBeenCalledTimes(1);

    rerender({ of: 'b' });
    asked[3]!.fail('refused');
    await pass(100_000);
    expect(asked).toHaveLength(4);
  } finally {
    jest.useRealTimers();
  }
});

test('a later page lost for lack of a connection comes by itself, quietly', async () => {
  jest.useFakeTimers();
  jest.mocked(manageErrors).mockClear();
  try {
    // The first request for page 2 and the first repeated one fail, and the third is answered.
    // After 4.5 s the page is still missing, after 13 s it is there, and only the first loss was
    // told.
    let losses = 2;
    const { result } = renderHook(() =>
      usePages(async (page) => {
        if (page === 2 && losses-- > 0) throw CONNECTION_MESSAGE;
        return { items: [{ id: page }], hasMore: page < 2 };
      }),
    );
    await act(() => jest.advanceTimersByTimeAsync(0));
    await act(() => result.current.loadMore());
    await act(() => jest.advanceTimersByTimeAsync(4_500));
    expect(result.current.items).toHaveLength(1);
    await act(() => jest.advanceTimersByTimeAsync(8_500));
    expect(result.current.items).toHaveLength(2);
    expect(manageErrors).toHaveBeenCalledTimes(1);
  } finally {
    jest.useRealTimers();
  }
});

test('after a lost page and a lost reload, the reload is what is tried again', async () => {
  jest.useFakeTimers();
  try {
    // An id names the state of the service and the page: "1 1" is the first page as read at the
    // start, "2 1" the same page read after the connection came back.
    let newest = 1;
    let isOnline = true;
    const { result } = renderHook(() =>
      usePages(async (page) => {
        if (!isOnline) throw CONNECTION_MESSAGE;
        return { items: [{ id: `${newest} ${page}` }], hasMore: page < 2 };
      }),
    );
    await act(() => jest.advanceTimersByTimeAsync(0));
    isOnline = false;
    await act(() => result.current.loadMore());
    await act(() => jest.advanceTimersByTimeAsync(1_000));
    // While the failure of a whole load stands, `useLoaded` holds back the lost page. Otherwise
    // that page could come first and put "2 2" behind the outdated "1 1".
    await act(() => result.current.refresh());
    isOnline = true;
    newest = 2;
    await act(() => jest.advanceTimersByTimeAsync(3_500)); // the page would have its turn
    await act(() => jest.advanceTimersByTimeAsync(5_000));
    expect(result.current.items[0]).toEqual({ id: '2 1' });
  } finally {
    jest.useRealTimers();
  }
});

test('a failure of a screen that is no longer in front raises no alert over another one', async () => {
  let isInFront = true;
  // `isFocused` reads the variable at each call, so the screen can leave the front while its
  // request is under way. `addListener` has to give back a function, which is called to
  // unsubscribe.
  const navigation = { isFocused: () => isInFront, addListener: () => () => undefined };
  const { asked, request } = service();
  const { result } = renderHook(() => useLoaded(() => request('a')), {
    wrapper: ({ children }) => (
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    ),
  });
  isInFront = false;
  asked[0]!.fail('no connection');
  await settle();
  expect(result.current.status).toBe('error');
  expect(manageErrors).not.toHaveBeenCalled();
});

test('what changes nothing draws nothing anew and asks for nothing', async () => {
  // Each call makes a new object with the same content, so the `toBe` below passes only if the
  // hook keeps the object it already had.
  const answer = () => ({ posts: [{ id: 1, tags: ['a'] }], more: null });
  const request = jest.fn(async () => answer());
  const { result } = renderHook(() => useLoaded(request));
  await settle();
  const { data } = result.current;

  act(() => void result.current.reload());
  act(() => result.current.change(answer));
  await settle();
  expect(request).toHaveBeenCalledTimes(2);
  expect(result.current.data).toBe(data);

  act(() => void result.current.reload());
  // `holdsSame` tells null from undefined, so this counts as a change, unlike the one above. The
  // reload is the third request, and its answer is dropped for a fourth.
  act(() => result.current.change(({ posts }) => ({ posts, more: undefined }) as never));
  await settle();
  expect(request).toHaveBeenCalledTimes(4); // the change may be missing from the first answer
});
