import { useRouteParams } from '@/core/navigation/useRouteParams';
import { KeepAwake } from '@/platform/KeepAwake';
import { MealPage } from './MealPage';

/** The recipe of one meal of the plan, own or the partner's: what a customer cooks from. */
export default function DietPlanMealScreen() {
  const { id, mode = 'own' } = useRouteParams('DietPlanMeal');
  return (
    <>
      {/* An open screen may be returned to with another meal: that one begins at its top. */}
      <MealPage key={`${mode} ${id}`} openedID={String(id)} openedMode={mode} />
      <KeepAwake />
    </>
  );
}
