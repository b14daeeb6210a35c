/*
 * Lists a meal's ingredients and, on request, sets the partner's amounts beside them when the
 * partner has the same recipe that day. The rows are worked out anew on each render from the meal,
 * the partner's plan and the toggle, so no joined list is stored. Choosing an ingredient to
 * exchange puts it into state, from which the exchange dialog gets it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/useAppSelector';
import { DietMealReplaceIngredient } from '../../modals/DietMealReplaceIngredient';
import { SectionTitle } from '../../parts/SectionTitle';
import type { PlanMeal, PlanMealIngredient, PlanMode } from '../../records';
import { getDayDietPlanMeals } from '../../selectors';
import { getCommonIngredients } from './getCommonIngredients';
import { Ingredient } from './Ingredient';
import { PartnerToggle } from './PartnerToggle';

/** What goes into a meal of the plan. Own ingredients can be exchanged. */
export function Ingredients({ meal, mode }: { meal: Partial<PlanMeal>; mode: PlanMode }) {
  const partnerMeals = useAppSelector((state) => getDayDietPlanMeals(state, meal.date, 'partner'));
  // Kept apart from whether there is a partner's meal: without one the toggle is hidden and the
  // plain list shows, whatever this says.
  const [wantsPartner, setWantsPartner] = useState(false);
  const [exchanged, setExchanged] = useState<PlanMealIngredient | null>(null);

  const { ingredients = [] } = meal;
  // Matched by meal_id, the recipe, since id names the meal's place in a plan. In the partner's
  // own plan there is nothing to set beside it.
  const partnerMeal =
    mode === 'own' ? partnerMeals.find(({ meal_id }) => meal_id === meal.meal_id) : undefined;
  // With 100 of a product here and "50,5" for the partner, the joined row has a partnerAmount of
  // 50.5 and a commonAmount of 150.5.
  const rows =
    partnerMeal && wantsPartner
      ? getCommonIngredients(ingredients, partnerMeal.ingredients)
      : ingredients;

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionTitle>Lista składników</SectionTitle>
        {partnerMeal && (
          <PartnerToggle isOn={wantsPartner} onPress={() => setWantsPartner(!wantsPartner)} />
        )}
      </View>
      {rows.map((ingredient, index) => (
        <Ingredient
          key={`${ingredient.id}-${index}`}
          ingredient={ingredient}
          last={index === rows.length - 1}
          mode={mode}
          onExchange={() => setExchanged(ingredient)}
        />
      ))}
      <DietMealReplaceIngredient
        meal={meal}
        ingredient={exchanged}
        onClose={() => setExchanged(null)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: 16 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
});
