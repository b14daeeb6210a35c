import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { rateMeal } from '../actions/rateMeal';
import { SectionTitle } from '../parts/SectionTitle';
import { getDietPlanMealRating } from '../selectors';

const RATES = [1, 2, 3, 4, 5];

/** The user's stars for a recipe, wherever the plan has it. */
export function Rating({ mealID }: { mealID: number }) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => getDietPlanMealRating(state, mealID));
  /** The rate that is on its way to the service. */
  const [sent, setSent] = useState<number | null>(null);
  const rate = sent ?? stored;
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
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel="Twoja ocena posiłku"
        style={[styles.stars, pending && styles.pending]}
      >
        {RATES.map((value) => (
          <PressableOpacity
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={`Oceń na ${value}`}
            aria-checked={value === rate}
            disabled={pending}
            onPress={() => handleRate(value)}
            pressedOpacity={1}
            style={styles.star}
          >
            <Icon name="star" size={32} color={rate && rate >= value ? '#ecb10d' : '#d2d6db'} />
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

const notify = (title: string, type: 'success' | 'error') =>
  BaseNotify({ title, duration: 1500, componentProps: { type } });

const styles = StyleSheet.create({
  section: { gap: 6 },
  stars: { flexDirection: 'row', marginLeft: -6 },
  pending: { opacity: 0.4 },
  star: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
