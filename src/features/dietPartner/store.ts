import { createSliceReducer } from '@/core/store/createSliceReducer';

export type DietPartnerState = { state: string; targetEmail: string; sourceEmail: string };

const initialState: DietPartnerState = { state: 'invite', targetEmail: '', sourceEmail: '' };

export const DietPartnerClear = () => ({ type: 'DIET_PARTNER_CLEAR' });

export const dietPartnerReducer = createSliceReducer(initialState, {
  DIET_PARTNER_SET_STATE: (state, data: Partial<DietPartnerState>) => ({ ...state, ...data }),
  DIET_PARTNER_CLEAR: () => initialState,
});
