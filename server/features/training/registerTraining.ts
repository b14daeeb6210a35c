/*
 * Serves the training plan's page and the list of earlier plans. Both routes find a plan by its
 * place in `plans`, where 0 is the current one, and `daysOf` turns that place into dates, so the
 * list and the page agree. Two flags kept for each account can empty the page or the list.
 */
import { addDays, format, parseISO } from 'date-fns';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { planOf } from '../../core/planOf';
import { exercisesFor } from '../trainingLog23/exercisesFor';
import { planPage } from './planPage';
import { plans } from './plans';

interface TrainingState {
  /** The package runs, and still there is no page. */
  hasNoPage: boolean;
  /**
   * Starts out true unless the account's training package is active.
   */
  hasNoHistory: boolean;
}

/**
 * Twelve weeks, the length given to each earlier plan.
 */
const PLAN_DAYS = 84;

/** The training plan as a page, and those before it. */
export function registerTraining(service: DemoService): void {
  const { api } = service;
  const stateOf = service.keep<TrainingState>('training', (account) => ({
    hasNoPage: false,
    hasNoHistory: !planOf(account.user)?.packages.training.active,
  }));

  /** Each earlier plan ended the day before the next one began. */
  const daysOf = (account: Account, place: number) => {
    const current = planOf(account.user)?.packages.training;
    // `||` makes an empty `fromDate` count as missing too; the plan then begins today.
    const began = parseISO(current?.fromDate || service.clock.day());
    const shown = (day: Date) => format(day, 'dd.MM.yyyy');
    if (place === 0) {
      return { from: shown(began), to: current?.toDate ? shown(parseISO(current.toDate)) : '' };
    }
    // If the current plan began on 01.03.2027, place 1 runs from 07.12.2026 to 28.02.2027 and
    // place 2 ends on 06.12.2026.
    const end = addDays(began, -1 - (place - 1) * PLAN_DAYS);
    return { from: shown(addDays(end, 1 - PLAN_DAYS)), to: shown(end) };
  };

  api.get('/plan/training/history', ({ account }) => ({
    items: stateOf(account).hasNoHistory
      ? []
      : plans.slice(1).map(({ id }, index) => {
          // `slice(1)` dropped the current plan, so the place is one more than the index.
          const { from, to } = daysOf(account, index + 1);
          return { id, start_date: from, end_date: to };
        }),
  }));

  api.get('/plan/training/:id?', async ({ account, request }) => {
    const id = request.param('id');
    // No id means the current plan. An unknown id gives -1, where `plans` has nothing, and ends as
    // not found.
    const place = id ? plans.findIndex((plan) => String(plan.id) === id) : 0;
    const plan = plans[place];
    if (!plan) return fail(errorCodes.notFound, 'Nie ma takiego planu.');
    // Earlier plans count as prepared whatever the package says; only the current one depends on
    // `running`.
    const isPrepared = place > 0 || planOf(account.user)?.packages.training.running;
    if (!isPrepared || (place === 0 && stateOf(account).hasNoPage)) {
      return { training: { html: '', from: '', to: '' } };
    }
    const mode = request.query('mode') === 'dark' ? 'dark' : 'light';
    return {
      training: {
        html: await planPage(exercisesFor(account, plan), mode, request.url),
        ...daysOf(account, place),
      },
    };
  });
}
