/*
 * Fills ShareCard with a workout's result: a random praise, four figures and, for a workout from a
 * plan, a coloured strip. Missing figures become zeros, so the card can be drawn with no data but
 * `close`. The weight follows the unit in the log's settings, through WeightValue and WeightUnits.
 * When the saved workout's id is known, the card also gets a button that closes it and opens the
 * preview.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { workoutStatsDownloaded, workoutStatsShared } from '@/core/analytics';
import { redirectToWorkoutPreview } from '@/core/navigation/redirects';
import type { RecordId } from '@/core/RecordId';
import type { Tl23WorkoutStats } from '../exerciseStats';
import type { Tl23CurrentWorkout, Tl23Workout } from '../records';
import { WeightUnits, WeightValue } from '../series/WeightValue';
import { ShareCard } from './ShareCard';

export type WorkoutDoneProps = {
  /** The saved workout's; without it the card doesn't lead there. */
  id?: RecordId | null;
  /**
   * Partial, because each figure that is left out is shown as 0.
   */
  stats?: Partial<Tl23WorkoutStats>;
  duration?: string | null;
  /** "plan" for a workout of the maker's plan. */
  source?: string | null;
  workout?: Tl23Workout | Tl23CurrentWorkout;
  date?: string;
};

/**
 * The index is the random number times the length, rounded down: 0.5 gives 3, "Idziesz w dobrym
 * kierunku!". As Math.random stays below 1, the index can't run past the end, and praises can be
 * added or removed freely.
 */
const praises = [
  'Wspaniale!',
  'Dobra robota!',
  'Tak trzymaj!',
  'Idziesz w dobrym kierunku!',
  'Świetnie Ci idzie!',
  'Twój cel jest coraz bliżej!',
  'Oby tak dalej!',
];

/** The summary of a finished workout. */
export function WorkoutDone({
  id,
  stats = {},
  duration,
  source,
  close,
}: WorkoutDoneProps & { close: () => void }) {
  // Once for the card, so that the picture says what the screen says.
  const [praise] = useState(() => praises[Math.floor(Math.random() * praises.length)]);
  // These defaults replace only undefined; a null in `stats` would reach the card as null.
  const { totalReps = 0, totalWeight = 0, total = 0, totalDone = 0 } = stats;
  // The card lies over the whole app, so it is closed before the preview opens. The `!` holds
  // because ShareCard gets this function only when `id` is neither null nor undefined.
  const showWorkout = () => {
    close();
    redirectToWorkoutPreview(id!);
  };
  return (
    <ShareCard
      close={close}
      handlePreview={(id ?? null) === null ? undefined : showWorkout}
      onShared={workoutStatsShared}
      onSaved={workoutStatsDownloaded}
    >
      <TextBlack style={styles.praise}>{praise}</TextBlack>
      <Pulse delay={600}>
        <TextSemiBold style={styles.title}>Trening ukończony!</TextSemiBold>
      </Pulse>
      <View style={styles.figures}>
        <Figure caption="Wykonane ćwiczenia">{`${totalDone}/${total}`}</Figure>
        <Figure caption="Podniesione ciężary">
          <WeightValue value={totalWeight} />{' '}
          <Text style={styles.unit}>
            <WeightUnits />
          </Text>
        </Figure>
        <Figure caption="Liczba powtórzeń">{totalReps}</Figure>
        <Figure caption="Czas trwania">{duration || '00:00:00'}</Figure>
      </View>
      {source === 'plan' && (
        <View style={styles.plan}>
          <TextSemiBold style={styles.planText}>Trenuję z planem Tervanta!</TextSemiBold>
        </View>
      )}
    </ShareCard>
  );
}

/** How much the phone's letters may grow here: with larger ones "01:02:14" takes two lines. */
const LARGEST = 1.2;

/**
 * The children land inside a single text element, so they must be strings, numbers or nested
 * texts. That is why WeightValue and WeightUnits return plain strings.
 */
function Figure({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <View style={styles.figure}>
      <TextBlack maxFontSizeMultiplier={LARGEST} style={styles.value}>
        {children}
      </TextBlack>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  );
}

/**
 * Each figure takes half the width and the row wraps, so the four figures stand in two rows of
 * two.
 */
const styles = StyleSheet.create({
  praise: { fontSize: 26, textAlign: 'center', color: '#fff' },
  title: { marginTop: 4, fontSize: 18, textAlign: 'center', color: '#fff' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, marginTop: 24 },
  figure: { width: '50%' },
  value: { fontSize: 28, color: '#fff' },
  unit: { fontSize: 16 },
  caption: { fontSize: 13, color: '#a9aebb' },
  plan: { marginTop: 24, padding: 10, borderRadius: 8, backgroundColor: '#db182e' },
  planText: { fontSize: 16, textAlign: 'center', color: '#fff' },
});
