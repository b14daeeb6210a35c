import { randomBytes } from 'node:crypto';
import type { Account } from './Account';
import { planOf } from './planOf';

/**
 * Makes a person's app load profile and diet anew, for changes it can't know of. What the app has
 * changed itself it holds already.
 */
export function outdatePlan({ user }: Account): void {
  const plan = planOf(user);
  if (plan) plan.packages.diet.syncObject = `diet-${randomBytes(6).toString('hex')}`;
}
