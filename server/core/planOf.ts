/*
 * Finds the first 'plan' entry among a user's services, if any.
 */
import type { PlanService, User } from './User';

export function planOf(user: User): PlanService | undefined {
  return user.services.find((entry) => entry.service_key === 'plan')?.service;
}
