import type { PlanMode } from '../records';

export type MealScrollState = {
  /** The shown meal's place in the plan, and whose plan it is. */
  id: string;
  mode: PlanMode;
  headerHeight: number;
  /** The page has come up to the header, which hides what scrolls on behind it. */
  headerVisible: boolean;
  /** Where the sections begin, in px below the section bar. */
  ingredientsY: number;
  preparationY: number;
  generalY: number;
};

/** The sections that the bar leads to. */
export type SectionPlace = 'ingredientsY' | 'preparationY' | 'generalY';

export type MealScrollAction =
  | { type: 'SET_STATE'; data: Partial<MealScrollState> }
  | { type: 'CHANGE_MEAL'; id: string; mode: PlanMode };

export const mealScrollDefaults = {
  headerHeight: 0,
  headerVisible: false,
  ingredientsY: 0,
  preparationY: 0,
  generalY: 0,
};

export function scrollReducer(state: MealScrollState, action: MealScrollAction): MealScrollState {
  switch (action.type) {
    case 'SET_STATE':
      return { ...state, ...action.data };
    case 'CHANGE_MEAL':
      return { ...state, id: action.id, mode: action.mode };
  }
}
