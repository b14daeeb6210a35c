import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import type { DietPlan } from './DietPlan';
import type { DietState } from './DietState';

const Rating = v.object({
  meal_id: v.number(),
  rate: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(5)),
});

/** The whole plan, as it stands and prepared anew, and what the person thinks of its dishes. */
export function registerPlan(
  { api }: DemoService,
  stateOf: (account: Account) => DietState,
  dietOf: (account: Account) => DietPlan,
): void {
  const answer = ({ account, request }: SignedInCall) => {
    const plan = dietOf(account);
    return {
      diet: plan.meals(request.url),
      diet_partner: account.partner ? dietOf(account.partner).meals(request.url) : [],
      ratings: stateOf(account).ratings,
      tomorrow_start: plan.startsTomorrow(),
    };
  };

  api.get('/plan/diet/extended', answer);

  api.post('/plan/diet/extended', (call) => {
    stateOf(call.account).unpublishedDays = [];
    return answer(call);
  });

  api.post('/plan/diet/meal/rate', async (call) => {
    const { meal_id, rate } = await call.read(Rating);
    stateOf(call.account).ratings[meal_id] = rate;
  });
}
