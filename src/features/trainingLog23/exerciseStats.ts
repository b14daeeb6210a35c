import type { RecordId } from '@/core/RecordId';
import type {
  Tl23Entry,
  Tl23ExerciseItem,
  Tl23Item,
  Tl23LiveSeries,
  Tl23Series,
  Tl23Workout,
} from './records';

/** Totals of a workout, and what the whole diary says about each exercise. */

export type Tl23WorkoutStats = {
  /** Repetitions of all sets that count: neither warm-up nor failure. */
  totalReps: number;
  /** Kilograms moved in them. */
  totalWeight: number;
  /** Exercises, and those of them with repetitions. */
  total: number;
  totalDone: number;
};

export type Tl23ExerciseRecord = {
  value: number;
  workoutId: RecordId | null;
  workoutDate: string;
  /** Where in `history` the occurrence stands that holds the record, and the set in it. */
  historyIndex: number;
  seriesIndex: number;
};

export type RecordKind = 'maxVolume' | 'maxRm1' | 'maxReps' | 'maxWeight' | 'maxDuration';

export type Tl23HistoryEntry = {
  workoutId: RecordId | null;
  workoutDate: string;
  series: Tl23Series[];
} & Record<RecordKind, number>;

export type Tl23ExerciseStats = {
  /** How often the exercise stands in a workout, and how often with at least one set. */
  total: number;
  done: number;
  /** The note of the latest occurrence, if that has one. */
  clientNote?: string | null;
  /** One entry an occurrence, oldest first. */
  history: Tl23HistoryEntry[];
} & Partial<Record<RecordKind, Tl23ExerciseRecord>>;

const isFlagged = (flag: Tl23Series['flag']) => flag === 'warmUp' || flag === 'failure';

/** What is no number counts as nothing. */
const numberOr0 = (value: number) => (Number.isFinite(value) ? value : 0);

/** The heaviest weight for one repetition, estimated; in whole kilograms. */
export const calculate1Rm = (reps: number, weight: number): number =>
  numberOr0(Math.round((36 / (37 - reps)) * weight));

type SeriesType = Tl23Series['type'];
type Flag = Tl23Series['flag'] | '';

export const calculateRm1 = (
  reps: number,
  value: number,
  type: SeriesType = 'weight',
  flag: Flag = '',
): number => (type === 'weight' && flag !== 'failure' ? calculate1Rm(reps, value) : 0);

export const calculateVolume = (
  reps: number,
  value: number,
  type: SeriesType = 'weight',
  flag: Flag = '',
): number => (type === 'weight' && flag !== 'failure' ? numberOr0(reps * value) : 0);

export const calculateDuration = (
  value: number,
  type: SeriesType = 'weight',
  flag: Flag = '',
): number => (type === 'time' && flag !== 'failure' ? numberOr0(value) : 0);

export function getWorkoutStats(workout: {
  items: readonly Tl23Item<Tl23LiveSeries>[];
}): Tl23WorkoutStats {
  const stats = { totalReps: 0, totalWeight: 0, total: 0, totalDone: 0 };
  const exercises = workout.items.flatMap((item) =>
    item.type === 'exercise' ? [item] : item.items,
  );
  for (const { series } of exercises) {
    const counted = (series ?? []).filter(({ flag }) => !isFlagged(flag));
    const reps = counted.reduce((sum, set) => sum + numberOr0(Number(set.reps)), 0);
    stats.total += 1;
    stats.totalDone += reps > 0 ? 1 : 0;
    stats.totalReps += reps;
    stats.totalWeight += counted
      .filter(({ type }) => type === 'weight')
      .reduce((sum, set) => sum + numberOr0(Number(set.reps) * (set.value ?? 0)), 0);
  }
  return stats;
}

export type Tl23WorkoutWithStats = Tl23Workout & { stats: Tl23WorkoutStats };
export type Tl23DiaryEntry = Tl23WorkoutWithStats | Exclude<Tl23Entry, Tl23Workout>;

export const addStatsToWorkouts = (entries: readonly Tl23Entry[]): Tl23DiaryEntry[] =>
  entries.map((entry) =>
    entry.type === 'training' ? { ...entry, stats: getWorkoutStats(entry) } : entry,
  );

const weightOf = ({ value }: Tl23Series) => value ?? 0;
const ofWeight = (valueOf: (set: Tl23Series) => number | undefined) => (set: Tl23Series) =>
  set.type === 'weight' ? valueOf(set) : undefined;

/** What a set counts in each kind of record; nothing where it can't set one. Asked for every set of the log. */
const recordValues = Object.entries({
  maxReps: ({ reps }) => reps,
  maxVolume: ofWeight((set) => calculateVolume(set.reps, weightOf(set))),
  maxWeight: ofWeight(weightOf),
  maxRm1: ofWeight((set) => (set.reps <= 8 ? calculateRm1(set.reps, weightOf(set)) : undefined)),
  maxDuration: (set) =>
    set.type === 'time' ? calculateDuration(weightOf(set), set.type) : undefined,
} satisfies Record<RecordKind, (set: Tl23Series) => number | undefined>) as [
  RecordKind,
  (set: Tl23Series) => number | undefined,
][];

/** The exercises at any depth, in order. */
const exercisesIn = (items: readonly Tl23Item[] | undefined): Tl23ExerciseItem[] =>
  (items ?? []).flatMap((item) => (item.type === 'exercise' ? [item] : exercisesIn(item.items)));

const NO_BESTS = { maxVolume: 0, maxRm1: 0, maxReps: 0, maxWeight: 0, maxDuration: 0 };

function addOccurrence(stats: Tl23ExerciseStats, item: Tl23ExerciseItem, workout: Tl23Workout) {
  const series = item.series ?? [];
  const of = { workoutId: workout.id, workoutDate: workout.date };
  const bests = { ...NO_BESTS };
  series.forEach((set, seriesIndex) => {
    if (isFlagged(set.flag)) return;
    for (const [kind, valueOf] of recordValues) {
      const value = valueOf(set);
      if (value === undefined) continue;
      const record = stats[kind];
      // Only a strictly better set takes a record over.
      if (!record || value > record.value) {
        stats[kind] = { value, ...of, historyIndex: stats.history.length, seriesIndex };
      }
      bests[kind] = Math.max(bests[kind], value);
    }
  });
  stats.total += 1;
  stats.done += series.length > 0 ? 1 : 0;
  stats.clientNote = item.clientNote;
  stats.history.push({ ...of, series, ...bests });
}

/** By exercise id; `entries` come newest first. */
export function getExercisesStats(
  entries: readonly Tl23Entry[],
): Record<string, Tl23ExerciseStats> {
  const table: Record<string, Tl23ExerciseStats> = {};
  for (let index = entries.length - 1; index >= 0; index -= 1) {
    const workout = entries[index]!;
    if (workout.type !== 'training') continue;
    for (const item of exercisesIn(workout.items)) {
      const stats = (table[item.exerciseId] ??= { total: 0, done: 0, history: [] });
      addOccurrence(stats, item, workout);
    }
  }
  return table;
}
