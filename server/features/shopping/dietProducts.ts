import type { DietPlan } from '../diet/DietPlan';
import type { PlanMeal } from '../diet/PlanMeal';
import { findFood } from '../food/catalogue';
import type { Food } from '../food/Food';
import { foodPictureUrl } from '../food/serveFoodPictures';
import type { InMeals, ShoppingProduct } from './ShoppingState';

/** Where a food stands in a shop, by its group in the catalogue. */
const aisles: Record<string, string> = {
  owoce: 'Owoce',
  warzywa: 'Warzywa',
  pieczywo: 'Pieczywo',
  nabiał: 'Nabiał i jaja',
  jaja: 'Nabiał i jaja',
  mięso: 'Mięso i wędliny',
  wędliny: 'Mięso i wędliny',
  ryby: 'Ryby',
  mrożonki: 'Mrożonki',
  napoje: 'Napoje',
  przyprawy: 'Przyprawy i dodatki',
  tłuszcz: 'Tłuszcze i oleje',
};

/** One walks through a shop in this order. */
const aisleOrder = [...new Set(Object.values(aisles)), 'Produkty sypkie i przetwory'];

const aisleOf = (food: Food) => aisles[food.group] ?? 'Produkty sypkie i przetwory';

const isLiquid = ({ name }: Food) => /^(Mleko|Kefir|Maślanka|Napój|Sok|Oliwa|Olej)/.test(name);

/** How one buys so many grams: eggs by the piece, milk by volume, much of a thing in kilos. */
function toBuy(
  food: Food,
  grams: number,
): Pick<ShoppingProduct, 'amount' | 'units' | 'weight_label'> {
  const piece = food.measures.sztuka;
  if (piece && ['jaja', 'owoce', 'warzywa'].includes(food.group)) {
    return { amount: Math.ceil(grams / piece), units: 'szt.', weight_label: `około ${grams} g` };
  }
  const [small, large] = isLiquid(food) ? ['ml', 'l'] : ['g', 'kg'];
  return grams >= 1000
    ? { amount: Math.round(grams / 10) / 100, units: large!, weight_label: null }
    : { amount: grams, units: small!, weight_label: null };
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
  const my = sum(inMeals.my);
  const all = my + sum(inMeals.partner);
  const bought = toBuy(food, all);
  const share = (grams: number) => Math.round((Number(bought.amount) * grams * 100) / all) / 100;
  return {
    title: food.name,
    img: food.picture ? foodPictureUrl(food, serviceAddress) : null,
    checked: false,
    bought_amout: null,
    ...bought,
    category: aisleOf(food),
    source: 'diet',
    ingredient_id: food.id,
    ...(partnership && {
      my_amount: share(my),
      partner_amount: Math.round((Number(bought.amount) - share(my)) * 100) / 100,
    }),
    in_meals: inMeals,
  };
}

export const noMeals = (): InMeals => ({
  my: {},
  partner: {},
  my_defaults: {},
  partner_defaults: {},
});

/** All that these meals need, aisle by aisle. */
export function gatherProducts(
  meals: { my: PlanMeal[]; partner: PlanMeal[] },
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

/** The meals of a plan at these places; places that it lacks are left out. */
export function mealsAt(plan: DietPlan | undefined, ids: string[], serviceAddress: string) {
  const wanted = new Set(ids);
  return plan?.meals(serviceAddress).filter(({ id }) => wanted.has(id)) ?? [];
}
