/*
 * Shows a badge for each of an exercise's records that was set by one particular set. The records
 * come ready from `tl23ExercisesObjs`; `holdsRecord` only decides whether a record points at this
 * workout, this position and this table.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { RecordId } from '@/core/RecordId';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { RecordKind, Tl23ExerciseStats } from '../exerciseStats';
import type { Tl23Series } from '../records';
import { tl23ExercisesObjs } from '../selectors';

type Place = { series: Tl23Series[]; workoutId: RecordId | null; seriesIndex: number };

/**
 * The order here is the order on screen. Each `kind` is also the key under which the exercise's
 * stats keep that record.
 */
const badges: { kind: RecordKind; label: string; background: string; color: string }[] = [
  { kind: 'maxRm1', label: '1RM', background: '#10e878', color: '#075a2f' },
  { kind: 'maxVolume', label: 'Obj.', background: '#6ae810', color: '#1e3d04' },
  { kind: 'maxReps', label: 'powt.', background: '#10e8c8', color: '#064d61' },
  { kind: 'maxWeight', label: 'ciężar', background: '#10e84d', color: '#076722' },
  { kind: 'maxDuration', label: 'czas', background: '#10c8e8', color: '#074e5b' },
];

/** Badges for the exercise's records that one set holds. */
export function SeriesAchievements({ exerciseId, ...place }: Place & { exerciseId: RecordId }) {
  // An exercise without an entry in the diary has no stats, and so no badges.
  const stats = useAppSelector(tl23ExercisesObjs)[exerciseId];
  const held = stats ? badges.filter(({ kind }) => holdsRecord(stats, kind, place)) : [];
  if (held.length === 0) return null;
  return (
    <View style={styles.row}>
      {held.map(({ kind, label, background, color }) => (
        <View key={kind} style={[styles.badge, { backgroundColor: background }]}>
          <Icon name="trophy" label="rekord" size={12} color={color} />
          <TextSemiBold style={[styles.label, { color }]}>{label}</TextSemiBold>
        </View>
      ))}
    </View>
  );
}

/**
 * Ids are compared strictly, so 2 and "2" would not match: `workoutId` has to come in the form the
 * diary holds.
 */
function holdsRecord(stats: Tl23ExerciseStats, kind: RecordKind, place: Place): boolean {
  const { history, [kind]: record } = stats;
  if (history.length < 2 || !record) return false; // the first time everything is a record
  if (record.workoutId !== place.workoutId || record.seriesIndex !== place.seriesIndex)
    return false;
  // With squats done twice in workout 2, at 100 and then at 120, both tables have a set at index 0
  // and pass the checks above. `historyIndex` counts in the full `history`, not in `inWorkout`,
  // and leads to the entry whose `series` is the second table's array.
  const inWorkout = history.filter(({ workoutId }) => workoutId === record.workoutId);
  // An exercise that stands twice in the workout: only one of its tables holds the record.
  return inWorkout.length < 2 || history[record.historyIndex]?.series === place.series;
}

/**
 * A plain style sheet is enough, as the colours come from `badges` and not from the theme.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, paddingHorizontal: 8, paddingBottom: 8 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  label: { fontSize: 12 },
});
