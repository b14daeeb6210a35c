/*
 * Shows one day of the plan, with its meals picked from the store by date and mode. A day without
 * meals shows the loader while the plan is pending and the empty-day content otherwise.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Loading } from '@/components/Loading';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { PlanMode } from '../records';
import { getDayDietPlanMeals } from '../selectors';
import { Meals } from './Meals';
import { NoMeals } from './noMeals/NoMeals';

type Props = {
  /** "YYYY-MM-DD" */
  date: string;
  today: string;
  mode: PlanMode;
  showNextDay: () => void;
};

/** The page of one day. */
export function BrowseDay({ date, today, mode, showNextDay }: Props) {
  const meals = useAppSelector((state) => getDayDietPlanMeals(state, date, mode));
  const isPending = useAppSelector(({ diet }) => diet.dietPlan.pending);

  // Both conditions matter: with meals at hand, a reload leaves them on screen instead of swapping
  // them for the loader.
  if (meals.length === 0 && isPending) return <Loading />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {meals.length > 0 ? (
        <Meals meals={meals} date={date} mode={mode} />
      ) : (
        <NoMeals date={date} today={today} mode={mode} showNextDay={showNextDay} />
      )}
    </ScrollView>
  );
}

/**
 * Lets short content fill the height of the page, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
