import type { RootState } from '@/core/store/rootReducer';
import { uuidv4 } from '@/core/uuidv4';
import type { Tl23ExerciseStats } from '../exerciseStats';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type {
  Tl23Block,
  Tl23CurrentWorkout,
  Tl23ExerciseItem,
  Tl23Item,
  Tl23LiveSeries,
  Tl23Moment,
} from '../records';
import { tl23ExercisesObjs } from '../selectors';
import type { WorkoutValues } from './workoutForm';

/** What a workout screen begins with: a template, a saved workout, or the unfinished one. */

type Items = Tl23Item<Tl23LiveSeries>[];

/** Null for a template that isn't there (any more). */
export function loadFromTemplate(state: RootState, templateId: RecordId): WorkoutValues | null {
  const template = state.trainingLog23.trainingLogTemplates.find((each) =>
    isSameId(each.id, templateId),
  );
  if (!template) return null;
  const warmUp = unlessEmpty(template.warmUp);
  const stretching = unlessEmpty(template.stretching);
  const cardio = template.cardio ?? null;
  return {
    ...notStarted(),
    templateId: template.id,
    title: template.title,
    information: template.information ?? null,
    date: null,
    duration: null,
    warmUp,
    warmUpDone: warmUp && false,
    stretching,
    stretchingDone: stretching && false,
    cardio,
    cardioDescription: template.cardioDescription ?? null,
    cardioDone: cardio === null ? null : 0,
    items: addHistory(withAllFields(template.items), tl23ExercisesObjs(state)),
  };
}

/** A correction that was left halfway goes on. Null for a workout that isn't there (any more). */
export function loadFromWorkouts(state: RootState, id: RecordId): WorkoutValues | null {
  const { corrections, currentWorkout } = state.trainingLog23;
  const begun = findById(corrections ?? [], id);
  // With a key of its own: the screen that began it may still lie beneath; see `wasCorrectedElsewhere`.
  if (begun) return { ...withMoments(begun), key: uuidv4() };
  if (isSameId(currentWorkout?.id, id)) return { ...withMoments(currentWorkout!), key: uuidv4() };
  const workout = state.trainingLog23.trainingLogItems.find((entry) => isSameId(entry.id, id));
  if (workout?.type !== 'training') return null;
  const cardio = workout.cardio ?? null;
  return {
    ...notStarted(),
    id: workout.id,
    templateId: workout.templateId ?? null,
    title: workout.title,
    information: workout.information ?? null,
    date: workout.date || null,
    duration: workout.duration,
    warmUp: unlessEmpty(workout.warmUp),
    warmUpDone: workout.warmUpDone ?? null,
    stretching: unlessEmpty(workout.stretching),
    stretchingDone: workout.stretchingDone ?? null,
    cardio: Number(cardio),
    cardioDescription: workout.cardioDescription ?? null,
    cardioDone: cardio === null ? null : (workout.cardioDone ?? null),
    items: withAllFields(workout.items),
  };
}

/** Null when no workout is unfinished. */
export const loadCurrentWorkout = ({ trainingLog23 }: RootState): WorkoutValues | null =>
  trainingLog23.currentWorkout && withMoments(trainingLog23.currentWorkout);

const withMoments = (workout: Tl23CurrentWorkout): WorkoutValues => ({
  ...workout,
  date: workout.date ?? null,
  dateTimeStart: toDate(workout.dateTimeStart),
  stopwatchDateStart: toDate(workout.stopwatchDateStart),
  stopwatchDateEnd: toDate(workout.stopwatchDateEnd),
});

/** The saved workout as one text, to tell whether it is still the same. */
export const savedText = ({ trainingLog23 }: RootState, { id }: WorkoutValues): string =>
  JSON.stringify(findById(trainingLog23.trainingLogItems, id) ?? null);

/**
 * Whether another screen or phone has corrected the same workout since this one opened (`saved`: its text back
 * then). Those sets count, and this form would undo them.
 */
export function wasCorrectedElsewhere(
  state: RootState,
  workout: WorkoutValues,
  saved: string,
): boolean {
  if (workout.id === undefined || workout.id === null) return false;
  const begun = findById(state.trainingLog23.corrections ?? [], workout.id);
  return begun ? begun.key !== workout.key : savedText(state, workout) !== saved;
}

const notStarted = () => ({
  key: uuidv4(),
  dateTimeStart: null,
  stopwatchMode: null,
  stopwatchDateStart: null,
  stopwatchDateEnd: null,
});

function toDate(moment?: Tl23Moment): Date | null {
  const date = moment ? new Date(moment) : null;
  return date && !Number.isNaN(date.getTime()) ? date : null;
}

const unlessEmpty = (block?: Tl23Block | null): Tl23Block | null =>
  block?.items?.length ? block : null;

/** Every exercise and group with the same fields; each set gets the key of its row on screen. */
const withAllFields = (items: readonly Tl23Item[]): Items =>
  (items as readonly Partial<Tl23ExerciseItem>[]).map((item) => ({
    exerciseId: item.exerciseId ?? null,
    type: item.type,
    seriesNote: item.seriesNote ?? null,
    seriesPerSide: item.seriesPerSide ?? 0,
    clientNote: item.clientNote ?? null,
    note: item.note ?? null,
    items: withAllFields(item.items ?? []),
    series: (item.series ?? []).map((set) => ({ ...set, id: uuidv4() })),
  })) as unknown as Items;

type ExercisesStats = Readonly<Record<string, Tl23ExerciseStats>>;

/** The last workout's sets stand in each exercise as planned ones, with its values as hints. */
const addHistory = (items: Items, exercises: ExercisesStats): Items =>
  items.map((item) =>
    item.type === 'exercise'
      ? addHistoryExercise(item, exercises[item.exerciseId])
      : ({ ...item, items: addHistory(item.items, exercises) } as typeof item),
  );

function addHistoryExercise(
  exercise: Tl23ExerciseItem<Tl23LiveSeries>,
  stats?: Tl23ExerciseStats,
): Tl23ExerciseItem<Tl23LiveSeries> {
  if (!stats) return exercise;
  const last = stats.history.findLast(({ series }) => series.length > 0);
  return {
    ...exercise,
    // The note is the newest workout's, even if that one has no sets of the exercise.
    clientNote: stats.clientNote ?? null,
    series: (last?.series ?? []).map(({ reps, value, type, flag }) => ({
      id: uuidv4(),
      reps: null,
      value: null,
      type,
      flag: flag === 'warmUp' ? flag : null,
      historyReps: reps,
      historyValue: value,
      historyType: type,
    })),
  };
}
