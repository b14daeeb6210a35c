/*
 * Holds four texts about a payment, all empty at first. SET_PAYMENTS_STATE lays the given ones
 * over the rest, and PAYMENTS_CLEAR brings the starting state back.
 */
import { createSlice } from '@/core/store/createSlice';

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

const { reducer } = createSlice(initialState, {
  SET_PAYMENTS_STATE: (state, data: Partial<PaymentsState>) => ({ ...state, ...data }),
  PAYMENTS_CLEAR: () => initialState,
});
export const paymentsReducer = reducer;
