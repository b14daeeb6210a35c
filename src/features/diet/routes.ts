import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const dietRoutes = {
  DietPlan: EmptyScreen,
  DietPlanMeal: EmptyScreen,
  DayMealModal: EmptyScreen,
  ExchangeMeals: EmptyScreen,
};
