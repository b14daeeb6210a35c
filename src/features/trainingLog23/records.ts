import type { RecordId } from '@/core/RecordId';

/** The workout log's records. Weights are kilograms whatever unit the user sees; times are seconds. */

export type Tl23SeriesType = 'weight' | 'time' | 'none';
export type Tl23SeriesFlag = 'warmUp' | 'failure';

/** One set. */
export type Tl23Series = {
  /** 1 for a timed set. */
  reps: number;
  value: number | null;
  type: Tl23SeriesType;
  flag?: Tl23SeriesFlag | null;
  /** The matching set of the exercise's last workout, kept as a hint. */
  historyReps?: number | null;
  historyValue?: number | null;
  historyType?: Tl23SeriesType | null;
  /** A row's key while the set is on screen; never sent. */
  id?: string;
};

/** A set of a running workout: as long as it has no repetitions it is only planned. */
export type Tl23LiveSeries = Omit<Tl23Series, 'reps'> & { reps: number | null };

export type Tl23ExerciseItem<Series = Tl23Series> = {
  type: 'exercise';
  /** The exercise's id in the atlas. */
  exerciseId: number;
  /** The planned sets, in words. */
  seriesNote?: string | null;
  /** 1 when the planned sets are meant per side. */
  seriesPerSide?: number | null;
  /** The plan author's note. */
  note?: string | null;
  /** The user's own note. */
  clientNote?: string | null;
  series?: Series[] | null;
  items?: [] | null;
  /** Only on its way to the service: the group's type and position, such as "circuit:1". */
  group?: string;
};

export type Tl23GroupType = 'combined' | 'circuit';

/** Exercises done together. */
export type Tl23ExerciseGroup<Series = Tl23Series> = {
  type: Tl23GroupType;
  note?: string | null;
  items: Tl23ExerciseItem<Series>[];
};

export type Tl23Item<Series = Tl23Series> = Tl23ExerciseItem<Series> | Tl23ExerciseGroup<Series>;

/** The warm-up or the stretching of a workout. */
export type Tl23Block = {
  items?: { exerciseId: number; seriesNote?: string | null; seriesPerSide?: number | null }[];
};

export type Tl23Template = {
  id: RecordId;
  title: string;
  /** The user's own, of the maker's plan, or of a studio. */
  type: 'custom' | 'plan' | 'studio';
  information?: string | null;
  warmUp?: Tl23Block | null;
  stretching?: Tl23Block | null;
  /** Planned minutes. */
  cardio?: number | null;
  /** "%cardio%" in it stands for the planned minutes. */
  cardioDescription?: string | null;
  items: Tl23Item[];
};

export type Tl23Workout = {
  /** Null until the service has it. */
  id: RecordId | null;
  title: string;
  templateId?: RecordId | null;
  type: 'training';
  /** "YYYY-MM-DD" */
  date: string;
  /** "01:05:09" */
  duration: string;
  warmUp?: Tl23Block | null;
  warmUpDone?: boolean | null;
  stretching?: Tl23Block | null;
  stretchingDone?: boolean | null;
  cardio?: number | null;
  /** Minutes. */
  cardioDone?: number | '' | null;
  items: Tl23Item[];
  /** Sent by the service only: "plan" for a workout of the maker's plan. */
  source?: string | null;
  information?: string | null;
  cardioDescription?: string | null;
};

export type Tl23Note = {
  id: RecordId | null;
  type?: 'note';
  /** "YYYY-MM-DD" */
  date: string;
  body: string;
};

/** A note on its way to the service; a new one has neither id nor type. */
export type Tl23SentNote = Omit<Tl23Note, 'body'> & { body: string | null };

export type Tl23Entry = Tl23Workout | (Tl23Note & { type: 'note' });

/** A moment: a `Date` while the app runs, a text once it was read from the device. */
export type Tl23Moment = Date | string | null;

export type Tl23SentAs = Pick<Tl23Workout, 'date'> & {
  /** The repetitions by exercise, as one text. */
  sets: string;
  /** The ids of older workouts that hold the same. */
  others: RecordId[];
};

/** The unfinished workout, as the workout screen keeps it. */
export type Tl23CurrentWorkout = {
  /** Set while a saved workout is being edited. */
  id?: RecordId | null;
  /** Tells it from every other workout, also before the service has given it an id. */
  key?: string;
  /** Whose it is; set once, when it is first kept. */
  userEmail?: string;
  templateId?: RecordId | null;
  title?: string;
  information?: string | null;
  /** "YYYY-MM-DD": a day, which stays the same in every time zone. */
  date?: string | null;
  dateTimeStart?: Tl23Moment;
  duration?: string | null;
  stopwatchDateStart?: Tl23Moment;
  stopwatchDateEnd?: Tl23Moment;
  stopwatchMode?: 'countdown' | 'timer' | null;
  warmUp?: Tl23Block | null;
  warmUpDone?: boolean | null;
  stretching?: Tl23Block | null;
  stretchingDone?: boolean | null;
  cardio?: number | null;
  cardioDescription?: string | null;
  cardioDone?: number | string | null;
  items: Tl23Item<Tl23LiveSeries>[];
  /** One for each time it was sent; if no answer came, the service may have it all the same. */
  sent?: Tl23SentAs[];
  /** The exercise last worked on. */
  highlightedFieldKey?: string | null;
};

export type TrainingLog23Settings = {
  weightUnits: 'kg' | 'lb';
  /** What the minus and plus buttons of a weight change. */
  weightStep: 0.25 | 0.5 | 1;
  /** Starts a rest countdown after each saved set. */
  autoBreak: boolean;
  /** Tells in the background when a rest has ended. */
  stopwatchNotifications: boolean;
};

type Sync = { syncId?: string; syncLastUpdate?: string };

export type Tl23DiaryData = Sync & { templates: Tl23Template[]; items: Tl23Entry[] };
/** The `id` is there also when the record itself was answered without its content. */
type Saved = Sync & { id?: RecordId | null };
export type Tl23TemplateAnswer = Saved & { template?: Tl23Template };
export type Tl23WorkoutAnswer = Saved & { training?: Tl23Workout };
export type Tl23NoteAnswer = Saved & { note?: Tl23Note & { type: 'note' } };
export type Tl23RemovalAnswer = Sync & { deletedId?: RecordId };
