import type { RecordId } from '@/core/navigation/RouteParams';
import { createSliceReducer } from '@/core/store/createSliceReducer';

/** Stars from 1 to 5 by exercise, as the service sends them. */
export type ExerciseRatings = Record<string, RecordId | undefined>;

export type ExercisesAtlasState = {
  ratings: ExerciseRatings;
  /** "": not loaded, or the last load failed */
  status: '' | 'pending' | 'done';
};

const initialState: ExercisesAtlasState = { ratings: {}, status: '' };

export const setState = (data: Partial<ExercisesAtlasState>) => ({
  type: 'EXERCISES_ATLAS_SET_STATE',
  data,
});

export const setRate = (data: { ratings?: ExerciseRatings }) => ({
  type: 'EXERCISES_ATLAS_SET_RATE',
  data,
});

export const ExercisesAtlasClear = () => ({ type: 'EXERCISES_ATLAS_CLEAR' });

export const exercisesAtlasReducer = createSliceReducer(initialState, {
  EXERCISES_ATLAS_SET_STATE: (state, data: Partial<ExercisesAtlasState>) => ({ ...state, ...data }),
  EXERCISES_ATLAS_SET_RATE: (state, { ratings = {} }: { ratings?: ExerciseRatings }) => ({
    ...state,
    ratings,
  }),
  EXERCISES_ATLAS_CLEAR: () => initialState,
});
