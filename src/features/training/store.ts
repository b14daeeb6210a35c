import { createSliceReducer } from '@/core/store/createSliceReducer';

export type TrainingState = {
  monthlyTraining: { syncLastUpdate: string; loaded: boolean; pending: boolean; course: unknown };
};

const initialState: TrainingState = {
  monthlyTraining: { syncLastUpdate: '', loaded: false, pending: false, course: null },
};

export const TrainingClear = () => ({ type: 'TRAINING_CLEAR' });

export const trainingReducer = createSliceReducer(initialState, {
  TRAINING_MONTHLY_LOAD_DATA: (state, data: Partial<TrainingState['monthlyTraining']>) => ({
    ...state,
    monthlyTraining: { ...state.monthlyTraining, ...data },
  }),
  TRAINING_CLEAR: () => initialState,
});
