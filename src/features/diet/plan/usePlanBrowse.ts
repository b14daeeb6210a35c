import { useEffectEvent, useLayoutEffect, useReducer, useRef, useState } from 'react';
import type { DayPagerHandle } from '@/components/DayPager';
import { daysBetween } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { movePager } from './movePager';
import { planBrowseDefaults, tabReducer, type PlanBrowseAction } from './tabReducer';

/**
 * The screen's state, its pager, and the day that page 0 stands for in all its parts. `isReady`: the
 * plan is there or could not be had.
 */
export function usePlanBrowse(isReady: boolean) {
  const pager = useRef<DayPagerHandle>(null);
  const [state, dispatch] = useReducer(tabReducer, planBrowseDefaults);
  if (isReady && !state.init) dispatch({ type: 'INIT' });
  const today = useCurrentDay();

  // After midnight page 0 shows the new day. Who looks at another day goes on seeing that one.
  const [lastToday, setLastToday] = useState(today);
  if (today !== lastToday) {
    setLastToday(today);
    if (state.index !== 0) {
      const index = state.index - daysBetween(lastToday, today);
      dispatch({ type: 'UPDATE_BY_INDEX', index });
    }
  }
  const followToday = useEffectEvent(() => pager.current?.goTo(state.index));
  useLayoutEffect(() => followToday(), [today]);

  return {
    state,
    today,
    pager,
    browseDispatch: (action: PlanBrowseAction) => {
      movePager(pager.current, action, today);
      dispatch(action);
    },
    /** Only noted: sending the pager to where it rests would stop the next swipe. */
    onSettled: (settled: number) => dispatch({ type: 'UPDATE_BY_INDEX', index: settled }),
  };
}
