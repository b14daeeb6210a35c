import { createContext } from 'react';
import { today } from '@/core/dates/day';
import { isSameId } from '@/core/lists/isSameId';
import type { RouteParams } from '@/core/navigation/RouteParams';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { uuidv4 } from '@/core/uuidv4';
import { exercisesObj, getExercisesFromIDs } from '@/features/exercisesAtlas/atlas';
import { readDraft } from '../actions';
import type {
  TlLiveExercise,
  TlLiveSeries,
  TlSentTraining,
  TlTemplate,
  TlUnits,
  TlWorkoutDraft,
} from '../records';
import { getPreviousSeries, getTemplate, getTrainingByID } from '../selectors';
import {
  durationStringFromDate,
  emptySeries,
  mapSeriesToString,
  prepareExercises,
  withPreviousSeries,
} from '../series';

/** The workout on screen: the draft with its moments as dates. */
export type WorkoutValues = Omit<TlWorkoutDraft, 'dateStart' | 'breakEnd' | 'userEmail'> & {
  key: string;
  dateStart: Date | null;
  breakEnd: Date | null;
};

/** What the series table and the entry sheet do with the workout. Positions count from 0. */
export type WorkoutSeries = {
  /** Opens the entry sheet; the position after the last one begins a new series. */
  selectSeries: (exerciseIndex: number, seriesIndex: number, scroll?: boolean) => void;
  addSeries: (exerciseIndex: number) => void;
  updateSeries: (
    exerciseIndex: number,
    seriesIndex: number,
    typed: Pick<TlLiveSeries, 'reps' | 'value' | 'units'>,
  ) => void;
  /** Does it as last time. */
  duplicateSeries: (exerciseIndex: number, seriesIndex: number) => void;
  removeSeries: (exerciseIndex: number, seriesIndex: number) => void;
};

export const WorkoutSeriesContext = createContext<WorkoutSeries | null>(null);

const blank = (): WorkoutValues => ({
  key: uuidv4(),
  templateID: '',
  type: '',
  trainingID: '',
  exercisesList: [],
  date: today(),
  dateStart: null,
  duration: '00:00:00',
  breakEnd: null,
  title: '',
});

/** With the atlas's title and picture; an exercise that it lacks has none, and keeps its place. */
const atlasExercise = (id: RecordId, series: TlLiveSeries[] = []): TlLiveExercise => {
  const [known] = getExercisesFromIDs([id]);
  return {
    id: known?.id ?? id, // a plan tells it as a text
    title: known?.title,
    image: known?.image,
    categoryID: known && Number(known.categoryID),
    series,
  };
};

/** The plan's exercises with its notes; of a maker's plan only what the atlas knows. */
const plannedExercises = ({ exercises, notes, type }: TlTemplate) =>
  exercises
    .map((id, position) => ({ id, note: notes[position] ?? '' }))
    .filter(({ id }) => type === 'custom' || exercisesObj[id]);

function fromTemplate(template: TlTemplate): WorkoutValues {
  const exercises = plannedExercises(template).map(({ id }) => atlasExercise(id));
  return {
    ...blank(),
    templateID: String(template.id),
    title: template.title,
    type: template.type,
    dateStart: new Date(),
    exercisesList: exercises.map((exercise, index) =>
      index === 0 ? { ...exercise, series: [emptySeries] } : exercise,
    ),
  };
}

/** A saved training, as one edits it. */
function fromTraining(state: RootState, id: RecordId): WorkoutValues | null {
  const training = getTrainingByID(state, id);
  if (!training) return null;
  return {
    ...blank(),
    trainingID: String(id),
    templateID: String(training.templateID),
    type: training.type,
    title: training.title,
    date: training.date,
    duration: training.duration,
    exercisesList: training.exercisesList.map((exercise) =>
      atlasExercise(exercise.id, mapSeriesToString(exercise.series)),
    ),
  };
}

const toDate = (moment: string | null) => (moment ? new Date(moment) : null);

/** The unfinished workout; its clock has run on. */
function fromDraft(state: RootState): WorkoutValues {
  const draft = readDraft(state);
  if (!draft) return blank();
  const { userEmail: _, ...values } = draft;
  return {
    ...blank(),
    ...values,
    dateStart: toDate(draft.dateStart),
    breakEnd: toDate(draft.breakEnd),
    exercisesList: draft.exercisesList.map((exercise) => ({
      ...exercise,
      series: mapSeriesToString(exercise.series),
    })),
  };
}

/** Null when there is no such training or plan. */
export function openWorkout(
  state: RootState,
  { templateID, trainingID, getCurrent }: RouteParams['TrainingLogWorkout'],
): WorkoutValues | null {
  // A correction that was left halfway goes on.
  const isBegun = isSameId(trainingID, readDraft(state)?.trainingID);
  if (trainingID !== undefined && !isBegun) return fromTraining(state, trainingID);
  if (getCurrent || isBegun) return fromDraft(state);
  if (templateID === undefined) return blank();
  const template = getTemplate(state, templateID);
  return template ? fromTemplate(template) : null;
}

/** What was done last time, exercise by exercise. */
export const previousSeriesOf = (
  state: RootState,
  { exercisesList, trainingID }: WorkoutValues,
): TlLiveSeries[][] =>
  getPreviousSeries(
    state,
    exercisesList.map(({ id }) => id),
    trainingID,
  ).map(mapSeriesToString);

export const besidePrevious = (state: RootState, workout: WorkoutValues): WorkoutValues => ({
  ...workout,
  exercisesList: withPreviousSeries(workout.exercisesList, previousSeriesOf(state, workout)),
});

/** What the plan says to each exercise of the workout. */
export function notesOf(
  exercises: readonly TlLiveExercise[],
  template: TlTemplate | undefined,
): string[] {
  const planned = template ? plannedExercises(template) : [];
  return exercises.map(({ id }, position) =>
    String(planned[position]?.id) === String(id) ? planned[position]!.note : '',
  );
}

export const toDraft = (workout: WorkoutValues): TlWorkoutDraft => ({
  ...workout,
  dateStart: workout.dateStart?.toISOString() ?? null,
  breakEnd: workout.breakEnd?.toISOString() ?? null,
});

/** All that is saved of a workout, as one text; the clock that runs on changes nothing. */
export function enteredIn(workout: WorkoutValues | TlWorkoutDraft): string {
  const { date, dateStart, duration } = workout;
  // As `fromDraft` reads them: a series without units has no value, whatever was typed.
  const exercises = workout.exercisesList.map(({ id, series }) => ({
    id,
    series: mapSeriesToString(series),
  }));
  return JSON.stringify([date, dateStart, duration, prepareExercises(exercises)]);
}

/** The workout as the service keeps it, ended now. */
export const prepareTrainingData = (workout: WorkoutValues): TlSentTraining => ({
  id: workout.trainingID,
  templateID: workout.templateID,
  date: workout.date,
  title: workout.title,
  duration: workout.dateStart ? durationStringFromDate(workout.dateStart) : workout.duration,
  exercisesList: prepareExercises(workout.exercisesList),
});

const units: TlUnits[] = ['kg', 'sec.', '-'];
export const nextUnits = (current: TlUnits): TlUnits =>
  units[(units.indexOf(current) + 1) % units.length]!;
