import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';

export type StudioState = {
  /** The visits cancelled on this phone: every screen lets them go, whatever an older answer says. */
  cancelledVisits: string[];
};

const initialState: StudioState = { cancelledVisits: [] };

const { reducer, actions } = createSlice(initialState, {
  STUDIO_VISIT_CANCELLED: ({ cancelledVisits }, id: RecordId) => ({
    cancelledVisits: [...cancelledVisits, String(id)],
  }),
});

export const studioReducer = reducer;
export const visitCancelled = actions.STUDIO_VISIT_CANCELLED;
