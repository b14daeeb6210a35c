import type { AsSent } from './records';

/** A marketing consent comes in several forms. The text "0" is a refusal, though it is truthy. */
export const isConsentGranted = (value: AsSent): boolean =>
  value === true || value === 1 || value === '1' || value === 'true';
