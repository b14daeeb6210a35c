import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useOnNewVisit } from './useOnNewVisit';

/**
 * For a form of what the store holds: `load` reads that anew in each later visit, and the fields that nobody has
 * touched follow. Whoever is writing hears of no failure, not even of an expired login: the next press says it.
 */
export function useUpToDate(load: () => AppThunk<Promise<void>>): void {
  const dispatch = useAppDispatch();
  useOnNewVisit(() => attempt(() => dispatch(load())));
}
