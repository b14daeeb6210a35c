import { findById } from '@/core/lists/findById';
import { createSlice } from '@/core/store/createSlice';
import type { StudioReservation, StudioScheduleItem } from './records';

/**
 * What the studio's lists have shown. When the answer to a booking gets lost, the booking form is kept
 * until its terms are found here (`isShown` in `sendOnce`).
 */
export type StudioState = {
  /** The user's visits, also those cancelled since. */
  seenVisits: StudioReservation[];
  /** The days of the staff's schedule that were shown last. */
  seenSchedule: StudioScheduleItem[];
};

const initialState: StudioState = { seenVisits: [], seenSchedule: [] };

const { reducer, actions } = createSlice(initialState, {
  STUDIO_VISITS_SEEN: ({ seenVisits, ...state }, visits: StudioReservation[]) => ({
    ...state,
    seenVisits: [...seenVisits.filter(({ id }) => !findById(visits, id)), ...visits],
  }),
  STUDIO_SCHEDULE_SEEN: (state, seenSchedule: StudioScheduleItem[]) => ({ ...state, seenSchedule }),
});

export const studioReducer = reducer;
export const visitsSeen = actions.STUDIO_VISITS_SEEN;
export const scheduleSeen = actions.STUDIO_SCHEDULE_SEEN;
