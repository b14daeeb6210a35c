import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAll } from './actions/getAll';

/** For every screen that shows what was logged: has the diary read. */
export function useLoadedDiary() {
  const diary = useLoadedPart(({ dietLog }) => dietLog, getAll, checkAuthError);
  // What was just logged can be shown although the rest wasn't read yet.
  const hasEntries = useAppSelector(({ dietLog }) => dietLog.items.length > 0);
  return { ...diary, isKnown: diary.isKnown || hasEntries };
}
