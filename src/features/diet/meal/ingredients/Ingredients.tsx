import { useReducer } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { IngredientReplaceModal } from '../../modals/IngredientReplaceModal';
import type { PlanMeal, PlanMealIngredient, PlanMode } from '../../records';
import { SectionTitle } from '../sections/SectionTitle';
import { changeReducer, closedList } from './changeReducer';
import { getCommonIngredients } from './getCommonIngredients';
import { Ingredient } from './Ingredient';
import { PartnerToggle } from './PartnerToggle';

type Props = {
  ingredients?: PlanMealIngredient[];
  /** What the partner eats on the meal's day. */
  partnerMeals: PlanMeal[];
  /** The meal's place in the plan. */
  dateOrderID: string;
  /** The meal's recipe. */
  mealID: number | undefined;
  mode?: PlanMode;
  /** Learns where the list begins, for the bar that scrolls to it. */
  dispatch: (action: { type: 'SET_STATE'; data: { ingredientsY: number } }) => void;
};

/** What goes into a meal of the plan. Own ingredients can be exchanged. */
export function Ingredients({
  ingredients = [],
  partnerMeals,
  dateOrderID,
  mealID,
  mode = 'own',
  dispatch,
}: Props) {
  const styles = useStyles();
  const [state, listDispatch] = useReducer(changeReducer, closedList);

  const partnerMeal = partnerMeals.find(({ meal_id }) => meal_id === mealID);
  const canShowPartner = partnerMeal !== undefined && mode === 'own';
  const showPartner = canShowPartner && state.showPartner;
  const rows = showPartner
    ? getCommonIngredients(ingredients, partnerMeal.ingredients)
    : ingredients;

  return (
    <View
      onLayout={({ nativeEvent }) =>
        dispatch({ type: 'SET_STATE', data: { ingredientsY: nativeEvent.layout.y } })
      }
      style={styles.section}
    >
      <View style={styles.heading}>
        <SectionTitle>Lista składników</SectionTitle>
        {canShowPartner && (
          <PartnerToggle
            isOn={showPartner}
            onPress={() => listDispatch({ type: 'TOGGLE_PARTNER' })}
          />
        )}
      </View>
      {rows.map((ingredient, index) => (
        <Ingredient
          key={`${ingredient.id}-${index}`}
          ingredient={ingredient}
          last={index === rows.length - 1}
          dispatch={listDispatch}
          mode={mode}
          showPartner={showPartner}
        />
      ))}
      <IngredientReplaceModal
        show={state.show}
        onClose={() => listDispatch({ type: 'HIDE' })}
        selected={state.selected}
        dateOrderID={dateOrderID}
        mealID={mealID}
      />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  section: { padding: 16 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
}));
