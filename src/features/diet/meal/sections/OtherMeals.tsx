import { View } from 'react-native';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMode } from '../../records';
import { getDayDietPlanMealsMode } from '../../selectors';
import { MealTiles } from './MealTiles';
import { SectionTitle } from './SectionTitle';

type Props = {
  date?: string;
  selectedID: string;
  mode: PlanMode;
  changeMeal: (id: string, mode: PlanMode) => void;
};

const getDayMeals = getDayDietPlanMealsMode();

/** Pictures of all meals of the day; a press shows that meal on this page. */
export function OtherMeals({ date = today(), selectedID, mode, changeMeal }: Props) {
  const styles = useStyles();
  const ownMeals = useAppSelector((state) => getDayMeals(state, date, 'own'));
  const partnerMeals = useAppSelector((state) => getDayMeals(state, date, 'partner'));
  return (
    <View style={styles.section}>
      <SectionTitle>W tym dniu w Twojej diecie</SectionTitle>
      <MealTiles
        meals={ownMeals}
        selectedID={mode === 'own' ? selectedID : undefined}
        onChoose={(id) => changeMeal(id, 'own')}
      />
      {partnerMeals.length > 0 && (
        <>
          <TextSemiBold accessibilityRole="header" style={styles.partner}>
            Posiłki partnera
          </TextSemiBold>
          <MealTiles
            meals={partnerMeals}
            selectedID={mode === 'partner' ? selectedID : undefined}
            onChoose={(id) => changeMeal(id, 'partner')}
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
