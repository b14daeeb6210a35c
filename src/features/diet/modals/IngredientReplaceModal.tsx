import { ModalCard } from '@/components/ModalCard';
import type { PlanMealIngredient } from '../records';
import { Exchanges } from './ingredientReplace/Exchanges';
import { Selected } from './ingredientReplace/Selected';

type Props = {
  show: boolean;
  onClose: () => void;
  /** The ingredient to exchange; an empty record while none is. */
  selected: Partial<PlanMealIngredient>;
  /** The meal's place in the plan. */
  dateOrderID: string;
  /** The meal's recipe. */
  mealID: number | undefined;
};

/** Exchanges an ingredient of an own meal for a product that the service proposes. */
export function IngredientReplaceModal({ show, onClose, selected, dateOrderID, mealID }: Props) {
  const { orginal_id } = selected;
  return (
    <ModalCard label="Wymiana składnika" isOpen={show} onClose={onClose} tall>
      {/* Lives as long as one opening. A leaving card hides it anyway. */}
      {show && (
        <>
          <Selected ingredient={selected} />
          {orginal_id && mealID ? (
            <Exchanges
              dateOrderID={dateOrderID}
              mealID={mealID}
              sourceID={orginal_id}
              onClose={onClose}
            />
          ) : null}
        </>
      )}
    </ModalCard>
  );
}
