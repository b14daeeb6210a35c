import { durationText } from '@/core/dates/durationText';
import { toHundredths } from '@/core/numbers/decimals';
import type {
  TlEntry,
  TlExercise,
  TlLiveExercise,
  TlLiveSeries,
  TlSentTraining,
  TlSeries,
  TlUnits,
} from './records';

/** Series as the service keeps them and as one types them, and what they add up to. */

type TypedSeries = { reps: string | number; value: string | number; units: TlUnits };

/** The whole number at the beginning of a text; 0 for none. */
const readReps = (reps?: string | number): number => parseInt(String(reps), 10) || 0;

/** A series without repetitions was not done. */
const isDone = ({ reps }: Pick<TypedSeries, 'reps'>) => readReps(reps) !== 0;

const readValue = (value?: string | number): number =>
  parseFloat(String(value ?? '').replace(',', '.'));

const parseValueToString = ({ value, units }: TypedSeries): string => {
  const number = readValue(value);
  return units === '-' || Number.isNaN(number) ? '' : String(number);
};

/** The series that were done, as texts to edit. */
export const mapSeriesToString = (series: readonly TypedSeries[]): TlLiveSeries[] =>
  series.filter(isDone).map((one) => ({
    ...emptySeries,
    reps: String(one.reps),
    value: parseValueToString(one),
    units: one.units,
  }));

export const emptySeries: TlLiveSeries = {
  reps: '',
  value: '',
  units: 'kg',
  pReps: '',
  pValue: '',
  pUnits: 'kg',
};

export const hasCompletedSeries = (exercises: readonly TlLiveExercise[]): boolean =>
  exercises.some(({ series }) => series.some(({ reps }) => readReps(reps) > 0));

/** An exercise keeps its place even when none of its series was done. */
export const prepareExercises = (
  exercises: readonly TlLiveExercise[],
): TlSentTraining['exercisesList'] =>
  exercises.map(({ id, series }) => ({
    id,
    series: series.filter(isDone).map(({ reps, value, units }) => ({
      reps: readReps(reps),
      value: readValue(value) || 0,
      units,
    })),
  }));

type PreviousSeries = readonly (readonly TypedSeries[])[];

/** What was done last time, at the same position of the same exercise. */
export const previousValues = (previous?: TypedSeries) => ({
  pReps: String(previous?.reps ?? ''),
  pValue: previous ? parseValueToString(previous) : '',
  pUnits: previous?.units ?? 'kg',
});

/** Each exercise with at least as many series as last time, each beside the one it follows. */
export const withPreviousSeries = (
  exercises: readonly TlLiveExercise[],
  previous: PreviousSeries,
): TlLiveExercise[] =>
  exercises.map((exercise, position) => {
    const last = previous[position] ?? [];
    const { series } = exercise;
    const length = Math.max(series.length, last.length);
    return {
      ...exercise,
      series: Array.from({ length }, (_, index) => ({
        ...(series[index] ?? emptySeries),
        ...(last[index] && previousValues(last[index])),
      })),
    };
  });

const MOST_SECONDS = 100 * 3600 - 1;

/** The time from `start` to now; the clock of a workout that nobody finished stops at "99:59:59". */
export const durationStringFromDate = (start: Date): string =>
  durationText(
    Math.min(MOST_SECONDS, Math.max(0, Math.floor((Date.now() - start.getTime()) / 1000))),
  );

// Sums of what the service keeps

const seriesOf = (exercises: readonly TlExercise[]): TlSeries[] =>
  exercises.flatMap(({ series }) => series);

/** Kilograms; seconds and series without a value add nothing. */
export const totalWeightInTraining = (exercises: readonly TlExercise[]): number =>
  toHundredths(
    seriesOf(exercises)
      .filter(({ units }) => units === 'kg')
      .reduce((sum, { reps, value }) => sum + reps * value, 0),
  );

export const totalRepsInTraining = (exercises: readonly TlExercise[]): number =>
  seriesOf(exercises).reduce((sum, { reps }) => sum + reps, 0);

export const doneExercises = (exercises: readonly TlExercise[]): number =>
  exercises.filter(({ series }) => series.length > 0).length;

const secondsOf = (duration: string): number => {
  const parts = duration.split(':').map(readReps);
  return parts.length === 3 ? parts[0]! * 3600 + parts[1]! * 60 + parts[2]! : 0;
};

/** How much the log holds; `duration` in seconds, `weight` in kilograms. */
export function totalsOf(entries: readonly TlEntry[]) {
  const trainings = entries.filter((entry) => entry.type === 'training');
  return {
    trainings: trainings.length,
    notes: entries.filter(({ type }) => type === 'note').length,
    duration: trainings.reduce((sum, { duration }) => sum + secondsOf(duration), 0),
    weight: toHundredths(
      trainings.reduce((sum, { exercisesList }) => sum + totalWeightInTraining(exercisesList), 0),
    ),
  };
}
