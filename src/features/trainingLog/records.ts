import type { RecordId } from '@/core/RecordId';

/** The records of the classic training log. */

export type Sync = { syncId?: string; syncLastUpdate?: string };

export type TlUnits = 'kg' | 'sec.' | '-';

/** One series as the service keeps it. */
export type TlSeries = { reps: number; value: number; units: TlUnits };

export type TlExercise = {
  /** Of the exercise atlas. */
  id: RecordId;
  series: TlSeries[];
};

/** A finished workout. */
export type TlTraining = {
  id: RecordId;
  type: 'training';
  /** "" when it followed no template. */
  templateID: RecordId;
  /** "YYYY-MM-DD" */
  date: string;
  title: string;
  /** "01:05:09" */
  duration: string;
  exercisesList: TlExercise[];
};

export type TlNote = { id: RecordId; type: 'note'; date: string; body: string };

export type TlEntry = TlTraining | TlNote;

/** A plan to train by. */
export type TlTemplate = {
  id: RecordId;
  title: string;
  /** "plan": the maker's, which can only be followed; "custom": the user's own. */
  type: 'plan' | 'custom';
  /** Exercise ids of the atlas in their order; one may stand several times. */
  exercises: RecordId[];
  /** What the plan says to the exercise at the same position. */
  notes: string[];
};

/** One series on screen: texts as typed, beside those of the exercise's previous training. */
export type TlLiveSeries = {
  reps: string;
  value: string;
  units: TlUnits;
  pReps: string;
  pValue: string;
  pUnits: TlUnits;
};

/** An exercise of a running workout. One that the atlas lacks has neither title nor picture. */
export type TlLiveExercise = {
  id: RecordId;
  title?: string;
  image?: string;
  categoryID?: number;
  series: TlLiveSeries[];
};

/** The unfinished workout, as the device keeps it. */
export type TlWorkoutDraft = {
  templateID: string;
  type: string;
  /** The training that is being corrected; "" for a new one. */
  trainingID: string;
  exercisesList: TlLiveExercise[];
  date: string;
  /** When its clock started, ISO 8601; null while it stands. */
  dateStart: string | null;
  duration: string;
  /** When the running break ends. */
  breakEnd: string | null;
  title: string;
  /** Whose it is. */
  userEmail?: string;
  /** The workout's key for `sendOnce`: the same each time it is resumed, so that it is saved once. */
  key?: string;
  /** One for each time it was sent; if no answer came, the service may have it all the same. */
  sent?: TlTry[];
};

/** A training on its way to the service; a new one has the id "". */
export type TlSentTraining = Omit<TlTraining, 'type'>;

/** `others`: the ids of older trainings that hold the same. */
export type TlTry = TlSentTraining & { others?: RecordId[] };

export type TlDiaryAnswer = Sync & { templates: TlTemplate[]; items: TlEntry[] };
/** The `id` is there also when the record itself was answered without its content. */
type Saved = Sync & { id?: RecordId };
export type TlTemplateAnswer = Saved & { template?: TlTemplate };
export type TlTrainingAnswer = Saved & { training?: TlTraining };
export type TlNoteAnswer = Saved & { note?: TlNote };
export type TlRemovalAnswer = Sync & { deletedId?: RecordId };
