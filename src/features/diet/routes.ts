import { lazyScreen } from '@/components/screen/lazyScreen';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const dietRoutes = {
  DietPlan: EmptyScreen,
  DietPlanMeal: lazyScreen(() => import('./meal/DietPlanMealScreen')),
  DayMealModal: lazyScreen(() => import('./dayMeal/DayMealScreen')),
  ExchangeMeals: lazyScreen(() => import('./pages/ExchangeMealsScreen')),
};
