/** A text or a number: the service writes some numbers as texts. */
export type NumberAsSent = number | string;

export type PlanMealIngredient = {
  /** The product; the same one in the user's and the partner's portion of a dish. */
  id: number;
  /** The product that the plan put here before any exchange. Without it nothing can be exchanged. */
  orginal_id?: number | null;
  label: string;
  /** Household measure, such as "2 łyżki". */
  variant?: string | null;
  amount?: NumberAsSent;
  units: string;
  img?: unknown;
  can_be_replaced?: boolean;
  replaced?: boolean;
};

/** In grams, but for the energy: kcal, and its share of the daily need in per cent. */
export type Nutritions = {
  energy?: number;
  energyRatio?: number;
  proteins?: number;
  fats?: number;
  carbohydrates?: number;
};

export type PrepareMethod = { title?: string; steps?: string[] };

/** One meal of the plan: the user's own or the partner's. */
export type PlanMeal = {
  /** The meal's place in the plan, one date and slot. It stays when the meal there is replaced. */
  id: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** The slot within the day. */
  num: number;
  /** The recipe. Ratings and diary entries belong to it, not to the place. */
  meal_id: number;
  title: string;
  hours: string;
  label: string;
  img: string;
  replaced?: boolean;
  nutritions?: Nutritions;
  ingredients?: PlanMealIngredient[];
  prepare_methods?: PrepareMethod[];
};

/** Whose meals a view shows. */
export type PlanMode = 'own' | 'partner';

/** The user's rates, 1 to 5, by recipe. */
export type MealRatings = Record<number, number | null>;

export type DietPlanAnswer = {
  diet?: PlanMeal[];
  diet_partner?: PlanMeal[];
  ratings?: MealRatings;
  /** The plan starts on the day after this answer. */
  tomorrow_start?: boolean;
};

/** The changed meal, as the plan has it now. */
export type PlanMealAnswer = { meal?: PlanMeal };

/** A meal that may take a slot's place. */
export type PlanMealReplacementOption = {
  /** The slot's default meal has the date, "_" and the slot's number. */
  id: string;
  title: string;
  img: string;
  ingredients?: { id: number; label: string }[];
};

/** A product that may take an ingredient's place, or only a comment (`type` "comment"). */
export type IngredientExchangeOption = {
  id: number;
  label: string;
  variant?: string | null;
  amount?: NumberAsSent;
  units: string;
  img?: unknown;
  comment?: string;
  /** The plan's own product for this position. */
  default?: boolean;
  type?: string;
};

/** The recipe of one day from the meal-of-the-day feed. */
export type DayMeal = {
  /** "YYYY-MM-DD"; null in the record that stands in for an empty feed. */
  date: string | null;
  title: string;
  /** Minutes. */
  prepare_time?: number;
  servings?: NumberAsSent;
  /** 1, easy, to 5. */
  difficulty_level?: NumberAsSent;
  prepare_methods?: string[];
  ingredients?: { name: string; weight?: string }[];
  clues?: string[];
  energy?: number | null;
  video?: { thumbnail?: string; source?: string };
};

export type Supplementation = { html: string; from?: string; to?: string };
