/*
 * Holds cooking notes for a few dishes, which add difficulty, servings and tips to recipes kept
 * elsewhere. The dishes are meant to be shown in turns, so the order of the list matters.
 */
import type { Recipe } from './recipes/Recipe';

export interface DayMealNotes {
  /**
   * Refers to a recipe by id, so its title and ingredients aren't repeated here. An id has to
   * exist among the recipes.
   */
  recipe: Recipe['id'];
  /** 1 easy to 5 hard. */
  difficulty: number;
  /**
   * Belongs to the cooking notes; the portions in a person's plan are worked out from their daily
   * energy instead.
   */
  servings: number;
  /**
   * Polish sentences for the reader, one or two for each dish below.
   */
  clues: string[];
}

/** Dishes of the plan that are shown being cooked, one a day in turns. */
export const dayMeals: DayMealNotes[] = [
  {
    recipe: 105,
    difficulty: 2,
    servings: 1,
    clues: [
      'Sos musi być gęsty, zanim wbijesz jajka, inaczej się rozpłyną.',
      'Latem zamiast pomidorów z puszki weź świeże malinowe.',
    ],
  },
  {
    recipe: 307,
    difficulty: 2,
    servings: 2,
    clues: ['Łosoś jest gotowy, gdy rozchodzi się na płatki pod lekkim naciskiem widelca.'],
  },
  {
    recipe: 104,
    difficulty: 2,
    servings: 2,
    clues: [
      'Smaż na średnim ogniu: z wierzchu rumiane placuszki bywają w środku surowe.',
      'Dzieciom podaj je z musem jabłkowym.',
    ],
  },
  {
    recipe: 305,
    difficulty: 1,
    servings: 4,
    clues: ['Dyni hokkaido nie trzeba obierać.', 'Krem dobrze znosi mrożenie, ugotuj podwójnie.'],
  },
  {
    recipe: 310,
    difficulty: 2,
    servings: 2,
    clues: ['Przyprawę curry podsmaż chwilę na oliwie, odda więcej aromatu.'],
  },
  {
    recipe: 314,
    difficulty: 3,
    servings: 2,
    clues: [
      'Bakłażana posól i odstaw na kwadrans, straci goryczkę.',
      'Zostało nadzienie? Jutro będzie z niego sałatka.',
    ],
  },
  {
    recipe: 506,
    difficulty: 2,
    servings: 2,
    clues: ['Im mocniej odciśniesz cukinię, tym bardziej chrupiące będą placki.'],
  },
];
