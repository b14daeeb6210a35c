/*
 * Lists a day's meals as cards and keeps one shared state for the modals above them. A card's
 * press stores the meal with the modal's name, and both modals read that state, so at most one is
 * open at a time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanMealsFromDate } from '@/features/dietLog/selectors';
import { AddToDietLogModal } from '../modals/AddToDietLogModal';
import { DietMealReplace } from '../modals/DietMealReplace';
import type { PlanMeal, PlanMode } from '../records';
import { Meal, type OpenedModal } from './Meal';
import { mealsInDiary } from './mealsInDiary';

type Props = {
  meals: PlanMeal[];
  /** "YYYY-MM-DD" */
  date: string;
  mode: PlanMode;
};

/** The meals of one day, with the modals that log and replace them. */
export function Meals({ meals, date, mode }: Props) {
  const entries = useAppSelector((state) => getPlanMealsFromDate(state, date));
  // Matched to `meals` by position: the flag at index 2 belongs to the third card.
  const inDiary = mealsInDiary(meals, entries);
  const [opened, setOpened] = useState<OpenedModal>();
  // Both modals get `isOpen` false but stay mounted with their meal. Resetting the state to
  // undefined would remove them at once, in the middle of closing.
  const close = () => setOpened(opened && { ...opened, modal: null });

  return (
    <View style={styles.list}>
      {meals.map((meal, index) => (
        <Meal
          key={String(meal.id)}
          meal={meal}
          mode={mode}
          inDiary={inDiary[index]}
          openModal={setOpened}
        />
      ))}
      {/* Most days are only looked at: their modals are built with the first press. */}
      {opened && (
        <>
          <DietMealReplace isOpen={opened.modal === 'swap'} onClose={close} meal={opened.meal} />
          <AddToDietLogModal isOpen={opened.modal === 'diary'} onClose={close} meal={opened.meal} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 4, paddingBottom: 24, paddingHorizontal: 12 },
});
