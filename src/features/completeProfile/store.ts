import { createSlice } from '@/core/store/createSlice';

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

const { reducer, actions } = createSlice(initialState, {
  SET_COMPLETE_PROFILE_STATE: (state, data: Partial<CompleteProfileState>) => ({
    ...state,
    ...data,
  }),
});

export const completeProfileReducer = reducer;
export const setCompleteProfileState = actions.SET_COMPLETE_PROFILE_STATE;
