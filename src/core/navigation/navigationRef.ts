import { createNavigationContainerRef } from '@react-navigation/native';

/** The one handle of the navigation container; `navigate.ts` works on it. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();
