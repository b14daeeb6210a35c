import { createSliceReducer } from '@/core/store/createSliceReducer';

export type ExercisesAtlasState = { ratings: Record<string, unknown>; status: string };

const initialState: ExercisesAtlasState = { ratings: {}, status: '' };

export const ExercisesAtlasClear = () => ({ type: 'EXERCISES_ATLAS_CLEAR' });

export const exercisesAtlasReducer = createSliceReducer(initialState, {
  EXERCISES_ATLAS_SET_STATE: (state, data: Partial<ExercisesAtlasState>) => ({ ...state, ...data }),
  EXERCISES_ATLAS_SET_RATE: (state, ratings: ExercisesAtlasState['ratings']) => ({
    ...state,
    ratings,
  }),
  EXERCISES_ATLAS_CLEAR: () => initialState,
});
