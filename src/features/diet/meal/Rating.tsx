import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { Stars } from '@/components/Stars';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { rateMeal } from '../actions/rateMeal';
import { SectionTitle } from '../parts/SectionTitle';
import { getDietPlanMealRating } from '../selectors';

/** The user's stars for a recipe, wherever the plan has it. */
export function Rating({ mealID }: { mealID: number }) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => getDietPlanMealRating(state, mealID));
  /** The rate that is on its way to the service. */
  const [sent, setSent] = useState<number | null>(null);
  const pending = sent !== null;

  const handleRate = async (value: number) => {
    setSent(value);
    try {
      await dispatch(rateMeal(mealID, value));
      notify('Dziękujemy za ocenę posiłku!', 'success');
    } catch {
      notify('Przepraszamy, wystąpił bląd!', 'error');
    }
    setSent(null);
  };

  return (
    <View style={styles.section}>
      <SectionTitle>Twoja ocena posiłku</SectionTitle>
      <View style={[styles.stars, pending && styles.pending]}>
        <Stars
          label="Twoja ocena posiłku"
          rate={sent ?? stored ?? 0}
          onRate={handleRate}
          disabled={pending}
        />
      </View>
    </View>
  );
}

const notify = (title: string, type: 'success' | 'error') =>
  BaseNotify({ title, duration: 1500, componentProps: { type } });

const styles = StyleSheet.create({
  section: { gap: 6 },
  stars: { marginLeft: -6 }, // the first star begins where the title does
  pending: { opacity: 0.4 },
});
