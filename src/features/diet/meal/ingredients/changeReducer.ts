import type { PlanMealIngredient } from '../../records';

export type ListState = {
  /** The exchange is open. */
  show: boolean;
  /** The partner's amounts are shown beside the user's own. */
  showPartner: boolean;
  /** The ingredient to exchange. */
  selected: Partial<PlanMealIngredient>;
};

export type ListAction =
  | { type: 'SELECT'; selected?: PlanMealIngredient; show?: boolean }
  | { type: 'HIDE' }
  | { type: 'TOGGLE_PARTNER' };

export const closedList: ListState = { show: false, showPartner: false, selected: {} };

/** What the list of ingredients shows beside the ingredients. */
export function changeReducer(state: ListState, action: ListAction): ListState {
  switch (action.type) {
    case 'SELECT':
      return { ...state, show: action.show ?? true, selected: action.selected ?? {} };
    case 'HIDE':
      return { ...state, show: false, selected: {} };
    case 'TOGGLE_PARTNER':
      return { ...state, showPartner: !state.showPartner };
    default:
      return state;
  }
}
