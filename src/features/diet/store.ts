import { createSliceReducer } from '@/core/store/createSliceReducer';

export type DietState = {
  dayMeals: { loaded: boolean; pending: boolean; days: unknown[] };
  dietPlan: {
    loaded: boolean;
    pending: boolean;
    meals: unknown[];
    partnerMeals: unknown[];
    tomorrow_start_date: string | null;
    ratings: Record<string, unknown>;
  };
  dietReload: { date: string | null; log: unknown[] };
};

const initialState: DietState = {
  dayMeals: { loaded: false, pending: false, days: [] },
  dietPlan: {
    loaded: false,
    pending: false,
    meals: [],
    partnerMeals: [],
    tomorrow_start_date: null,
    ratings: {},
  },
  dietReload: { date: null, log: [] },
};

export const DietClear = () => ({ type: 'DIET_CLEAR' });

export const dietReducer = createSliceReducer(initialState, {
  DIET_CLEAR: () => initialState,
});
