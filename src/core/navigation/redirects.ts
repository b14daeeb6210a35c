import { goBack, navigate, pop, push, resetTo } from './navigate';
import { navigationRef } from './navigationRef';
import type { ScreenIn } from './RouteParams';

/** The app's recurring journeys, for screens and for all other code. */

/** The user leaves: nothing but the account stack stays open, with the intro beneath the screen. */
const resetToAuth = (screen: 'SignIn' | 'SignUp' | 'DeleteInfo') =>
  resetTo('App', { screen: 'Auth', params: { screen, initial: false } });

/** Opens a screen of the More tab with the tab's first screen beneath it. */
const openInMoreTab = (target: ScreenIn) => navigate('TabMore', { ...target, initial: false });

export const redirectToLogin = () => resetToAuth('SignIn');
export const redirectToRegister = () => resetToAuth('SignUp');

/** The login expired. Several answers may say so one after another: what is typed meanwhile stays. */
export function redirectToReLogin(): void {
  if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== 'SignIn') {
    redirectToLogin();
  }
}

export const redirectToDeleteInfo = () => resetToAuth('DeleteInfo');

export const redirectToMain = () => resetTo('Main');

export const redirectToSignInComplete = (params: {
  service_login: string;
  service_password: string;
}) => navigate('SignInComplete', params);

export function redirectToChat(initialMessage = '', goBackFirst = false): void {
  if (goBackFirst) goBack();
  openInMoreTab({ screen: 'Chat', params: { initialMessage } });
}

export function redirectToNotifications(goBackFirst = false): void {
  if (goBackFirst) goBack();
  openInMoreTab({ screen: 'NotificationsBrowse' });
}

export const redirectToOrders = () => openInMoreTab({ screen: 'OrdersBrowse' });
export const redirectToPurchase = () => navigate('PurchasePlan', { screen: 'LandingPlan' });
export const redirectToRenew = () => navigate('PurchasePlan', { screen: 'RenewLandingScreen' });
export const redirectToSurvey = () => navigate('OrderQuestionnaire');
export const redirectToRating = () => navigate('RatingForm');
export const redirectToMeasurementsAddAll = () => navigate('MeasurementsAddAll');
export const redirectToPartnership = () => navigate('DietPartner');
export const redirectToTrainingLog = () => navigate('TrainingLogBrowse');
export const redirectToTrainingLog23 = () => navigate('TrainingLog23');
export const redirectToWorkoutPreview = (id: string | number) =>
  push('TrainingLog23WorkoutPreview', { id });

/** The very post on screen is shown afresh; any other one opens above. */
function showFresh(name: 'SocialPost' | 'SocialProfile', id: string): void {
  if (!navigationRef.isReady()) return;
  const current = navigationRef.getCurrentRoute();
  const currentId = (current?.params as { id?: unknown } | undefined)?.id;
  if (current?.name === name && currentId === id) pop(1);
  push(name, { id });
}

export const showSocialPost = (id: string) => showFresh('SocialPost', id);
export const showSocialProfile = (id: string) => showFresh('SocialProfile', id);
