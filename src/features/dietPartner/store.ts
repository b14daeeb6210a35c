import type { LoadFlags } from '@/core/loading/loadPart';
import { createSliceReducer } from '@/core/store/createSliceReducer';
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

/** Fields that `data` lacks keep their values. */
export const dietPartnerSetState = (data: Partial<DietPartnerState>) => ({
  type: 'DIET_PARTNER_SET_STATE',
  data,
});

export const DietPartnerClear = () => ({ type: 'DIET_PARTNER_CLEAR' });

export const dietPartnerReducer = createSliceReducer(initialState, {
  DIET_PARTNER_SET_STATE: (state, data: Partial<DietPartnerState>) => ({ ...state, ...data }),
  DIET_PARTNER_CLEAR: () => initialState,
});
