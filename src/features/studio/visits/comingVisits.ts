import { sendChange } from '@/core/api/sendChange';
import { findById } from '@/core/lists/findById';
import { createNews } from '@/core/loading/createNews';
import type { RecordId } from '@/core/RecordId';
import type { StudioReservation } from '../records';
import { fetchReservationsListAPI, rejectEventAPI } from '../requests';

/** Every open screen with the user's visits hears of these two, whichever of them made the change. */
export const cancelledVisits = createNews<RecordId>();
/** There are others by now, or nobody knows what became of a change: they are read anew. */
export const outdatedVisits = createNews<void>();

/** All visits that the user has booked, or those that are over, as far as one of them is looked for. */
async function readVisits(
  type: 'active' | 'history',
  wanted?: RecordId,
): Promise<StudioReservation[]> {
  const visits: StudioReservation[] = [];
  for (let page = 1; ; page++) {
    const { items, hasMore } = await fetchReservationsListAPI(type, page);
    visits.push(...items);
    if (!hasMore || items.length === 0 || findById(items, wanted)) return visits;
  }
}

export const getComingVisits = () => readVisits('active');

/** Cancels a visit. One that isn't coming any more may also have begun: only its status tells. */
export async function cancelVisit(id: RecordId): Promise<void> {
  await sendChange<unknown>({
    send: () => rejectEventAPI(id),
    find: async () => {
      if (findById(await readVisits('active', id), id)) return undefined;
      const visit = findById(await readVisits('history', id), id);
      return visit?.status === 'canceled' ? visit : undefined;
    },
    onUnknown: () => outdatedVisits.tell(),
  });
  cancelledVisits.tell(id);
}
