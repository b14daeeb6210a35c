import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { planOf } from '../../core/planOf';
import { dailyNeedOf } from '../diet/dailyNeed';
import type { DiaryState } from './DiaryState';

/** How much to eat a day; each target holds from its date to the next one. */
export function registerTargets(
  { api, clock }: DemoService,
  stateOf: (account: Account) => DiaryState,
): void {
  api.get('/user/macro/list', ({ account }) => ({ items: stateOf(account).targets }));

  // The app asks for this after each change of the profile.
  api.get('/user/macro/calc', ({ account }) => {
    const need = dailyNeedOf(account.user, clock.now());
    if (!need) return { items: [] };
    const state = stateOf(account);
    // A newcomer's first one holds for yesterday too: on a phone further west it still is that day.
    const yesterday = clock.day(-1);
    const isFirst = state.targets.every(({ date }) => date >= yesterday);
    const date = isFirst ? yesterday : clock.day();
    const diet = planOf(account.user)?.packages.diet.running === true;
    const target = { date, ...need, diet };
    state.targets = [...state.targets.filter((other) => other.date !== date), target];
    return { items: [target] };
  });
}
