import { findById } from '@/core/lists/findById';
import { createSlice } from '@/core/store/createSlice';
import type { StudioReservation, StudioScheduleItem } from './records';

/** Who has seen there what they have booked, and opens the form for terms again, wants other ones. */
export type StudioState = {
  /** The user's coming visits. */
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
