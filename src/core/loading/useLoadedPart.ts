import { useEffect, useEffectEvent, useState } from 'react';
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
 * What an earlier visit has read is read anew behind the user's back: it stays on screen, and nobody hears
 * of a failure. Any other failure goes to `onFailure`. Both are asked for again, quietly, as soon as somebody
 * looks again or the connection is back.
 *
 *     const diary = useLoadedPart(({ dietLog }) => dietLog, getAll);
 *     return <Loaded of={diary}>...</Loaded>;
 */
export function useLoadedPart(
  part: (state: RootState) => LoadFlags,
  load: (force?: boolean) => AppThunk<Promise<void>>,
  onFailure: (failure: unknown) => void = manageErrors,
): LoadState {
  const dispatch = useAppDispatch();
  const tellInFront = useTellInFront();
  const loaded = useAppSelector((state) => part(state).loaded);
  const pending = useAppSelector((state) => part(state).pending);
  const failed = useAppSelector((state) => part(state).failed);
  const [signIn] = useState(signInNumber.current);
  // A failure from before this screen opened doesn't keep it from asking.
  const [isOldFailure, setIsOldFailure] = useState(failed);
  if (isOldFailure && !failed) setIsOldFailure(false);

  // Data of an earlier load stays in sight while the next one runs.
  const [isKnown, setIsKnown] = useState(loaded);
  if (loaded && !isKnown) setIsKnown(true);

  /**
   * Why the part isn't there, or not up to date. It stays in sight while that is asked for quietly, or the screen
   * would flicker at each try.
   */
  const [failure, setFailure] = useState<{ reason: unknown }>();
  // Why somebody else's load has failed takes a try of our own to know.
  if (failed && !isOldFailure && !failure) setFailure({ reason: CONNECTION_MESSAGE });
  if (failure && loaded && !pending && !failed) setFailure(undefined);

  const ask = async (tell: (failure: unknown) => void, force?: boolean): Promise<void> => {
    // Signing out clears the part too, while screens of the user who left may still be there.
    if (signInNumber.current() !== signIn) return;
    await dispatch(load(force)).catch((reason) => {
      setFailure({ reason });
      tellInFront(tell, reason);
    });
  };

  const mayAsk = !pending && (!failed || isOldFailure);
  const look = useEffectEvent(() => ask(loaded ? checkAuthError : onFailure));
  useEffect(() => {
    if (mayAsk) void look();
  }, [mayAsk, loaded]);

  useOnReturn(() => {
    setFailure(undefined);
    void ask(checkAuthError);
  });
  useOnReconnect(failure?.reason, () => ask(checkAuthError));

  const onItsWay = isKnown ? 'reloading' : 'initialLoading';
  return {
    status: loaded ? 'loaded' : (pending || mayAsk) && !failure ? onItsWay : 'error',
    isKnown,
    reload: () => {
      setFailure(undefined);
      return ask(onFailure, true);
    },
  };
}
