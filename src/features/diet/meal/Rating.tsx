/*
 * Passes the stored rating of a recipe to the stars and dispatches a new one when the user picks
 * it. The result comes back through the store, while a notice tells of success or failure.
 */
import { StyleSheet, View } from 'react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { Stars } from '@/components/Stars';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { rateMeal } from '../actions/rateMeal';
import { SectionTitle } from '../parts/SectionTitle';
import { getDietPlanMealRating } from '../selectors';
import { notifySuccess } from '@/components/alerts/notifySuccess';

/** The user's stars for a recipe, wherever the plan has it. */
export function Rating({ mealID }: { mealID: number }) {
  const dispatch = useAppDispatch();
  // Looked up by the recipe's number, not by the string id of the meal in the plan. Without a
  // stored rating the stars get 0.
  const stored = useAppSelector((state) => getDietPlanMealRating(state, mealID));

  const send = async (value: number) => {
    try {
      // Without the await, a rejected request would slip past the catch and the thanks would
      // appear at once.
      await dispatch(rateMeal(mealID, value));
    } catch (failure) {
      const title = 'Przepraszamy, wystąpił bląd!';
      BaseNotify({ title, duration: 1500, componentProps: { type: 'error' } });
      checkAuthError(failure);
      // Leaves before the thanks, which would otherwise follow the error notice.
      return;
    }
    notifySuccess('Dziękujemy za ocenę posiłku!');
  };

  return (
    <View style={styles.section}>
      <SectionTitle>Twoja ocena posiłku</SectionTitle>
      <View style={styles.stars}>
        <Stars label="Twoja ocena posiłku" rate={stored ?? 0} onRate={send} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6 },
  stars: { marginLeft: -6 }, // the first star begins where the title does
});
