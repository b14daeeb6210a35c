import { asList, asNumber, asText } from '@/core/api/asSent';
import { withoutNulls } from '@/core/api/withoutNulls';
import { dayOf } from '@/core/dates/day';
import { uuidv4 } from '@/core/uuidv4';
import type {
  Tl23Block,
  Tl23CurrentWorkout,
  Tl23DiaryData,
  Tl23ExerciseItem,
  Tl23Item,
  Tl23LiveSeries,
  Tl23NoteAnswer,
  Tl23Series,
  Tl23Template,
  Tl23TemplateAnswer,
  Tl23Workout,
  Tl23WorkoutAnswer,
} from './records';

/**
 * The log's records as every screen may take them: each list is a list, each figure a number. Nothing is
 * left out of a plan or a workout, nor put into it, since the app sends them back whole. What is exported
 * holds for the classic log's records too.
 */

/** What isn't there stays so, and null stays null. */
const ifSent = <Sent, Whole>(sent: Sent, whole: (sent: NonNullable<Sent>) => Whole) =>
  sent === undefined || sent === null ? (sent as Sent & (null | undefined)) : whole(sent);

const wholeSeries = (set: Tl23Series): Tl23Series => {
  const { reps, value } = set;
  const type = set.type || 'weight';
  return {
    ...set,
    type,
    reps: reps === null ? reps : asNumber(reps, type === 'time' ? 1 : 0), // a plan may leave it open
    value: type === 'none' || value === null ? null : asNumber(value, 0),
  };
};

/** The atlas knows its exercises by numbers. */
const atlasId = ({ exerciseId }: { exerciseId: number }) => asNumber(exerciseId, exerciseId);

const wholeExercise = (item: Tl23ExerciseItem): Tl23ExerciseItem => ({
  ...item,
  type: 'exercise',
  exerciseId: atlasId(item),
  items: ifSent(item.items, (items) => asList(items) as []),
  seriesPerSide: ifSent(item.seriesPerSide, (sides) => asNumber(sides)),
  series: ifSent(item.series, (series) => asList(series).map(wholeSeries)),
});

const wholeItem = (item: Tl23Item): Tl23Item => {
  const members: Tl23ExerciseItem[] = asList(item.items);
  const type = item.type || (members.length > 0 ? 'combined' : 'exercise');
  return type === 'exercise'
    ? wholeExercise(item as Tl23ExerciseItem)
    : { ...item, type, items: members.map(wholeExercise) };
};

const wholeBlock = (block: Tl23Block): Tl23Block => ({
  ...block,
  items: ifSent(block.items, (items) =>
    asList(items).map((item) => ({ ...item, exerciseId: atlasId(item) })),
  ),
});

/** What a plan and a workout have in common. */
const wholePlan = <Plan extends Tl23Template | Tl23Workout>(plan: Plan): Plan => ({
  ...plan,
  title: plan.title ?? 'Brak tytułu',
  warmUp: ifSent(plan.warmUp, wholeBlock),
  stretching: ifSent(plan.stretching, wholeBlock),
  cardio: ifSent(plan.cardio, (minutes) => asNumber(minutes)),
  items: asList(plan.items).map(wholeItem),
});

const wholeWorkout = (workout: Tl23Workout): Tl23Workout => ({
  ...wholePlan(workout),
  date: dayOf(workout.date),
  duration: workout.duration || '00:00:00',
  cardioDone: asNumber(workout.cardioDone),
});

const wholeLiveItem = (item: Tl23Item<Tl23LiveSeries>): Tl23Item<Tl23LiveSeries> => {
  const { series } = item as Tl23ExerciseItem<Tl23LiveSeries>;
  return {
    ...item,
    items: asList<Tl23ExerciseItem<Tl23LiveSeries>>(item.items).map(wholeLiveItem),
    series: asList(series).map((set) => ({
      ...set,
      id: set.id ?? uuidv4(), // the app that this one replaces gave it to some only
      reps: asNumber(set.reps) ?? null,
      value: asNumber(set.value) ?? null,
    })),
  } as typeof item;
};

/** The unfinished workout as this phone has kept it, perhaps for an earlier version; null: it is none. */
export const wholeUnfinished = (kept: Partial<Tl23CurrentWorkout>): Tl23CurrentWorkout | null =>
  Array.isArray(kept.items)
    ? {
        ...kept,
        key: kept.key ?? uuidv4(), // the app that this one replaces gave it none
        title: typeof kept.title === 'string' ? kept.title : undefined,
        information: asText(kept.information) || null,
        date: dayOf(kept.date) || null, // earlier versions kept the moment at which the day was chosen
        cardioDescription: asText(kept.cardioDescription) || null,
        warmUp: ifSent(kept.warmUp, wholeBlock) ?? null,
        stretching: ifSent(kept.stretching, wholeBlock) ?? null,
        items: asList(kept.items, ({ type }) => type).map(wholeLiveItem),
        sent: asList(kept.sent),
      }
    : null;

export const wholeNote = <Note extends { date: string; body: string }>(note: Note): Note => ({
  ...note,
  date: dayOf(note.date),
  body: note.body ?? '',
});

export const hasId = ({ id }: { id: unknown }) => id !== undefined && id !== null && id !== '';
export const isShown = (entry: { id: unknown; type: string }) =>
  hasId(entry) && (entry.type === 'training' || entry.type === 'note');

export const wholeDiary = ({
  templates,
  items,
  ...sync
}: Partial<Tl23DiaryData>): Tl23DiaryData => ({
  ...withoutNulls(sync),
  templates: asList(templates, hasId).map((template) => wholePlan(template)),
  items: asList(items, isShown).map((entry) =>
    entry.type === 'note' ? wholeNote(entry) : wholeWorkout(entry),
  ),
});

/**
 * The answers to changes. If one lacks the record's content, the record is left out and the log is loaded
 * anew.
 */

export const wholeTemplateAnswer = ({ template, ...sync }: Tl23TemplateAnswer) => ({
  ...withoutNulls(sync),
  id: template?.id,
  template: template?.items && hasId(template) ? wholePlan(template) : undefined,
});

export const wholeWorkoutAnswer = ({ training, ...sync }: Tl23WorkoutAnswer) => ({
  ...withoutNulls(sync),
  id: training?.id,
  training: training?.items && hasId(training) ? wholeWorkout(training) : undefined,
});

export const wholeNoteAnswer = ({ note, ...sync }: Tl23NoteAnswer) => ({
  ...sync,
  id: note?.id,
  note: note?.body !== undefined && hasId(note) ? wholeNote(note) : undefined,
});
