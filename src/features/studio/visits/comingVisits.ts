import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { StudioReservation } from '../records';
import { fetchReservationsListAPI, rejectEventAPI } from '../requests';
import { showFailure } from '../showFailure';
import { visitCancelled } from '../store';

/** All visits that the user has booked, over all pages. */
export async function getComingVisits(): Promise<StudioReservation[]> {
  const visits: StudioReservation[] = [];
  for (let page = 1; ; page++) {
    const { items, totalPages } = await fetchReservationsListAPI('active', page);
    visits.push(...(items ?? []));
    if (!items?.length || page >= totalPages) return visits;
  }
}

/**
 * Cancels visits. Whatever an older answer says later on, they are gone from all screens: `stands` tells
 * the others.
 */
export function useCancelling() {
  const dispatch = useAppDispatch();
  const cancelled = useAppSelector(({ studio }) => studio.cancelledVisits);
  return {
    stands: ({ id }: { id: RecordId }): boolean => !cancelled.includes(String(id)),
    hasCancelled: cancelled.length > 0,
    /** Says whether the visit is cancelled now; a failure has been told then. */
    rejectEvent: async (id: RecordId): Promise<boolean> => {
      try {
        await rejectEventAPI(id);
      } catch (failure) {
        // An answer may have got lost, this one or that to an earlier try: the visits know.
        const visits = await getComingVisits().catch(() => null);
        if (!visits || findById(visits, id)) {
          showFailure(failure);
          return false;
        }
      }
      dispatch(visitCancelled(id));
      return true;
    },
  };
}
