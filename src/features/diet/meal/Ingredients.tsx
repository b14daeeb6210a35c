/*
 * Lists the ingredients of a meal, adds the partner's amounts on request and opens the exchange
 * window. The rows are worked out from the store and the toggle on each render, so a changed plan
 * shows without any copying into state. Pressing a row's button stores its ingredient, which opens
 * the window, and closing sets it back to null.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { DietMealReplaceIngredient } from '../modals/DietMealReplaceIngredient';
import { SectionTitle } from '../parts/SectionTitle';
import type { PlanMeal, PlanMealIngredient, PlanMode } from '../records';
import { getDayDietPlanMeals } from '../selectors';
import { getCommonIngredients } from './getCommonIngredients';
import { Ingredient } from './Ingredient';
import { partnerColor } from './partnerColor';

/** What goes into a meal of the plan. Own ingredients can be exchanged. */
export function Ingredients({ meal, mode }: { meal: Partial<PlanMeal>; mode: PlanMode }) {
  const styles = useStyles();
  const partnerMeals = useAppSelector((state) => getDayDietPlanMeals(state, meal.date, 'partner'));
  const [wantsPartner, setWantsPartner] = useState(false);
  const [exchanged, setExchanged] = useState<PlanMealIngredient | null>(null);

  const { ingredients = [] } = meal;
  // Matched by dish and not by place in the plan, as the totals make sense only when both eat the
  // same. For a partner's meal this stays undefined, which also hides the toggle.
  const partnerMeal =
    mode === 'own' ? partnerMeals.find(({ meal_id }) => meal_id === meal.meal_id) : undefined;
  // Both conditions are needed: the toggle's state survives a change of meal on the same page, and
  // the next meal may have no match.
  const rows =
    partnerMeal && wantsPartner
      ? getCommonIngredients(ingredients, partnerMeal.ingredients)
      : ingredients;

  // The index in the key keeps rows apart when one product id comes twice.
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

type PartnerToggleProps = { isOn: boolean; onPress: () => void };

/** Shows and hides the partner's amounts. */
function PartnerToggle({ isOn, onPress }: PartnerToggleProps) {
  const styles = useStyles();
  const theme = useTheme();
  const color = isOn ? partnerColor(theme.mode) : theme.colorSecondary;
  // The visible text is shortened, so the full name is given to screen readers.
  return (
    <PressableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel="Składniki partnera"
      accessibilityState={{ checked: isOn }}
      onPress={onPress}
      style={styles.toggle}
    >
      <Icon name={isOn ? 'checkbox-outline' : 'square-outline'} size={22} color={color} />
      <Text style={[styles.label, { color }]}>skł. partnera</Text>
    </PressableOpacity>
  );
}

/**
 * The height of 44 keeps the heading equally tall with and without the toggle.
 */
const useStyles = makeStyles(() => ({
  section: { padding: 16 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  label: { fontSize: 16 },
}));
