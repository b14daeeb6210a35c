import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanMealsFromDate } from '@/features/dietLog/selectors';
import { mealsFromPlanDayInDiary } from '../menus';
import { AddToDietLogModal } from '../modals/AddToDietLogModal';
import { DietMealReplace } from '../modals/DietMealReplace';
import type { PlanMeal, PlanMode } from '../records';
import { addReducer, mealsModalDefaults } from './addReducer';
import { Meal } from './Meal';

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
  const inDiary = mealsFromPlanDayInDiary(meals, entries);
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
          <DietMealReplace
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
