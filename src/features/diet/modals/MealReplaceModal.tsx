import { ModalCard } from '@/components/ModalCard';
import type { PlanMeal } from '../records';
import { Replacements } from './mealReplace/Replacements';
import { Selected } from './mealReplace/Selected';

type Props = {
  show?: boolean;
  handleClose: () => void;
  /** The meal to replace; an empty record until one was chosen. */
  meal: Partial<PlanMeal>;
};

/** Swaps a meal of the user's own plan for another one that the service proposes. */
export function MealReplaceModal({ show = false, handleClose, meal }: Props) {
  return (
    <ModalCard label="Wymiana posiłku" isOpen={show} onClose={handleClose} tall>
      {/* Lives as long as one opening, for which a meal was chosen. A leaving card hides it anyway. */}
      {show && (
        <>
          <Selected meal={meal} />
          <Replacements meal={meal as PlanMeal} handleClose={handleClose} />
        </>
      )}
    </ModalCard>
  );
}
