/*
 * Gives the steps and the irrigation of one date equal halves of a row.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { IrrigationWidget } from '@/features/irrigation/widget/IrrigationWidget';
import { StepsWidget } from '@/features/steps/widget/StepsWidget';

/** A day's steps and water, side by side. */
export default function DailyTrackers({ date }: { date: string }) {
  // Compared as a string, so `date` must come in the same form as this day, or the steps widget is
  // told that it isn't today.
  const now = useCurrentDay();
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <StepsWidget date={date} today={date === now} />
      </View>
      <View style={styles.half}>
        <IrrigationWidget date={date} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
});
