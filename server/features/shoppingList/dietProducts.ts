import type { DietPlan } from '../diet/DietPlan';
import type { PlanMeal } from '../diet/PlanMeal';
import { findFood } from '../food/catalogue';
import type { Food } from '../food/Food';
import { foodPictureUrl } from '../food/serveFoodPictures';
import type { InMeals, ShoppingList, ShoppingProduct } from './ShoppingState';

/**
 * Where a food stands in a shop, by its group in the catalogue. No "i" in them: the app begins each
 * word with a capital.
 */
const aisles: Record<string, string> = {
  owoce: 'Owoce',
  warzywa: 'Warzywa',
  pieczywo: 'Pieczywo',
  nabiał: 'Nabiał, jaja',
  jaja: 'Nabiał, jaja',
  mięso: 'Mięso, wędliny',
  wędliny: 'Mięso, wędliny',
  ryby: 'Ryby',
  mrożonki: 'Mrożonki',
  napoje: 'Napoje',
  przyprawy: 'Przyprawy, dodatki',
  tłuszcz: 'Tłuszcze, oleje',
};

/** One walks through a shop in this order. */
const aisleOrder = [...new Set(Object.values(aisles)), 'Produkty sypkie, przetwory'];

const aisleOf = (food: Food) => aisles[food.group] ?? 'Produkty sypkie, przetwory';

const isLiquid = ({ name }: Food) => /^(Mleko|Kefir|Maślanka|Napój|Sok|Oliwa|Olej)/.test(name);

/** Nobody weighs out 6 g of chocolate. */
const upToTens = (grams: number) => Math.ceil(grams / 10) * 10;

/**
 * How one buys so many grams for each person: eggs by the piece, milk by volume, much of a thing in
 * kilos.
 */
function toBuy(food: Food, shares: number[]) {
  const grams = shares.reduce((total, share) => total + share, 0);
  const piece = food.measures.sztuka;
  if (piece && ['jaja', 'owoce', 'warzywa'].includes(food.group)) {
    const least = piece < 100 ? 1 : 0.5; // half a cucumber keeps, half an egg doesn't
    return {
      amounts: shares.map((share) => Math.ceil(share / piece / least) * least),
      units: 'szt.',
      weight_label: `około ${upToTens(grams)} g`,
    };
  }
  const [small, large] = isLiquid(food) ? ['ml', 'l'] : ['g', 'kg'];
  const isMuch = grams >= 1000;
  return {
    amounts: shares.map((share) => upToTens(share) / (isMuch ? 1000 : 1)),
    units: isMuch ? large! : small!,
    weight_label: null,
  };
}

const sum = (amounts: Record<string, number>) =>
  Object.values(amounts).reduce((total, grams) => total + grams, 0);

/** The product that stands on a list for one food in these meals. */
export function dietProduct(
  food: Food,
  inMeals: InMeals,
  partnership: boolean,
  serviceAddress: string,
): Omit<ShoppingProduct, 'id'> {
  const { amounts, ...bought } = toBuy(food, [sum(inMeals.my), sum(inMeals.partner)]);
  const [my = 0, partner = 0] = amounts;
  return {
    title: food.name,
    img: food.picture ? foodPictureUrl(food, serviceAddress) : null,
    checked: false,
    bought_amout: null,
    amount: Math.round((my + partner) * 100) / 100,
    ...bought,
    category: aisleOf(food),
    source: 'diet',
    ingredient_id: food.id,
    ...(partnership && { my_amount: my, partner_amount: partner }),
    in_meals: inMeals,
  };
}

export const noMeals = (): InMeals => ({
  my: {},
  partner: {},
  my_defaults: {},
  partner_defaults: {},
});

type Meals = { my: PlanMeal[]; partner: PlanMeal[] };

/** All that these meals need, aisle by aisle. */
function gatherProducts(
  meals: Meals,
  partnership: boolean,
  serviceAddress: string,
): Omit<ShoppingProduct, 'id'>[] {
  const needs = new Map<number, InMeals>();
  for (const side of ['my', 'partner'] as const) {
    for (const meal of meals[side]) {
      for (const { id, amount } of meal.ingredients) {
        const need = needs.get(id) ?? noMeals();
        need[side][meal.id] = (need[side][meal.id] ?? 0) + amount;
        need[`${side}_defaults`][meal.id] = { meal_id: meal.meal_id };
        needs.set(id, need);
      }
    }
  }
  return [...needs]
    .map(([id, need]) => dietProduct(findFood(id)!, need, partnership, serviceAddress))
    .sort(
      (one, other) =>
        aisleOrder.indexOf(one.category) - aisleOrder.indexOf(other.category) ||
        one.title.localeCompare(other.title, 'pl'),
    );
}

const shortDay = (date: string) => `${date.slice(8)}.${date.slice(5, 7)}`;

/** The list for these meals, of the first to the last day. */
export function listOfMeals(
  meals: Meals,
  [from, to]: [string, string],
  serviceAddress: string,
  nextId: () => number,
): ShoppingList {
  const partnership = meals.partner.length > 0;
  return {
    id: nextId(),
    title: from === to ? `Dieta ${shortDay(from)}` : `Dieta ${shortDay(from)}-${shortDay(to)}`,
    type: 'diet',
    color: '#0057ba',
    partnership,
    show_in_diet: true,
    from_date: from,
    to_date: to,
    products: gatherProducts(meals, partnership, serviceAddress).map((product) => ({
      id: nextId(),
      ...product,
    })),
  };
}

/** The meals of a plan at these places; places that it lacks are left out. */
export function mealsAt(plan: DietPlan | undefined, ids: string[], serviceAddress: string) {
  const wanted = new Set(ids);
  return plan?.meals(serviceAddress).filter(({ id }) => wanted.has(id)) ?? [];
}
