import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAll } from './actions/getAll';

/** For every screen that shows what was logged: has the diary read. Until then no total is one. */
export function useLoadedDiary() {
  const diary = useLoadedPart(({ dietLog }) => dietLog, getAll, checkAuthError);
  return { ...diary, isKnown: useAppSelector(({ dietLog }) => dietLog.wasRead) };
}
