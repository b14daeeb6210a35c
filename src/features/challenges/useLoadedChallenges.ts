import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { parseDate } from '@/core/dates/day';
import { useEverySecond } from '@/core/dates/useEverySecond';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAll } from './actions';
import { getActiveItems } from './selectors';

/**
 * The user's challenges, for a screen that shows those under way. When the time of one is up, the
 * service counts it as won: they are loaded anew, also while somebody watches the clock run out.
 */
export function useLoadedChallenges() {
  const challenges = useLoadedPart((state) => state.challenges, getAll, checkAuthError);
  const dispatch = useAppDispatch();
  const active = useAppSelector(getActiveItems);

  const secondsOver = () => {
    const ends = active.map(({ end_date }) => Number(parseDate(end_date)) || Infinity);
    return Math.floor((Date.now() - Math.min(...ends)) / 1000);
  };
  // The phone's clock may be ahead: asks again after 2, 4, 8 and more seconds.
  const turn = useEverySecond(
    () => Math.floor(Math.log2(Math.max(1, secondsOver()))),
    useIsFocused(),
  );
  // Coming back after the end calls this twice: by the new `turn` and by `useOnReturn`.
  const reload = () => dispatch(getAll('unless pending')).catch(checkAuthError);
  const followTurn = useEffectEvent(reload);
  useEffect(() => {
    if (turn > 0) void followTurn();
  }, [turn]);
  useOnReturn(() => {
    if (secondsOver() >= 0) void reload();
  });
  return challenges;
}
