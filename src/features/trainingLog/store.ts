import { createSlice } from '@/core/store/createSlice';
import { isSameId } from '@/core/lists/isSameId';
import { updateItemInArray } from '@/core/lists/updateItemInArray';
import type { RecordId } from '@/core/RecordId';
import type { ActivitiesAnswer, ActivityEntry } from '@/features/activities/records';
import type {
  Sync,
  TlDiaryAnswer,
  TlEntry,
  TlNoteAnswer,
  TlRemovalAnswer,
  TlTemplate,
  TlTemplateAnswer,
  TlTrainingAnswer,
  TlWorkoutDraft,
} from './records';

/** The classic training log of older accounts, and `features/activities`: the service syncs them as one. */
export type TrainingLogState = {
  /** Whether the activities are loaded. */
  loaded: boolean;
  pending: boolean;
  failed: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: ActivityEntry[];
  /** Whether the classic log is loaded and still up to date. */
  trainingLogLoaded: boolean;
  trainingLogPending: boolean;
  trainingLogFailed: boolean;
  /** The unfinished workout; `data` is the JSON text of a `TlWorkoutDraft`. */
  trainingLogCurrent: { title: string; date: string; data: string } | null;
  trainingLogItems: TlEntry[];
  trainingLogTemplates: TlTemplate[];
};

const initialState: TrainingLogState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  trainingLogLoaded: false,
  trainingLogPending: false,
  trainingLogFailed: false,
  trainingLogCurrent: null,
  trainingLogItems: [],
  trainingLogTemplates: [],
};

const syncOf = ({ syncId = '', syncLastUpdate = '' }: Sync) => ({
  syncId,
  syncLastUpdate,
});

type Listed = { id: RecordId; type: string };

/**
 * The record takes the place of the one it replaces; a new one goes first. Trainings and notes stand in
 * one list, and a note may have the id of a training.
 */
function upsert<Item extends Listed>(list: Item[], item: Item): Item[] {
  const index = list.findIndex(({ id, type }) => type === item.type && isSameId(id, item.id));
  return index < 0 ? [item, ...list] : updateItemInArray(list, item, index);
}

const withoutEntry =
  (type: TlEntry['type']) =>
  (state: TrainingLogState, { deletedId, ...sync }: TlRemovalAnswer): TrainingLogState => {
    const isRemoved = (entry: TlEntry) => entry.type === type && isSameId(entry.id, deletedId);
    return {
      ...state,
      ...syncOf(sync),
      trainingLogItems: state.trainingLogItems.filter((entry) => !isRemoved(entry)),
    };
  };

/** To be loaded anew. A load under way doesn't count, as it may have come before the change. */
const stale = {
  trainingLogLoaded: false,
  trainingLogPending: false,
  trainingLogFailed: false,
  syncId: '',
};

const { reducer, actions } = createSlice(initialState, {
  TRAINING_LOG_SET_STATE: (state, data: Partial<TrainingLogState>) => ({ ...state, ...data }),

  TRAINING_LOG_LOAD_DATA: (state, data: ActivitiesAnswer) => ({
    ...state,
    ...syncOf(data),
    pending: false,
    loaded: true,
    items: data.items,
  }),

  /** A load on its way goes on: it finds the list changed and asks once more. */
  TRAINING_LOG_UPDATE_ACTIVITY: (state, data: ActivitiesAnswer) => ({
    ...state,
    ...syncOf(data),
    items: data.items,
  }),

  TL_TRAINING_LOG_GET_ALL: (state, data: TlDiaryAnswer) => ({
    ...state,
    ...syncOf(data),
    trainingLogLoaded: true,
    trainingLogPending: false,
    trainingLogTemplates: data.templates,
    trainingLogItems: data.items,
  }),

  TL_TRAINING_LOG_UPDATE_TEMPLATE: (state, { template, ...sync }: TlTemplateAnswer) => ({
    ...state,
    ...(template
      ? { ...syncOf(sync), trainingLogTemplates: upsert(state.trainingLogTemplates, template) }
      : stale),
  }),

  TL_TRAINING_LOG_REMOVE_TEMPLATE: (state, { deletedId, ...sync }: TlRemovalAnswer) => ({
    ...state,
    ...syncOf(sync),
    trainingLogTemplates: state.trainingLogTemplates.filter(({ id }) => !isSameId(id, deletedId)),
  }),

  TL_TRAINING_LOG_UPDATE_TRAINING: (state, { training, ...sync }: TlTrainingAnswer) => ({
    ...state,
    ...(training
      ? { ...syncOf(sync), trainingLogItems: upsert<TlEntry>(state.trainingLogItems, training) }
      : stale),
  }),

  TL_TRAINING_LOG_REMOVE_TRAINING: withoutEntry('training'),

  TL_TRAINING_LOG_UPDATE_CURRENT_TRAINING: (state, draft: TlWorkoutDraft | null) => ({
    ...state,
    trainingLogCurrent: draft && {
      title: draft.title,
      date: draft.date,
      data: JSON.stringify(draft),
    },
  }),

  TL_TRAINING_LOG_UPDATE_NOTE: (state, { note, ...sync }: TlNoteAnswer) => ({
    ...state,
    ...(note
      ? { ...syncOf(sync), trainingLogItems: upsert<TlEntry>(state.trainingLogItems, note) }
      : stale),
  }),

  TL_TRAINING_LOG_REMOVE_NOTE: withoutEntry('note'),

  TRAINING_LOG_CLEAR_SYNC: (state) => ({ ...state, ...stale }),
});

export const trainingLogReducer = reducer;
export const setState = actions.TRAINING_LOG_SET_STATE;
export const loadData = actions.TRAINING_LOG_LOAD_DATA;
export const updateActivity = actions.TRAINING_LOG_UPDATE_ACTIVITY;
export const getAllReducer = actions.TL_TRAINING_LOG_GET_ALL;
export const updateTemplate = actions.TL_TRAINING_LOG_UPDATE_TEMPLATE;
export const removeTemplate = actions.TL_TRAINING_LOG_REMOVE_TEMPLATE;
export const updateTraining = actions.TL_TRAINING_LOG_UPDATE_TRAINING;
export const removeTraining = actions.TL_TRAINING_LOG_REMOVE_TRAINING;
export const updateCurrentTraining = actions.TL_TRAINING_LOG_UPDATE_CURRENT_TRAINING;
export const updateNote = actions.TL_TRAINING_LOG_UPDATE_NOTE;
export const removeNote = actions.TL_TRAINING_LOG_REMOVE_NOTE;
/** The classic log loads again when it is next opened. */
export const trainingLogClearSync = actions.TRAINING_LOG_CLEAR_SYNC;
