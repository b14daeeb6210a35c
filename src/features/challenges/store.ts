import { createSliceReducer } from '@/core/store/createSliceReducer';

export type ChallengesState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: unknown[];
  failure: unknown[];
  success: unknown[];
  all: unknown[];
};

const initialState: ChallengesState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  failure: [],
  success: [],
  all: [],
};

export const ChallengesClear = () => ({ type: 'CHALLENGES_CLEAR' });

export const challengesReducer = createSliceReducer(initialState, {
  CHALLENGES_CLEAR: () => initialState,
});
