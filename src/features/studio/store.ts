import { findById } from '@/core/lists/findById';
import { createSlice } from '@/core/store/createSlice';
import type { StudioReservation } from './records';

export type StudioState = {
  /** The coming visits that the user has seen: whoever opens the form for terms again wants others. */
  seenVisits: StudioReservation[];
};

const initialState: StudioState = { seenVisits: [] };

const { reducer, actions } = createSlice(initialState, {
  STUDIO_VISITS_SEEN: ({ seenVisits }, visits: StudioReservation[]) => ({
    seenVisits: [...seenVisits.filter(({ id }) => !findById(visits, id)), ...visits],
  }),
});

export const studioReducer = reducer;
export const visitsSeen = actions.STUDIO_VISITS_SEEN;
