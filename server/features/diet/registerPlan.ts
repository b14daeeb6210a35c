import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import type { DietPlan } from './DietPlan';
import type { DietState } from './DietState';

/** The whole plan, as it stands and prepared anew. */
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
}
