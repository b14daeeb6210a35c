import type { Dispatch } from 'redux';
import { createSliceReducer } from '@/core/store/createSliceReducer';

export type TrainingLog23State = {
  syncId: string;
  syncLastUpdate: string;
  status: string;
  trainingLogTemplates: unknown[];
  trainingLogItems: unknown[];
  currentWorkout: unknown;
  settings: {
    autoBreak: boolean;
    stopwatchNotifications: boolean;
    weightUnits: string;
    weightStep: number;
  };
};

const initialState: TrainingLog23State = {
  syncId: '',
  syncLastUpdate: '',
  status: '',
  trainingLogTemplates: [],
  trainingLogItems: [],
  currentWorkout: null,
  settings: { autoBreak: false, stopwatchNotifications: true, weightUnits: 'kg', weightStep: 1 },
};

export const tl23Clear = () => async (dispatch: Dispatch) => {
  dispatch({ type: 'TL23_TRAINING_LOG_CLEAR' });
};

/** The next load of the workout log asks for everything again. */
export const tl23ClearSync = () => async (dispatch: Dispatch) => {
  dispatch({ type: 'TL23_TRAINING_LOG_CLEAR_SYNC' });
};

export const trainingLog23Reducer = createSliceReducer(initialState, {
  TL23_TRAINING_LOG_CLEAR: () => initialState,
  TL23_TRAINING_LOG_CLEAR_SYNC: (state) => ({ ...state, syncId: '', status: '' }),
});
