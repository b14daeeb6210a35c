import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { signInNumber } from '@/core/api/signInNumber';
import type { RootState } from '@/core/store/rootReducer';
import { dietDefaults } from './store';

/**
 * Any answer of the service may empty the slice, because the plan changed there. `load` is called
 * when that happened to its part, at once, so that no screen draws the empty part before the load
 * has begun. Of several mounted components the first one's load marks the part for all.
 */
export function useDietClear(part: 'dietPlan' | 'dayMeals', load: () => void): void {
  const store = useStore<RootState>();
  const loadAgain = useEffectEvent(load);

  useEffect(() => {
    const signIn = signInNumber.current();
    return store.subscribe(() => {
      const isCleared = store.getState().diet[part] === dietDefaults[part];
      // Signing out clears too, while screens of the user who left may still be there.
      if (isCleared && signInNumber.current() === signIn) loadAgain();
    });
  }, [store, part]);
}
