import { createSliceReducer } from '@/core/store/createSliceReducer';
import type { PartnershipStatus } from './records';

const initialState: PartnershipStatus = { state: 'invite', targetEmail: '', sourceEmail: '' };

/** Fields that `data` lacks keep their values. */
export const dietPartnerSetState = (data: Partial<PartnershipStatus>) => ({
  type: 'DIET_PARTNER_SET_STATE',
  data,
});

export const DietPartnerClear = () => ({ type: 'DIET_PARTNER_CLEAR' });

export const dietPartnerReducer = createSliceReducer(initialState, {
  DIET_PARTNER_SET_STATE: (state, data: Partial<PartnershipStatus>) => ({ ...state, ...data }),
  DIET_PARTNER_CLEAR: () => initialState,
});
