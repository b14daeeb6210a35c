import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { DietPlan } from './DietPlan';
import { newDietState } from './DietState';
import { registerDayMeals } from './registerDayMeals';
import { registerExchange } from './registerExchange';
import { registerPages } from './registerPages';
import { registerPlan } from './registerPlan';
import { registerReplacement } from './registerReplacement';
import { serveDishPictures } from './serveDishPictures';

/** The diet plan and the pages around it. */
export function registerDiet(service: DemoService): void {
  const stateOf = service.keep('diet', ({ user }) => newDietState(user, service.clock.now()));
  const dietOf = (account: Account) => new DietPlan(account, stateOf(account), service.clock);

  serveDishPictures(service);
  registerPlan(service, stateOf, dietOf);
  registerReplacement(service, stateOf, dietOf);
  registerExchange(service, stateOf, dietOf);
  registerDayMeals(service);
  registerPages(service);
}
