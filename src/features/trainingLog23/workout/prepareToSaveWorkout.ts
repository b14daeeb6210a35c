/*
 * Builds the record that is saved from the form's values, filling missing fields with defaults on
 * the way. The groups are flattened first, then the sets of each resulting exercise are cleaned
 * and filtered.
 */
import { today } from '@/core/dates/day';
import { flattenGroups } from '../flattenGroups';
import type { Tl23Item, Tl23LiveSeries, Tl23Series, Tl23Workout } from '../records';
import { durationStringFromDate } from '../seriesTables';
import type { WorkoutValues } from './workoutForm';

/** The workout as the service keeps it: without what was only planned, its groups flattened. */
export const prepareToSaveWorkout = (workout: WorkoutValues): Tl23Workout => ({
  id: workout.id ?? null,
  title: workout.title ?? 'Brak tytułu',
  templateId: workout.templateId ?? null,
  type: 'training',
  date: workout.date ?? today(),
  duration: getWorkoutDuration(workout),
  warmUp: workout.warmUp ?? null,
  warmUpDone: workout.warmUpDone ?? null,
  stretching: workout.stretching ?? null,
  stretchingDone: workout.stretchingDone ?? null,
  cardio: workout.cardio ?? null,
  cardioDone: (workout.cardioDone ?? null) as Tl23Workout['cardioDone'],
  items: flattenGroups(workout.items as Tl23Item[]).map((exercise) => ({
    ...exercise,
    series: prepareSeries(exercise.series),
  })),
});

/**
 * A duration of three parts, such as "01:05:00", is kept; null or "45:00" gives way to the time
 * derived from `dateTimeStart`.
 */
const getWorkoutDuration = ({ duration, dateTimeStart }: WorkoutValues): string =>
  duration?.split(':').length === 3 ? duration : durationStringFromDate(dateTimeStart);

/**
 * Null needs its own test, because Number(null) is 0.
 */
const isNumber = (value: unknown) =>
  value !== null && value !== undefined && !Number.isNaN(Number(value));

/**
 * Drops the row key and any set without a result: 8 reps with a null value go for type "weight"
 * but stay for "none".
 */
const prepareSeries = (series?: Tl23LiveSeries[] | null): Tl23Series[] =>
  (Array.isArray(series) ? series : [])
    .map(({ id: _rowKey, ...set }) => ({
      ...set,
      value: set.type === 'none' ? null : set.value,
      flag: set.flag ?? null,
      type: set.type ?? 'weight',
    }))
    .filter(
      (set): set is Tl23Series & { flag: NonNullable<Tl23Series['flag']> | null } =>
        isNumber(set.reps) && (set.type === 'none' || isNumber(set.value)),
    );
