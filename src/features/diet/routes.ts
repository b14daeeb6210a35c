import { lazyScreen } from '@/components/screen/lazyScreen';

/** What this feature shows on its routes over the whole app. */
export const dietRoutes = {
  DietPlan: lazyScreen(() => import('./plan/DietPlanScreen')),
  DietPlanMeal: lazyScreen(() => import('./meal/DietPlanMealScreen')),
  DayMealModal: lazyScreen(() => import('./dayMeal/DayMealScreen')),
  ExchangeMeals: lazyScreen(() => import('./servicePages/ExchangeMealsScreen')),
};
