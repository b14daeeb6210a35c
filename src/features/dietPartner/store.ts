/*
 * Keeps the partnership's status and the flags of its loading side by side in one flat slice, so
 * that a single action can change both; its one reducer lays partial data over the state.
 */
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { PartnershipStatus } from './records';

type DietPartnerState = PartnershipStatus & LoadFlags;

const initialState: DietPartnerState = {
  loaded: false,
  pending: false,
  failed: false,
  state: 'invite',
  targetEmail: '',
  sourceEmail: '',
};

const { reducer, actions } = createSlice(initialState, {
  /** Fields that `data` lacks keep their values. */
  DIET_PARTNER_SET_STATE: (state, data: Partial<DietPartnerState>) => ({ ...state, ...data }),
});

export const dietPartnerReducer = reducer;
export const dietPartnerSetState = actions.DIET_PARTNER_SET_STATE;
