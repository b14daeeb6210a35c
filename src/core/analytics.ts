/*
 * Passes screen views, the user's id and a fixed set of named events on to the platform's
 * analytics. Each event export is a ready function, and what analytics returns goes back to its
 * caller.
 */
import { analytics } from '@/platform/analytics';

/** The app's only way to the analytics service: callers never spell an event's name. */

export const logScreen = (screen_name: string, screen_class: string) =>
  analytics.logScreenView(screen_name, screen_class);

/**
 * String() makes the texts "undefined" and "null" of a lacking id, so only forgetUserId clears the
 * user.
 */
export const setUserId = (id: unknown) => analytics.setUserId(String(id));

/** Events from here on belong to no user. */
export const forgetUserId = () => analytics.setUserId(null);

/**
 * The name is bound at import; arguments of the later call, such as a press event, are dropped.
 */
const event = (name: string) => () => analytics.logEvent(name);

export const landingShown = event('landing_shown');
export const landingPackagesBtn = event('landing_packages_btn');
export const trainingLogWorkoutAdded = event('training_log_workout_added');
export const calculatorResult = event('calculator_result');
export const dietLogAdded = event('diet_log_added');
export const exerciseShown = event('exercise_shown');
export const movaraPlayerShown = event('movara_player_shown');
export const dashboardShopRedirect = event('dashboard_shop_redirect');
export const workoutStatsShared = event('workout_stats_shared');
export const workoutStatsDownloaded = event('workout_stats_downloaded');
export const exerciseStatsShared = event('exercise_stats_shared');
export const exerciseStatsDownloaded = event('exercise_stats_downloaded');
