import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { outdatePlan } from '../../core/outdatePlan';
import { foodNamed } from '../food/catalogue';
import type { DietPlan } from './DietPlan';
import type { DietState } from './DietState';
import { dishPictureUrl } from './serveDishPictures';
import { placeId } from './placeId';
import type { MealSlot } from './recipes/mealSlots';

const Place = v.object({ date: v.string(), num: v.pipe(v.unknown(), v.transform(Number)) });
const Choice = v.object({ ...Place.entries, id: v.pipe(v.unknown(), v.transform(String)) });

/** Another dish in place of the planned one. The planned one goes by the id of its place. */
export function registerReplacement(
  { api }: DemoService,
  stateOf: (account: Account) => DietState,
  dietOf: (account: Account) => DietPlan,
): void {
  api.post('/plan/diet/meal/replacement/options', async (call) => {
    const { date, num } = await call.read(Place);
    const plan = dietOf(call.account);
    const slot = requireSlot(plan, date, num);
    const planned = plan.plannedRecipe(date, slot);
    const current = plan.recipeAt(date, slot);
    const others = slot.recipes.filter((recipe) => recipe !== planned);
    return {
      meals: [planned, ...others]
        .filter((recipe) => recipe !== current)
        .map((recipe) => ({
          id: recipe === planned ? placeId(date, num) : String(recipe.id),
          title: recipe.title,
          img: dishPictureUrl(recipe.id, call.request.url),
          ingredients: Object.keys(recipe.ingredients).map((label) => ({
            id: foodNamed(label).id,
            label,
          })),
        })),
    };
  });

  api.post('/plan/diet/meal/replacement/save', async (call) => {
    const { id, date, num } = await call.read(Choice);
    const { account } = call;
    const plan = dietOf(account);
    const slot = requireSlot(plan, date, num);
    const planned = plan.plannedRecipe(date, slot);
    const place = placeId(date, num);
    const chosen = id === place ? planned : slot.recipes.find((recipe) => String(recipe.id) === id);
    if (!chosen) return fail(errorCodes.refused, 'Tego posiłku nie można wstawić w to miejsce.');

    if (chosen !== plan.recipeAt(date, slot)) {
      const { changes } = stateOf(account);
      if (chosen === planned) delete changes[place];
      else changes[place] = { recipe: chosen.id, exchanges: {} };
      if (account.partner) outdatePlan(account.partner);
    }
    return { meal: plan.mealAt(date, slot, call.request.url) };
  });
}

function requireSlot(plan: DietPlan, date: string, num: number): MealSlot {
  return (
    plan.slotAt(date, num) ?? fail(errorCodes.notFound, 'Nie ma takiego posiłku w Twoim planie.')
  );
}
