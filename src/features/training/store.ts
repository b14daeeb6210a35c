import type { LoadFlags } from '@/core/loading/loadPart';
import { createSliceReducer } from '@/core/store/createSliceReducer';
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

export const loadMonthlyTraining = (data: Partial<TrainingState['monthlyTraining']>) => ({
  type: 'TRAINING_MONTHLY_LOAD_DATA',
  data,
});

export const TrainingClear = () => ({ type: 'TRAINING_CLEAR' });

export const trainingReducer = createSliceReducer(initialState, {
  TRAINING_MONTHLY_LOAD_DATA: (state, data: Partial<TrainingState['monthlyTraining']>) => ({
    ...state,
    monthlyTraining: { ...state.monthlyTraining, ...data },
  }),
  TRAINING_CLEAR: () => initialState,
});
