export interface Nutritions {
  energy: number;
  proteins: number;
  fats: number;
  carbohydrates: number;
}

export interface PlanMealIngredient {
  id: number;
  /** The product the recipe has at this place. */
  orginal_id: number;
  label: string;
  /** The amount in a household measure, null for what has to be weighed. */
  variant: string | null;
  amount: number;
  units: string;
  img: string;
  can_be_replaced: boolean;
  replaced: boolean;
}

/** One place of the plan, a slot of a date, with the dish that stands there now. */
export interface PlanMeal {
  id: string;
  date: string;
  num: number;
  meal_id: number;
  title: string;
  hours: string;
  label: string;
  img: string;
  replaced: boolean;
  nutritions: Nutritions & { energyRatio: number };
  ingredients: PlanMealIngredient[];
  prepare_methods: { title: string; steps: string[] }[];
}
