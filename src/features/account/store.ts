/*
 * Holds two slices: the signed-in user's data, and the state of loading that data. Both setters
 * merge a partial object over what is there, so callers send just the fields that change. Marking
 * the profile outdated touches the second slice alone: the old user data stays readable until new
 * values are set.
 */
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { AsSent, ServiceEntry } from './records';

/** The signed-in user. Signing out empties `token` only; the next sign-in replaces the rest. */
export type AuthState = {
  /**
   * The empty string is the value before any sign-in and again after signing out.
   */
  token: string;
  tokenType: string;
  tokenExpiresAt: string;
  userAgent: string;
  userEmail: string;
  userDisplay: string;
  userName: string;
  userSurname: string;
  userPhone: string;
  userPin: AsSent;
  userAvatar: string;
  /**
   * 0 locks the login row in the settings; they convert the value with `Number` before comparing.
   */
  canChangeLogin: number;
  /**
   * `getGender` reads anything but 'female' as 'male', the empty default included, while the
   * wizard still sees '' as missing.
   */
  userGender: string;
  /**
   * '' means not given: `getAge` then answers 18, and the age in `getBmrData` is NaN.
   */
  userBirthday: string;
  userWeight: AsSent;
  userHeight: AsSent;
  userGoal: string;
  /**
   * 0 is a valid level, so a plain truthiness test would wrongly call it missing; the default ''
   * is what means no answer.
   */
  userActivity: AsSent;
  userComplete: AsSent;
  favoriteExercises: number[];
  favoriteMovaras: number[];
  favoriteArticles: number[];
  favoriteMotivations: number[];
  badges: AsSent[];
  /**
   * Looked up by `service_key`; with two entries of the same key the first one wins.
   */
  services: ServiceEntry[];
  newMessage: boolean;
  partnership: boolean;
  /**
   * null means no social service. An empty record already counts as having one, because the
   * selector compares with null.
   */
  social: Record<string, AsSent> | null;
  socialEnabled: boolean;
  serviceSatisfaction: boolean;
  isKids: boolean;
  partnerActive: number;
  partnerAccountBalance: number | null;
  partnerTrackingCookie: string;
  addressStreet: string;
  addressCity: string;
  addressRegion: string;
  addressPostalcode: string;
  bankNumber: string;
  company: AsSent;
  companyName: string;
  companyTaxid: string;
  /**
   * May hold other forms than a boolean, such as 'true', 1 or '0', so read both consents through
   * `isConsentGranted`.
   */
  marketingEmail: AsSent;
  marketingPhone: AsSent;
  flagStudio: boolean;
  flagStudioTerms: boolean;
  flagStudioNoObjects: boolean;
  flagStudioEmployee: boolean;
  flagStudioManager: boolean;
};

/**
 * A new field needs its default here too, or the type check fails.
 */
export const authDefaults: AuthState = {
  token: '',
  tokenType: '',
  tokenExpiresAt: '',
  userAgent: '',
  userEmail: '',
  userDisplay: '',
  userName: '',
  userSurname: '',
  userPhone: '',
  userPin: null,
  userAvatar: '',
  canChangeLogin: 0,
  userGender: '',
  userBirthday: '',
  userWeight: '',
  userHeight: '',
  userGoal: '',
  userActivity: '',
  userComplete: '',
  favoriteExercises: [],
  favoriteMovaras: [],
  favoriteArticles: [],
  favoriteMotivations: [],
  badges: [],
  services: [],
  newMessage: false,
  partnership: false,
  social: null,
  socialEnabled: false,
  serviceSatisfaction: false,
  isKids: false,
  partnerActive: 0,
  partnerAccountBalance: null,
  partnerTrackingCookie: '',
  addressStreet: '',
  addressCity: '',
  addressRegion: '',
  addressPostalcode: '',
  bankNumber: '',
  company: '',
  companyName: '',
  companyTaxid: '',
  marketingEmail: false,
  marketingPhone: false,
  flagStudio: false,
  flagStudioTerms: false,
  flagStudioNoObjects: false,
  flagStudioEmployee: false,
  flagStudioManager: false,
};

/**
 * The merge is shallow: sending `services` with one entry drops the others, and a field sent as
 * undefined overwrites the old value.
 */
const { reducer, actions } = createSlice(authDefaults, {
  /** Replaces the given fields of the signed-in user, each as a whole. */
  SET_AUTH_STATE: (state, data: Partial<AuthState>) => ({ ...state, ...data }),
});

export const authReducer = reducer;
export const setAuthState = actions.SET_AUTH_STATE;

/** How the profile stands that `auth` holds. */
const profileFlags = { loaded: false, pending: false, failed: false, changes: 0 };
/**
 * Outdating leaves `pending` alone, since a load under way goes on. If that load began at
 * `changes` 3 and finds 4 at its end, its answer may be old.
 */
const profile = createSlice(profileFlags, {
  PROFILE_SET_STATE: (state, data: Partial<LoadFlags>) => ({ ...state, ...data }),
  /** Counted, so that a load under way notices that it may have read the older one, and asks again. */
  PROFILE_OUTDATED: (state) => ({
    ...state,
    loaded: false,
    failed: false,
    changes: state.changes + 1,
  }),
});
export const profileReducer = profile.reducer;
export const setProfileState = profile.actions.PROFILE_SET_STATE;

/** The service holds a newer profile than the app: `FollowProfile` has it loaded. */
export const profileOutdated = profile.actions.PROFILE_OUTDATED;
