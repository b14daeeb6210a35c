import type { Clock } from './Clock';
import type { PlanService } from './User';

/** A diet and training plan that began three weeks ago and has more than two months to go. */
export function runningPlan(clock: Clock): PlanService {
  const fromDate = clock.day(-21);
  const toDate = clock.day(69);
  return {
    packages: {
      diet: { active: true, running: true, fromDate, toDate, syncObject: 'diet-1' },
      training: { active: true, running: true, fromDate, toDate, syncObject: 'training-1' },
      supplementation: {},
    },
    shouldBuy: false,
    shouldRenew: false,
    shouldQuestionnaire: false,
    possibleExtendPackage: false,
    order: {
      status: 7,
      Plan: { plan_start: fromDate, plan_end: toDate, plan_package: 'all' },
    },
  };
}
