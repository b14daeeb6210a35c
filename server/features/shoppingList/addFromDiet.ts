import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { outdatePlan } from '../../core/outdatePlan';
import type { DietPlan } from '../diet/DietPlan';
import type { DietState } from '../diet/DietState';
import { exchangeNotes } from '../diet/exchangeNotes';
import { exchangePortion, standInsFor } from '../diet/exchanges';
import { readPlaceId } from '../diet/placeId';
import { measurePortion } from '../diet/portion';
import { findFood } from '../food/catalogue';
import { foodPictureUrl } from '../food/serveFoodPictures';
import { dietProduct, listOfMeals, mealsAt, noMeals } from './dietProducts';
import type { InMeals, ShoppingList, ShoppingProduct, ShoppingState } from './ShoppingState';

const day = v.pipe(v.string(), v.isoDate());
/**
 * Ids may come as text: "12" becomes 12, and text that is no number becomes NaN, which matches no
 * id.
 */
const id = v.pipe(v.unknown(), v.transform(Number));

const Days = v.object({
  days: v.pipe(
    v.array(
      v.object({
        date: day,
        meals: v.array(v.string()),
        partnerMeals: v.optional(v.array(v.string()), []),
      }),
    ),
    v.minLength(1, 'Wybierz przynajmniej jeden dzień.'),
    v.maxLength(14, 'Lista może objąć najwyżej 14 dni.'),
  ),
});
const Span = v.object({ from: day, to: day, partnership: v.optional(v.boolean(), false) });
const Options = v.object({ shopping_product_id: id, product_src_id: id });
/**
 * Here date holds a meal's place in the plan, which readPlaceId later splits into a date and a
 * number.
 */
const place = v.array(v.object({ date: v.string(), meal_id: v.nullish(id) }));
const Exchange = v.object({
  shopping_list_id: id,
  shopping_product_id: id,
  ingredient_dst_id: id,
  meals: place,
  partnerMeals: place,
});

/** How much of a product is in the bag already. Much of a thing is counted in kilos or litres. */
function boughtOf(product: ShoppingProduct | undefined, units: string): number | null {
  if (!product) return null;
  // A checked product counts as bought in full, whatever its bought amount says.
  const bought = Number(product.checked ? product.amount : product.bought_amout);
  // Differing units are taken as the step from small to large: 500 g becomes 0.5 when the product
  // is now counted in kg. Zero, which is also what null turns into, gives null.
  return (product.units === units ? bought : bought / 1000) || null;
}

/**
 * The states are changed in place, so the getters have to return the kept objects and not copies.
 */
interface Kit {
  service: DemoService;
  stateOf: (account: Account) => ShoppingState;
  dietStateOf: (account: Account) => DietState;
  dietOf: (account: Account) => DietPlan;
  changed: (state: ShoppingState, ...lists: ShoppingList[]) => object;
}

/** Lists made from the plan's meals, and swaps that change list and plan together. */
export function addFromDiet({ service, stateOf, dietStateOf, dietOf, changed }: Kit): void {
  const { api } = service;

  function create(
    account: Account,
    ids: { my: string[]; partner: string[] },
    dates: string[],
    serviceAddress: string,
  ) {
    const state = stateOf(account);
    const meals = {
      my: mealsAt(dietOf(account), ids.my, serviceAddress),
      partner: account.partner ? mealsAt(dietOf(account.partner), ids.partner, serviceAddress) : [],
    };
    // Refusing before listOfMeals runs means that no id is used up and no empty list is stored.
    if (meals.my.length + meals.partner.length === 0) {
      return fail(errorCodes.refused, 'W wybranych dniach nie ma posiłków.');
    }
    // Takes the first and last date as the span, so dates must be in order and not empty. Days
    // guarantees at least one, and its route sorts them.
    const span: [string, string] = [dates[0]!, dates[dates.length - 1]!];
    const list = listOfMeals(meals, span, serviceAddress, () => (state.lastId += 1));
    state.lists.unshift(list);
    return changed(state, ...state.lists); // the new one first
  }

  api.post('/plan/diet/shopping/extended/list', async (call) => {
    const { days } = await call.read(Days);
    const ids = {
      my: days.flatMap(({ meals }) => meals),
      partner: days.flatMap(({ partnerMeals }) => partnerMeals),
    };
    // ISO dates sort in time order as plain text, so the days may arrive in any order.
    return create(call.account, ids, days.map(({ date }) => date).sort(), call.request.url);
  });

  api.post('/plan/diet/shopping/list', async (call) => {
    const { from, to, partnership } = await call.read(Span);
    const { account, request } = call;
    // Dates are compared as text and both ends are included. A span whose end comes before its
    // start finds no meals and is refused in create.
    const within = (plan: DietPlan) =>
      plan
        .meals(request.url)
        .filter(({ date }) => date >= from && date <= to)
        .map((meal) => meal.id);
    const partner = partnership && account.partner ? within(dietOf(account.partner)) : [];
    return create(account, { my: within(dietOf(account)), partner }, [from, to], request.url);
  });

  /** Where a product is in these meals now; places that the plan has left behind give nothing. */
  const findPortions = (owner: Account | null, places: string[], productId: number) =>
    places.flatMap((place) => {
      // An account without a partner passes null here and gets no portions.
      if (!owner) return [];
      const { date, num } = readPlaceId(place);
      const plan = dietOf(owner);
      const slot = plan.slotAt(date, num);
      if (!slot) return [];
      // The filter looks at what stands in the meal now, after earlier swaps, while original is
      // what the recipe had. If two originals have become the same product, one place gives two
      // portions.
      return plan
        .portionsOf(plan.recipeAt(date, slot), slot, plan.changeAt(date, num))
        .filter(({ product }) => product.id === productId)
        .map(({ original }) => ({ place, date, slot, original }));
    });

  api.post('/plan/diet/meal/exchangers/options', async (call) => {
    const { shopping_product_id, product_src_id } = await call.read(Options);
    const { account } = call;
    const food = findFood(product_src_id);
    // A product that is on no list, or has no in_meals because it was made by hand, is treated as
    // being in no meals and ends with an empty answer.
    const { in_meals = noMeals() } =
      stateOf(account)
        .lists.flatMap(({ products }) => products)
        .find((product) => product.id === shopping_product_id) ?? {};
    if (!food) return fail(errorCodes.notFound, 'Nie znaleziono wskazanego produktu.');
    const standIns = standInsFor(food);
    // Water and salt have nothing to be said about; other additions belong to their dish.
    if (standIns.length === 0) {
      const isPlain = food.per100Grams[0] < 5;
      return { ingredients: isPlain ? [] : [{ type: 'comment', comment: exchangeNotes.none }] };
    }
    const portions = [
      ...findPortions(account, Object.keys(in_meals.my), food.id),
      ...findPortions(account.partner, Object.keys(in_meals.partner), food.id),
    ];
    if (portions.length === 0) return { ingredients: [] };
    // What the plan had there at first, if that was one thing, can always come back.
    const planned = portions[0]!.original.product;
    // Products are compared as objects, so this relies on equal foods being the same object.
    const isPlanned = portions.every(({ original }) => original.product === planned);
    // If apples were swapped for pears, the pears now get apples as their first choice, marked as
    // default. If nothing was swapped, planned is the food itself and the delete below takes it
    // out again.
    const choices = new Set(isPlanned ? [planned, ...standIns] : standIns);
    choices.delete(food);
    return {
      ingredients: [...choices].map((other) => {
        // As much as the meals will ask for together.
        const grams = portions.reduce(
          (sum, { original }) => sum + exchangePortion(original, other).grams,
          0,
        );
        return {
          type: 'product',
          id: other.id,
          label: other.name,
          variant: measurePortion(other, grams).measure,
          amount: grams,
          units: 'g',
          img: foodPictureUrl(other, call.request.url),
          comment: exchangeNotes.products[other.name] ?? '',
          default: isPlanned && other === planned,
        };
      }),
    };
  });

  /** Puts the new product into the meals, and says how much of it each of them has now. */
  function exchangeIn(
    owner: Account | null,
    places: string[],
    from: number,
    to: number,
    address: string,
  ) {
    const now: InMeals['my'] = {};
    const recipes: InMeals['my_defaults'] = {};
    // Empty maps let the caller merge both sides without asking whether there is a partner.
    if (!owner) return { now, recipes };
    const { changes } = dietStateOf(owner);
    const plan = dietOf(owner);
    for (const { place, date, slot, original } of findPortions(owner, places, from)) {
      // Read anew for each portion, so that a second one at the same place builds on the change
      // just stored and does not overwrite it.
      const change = plan.changeAt(date, slot.num);
      // Exchanges are keyed by the recipe's original product. If product 5 was swapped for 8 and
      // now goes to 9, the entry 5: 8 becomes 5: 9, and no chain arises.
      changes[place] = {
        ...change,
        exchanges: { ...change.exchanges, [original.product.id]: to },
      };
      // The meal is computed only after the change is stored, so its amounts include the new
      // product.
      const meal = plan.mealAt(date, slot, address);
      // The meal may have had some of it before.
      now[place] = meal.ingredients
        .filter((ingredient) => ingredient.id === to)
        .reduce((sum, { amount }) => sum + amount, 0);
      recipes[place] = { meal_id: meal.meal_id };
    }
    return { now, recipes };
  }

  api.post('/plan/diet/shopping/extended/exchange-product-and-meals', async (call) => {
    const request = await call.read(Exchange);
    const { account } = call;
    const state = stateOf(account);
    const list = state.lists.find((other) => other.id === request.shopping_list_id);
    const product = list?.products.find((other) => other.id === request.shopping_product_id);
    const food = findFood(request.ingredient_dst_id);
    // Products made by hand have no ingredient_id and cannot be swapped in a plan.
    if (!list || !product?.ingredient_id || !food) {
      return fail(errorCodes.notFound, 'Nie ma już tego produktu na liście.');
    }
    const swap = (owner: Account | null, places: { date: string }[]) =>
      exchangeIn(
        owner,
        places.map(({ date }) => date),
        product.ingredient_id!,
        food.id,
        call.request.url,
      );
    const my = swap(account, request.meals);
    const partner = swap(account.partner, request.partnerMeals);
    // Each portion found writes a change and an entry in now, so empty maps mean that neither plan
    // was touched and the refusal leaves nothing half done. Merging the two sides is fine for this
    // test, as only emptiness matters.
    if (Object.keys({ ...my.now, ...partner.now }).length === 0) {
      return fail(errorCodes.refused, 'Tego składnika nie ma już w posiłkach.');
    }
    // Done for any account with a partner, even if only its own meals changed.
    if (account.partner) outdatePlan(account.partner);

    // The list may have that food already: then there is one product for all its meals.
    const known = list.products.find(
      (other) => other !== product && other.source === 'diet' && other.ingredient_id === food.id,
    );
    const before = known?.in_meals ?? noMeals();
    // The new values come last because they are totals for the meal. If a meal had 100 g of the
    // food and gains 150 g, now says 250, which replaces the 100 and is not added to it.
    const inMeals: InMeals = {
      my: { ...before.my, ...my.now },
      partner: { ...before.partner, ...partner.now },
      my_defaults: { ...before.my_defaults, ...my.recipes },
      partner_defaults: { ...before.partner_defaults, ...partner.recipes },
    };
    Object.assign(product, dietProduct(food, inMeals, list.partnership, call.request.url));
    // This has to follow the rebuild, since the amount is converted to the product's new units.
    // Only what was bought of the new food carries over, not what was bought of the replaced one.
    product.bought_amout = boughtOf(known, product.units);
    // The merged product replaces the known one; when there was none, the filter drops nothing.
    list.products = list.products.filter((other) => other !== known);
    return changed(state, list);
  });
}
