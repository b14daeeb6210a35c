import { clearBanners } from '@/components/alerts/bannerQueue';
import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { ChallengesClear } from '@/features/challenges/store';
import { DietClear } from '@/features/diet/store';
import { DietLogClear } from '@/features/dietLog/store';
import { DietPartnerClear } from '@/features/dietPartner/store';
import { ExercisesAtlasClear } from '@/features/exercisesAtlas/store';
import { IrrigationClear } from '@/features/irrigation/store';
import { MeasurementsClear } from '@/features/measurements/store';
import { MovaraClear } from '@/features/movara/store';
import { NotificationsClear } from '@/features/notifications/store';
import { RecommendationsClear } from '@/features/recommendations/store';
import { ShoppingListClear } from '@/features/shoppingList/store';
import { StepsClear } from '@/features/steps/store';
import { TrainingClear } from '@/features/training/store';
import { TrainingLogClear } from '@/features/trainingLog/store';
import { tl23Clear } from '@/features/trainingLog23/store';
import { localNotifications } from '@/platform/localNotifications';
import { setAuthToken } from '../signInData';
import { setAuthState } from '../store';

/** The slices that hold one person's data, in the order in which they are emptied. */
const CLEAR_ACTIONS = [
  ChallengesClear,
  DietClear,
  DietLogClear,
  IrrigationClear,
  MeasurementsClear,
  NotificationsClear,
  ShoppingListClear,
  StepsClear,
  TrainingClear,
  TrainingLogClear,
  RecommendationsClear,
  MovaraClear,
  DietPartnerClear,
  ExercisesAtlasClear,
  tl23Clear,
];

/**
 * Wipes what the last user left on the device, but for the remembered login. Every step is begun
 * at once and whatever the others come to, so nothing of a sign-in that follows is wiped.
 */
export const clearAllData = (): AppThunk<Promise<void>> => async (dispatch) => {
  signInNumber.endSignIn();
  dispatch(setAuthState({ token: '' })); // or the next sign-in would still send it
  clearBanners(true);
  await Promise.all([
    attempt(() => setAuthToken('')),
    ...CLEAR_ACTIONS.map((clear) => attempt(() => dispatch(clear()))),
    attempt(() => localNotifications.removeDelivered()),
  ]);
};
