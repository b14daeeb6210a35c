import type { PlanMeal } from '../records';

/** The modals of a day's meals: one of them at a time, for one meal. */
export type MealsModalState = {
  showModal: boolean;
  /** "diary" logs the meal, "swap" replaces it. Kept while the modal closes. */
  modalType: '' | 'diary' | 'swap';
  selectedMeal: Partial<PlanMeal>;
};

export type MealsModalAction =
  | { type: 'SELECT_MEAL'; meal: PlanMeal }
  | { type: 'SWAP_MEAL'; meal: PlanMeal }
  | { type: 'CLOSE' };

export const mealsModalDefaults: MealsModalState = {
  showModal: false,
  modalType: '',
  selectedMeal: {},
};

export const selectMeal = (meal: PlanMeal): MealsModalAction => ({ type: 'SELECT_MEAL', meal });
export const swapMeal = (meal: PlanMeal): MealsModalAction => ({ type: 'SWAP_MEAL', meal });

export function addReducer(state: MealsModalState, action: MealsModalAction): MealsModalState {
  switch (action.type) {
    case 'SELECT_MEAL':
      return { showModal: true, modalType: 'diary', selectedMeal: action.meal };
    case 'SWAP_MEAL':
      return { showModal: true, modalType: 'swap', selectedMeal: action.meal };
    case 'CLOSE':
      return { ...state, showModal: false };
  }
}
