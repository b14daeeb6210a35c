import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';

/** Stars from 1 to 5 by exercise, as the service sends them. */
export type ExerciseRatings = Record<string, RecordId | undefined>;

export type ExercisesAtlasState = {
  ratings: ExerciseRatings;
  /** "": not loaded, or the last load failed */
  status: '' | 'pending' | 'done';
  /** The last load did, and none has begun since. */
  failed: boolean;
};

const initialState: ExercisesAtlasState = { ratings: {}, status: '', failed: false };

const { reducer, actions } = createSlice(initialState, {
  EXERCISES_ATLAS_SET_STATE: (state, data: Partial<ExercisesAtlasState>) => ({ ...state, ...data }),
  EXERCISES_ATLAS_SET_RATE: (state, { ratings = {} }: { ratings?: ExerciseRatings }) => ({
    ...state,
    ratings,
  }),
});

export const exercisesAtlasReducer = reducer;
export const setState = actions.EXERCISES_ATLAS_SET_STATE;
export const setRate = actions.EXERCISES_ATLAS_SET_RATE;
