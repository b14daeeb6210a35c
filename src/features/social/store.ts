import { createSlice } from '@/core/store/createSlice';

export type SocialState = {
  /** Films in lists play without sound. The device keeps it as a text. */
  muted: boolean | string;
  /** Marker of the newest feed the service told of, and of the newest one the user has seen. */
  currentFeed: string | null;
  lastFeed: string | null;
};

const initialState: SocialState = {
  muted: false,
  currentFeed: null,
  lastFeed: null,
};

const { reducer, actions } = createSlice(initialState, {
  SOCIAL_SET_STATE: (state, data: Partial<SocialState>) => ({ ...state, ...data }),
});
export const socialReducer = reducer;
export const setSocialState = actions.SOCIAL_SET_STATE;
