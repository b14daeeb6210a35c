/*
 * Reads the user's own and the partner's meals of one day from the store and draws each set as a
 * row of `MealTiles`. A press hands the meal's id to `changeMeal` with the mode of the row it was
 * in; what is shown next is up to the caller. Without partner meals their heading and row are left
 * out, while the own heading stays.
 */
import { View } from 'react-native';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from '../../parts/SectionTitle';
import type { PlanMeal, PlanMode } from '../../records';
import { getDayDietPlanMeals } from '../../selectors';
import { MealTiles } from './MealTiles';

type Props = {
  /** The shown one. */
  meal: Partial<PlanMeal>;
  /**
   * Decides which row may carry the mark: the other one gets undefined, even if it holds a meal
   * with the same id.
   */
  mode: PlanMode;
  changeMeal: (id: string, mode: PlanMode) => void;
};

/** Pictures of all meals of the day; a press shows that meal on this page. */
export function OtherMeals({ meal: { id, date = today() }, mode, changeMeal }: Props) {
  // A meal without a date, such as an empty record, has fallen back to today, so the selectors
  // below still get a day.
  const styles = useStyles();
  const ownMeals = useAppSelector((state) => getDayDietPlanMeals(state, date, 'own'));
  const partnerMeals = useAppSelector((state) => getDayDietPlanMeals(state, date, 'partner'));
  return (
    <View style={styles.section}>
      <SectionTitle>W tym dniu w Twojej diecie</SectionTitle>
      <MealTiles
        meals={ownMeals}
        selectedID={mode === 'own' ? id : undefined}
        onChoose={(chosen) => changeMeal(chosen, 'own')}
      />
      {partnerMeals.length > 0 && (
        <>
          <TextSemiBold accessibilityRole="header" style={styles.partner}>
            Posiłki partnera
          </TextSemiBold>
          <MealTiles
            meals={partnerMeals}
            selectedID={mode === 'partner' ? id : undefined}
            onChoose={(chosen) => changeMeal(chosen, 'partner')}
          />
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  section: { gap: 8 },
  partner: { marginTop: 4, fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
}));
