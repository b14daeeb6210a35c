/*
 * Does nothing on iOS; `hasGoogleFit` lets callers know that beforehand.
 */
import type * as android from './openGoogleFit';

export const openGoogleFit: typeof android.openGoogleFit = () => undefined;

export const hasGoogleFit = false;
