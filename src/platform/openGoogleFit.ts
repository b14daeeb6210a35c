import { openApplication } from 'expo-intent-launcher';

/** Opens the app in which Android's people see their steps; fails where it isn't installed. */
export const openGoogleFit = (): void => openApplication('com.google.android.apps.fitness');

export const hasGoogleFit = true;
