/*
 * Draws the sets of one exercise from one workout as a card that can be shared or saved as a
 * picture. The exercise is looked up in the atlas by its id, and its summary and sets are passed
 * as children to ShareCard, which owns the buttons, the snapshot and the closing. Nothing is kept
 * in state here: all data comes in as props, and the two analytics functions are handed on to run
 * when sharing or saving has succeeded.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { exerciseStatsDownloaded, exerciseStatsShared } from '@/core/analytics';
import { fullDay } from '@/core/dates/formatDay';
import type { RecordId } from '@/core/RecordId';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import type { Tl23Series } from '../records';
import { ExerciseSummary } from '../series/ExerciseSummary';
import { Series } from '../series/Series';
import { ShareCard } from './ShareCard';

export type ExerciseSeriesProps = {
  /** "YYYY-MM-DD" */
  date: string;
  series: Tl23Series[];
  exerciseId: RecordId;
  /** The saved workout of these sets. */
  workoutId: RecordId | null;
};

/**
 * exerciseSeriesNotify passes the title beside `componentProps`, not inside it, so the exported
 * props leave it out.
 */
type Props = ExerciseSeriesProps & { title: string; close: () => void };

/** What somebody did of one exercise in one workout. */
export function ExerciseSeries({ title, date, series, exerciseId, workoutId, close }: Props) {
  const exercise = exercisesObj[exerciseId];
  // The summary can't be drawn without the atlas record. For an unknown id the whole card is left
  // out, with its frame and buttons.
  if (!exercise) return null;
  return (
    <ShareCard close={close} onShared={exerciseStatsShared} onSaved={exerciseStatsDownloaded}>
      <TextBlack style={styles.title}>{title}</TextBlack>
      <Text style={styles.date}>{fullDay(date)}</Text>
      <View style={styles.exercise}>
        <ExerciseSummary exercise={exercise} withCategory={false} color="#fff" />
      </View>
      <Series series={series} exerciseId={exerciseId} workoutId={workoutId} onBlack />
    </ShareCard>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 22, color: '#fff' },
  date: { marginTop: 2, fontSize: 14, color: '#a9aebb' },
  exercise: { flexDirection: 'row', marginTop: 16, marginBottom: 8 },
});
