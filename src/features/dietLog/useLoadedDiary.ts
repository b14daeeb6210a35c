import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAll } from './actions/getAll';

/** For every screen that shows what was logged. No total is right before the diary is loaded. */
export function useLoadedDiary() {
  const diary = useLoadedPart(({ dietLog }) => dietLog, getAll, checkAuthError);
  return { ...diary, isKnown: useAppSelector(({ dietLog }) => dietLog.wasRead) };
}
