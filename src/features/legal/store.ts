import { createSliceReducer } from '@/core/store/createSliceReducer';

export type LegalState = {
  loaded: boolean;
  pending: boolean;
  syncLastUpdate: string;
  pages: unknown[];
};

const initialState: LegalState = { loaded: false, pending: false, syncLastUpdate: '', pages: [] };

export const legalReducer = createSliceReducer(initialState, {});
