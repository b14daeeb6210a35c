import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { VideoCourse } from '@/features/movara/records';

export type TrainingState = {
  monthlyTraining: LoadFlags & {
    /** When it was last loaded: local time with its offset. */
    syncLastUpdate: string;
    /** An empty record while the month has none. */
    course: Partial<VideoCourse> | null;
  };
};

const initialState: TrainingState = {
  monthlyTraining: {
    loaded: false,
    pending: false,
    failed: false,
    syncLastUpdate: '',
    course: null,
  },
};

const { reducer, actions } = createSlice(initialState, {
  TRAINING_MONTHLY_LOAD_DATA: (state, data: Partial<TrainingState['monthlyTraining']>) => ({
    ...state,
    monthlyTraining: { ...state.monthlyTraining, ...data },
  }),
});

export const trainingReducer = reducer;
export const loadMonthlyTraining = actions.TRAINING_MONTHLY_LOAD_DATA;
