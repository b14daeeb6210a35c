import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useTellInFront } from '@/core/errors/useTellInFront';
import { holdsSame } from './holdsSame';
import { useOnNewVisit } from './useOnNewVisit';
import { useOnReconnect } from './useOnReconnect';
import { useOnReturn } from './useOnReturn';

/**
 * "initialLoading": there is nothing to show yet; "reloading", "refreshing" (pulled down) and
 * "loadingMore" (the next page): the data stays on screen meanwhile; "error": the last load failed, and
 * data of an earlier one may be there.
 */
export type LoadStatus =
  'initialLoading' | 'reloading' | 'refreshing' | 'loadingMore' | 'loaded' | 'error';

/** Asks for more of the data, and gives what joins both. */
type RequestMore<Data> = (data: Data) => Promise<(data: Data) => Data>;

type Held<Data> = {
  of: unknown;
  status: LoadStatus;
  data?: Data;
  /** Of the last load. Data that was read before stays, unless somebody has asked for newer one. */
  failure?: unknown;
  /** `extend` has added to it: who reads far down keeps the place. */
  isLonger?: boolean;
  /** What `extend` has asked for in vain. */
  lostMore?: { failure: unknown; requestMore: RequestMore<Data> };
};

/** How data stands, of a screen (`useLoaded`) or of the store (`useLoadedPart`); `Loaded` draws it. */
export type LoadState = {
  status: LoadStatus;
  /** There is something to show, be it from an earlier load. */
  isKnown: boolean;
  /** Loads again: the button in the header, or "try again". */
  reload: () => Promise<void>;
};

export const isOnItsWay = (status: LoadStatus): boolean =>
  status !== 'loaded' && status !== 'error';

export type LoadOptions = {
  /** What the data is of, such as an id. When it changes, the screen begins anew. */
  of?: string | number | null;
  /** Shows a failure; the default is an alert. The screen also reads it from `failure`. */
  onFailure?: (failure: unknown) => void;
  /** It changes without this phone too: each later visit to the app reads it anew, without a word. */
  eachVisit?: boolean;
};

/**
 * Data that one screen keeps for itself:
 *
 *     const { status, data, reload } = useLoaded(() => getTicketAPI(id), { of: id });
 *
 * It is loaded when the screen opens, and after a failure as soon as somebody looks again or the
 * connection is back. An answer that comes late, for a closed screen, another `of` or an earlier load,
 * reaches nobody. For a list that comes page by page there is `usePages`.
 */
export function useLoaded<Data>(
  request: () => Promise<Data>,
  { of = null, onFailure = manageErrors, eachVisit = false }: LoadOptions = {},
) {
  const [lastHeld, draw] = useState<Held<Data>>({ of, status: 'initialLoading' });
  const held: Held<Data> = lastHeld.of === of ? lastHeld : { of, status: 'initialLoading' };
  const tellInFront = useTellInFront();
  // Runs ahead of what is drawn: answers and changes may come faster.
  const latest = useRef(lastHeld);
  const setHeld = (update: (before: Held<Data>) => Held<Data>) => {
    latest.current = update(latest.current);
    draw(latest.current);
  };
  const fail = (failure: unknown, status: LoadStatus) =>
    setHeld((before) => ({ ...before, status, failure }));
  const latestLoad = useRef(0);
  const changes = useRef(0);
  const shown = useRef(of);

  const requestCurrent = async (isLate: () => boolean): Promise<Data> => {
    const changesBefore = changes.current;
    const data = await request();
    // What was changed meanwhile may be missing.
    return isLate() || changes.current === changesBefore ? data : requestCurrent(isLate);
  };

  const load = async (status: LoadStatus, isQuiet = false): Promise<void> => {
    if (shown.current !== of) return; // called by something that was drawn for another `of`
    const stays = isQuiet && latest.current.data !== undefined && latest.current.status !== 'error';
    latestLoad.current += 1;
    const number = latestLoad.current;
    const isLate = () => number !== latestLoad.current;
    setHeld((before) => (before.of === of ? { ...before, status } : { of, status }));
    try {
      const data = await requestCurrent(isLate);
      if (isLate()) return;
      // If nothing is new, the data stays the same object, so that nothing is drawn or run again.
      setHeld((before) => ({
        of,
        status: 'loaded',
        data: holdsSame(before.data, data) ? before.data : data,
      }));
    } catch (failure) {
      if (isLate()) return;
      fail(failure, stays ? 'loaded' : 'error');
      tellInFront(isQuiet ? checkAuthError : onFailure, failure);
    }
  };

  const begin = useEffectEvent(() => load('initialLoading'));
  useEffect(() => {
    shown.current = of;
    void begin();
    return () => {
      latestLoad.current += 1; // what is under way comes too late
    };
  }, [of]);

  const again = held.data === undefined ? 'initialLoading' : 'reloading';
  const hasFailed = held.failure !== undefined && !isOnItsWay(held.status);
  useOnReturn(() => {
    if (hasFailed) void load(again, true);
  });
  useOnNewVisit(() => {
    if (eachVisit && held.status === 'loaded' && !held.isLonger) return load(again, true);
  });
  // What is in sight stays there meanwhile, or the screen would flicker at each try.
  useOnReconnect(held.failure, () => {
    if (hasFailed) return load(held.status, true);
  });

  const extend = async (requestMore: RequestMore<Data>, tell = onFailure): Promise<void> => {
    if (isOnItsWay(held.status) || held.data === undefined || shown.current !== of) return;
    latestLoad.current += 1;
    const number = latestLoad.current;
    const finish = (add: (data: Data) => Data, lostMore?: Held<Data>['lostMore']) => {
      if (number !== latestLoad.current) return false;
      setHeld((before) => {
        const data = add(before.data!);
        return { ...before, status: 'loaded', data, lostMore, isLonger: true };
      });
      return true;
    };
    setHeld((before) => ({ ...before, status: 'loadingMore' }));
    try {
      finish(await requestMore(held.data));
    } catch (failure) {
      if (finish((data) => data, { failure, requestMore })) tell(failure);
    }
  };
  // A short list tells only once that its end is reached. If all data is missing, that is asked for first.
  const lostMore = held.failure === undefined ? held.lostMore : undefined;
  useOnReconnect(lostMore?.failure, async () => {
    if (lostMore) await extend(lostMore.requestMore, checkAuthError);
  });

  return {
    status: held.status,
    isKnown: held.data !== undefined,
    data: held.data,
    failure: held.failure,
    reload: () => load(again),
    /** The same behind the user's back: if it fails, what was read stays, and is asked for again. */
    reloadQuietly: () => load(again, true),
    /** The same for a list that was pulled down. */
    refresh: () => load('refreshing'),
    /**
     * Adds what `requestMore` brings to the data. When that fails, the data is as it was, and what was lost
     * for lack of a connection is asked for again when that is back.
     */
    extend,
    /** Takes over what the user has changed, once the service has it. */
    change: (update: (data: Data) => Data) => {
      const before = latest.current;
      if (before.of !== of) return;
      const data = before.data === undefined ? undefined : update(before.data);
      if (data !== undefined && holdsSame(before.data, data)) return;
      changes.current += 1;
      setHeld(() => ({ ...before, data }));
    },
  };
}
