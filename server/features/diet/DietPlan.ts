/*
 * Works out which dishes a person has on which date and how large the portions are. The dates come
 * from the running diet package and the reach set in the state; for each date and slot a dish is
 * chosen by turn unless the person took another. Its ingredients are scaled to the slot's share of
 * the daily energy, and exchanged products are put in last. Results aren't cached, so a change in
 * the state shows at the next call.
 */
import type { Account } from '../../core/Account';
import type { Clock } from '../../core/Clock';
import { planOf } from '../../core/planOf';
import { findFood, foodNamed } from '../food/catalogue';
import { foodPictureUrl } from '../food/serveFoodPictures';
import { daysSinceEpoch } from './daysSinceEpoch';
import type { DietState, PlaceChange } from './DietState';
import { canBeExchanged, exchangePortion } from './exchanges';
import { placeId } from './placeId';
import type { PlanMeal } from './PlanMeal';
import { measurePortion, type Portion, sumNutritions } from './portion';
import { findRecipe, type MealSlot, mealSlots } from './recipes/mealSlots';
import type { Recipe } from './recipes/Recipe';
import { dishPictureUrl } from './serveDishPictures';

/**
 * A portion of a dish. `original` is the recipe's own, which differs once the person took another product.
 */
export interface PlannedPortion extends Portion {
  original: Portion;
}

/** One person's plan. Nothing of it is stored but the changes: a date always gives the same dishes. */
export class DietPlan {
  constructor(
    private readonly account: Account,
    private readonly state: DietState,
    private readonly clock: Clock,
  ) {}

  /** Every meal of the plan, in order; none while no diet is running. */
  meals(serviceAddress: string): PlanMeal[] {
    // A diet that starts tomorrow, with 14 days ahead and five slots, gives 14 × 5 = 70 meals.
    return this.days().flatMap((date) =>
      this.slots().map((slot) => this.mealAt(date, slot, serviceAddress)),
    );
  }

  startsTomorrow(): boolean {
    return this.package?.running === true && this.package.fromDate === this.clock.day(1);
  }

  hasDay(date: string): boolean {
    return this.days().includes(date);
  }

  /** The slot of a place, nothing when the plan has no meal there. */
  slotAt(date: string, num: number): MealSlot | undefined {
    return this.hasDay(date) ? this.slots().find((slot) => slot.num === num) : undefined;
  }

  /**
   * Doesn't check that the plan has this date; callers who take a date from outside can ask slotAt
   * first.
   */
  mealAt(date: string, slot: MealSlot, serviceAddress: string): PlanMeal {
    const change = this.changeAt(date, slot.num);
    const recipe = this.recipeAt(date, slot);
    const portions = this.portionsOf(recipe, slot, change);
    const nutritions = sumNutritions(portions);
    return {
      id: placeId(date, slot.num),
      date,
      num: slot.num,
      meal_id: recipe.id,
      title: recipe.title,
      hours: slot.hours,
      label: slot.label,
      img: dishPictureUrl(recipe.id, serviceAddress),
      replaced: recipe !== this.plannedRecipe(date, slot),
      nutritions: {
        ...nutritions,
        energyRatio: Math.round((nutritions.energy / this.state.dailyEnergy) * 100),
      },
      ingredients: portions.map(({ product, grams, measure, original }) => ({
        id: product.id,
        orginal_id: original.product.id,
        label: product.name,
        variant: measure,
        amount: grams,
        units: 'g',
        img: foodPictureUrl(product, serviceAddress),
        can_be_replaced: canBeExchanged(original.product),
        replaced: product !== original.product,
      })),
      prepare_methods: Array.isArray(recipe.preparation)
        ? [{ title: '', steps: recipe.preparation }]
        : Object.entries(recipe.preparation).map(([title, steps]) => ({ title, steps })),
    };
  }

  recipeAt(date: string, slot: MealSlot): Recipe {
    const taken = this.changeAt(date, slot.num).recipe;
    // An id that no recipe has falls back to the planned dish.
    return (taken && findRecipe(taken)) || this.plannedRecipe(date, slot);
  }

  /** The dish the experts put there. */
  plannedRecipe(date: string, { recipes, shared }: MealSlot): Recipe {
    // Day 20000 with turn 3 and seven recipes gives 20003 % 7 = 4, the fifth recipe; the next day
    // takes the sixth. Shared slots leave the turn out, so two people get the same dish there. The
    // list must not be empty.
    return recipes[(daysSinceEpoch(date) + (shared ? 0 : this.state.turn)) % recipes.length]!;
  }

  portionsOf(recipe: Recipe, slot: MealSlot, { exchanges }: PlaceChange): PlannedPortion[] {
    const listed = Object.entries(recipe.ingredients).map(([name, grams]) => ({
      product: foodNamed(name),
      grams,
    }));
    // With 2000 kcal a day, a share of 0.25 and a recipe of 400 kcal the factor is 500 / 400 =
    // 1.25, so 80 g are scaled to 100 g. It is taken from the recipe's own products, so exchanging
    // one leaves the amounts of the others alone.
    const factor = (this.state.dailyEnergy * slot.share) / sumNutritions(listed).energy;
    return listed.map(({ product, grams }) => {
      const original = measurePortion(product, grams * factor);
      const standIn = findFood(exchanges[product.id] ?? product.id) ?? product;
      return { ...exchangePortion(original, standIn), original };
    });
  }

  changeAt(date: string, num: number): PlaceChange {
    // The fallback object isn't kept in the state: a change written into it would be lost.
    return this.state.changes[placeId(date, num)] ?? { exchanges: {} };
  }

  private slots(): MealSlot[] {
    // The order is that of mealSlots, whatever the order of the numbers in the state.
    return mealSlots.filter(({ num }) => this.state.slots.includes(num));
  }

  private days(): string[] {
    const diet = this.package;
    if (!diet?.running) return [];
    const { daysBack, daysAhead, unpublishedDays } = this.state;
    // With 7 days back and 14 ahead there are 22 dates: index 0 is a week ago, 7 is today, 21 is
    // day 14. Both ends of the package are included, and comparing as text works because the dates
    // are written year first.
    return Array.from({ length: daysBack + 1 + daysAhead }, (_, index) =>
      this.clock.day(index - daysBack),
    ).filter(
      (date) => date >= diet.fromDate && date <= diet.toDate && !unpublishedDays.includes(date),
    );
  }

  private get package() {
    return planOf(this.account.user)?.packages.diet;
  }
}
