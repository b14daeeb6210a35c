import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { getAll } from './actions/getAll';

/** For every screen that shows what was logged: has the diary read. */
export const useLoadedDiary = () => useLoadedPart(({ dietLog }) => dietLog, getAll, checkAuthError);
