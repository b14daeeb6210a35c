import { combineReducers } from 'redux';
import { authReducer, profileReducer } from '@/features/account/store';
import { completeProfileReducer } from '@/features/completeProfile/store';
import { articlesReducer } from '@/features/articles/store';
import { challengesReducer } from '@/features/challenges/store';
import { dietReducer } from '@/features/diet/store';
import { dietLogReducer } from '@/features/dietLog/store';
import { dietPartnerReducer } from '@/features/dietPartner/store';
import { exercisesAtlasReducer } from '@/features/exercisesAtlas/store';
import { galleryReducer } from '@/features/gallery/store';
import { irrigationReducer } from '@/features/irrigation/store';
import { legalReducer } from '@/features/legal/store';
import { measurementsReducer } from '@/features/measurements/store';
import { movaraReducer } from '@/features/movara/store';
import { notificationsReducer } from '@/features/notifications/store';
import { paymentsReducer } from '@/features/orders/store';
import { productsReducer } from '@/features/products/store';
import { recommendationsReducer } from '@/features/recommendations/store';
import { shoppingListReducer } from '@/features/shoppingList/store';
import { socialReducer } from '@/features/social/store';
import { stepsReducer } from '@/features/steps/store';
import { studioReducer } from '@/features/studio/store';
import { trainingReducer } from '@/features/training/store';
import { trainingLogReducer } from '@/features/trainingLog/store';
import { trainingLog23Reducer } from '@/features/trainingLog23/store';
import type { StoreAction } from './StoreAction';

/**
 * Every slice of the app. A slice's reducer and its plain actions live in its feature's store.ts
 * and are part of the start-up code, so requests and asynchronous actions stay in files of their own.
 */
const slices = combineReducers({
  auth: authReducer,
  profile: profileReducer,
  payments: paymentsReducer,
  irrigation: irrigationReducer,
  challenges: challengesReducer,
  completeProfile: completeProfileReducer,
  dietLog: dietLogReducer,
  steps: stepsReducer,
  diet: dietReducer,
  measurements: measurementsReducer,
  shoppingList: shoppingListReducer,
  training: trainingReducer,
  trainingLog: trainingLogReducer,
  notifications: notificationsReducer,
  articles: articlesReducer,
  products: productsReducer,
  gallery: galleryReducer,
  recommendations: recommendationsReducer,
  legal: legalReducer,
  movara: movaraReducer,
  dietPartner: dietPartnerReducer,
  social: socialReducer,
  exercisesAtlas: exercisesAtlasReducer,
  trainingLog23: trainingLog23Reducer,
  studio: studioReducer,
});

export type RootState = ReturnType<typeof slices>;

/** The user has left: empties every slice that may hold something of theirs. */
export const signedOut = () => ({ type: 'SIGNED_OUT' });

/** What stays: the next sign-in replaces `auth`, the others hold what is the same for everybody. */
const KEPT = ['auth', 'articles', 'legal', 'social'] as const;

export function rootReducer(state: RootState | undefined, action: StoreAction): RootState {
  if (!state || action.type !== signedOut().type) return slices(state, action);
  return slices(Object.fromEntries(KEPT.map((name) => [name, state[name]])), action);
}
