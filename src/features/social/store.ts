import { createSliceReducer } from '@/core/store/createSliceReducer';

export type SocialState = {
  muted: boolean;
  /** Key of the newest feed the service told of, and of the newest one the user has seen. */
  currentFeed: string | null;
  lastFeed: string | null;
  updatedPosts: unknown[];
};

const initialState: SocialState = {
  muted: false,
  currentFeed: null,
  lastFeed: null,
  updatedPosts: [],
};

export const setSocialState = (data: Partial<SocialState>) => ({ type: 'SOCIAL_SET_STATE', data });

export const socialReducer = createSliceReducer(initialState, {
  SOCIAL_SET_STATE: (state, data: Partial<SocialState>) => ({ ...state, ...data }),
});
