import { ModalCard } from '@/components/ModalCard';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { IngredientPicture } from '../parts/IngredientPicture';
import type { PlanMeal, PlanMealIngredient } from '../records';
import { Amount } from './ingredientReplace/Amount';
import { IngredientProposals } from './ingredientReplace/IngredientProposals';
import { Selected } from './proposals/Selected';

type Props = {
  meal: Partial<PlanMeal>;
  /** The one to exchange; the modal is open while there is one. */
  ingredient: PlanMealIngredient | null;
  onClose: () => void;
};

/** Exchanges an ingredient of an own meal for a product that the service proposes. */
export function DietMealReplaceIngredient({ meal: { id, meal_id }, ingredient, onClose }: Props) {
  const styles = useStyles();
  return (
    <ModalCard label="Wymiana składnika" isOpen={ingredient !== null} onClose={onClose} tall>
      {ingredient && (
        <>
          <Selected picture={<IngredientPicture img={ingredient.img} size={60} />}>
            <TextSemiBold style={styles.label}>{ingredient.label}</TextSemiBold>
            <Amount of={ingredient} />
          </Selected>
          {id && meal_id && ingredient.orginal_id ? (
            <IngredientProposals
              id={id}
              mealID={meal_id}
              sourceID={ingredient.orginal_id}
              onClose={onClose}
            />
          ) : null}
        </>
      )}
    </ModalCard>
  );
}

const useStyles = makeStyles((theme) => ({
  label: { fontSize: 18, lineHeight: 24, color: theme.colorPrimary },
}));
