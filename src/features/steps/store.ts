import { createSliceReducer } from '@/core/store/createSliceReducer';

type HealthAccess = { initialized: boolean; requested: boolean; granted: boolean };

export type StepsState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  highestDate: string;
  days: unknown[];
  googleFit: HealthAccess;
  appleHealth: HealthAccess;
};

const unasked: HealthAccess = { initialized: false, requested: false, granted: false };

const initialState: StepsState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  highestDate: '',
  days: [],
  googleFit: unasked,
  appleHealth: unasked,
};

export const StepsClear = () => ({ type: 'STEPS_CLEAR' });

export const stepsReducer = createSliceReducer(initialState, { STEPS_CLEAR: () => initialState });
