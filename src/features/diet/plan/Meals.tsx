import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanMealsFromDate } from '@/features/dietLog/selectors';
import { AddToDietLogModal } from '../modals/AddToDietLogModal';
import { MealReplaceModal } from '../modals/MealReplaceModal';
import type { PlanMeal, PlanMode } from '../records';
import { addReducer, mealsModalDefaults } from './addReducer';
import { Meal } from './Meal';
import { mealsInDiary } from './mealsInDiary';

type Props = {
  meals: PlanMeal[];
  /** "YYYY-MM-DD" */
  date: string;
  mode?: PlanMode;
};

const getEntries = getPlanMealsFromDate();

/** The meals of one day, with the modals that log and replace them. */
export function Meals({ meals, date, mode = 'own' }: Props) {
  const entries = useAppSelector((state) => getEntries(state, date));
  const [{ showModal, modalType, selectedMeal }, diaryDispatch] = useReducer(
    addReducer,
    mealsModalDefaults,
  );
  const inDiary = mealsInDiary(meals, entries);
  const close = () => diaryDispatch({ type: 'CLOSE' });

  return (
    <View style={styles.list}>
      {meals.map((meal, index) => (
        <Meal
          key={String(meal.id)}
          meal={meal}
          mode={mode}
          inDiary={inDiary[index]}
          diaryDispatch={diaryDispatch}
        />
      ))}
      {/* Most days are only looked at: their modals are built with the first press. */}
      {modalType !== '' && (
        <>
          <MealReplaceModal
            show={showModal && modalType === 'swap'}
            handleClose={close}
            meal={selectedMeal}
          />
          <AddToDietLogModal
            show={showModal && modalType === 'diary'}
            handleClose={close}
            meal={selectedMeal}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 4, paddingBottom: 24, paddingHorizontal: 12 },
});
