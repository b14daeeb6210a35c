import { createSliceReducer } from '@/core/store/createSliceReducer';

/** A step asks for the `auth` field of the same name. */
export type StepKey =
  'userGender' | 'userBirthday' | 'userWeight' | 'userHeight' | 'userGoal' | 'userActivity';

export type CompleteProfileState = {
  index: number;
  lastIndex: number;
  fields: StepKey[];
  routes: { key: StepKey }[];
  canBack: boolean;
  canForward: boolean;
  /** An answer is under way, or a profile without open steps could not be marked complete. */
  status: '' | 'sending' | 'failed';
};

const initialState: CompleteProfileState = {
  index: 0,
  lastIndex: 0,
  fields: [],
  routes: [],
  canBack: false,
  canForward: false,
  status: '',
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
