import { useRef } from 'react';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { StudioReservation } from '../records';
import { fetchReservationsListAPI, rejectEventAPI } from '../requests';
import { showFailure } from '../showFailure';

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
 * Cancels visits that a screen shows. Whatever an older answer says later on, they are gone: `stands`
 * tells the others.
 */
export function useCancelling() {
  const cancelled = useRef(new Set<string>());
  return {
    stands: ({ id }: { id: RecordId }): boolean => !cancelled.current.has(String(id)),
    hasCancelled: (): boolean => cancelled.current.size > 0,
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
      cancelled.current.add(String(id));
      return true;
    },
  };
}
