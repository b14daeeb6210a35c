import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useTellInFront } from '@/core/errors/useTellInFront';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { LoadFlags } from './loadPart';
import type { LoadState } from './useLoaded';
import { useOnReconnect } from './useOnReconnect';
import { useOnReturn } from './useOnReturn';

/**
 * For every screen that shows a part of the store: has it loaded by `load`, an action that `loadPart`
 * made, unless it is there, and again after it was cleared. However many screens ask, one load runs.
 *
 * A failure goes to `onFailure`. It is asked for again, quietly, as soon as somebody looks again or the
 * connection is back.
 *
 *     const diary = useLoadedPart(({ dietLog }) => dietLog, getAll);
 *     return <Loaded of={diary}>...</Loaded>;
 */
export function useLoadedPart(
  part: (state: RootState) => LoadFlags,
  load: (force?: boolean) => AppThunk<Promise<void>>,
  onFailure: (failure: unknown) => void = manageErrors,
): LoadState {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const tellInFront = useTellInFront();
  const loaded = useAppSelector((state) => part(state).loaded);
  const pending = useAppSelector((state) => part(state).pending);
  const isMarked = useAppSelector((state) => part(state).failed ?? false);
  // The failure of a part that keeps no such mark.
  const [isUnmarked, setIsUnmarked] = useState(false);
  if (isUnmarked && loaded) setIsUnmarked(false);
  const failed = isMarked || isUnmarked;
  const [signIn] = useState(signInNumber.current);
  // A failure from before this screen opened doesn't keep it from asking.
  const [isOldFailure, setIsOldFailure] = useState(failed);
  if (isOldFailure && !failed) setIsOldFailure(false);

  // Data of an earlier load stays in sight while the next one runs.
  const [isKnown, setIsKnown] = useState(loaded);
  if (loaded && !isKnown) setIsKnown(true);

  /** Why the part isn't there, as far as this screen asked. */
  const [failure, setFailure] = useState<{ reason: unknown }>();
  if (loaded && failure) setFailure(undefined);
  const [isQuiet, setIsQuiet] = useState(false);

  /** A part without a mark looks missing for a moment between its failure and our hearing of it. */
  const asking = useRef(0);
  const ask = async (tell: (failure: unknown) => void, force?: boolean): Promise<void> => {
    // Signing out clears the part too, while screens of the user who left may still be there.
    if (signInNumber.current() !== signIn) return;
    asking.current += 1;
    await dispatch(load(force)).catch((reason) => {
      setIsUnmarked(!part(store.getState()).failed);
      setFailure({ reason });
      tellInFront(tell, reason);
    });
    asking.current -= 1;
  };

  const isMissing = !loaded && !pending && (!failed || isOldFailure);
  const askAloud = useEffectEvent(() => asking.current === 0 && ask(onFailure));
  useEffect(() => {
    if (isMissing) void askAloud();
  }, [isMissing]);

  useOnReturn(() => {
    if (!loaded) void ask(checkAuthError);
  });
  // Somebody else's load has failed: it takes a try of our own to know why.
  const reason = failure ? failure.reason : failed ? CONNECTION_MESSAGE : undefined;
  // The failure stays in sight meanwhile, or the screen would flicker at each try.
  useOnReconnect(loaded ? undefined : reason, async () => {
    if (pending) return;
    setIsQuiet(true);
    await ask(checkAuthError);
    setIsQuiet(false);
  });

  const onItsWay = isKnown ? 'reloading' : 'initialLoading';
  return {
    status: (pending || isMissing) && !isQuiet ? onItsWay : loaded ? 'loaded' : 'error',
    isKnown,
    reload: () => {
      setIsQuiet(false);
      return ask(onFailure, true);
    },
  };
}
