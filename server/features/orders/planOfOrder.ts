/*
 * Turns orders into the plan service of a user, in stages. A payment stores a plan that waits for
 * its questionnaire, the answers store it again with its real start, and when that day has come
 * the plan is set running. The payment step only returns the new status for its caller to store,
 * while acceptOrder sets it on the order itself. The order's planStart marks the time between the
 * answers and the beginning.
 */
import { addDays, addMonths, format, parseISO } from 'date-fns';
import type { Account } from '../../core/Account';
import type { Clock } from '../../core/Clock';
import { planOf } from '../../core/planOf';
import { runningPlan } from '../../core/runningPlan';
import { orderStatus, type Order } from './Order';

/** The experts need so long for a plan. */
const DAYS_TO_PREPARE = 3;

/** What follows a payment: a plan that waits for its questionnaire, or the present one goes on. */
export function planPaidOrder(account: Account, order: Order, clock: Clock): number {
  const current = planOf(account.user);
  const runs =
    current && [current.packages.diet, current.packages.training].some(({ running }) => running);
  // Dates are compared as year-first text, and a plan still counts as running on its last day.
  if (runs && current.order.Plan.plan_end >= clock.day()) {
    current.shouldRenew = false;
    return orderStatus.extension;
  }
  const status = orderStatus.waitsForQuestionnaire;
  putPlan(account, order, clock, clock.day(), { status, shouldQuestionnaire: true });
  return status;
}

/** The questionnaire is filled in: the experts begin. */
export function acceptOrder(account: Account, order: Order, clock: Clock): void {
  order.status = orderStatus.accepted;
  order.planStart = clock.day(DAYS_TO_PREPARE);
  putPlan(account, order, clock, order.planStart, {
    status: order.status,
    shouldQuestionnaire: false,
  });
}

function putPlan(
  { user }: Account,
  order: Order,
  clock: Clock,
  start: string,
  { status, shouldQuestionnaire }: { status: number; shouldQuestionnaire: boolean },
): void {
  // The last day is included, hence the minus one: 12 months and 90 days from 2027-05-13 end on
  // 2028-08-10.
  const end = format(
    addDays(addMonths(parseISO(start), order.months), order.extraDays - 1),
    'yyyy-MM-dd',
  );
  // The status in syncObject makes it differ between the paid and the accepted stage of one order.
  const part = (name: 'diet' | 'training') => ({
    active: order.package === 'all' || order.package === name,
    running: false,
    fromDate: start,
    toDate: end,
    syncObject: `${name}-${order.id}-${status}`,
  });
  const plan = {
    ...runningPlan(clock),
    packages: { diet: part('diet'), training: part('training'), supplementation: {} },
    shouldQuestionnaire,
    order: { status, Plan: { plan_start: start, plan_end: end, plan_package: order.package } },
  };
  // Replaces the plan and keeps the user's other services.
  user.services = [
    ...user.services.filter(({ service_key }) => service_key !== 'plan'),
    { service_key: 'plan', service_start: start, service_end: end, service: plan },
  ];
}

/** The experts are done with a plan and its first day has come: says whether one begins now. */
export function beginDuePlan({ user }: Account, orders: Order[], clock: Clock): boolean {
  const due = orders.find(({ planStart }) => planStart && planStart <= clock.day());
  const plan = planOf(user);
  if (!due || !plan) return false;
  // Without planStart the order is not found again, so a plan begins once.
  delete due.planStart;
  for (const part of [plan.packages.diet, plan.packages.training]) {
    part.running = part.active;
    part.syncObject += '-gotowy';
  }
  return true;
}
