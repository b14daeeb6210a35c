import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { signInNumber } from '@/core/api/signInNumber';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { LoadFlags } from './loadPart';
import { useOnReturn } from './useOnReturn';

/**
 * For every screen that shows a part of the store: has it loaded by `load`, an action that `loadPart`
 * made, unless it is there, and again after it was cleared. However many screens ask, one load runs.
 *
 * A failure goes to `onFailure`. Nothing asks again by itself then, but as soon as somebody looks
 * again, quietly.
 *
 * True while the part is on its way. It may hold data of an earlier load meanwhile, so show `Loading`
 * only where it holds nothing for your view.
 */
export function useLoadedPart(
  part: (state: RootState) => LoadFlags,
  load: () => AppThunk<Promise<void>>,
  onFailure: (failure: unknown) => void = manageErrors,
): boolean {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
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

  const ask = (tell: (failure: unknown) => void) => {
    // Signing out clears the part too, while screens of the user who left may still be there.
    if (signInNumber.current() !== signIn) return;
    dispatch(load()).catch((failure) => {
      setIsUnmarked(!part(store.getState()).failed);
      tell(failure);
    });
  };

  const isMissing = !loaded && !pending && (!failed || isOldFailure);
  const askAloud = useEffectEvent(() => ask(onFailure));
  useEffect(() => {
    if (isMissing) askAloud();
  }, [isMissing]);

  useOnReturn(() => {
    if (!loaded) ask(checkAuthError);
  });

  return pending || isMissing;
}
