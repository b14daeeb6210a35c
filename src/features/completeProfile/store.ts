import { createSliceReducer } from '@/core/store/createSliceReducer';

/** A step asks for the `auth` field of the same name. */
export type StepKey =
  | 'userGender'
  | 'userBirthday'
  | 'userWeight'
  | 'userHeight'
  | 'userGoal'
  | 'userActivity';

export type CompleteProfileState = {
  index: number;
  lastIndex: number;
  fields: StepKey[];
  routes: { key: StepKey }[];
  canBack: boolean;
  canForward: boolean;
};

const initialState: CompleteProfileState = {
  index: 0,
  lastIndex: 0,
  fields: [],
  routes: [],
  canBack: false,
  canForward: false,
};

export const setCompleteProfileState = (data: Partial<CompleteProfileState>) => ({
  type: 'SET_COMPLETE_PROFILE_STATE',
  data,
});

export const completeProfileReducer = createSliceReducer(initialState, {
  SET_COMPLETE_PROFILE_STATE: (state, data: Partial<CompleteProfileState>) => ({
    ...state,
    ...data,
  }),
});
