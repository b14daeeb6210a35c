import { createSliceReducer } from '@/core/store/createSliceReducer';

export type PaymentsState = {
  status: string;
  paymentUrl: string;
  paymentStatus: string;
  paymentId: string;
};

const initialState: PaymentsState = {
  status: '',
  paymentUrl: '',
  paymentStatus: '',
  paymentId: '',
};

export const paymentsReducer = createSliceReducer(initialState, {
  SET_PAYMENTS_STATE: (state, data: Partial<PaymentsState>) => ({ ...state, ...data }),
  PAYMENTS_CLEAR: () => initialState,
});
