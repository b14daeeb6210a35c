/*
 * Holds the training log in the store: templates, entries, the unfinished workout, the
 * corrections, the settings and the marks of the last sync. Reducers build new objects and arrays
 * instead of changing the old ones. An answer that carries the saved record is merged into its
 * list together with the new sync marks. An answer without the record leaves the list alone and
 * marks the log as not loaded, so that a later load can bring it. Removals filter the list by id
 * and take over the answer's sync marks.
 */
import { updateItemInArray } from '@/core/lists/updateItemInArray';
import { createSlice } from '@/core/store/createSlice';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type {
  Tl23CurrentWorkout,
  Tl23DiaryData,
  Tl23Entry,
  Tl23NoteAnswer,
  Tl23RemovalAnswer,
  Tl23Template,
  Tl23TemplateAnswer,
  Tl23WorkoutAnswer,
  TrainingLog23Settings,
} from './records';

export type TrainingLog23State = {
  syncId: string;
  syncLastUpdate: string;
  /** "": not loaded, or stale */
  status: '' | 'loading' | 'loaded';
  /** The last load failed, and none has begun since. */
  failed: boolean;
  trainingLogTemplates: Tl23Template[];
  /** Workouts and notes. */
  trainingLogItems: Tl23Entry[];
  /** The unfinished workout. */
  currentWorkout: Tl23CurrentWorkout | null;
  /**
   * Saved workouts that are being corrected, each with its `id`, and unfinished ones that wait while
   * `currentWorkout` is another one; null until the device's copy is read.
   */
  corrections: Tl23CurrentWorkout[] | null;
  settings: TrainingLog23Settings;
};

/**
 * Also the initial settings of the state. The object is shared, so replace it through the settings
 * action and don't change its fields.
 */
export const defaultSettings: TrainingLog23Settings = {
  autoBreak: false,
  stopwatchNotifications: true,
  weightUnits: 'kg',
  weightStep: 1,
};

const initialState: TrainingLog23State = {
  syncId: '',
  syncLastUpdate: '',
  status: '',
  failed: false,
  trainingLogTemplates: [],
  trainingLogItems: [],
  currentWorkout: null,
  corrections: null,
  settings: defaultSettings,
};

/**
 * Adds the id of the removed record to the service's answer, since the reducers need it to filter
 * the list.
 */
type Removal = Tl23RemovalAnswer & { id: RecordId };

type WithId = { id: RecordId | null };

/** The record takes the place of the one with its id; a new one goes first. */
function upsert<Item extends WithId>(list: Item[], item: Item): Item[] {
  // A record that is found keeps its position: saving B in [A, B, C] gives [A, new B, C]. One that
  // isn't found gives -1 and goes before A.
  const index = list.findIndex(({ id }) => isSameId(id, item.id));
  return index < 0 ? [item, ...list] : updateItemInArray(list, item, index);
}

/**
 * An id that isn't in the list removes nothing, but the result is still a new array.
 */
const without = <Item extends WithId>(list: Item[], id: unknown): Item[] =>
  list.filter((item) => !isSameId(item.id, id));

/**
 * A mark missing from the answer becomes "" and doesn't keep its old value, because the result is
 * spread over the state.
 */
const syncOf = ({ syncId = '', syncLastUpdate = '' }: Tl23RemovalAnswer) => ({
  syncId,
  syncLastUpdate,
});

/** The service has what was saved, but only the next load brings it. */
const stale = { syncId: '', status: '' as const };

const { reducer, actions } = createSlice(initialState, {
  // A shallow merge: fields not given stay, while a given list or settings object replaces the old
  // one whole.
  TL23_TRAINING_LOG_SET_STATE: (state, data: Partial<TrainingLog23State>) => ({
    ...state,
    ...data,
  }),

  TL23_TRAINING_LOG_UPDATE_SETTINGS: (state, settings: TrainingLog23Settings) => ({
    ...state,
    settings,
  }),

  // `templates` and `items` are renamed to the state's own fields, and everything else in the data
  // goes in under its own name. `further` is spread last, so its values win over those already in
  // the state.
  TL23_TRAINING_LOG_GET_ALL: (
    state,
    {
      templates,
      items,
      ...further
    }: Tl23DiaryData & Pick<TrainingLog23State, 'settings' | 'corrections'>,
  ) => ({
    ...state,
    status: 'loaded' as const,
    trainingLogTemplates: templates,
    trainingLogItems: items,
    ...further,
  }),

  // `template` is split off first, so that only the rest of the answer reaches `syncOf`.
  TL23_TRAINING_LOG_SAVE_TEMPLATE: (state, { template, ...sync }: Tl23TemplateAnswer) =>
    template
      ? {
          ...state,
          ...syncOf(sync),
          trainingLogTemplates: upsert(state.trainingLogTemplates, template),
        }
      : { ...state, ...stale },

  TL23_TRAINING_LOG_REMOVE_TEMPLATE: (state, data: Removal) => ({
    ...state,
    ...syncOf(data),
    trainingLogTemplates: without(state.trainingLogTemplates, data.id),
  }),

  // The caller decides whether the save ends the unfinished workout. This applies in both cases
  // below: with `endsCurrentWorkout` the workout is cleared even if the answer brings no
  // `training`, because the save itself has gone through.
  TL23_TRAINING_LOG_SAVE_WORKOUT: (
    state,
    { training, endsCurrentWorkout, ...sync }: Tl23WorkoutAnswer & { endsCurrentWorkout: boolean },
  ) => ({
    ...state,
    currentWorkout: endsCurrentWorkout ? null : state.currentWorkout,
    ...(training
      ? { ...syncOf(sync), trainingLogItems: upsert<Tl23Entry>(state.trainingLogItems, training) }
      : stale),
  }),

  /** A workout or a note. */
  TL23_TRAINING_LOG_REMOVE_ENTRY: (state, data: Removal) => ({
    ...state,
    ...syncOf(data),
    trainingLogItems: without(state.trainingLogItems, data.id),
  }),

  // Null clears the unfinished workout. Otherwise a shallow copy is stored, so the top-level
  // object is a new one at each save, while nested values are still shared with the caller's.
  TL23_TRAINING_LOG_SAVE_CURRENT_WORKOUT: (state, data: Tl23CurrentWorkout | null) => ({
    ...state,
    currentWorkout: data && { ...data },
  }),

  // Replaces the whole list, so the caller must pass the corrections that stay as well as the
  // changed one. An array, even an empty one, also ends the null state of "not read yet".
  TL23_TRAINING_LOG_SAVE_CORRECTIONS: (state, corrections: Tl23CurrentWorkout[]) => ({
    ...state,
    corrections,
  }),

  // Notes share `trainingLogItems` with workouts, so a new note goes before both.
  TL23_TRAINING_LOG_SAVE_NOTE: (state, { note, ...sync }: Tl23NoteAnswer) =>
    note
      ? {
          ...state,
          ...syncOf(sync),
          trainingLogItems: upsert<Tl23Entry>(state.trainingLogItems, note),
        }
      : { ...state, ...stale },

  /** The next load asks for everything again. */
  TL23_TRAINING_LOG_CLEAR_SYNC: (state) => ({
    ...state,
    syncId: '',
    status: '' as const,
    failed: false,
  }),
});

/**
 * The long action names stay inside this module; other modules import the reducer and these short
 * names.
 */
export const trainingLog23Reducer = reducer;
export const tl23SetState = actions.TL23_TRAINING_LOG_SET_STATE;
export const tl23StoreLog = actions.TL23_TRAINING_LOG_GET_ALL;
export const tl23StoreSettings = actions.TL23_TRAINING_LOG_UPDATE_SETTINGS;
export const tl23StoreTemplate = actions.TL23_TRAINING_LOG_SAVE_TEMPLATE;
export const tl23DropTemplate = actions.TL23_TRAINING_LOG_REMOVE_TEMPLATE;
export const tl23StoreWorkout = actions.TL23_TRAINING_LOG_SAVE_WORKOUT;
export const tl23StoreNote = actions.TL23_TRAINING_LOG_SAVE_NOTE;
export const tl23DropEntry = actions.TL23_TRAINING_LOG_REMOVE_ENTRY;
export const tl23StoreCurrentWorkout = actions.TL23_TRAINING_LOG_SAVE_CURRENT_WORKOUT;
export const tl23StoreCorrections = actions.TL23_TRAINING_LOG_SAVE_CORRECTIONS;
export const tl23ClearSync = actions.TL23_TRAINING_LOG_CLEAR_SYNC;
