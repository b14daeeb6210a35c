import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { dietDefaults } from './store';

type Loading = {
  load: () => AppThunk<Promise<void>>;
  onFailure: (failure: unknown) => void;
  /** A new value loads again. */
  day?: string;
};

/**
 * Keeps a part of the diet slice loaded while a component is mounted, and tells whether a load is
 * under way. Any answer of the service may empty the slice, because the plan changed there; a part
 * that is as new again is loaded at once, before a screen can draw it as empty. The first of several
 * mounted components does it for all. A failed load leaves its marks on the part, so it isn't
 * repeated.
 */
export function useLoadedPart(
  part: 'dietPlan' | 'dayMeals',
  { load, onFailure, day }: Loading,
): boolean {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const loaded = useAppSelector(({ diet }) => diet[part].loaded);
  const pending = useAppSelector(({ diet }) => diet[part].pending);
  const [hasAsked, setHasAsked] = useState(false);

  const start = useEffectEvent(() => dispatch(load()).catch(onFailure));

  useEffect(() => {
    void start().then(() => setHasAsked(true));
  }, [day]);

  useEffect(() => {
    const signIn = signInNumber.current();
    return store.subscribe(() => {
      const isCleared = store.getState().diet[part] === dietDefaults[part];
      // Signing out clears too, while screens of the user who left may still be there.
      if (isCleared && signInNumber.current() === signIn) void start();
    });
  }, [store, part]);

  return pending || (!hasAsked && !loaded);
}
