/*
 * Joins a meal's hours and label into a one-line pill, and draws nothing when both are missing or
 * empty.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import type { PlanMeal } from '../../records';

/** When the meal is eaten, in the middle of the header: "07:30 Śniadanie". */
export function MealTime({ hours, label }: Partial<Pick<PlanMeal, 'hours' | 'label'>>) {
  // Dropping the missing part before joining keeps a lone label free of a leading space: no hours
  // and "Obiad" give "Obiad".
  const text = [hours, label].filter(Boolean).join(' ');
  if (!text) return null;
  return (
    <Text numberOfLines={1} style={styles.pill}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  pill: {
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 15,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: 'bold',
    color: '#000',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});
