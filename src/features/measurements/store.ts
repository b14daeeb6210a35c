import { createSliceReducer } from '@/core/store/createSliceReducer';

export type MeasurementsState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: unknown[];
};

const initialState: MeasurementsState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
};

export const MeasurementsClear = () => ({ type: 'MEASUREMENTS_CLEAR' });

export const measurementsReducer = createSliceReducer(initialState, {
  MEASUREMENTS_CLEAR: () => initialState,
});
