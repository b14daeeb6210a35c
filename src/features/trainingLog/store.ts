import { createSliceReducer } from '@/core/store/createSliceReducer';

/** Activities and the classic training log of older accounts. */
export type TrainingLogState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: unknown[];
  trainingLogLoaded: boolean;
  trainingLogCurrent: unknown;
  trainingLogItems: unknown[];
  trainingLogTemplates: unknown[];
};

const initialState: TrainingLogState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  trainingLogLoaded: false,
  trainingLogCurrent: null,
  trainingLogItems: [],
  trainingLogTemplates: [],
};

export const TrainingLogClear = () => ({ type: 'TRAINING_LOG_CLEAR' });

/** The classic log loads again when it is next opened. */
export const trainingLogClearSync = () => ({ type: 'TRAINING_LOG_CLEAR_SYNC' });

export const trainingLogReducer = createSliceReducer(initialState, {
  TRAINING_LOG_CLEAR: () => initialState,
  TRAINING_LOG_CLEAR_SYNC: (state) => ({ ...state, trainingLogLoaded: false, syncId: '' }),
});
