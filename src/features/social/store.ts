import { createSlice } from '@/core/store/createSlice';
import type { PostRecord } from './records';

/** What changed of a post; null when it is gone. `isNew`: its author is back at the feed already. */
export type PostUpdate = { id: string; data: Partial<PostRecord> | null; isNew?: boolean };

export type SocialState = {
  /** Films in lists play without sound. The device keeps it as a text. */
  muted: boolean | string;
  /** Marker of the newest feed the service told of, and of the newest one the user has seen. */
  currentFeed: string | null;
  lastFeed: string | null;
  /** The latest changes of posts: every open list takes them over (posts/postChanges.ts). */
  updatedPosts: readonly PostUpdate[];
};

const initialState: SocialState = {
  muted: false,
  currentFeed: null,
  lastFeed: null,
  updatedPosts: [],
};

const { reducer, actions } = createSlice(initialState, {
  SOCIAL_SET_STATE: (state, data: Partial<SocialState>) => ({ ...state, ...data }),
});
export const socialReducer = reducer;
export const setSocialState = actions.SOCIAL_SET_STATE;

/** Tells every open list and screen what has changed. */
export const setUpdated = (list: readonly PostUpdate[] = []) =>
  setSocialState({ updatedPosts: [...list] });
