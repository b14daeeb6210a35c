import { useLatestDay } from '@/core/dates/useLatestDay';
import { useLoaded } from '@/core/loading/useLoaded';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { hasMovaraService } from '@/features/account/selectors';
import { getAll } from '../actions';

/**
 * For whoever shows the catalogue: has it loaded when it opens, on each new day, and as soon as the
 * account gets the service. Without the service nothing is asked for.
 */
export function useLoadData() {
  const dispatch = useAppDispatch();
  const hasAccess = useAppSelector(hasMovaraService);
  const day = useLatestDay();
  const { status, reload } = useLoaded(
    async () => {
      if (hasAccess) await dispatch(getAll(true));
    },
    { of: hasAccess ? day : null },
  );
  const hasError = hasAccess && status === 'error';
  const isReady = hasAccess && status === 'loaded';
  return { hasAccess, hasError, isReady, isLoading: !hasError && !isReady, loadData: reload };
}
