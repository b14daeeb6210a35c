import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { outdatePlan } from '../../core/outdatePlan';
import { foodPictureUrl } from '../food/serveFoodPictures';
import type { DietPlan } from './DietPlan';
import type { DietState } from './DietState';
import { exchangePortion, standInsFor } from './exchanges';
import { exchangeNotes } from './exchangeNotes';
import { placeId, readPlaceId } from './placeId';

const id = v.pipe(v.unknown(), v.transform(Number));
const Position = v.object({ id: v.string(), meal_id: id, product_src_id: id });
const Exchange = v.object({ ...Position.entries, product_dst_id: id });

/** Another product in a dish, always counted from the one the recipe has at its place. */
export function registerExchange(
  { api }: DemoService,
  stateOf: (account: Account) => DietState,
  dietOf: (account: Account) => DietPlan,
): void {
  /** Where the product stands now, and what could stand there instead. */
  const find = ({ account }: SignedInCall, position: v.InferOutput<typeof Position>) => {
    const plan = dietOf(account);
    const { date, num } = readPlaceId(position.id);
    const slot = plan.slotAt(date, num);
    if (!slot) return fail(errorCodes.notFound, 'Nie ma takiego posiłku w Twoim planie.');
    const recipe = plan.recipeAt(date, slot);
    const change = plan.changeAt(date, num);
    const portions = plan.portionsOf(recipe, slot, change);
    const portion = portions.find(
      ({ original }) => original.product.id === position.product_src_id,
    );
    if (recipe.id !== position.meal_id || !portion) {
      return fail(errorCodes.refused, 'Ten posiłek został już zmieniony. Wczytaj plan ponownie.');
    }
    const inTheDish = new Set(portions.map(({ product }) => product));
    const original = portion.original.product;
    const choices = [original, ...standInsFor(original)].filter(
      (product) => !inTheDish.has(product),
    );
    return { plan, date, slot, change, portion, original, choices };
  };

  api.post('/plan/diet/meal/exchangers', async (call) => {
    const { portion, original, choices } = find(call, await call.read(Position));
    if (!choices.length) {
      return { ingredients: [{ id: original.id, type: 'comment', comment: exchangeNotes.none }] };
    }
    return {
      ingredients: choices.map((product) => {
        const { grams, measure } = exchangePortion(portion.original, product);
        return {
          id: product.id,
          type: 'product',
          label: product.name,
          variant: measure,
          amount: grams,
          units: 'g',
          img: foodPictureUrl(product, call.request.url),
          comment: exchangeNotes.products[product.name] ?? '',
          default: product === original,
        };
      }),
    };
  });

  api.put('/plan/diet/meal/exchangers', async (call) => {
    const request = await call.read(Exchange);
    const { account } = call;
    const { plan, date, slot, change, portion, original, choices } = find(call, request);

    // The product that stands there already may be chosen again: nothing changes then.
    if (request.product_dst_id !== portion.product.id) {
      if (!choices.some((product) => product.id === request.product_dst_id)) {
        return fail(errorCodes.refused, 'Tego składnika nie można użyć w tym posiłku.');
      }
      const exchanges: Record<string, number> = {
        ...change.exchanges,
        [original.id]: request.product_dst_id,
      };
      if (request.product_dst_id === original.id) delete exchanges[original.id];
      stateOf(account).changes[placeId(date, slot.num)] = { ...change, exchanges };
      if (account.partner) outdatePlan(account.partner);
    }
    return { meal: plan.mealAt(date, slot, call.request.url) };
  });
}
