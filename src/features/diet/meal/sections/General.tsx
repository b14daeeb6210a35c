import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from '../../parts/SectionTitle';
import type { PlanMeal, PlanMode } from '../../records';
import { Energy } from './Energy';
import { Macronutrients } from './Macronutrients';
import { OtherMeals } from './OtherMeals';
import { Rating } from './Rating';

type Props = {
  meal: Partial<PlanMeal>;
  mode: PlanMode;
  changeMeal: (id: string, mode: PlanMode) => void;
};

/** What the meal is made of in figures, the user's rating, and the way to the day's other meals. */
export function General({ meal, mode, changeMeal }: Props) {
  const styles = useStyles();
  const { meal_id, nutritions } = meal;
  return (
    <View style={styles.section}>
      <SectionTitle>Ogólne</SectionTitle>
      <Energy energy={nutritions?.energy} ratio={nutritions?.energyRatio} />
      <Macronutrients nutritions={nutritions} />
      {/* A recipe's rating that is still on its way must not touch the stars of the next one. */}
      {mode === 'own' && meal_id !== undefined && <Rating key={meal_id} mealID={meal_id} />}
      <OtherMeals meal={meal} mode={mode} changeMeal={changeMeal} />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  section: { gap: 16, paddingTop: 28, paddingHorizontal: 16 },
}));
