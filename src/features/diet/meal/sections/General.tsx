import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMeal, PlanMode } from '../../records';
import { Energy } from './Energy';
import { Macronutrients } from './Macronutrients';
import { OtherMeals } from './OtherMeals';
import { Rating } from './Rating';
import { SectionTitle } from './SectionTitle';

type Props = {
  meal: Partial<PlanMeal>;
  /** The meal's place in the plan. */
  id: string;
  mode: PlanMode;
  changeMeal: (id: string, mode: PlanMode) => void;
};

/** What the meal is made of in figures, the user's rating, and the way to the day's other meals. */
export function General({ meal, id, mode, changeMeal }: Props) {
  const styles = useStyles();
  const { date, meal_id, nutritions } = meal;
  return (
    <View style={styles.section}>
      <SectionTitle>Ogólne</SectionTitle>
      <Energy energy={nutritions?.energy} ratio={nutritions?.energyRatio} />
      <Macronutrients nutritions={nutritions} />
      {/* A recipe's rating that is still on its way must not touch the stars of the next one. */}
      {mode === 'own' && meal_id !== undefined && <Rating key={meal_id} mealID={meal_id} />}
      <OtherMeals date={date} selectedID={id} mode={mode} changeMeal={changeMeal} />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  section: { gap: 16, paddingTop: 28, paddingHorizontal: 16 },
}));
