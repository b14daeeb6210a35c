import { createSlice } from '@/core/store/createSlice';
import type { ActivitiesAnswer, ActivityEntry } from './records';

/** Activities and the classic training log of older accounts. */
export type TrainingLogState = {
  /** The activities are. */
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: ActivityEntry[];
  trainingLogLoaded: boolean;
  trainingLogCurrent: unknown;
  trainingLogItems: unknown[];
  trainingLogTemplates: unknown[];
};

const initialState: TrainingLogState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  trainingLogLoaded: false,
  trainingLogCurrent: null,
  trainingLogItems: [],
  trainingLogTemplates: [],
};

const syncOf = ({ syncId = '', syncLastUpdate = '' }: ActivitiesAnswer) => ({
  syncId,
  syncLastUpdate,
});

const { reducer, actions } = createSlice(initialState, {
  TRAINING_LOG_SET_STATE: (state, data: Partial<TrainingLogState>) => ({ ...state, ...data }),

  TRAINING_LOG_LOAD_DATA: (state, data: ActivitiesAnswer) => ({
    ...state,
    ...syncOf(data),
    pending: false,
    loaded: true,
    items: data.items ?? [],
  }),

  /** A load on its way goes on: it finds the list changed and asks once more. */
  TRAINING_LOG_UPDATE_ACTIVITY: (state, data: ActivitiesAnswer) => ({
    ...state,
    ...syncOf(data),
    items: data.items ?? [],
  }),

  TRAINING_LOG_CLEAR_SYNC: (state) => ({ ...state, trainingLogLoaded: false, syncId: '' }),
});

export const trainingLogReducer = reducer;
export const setState = actions.TRAINING_LOG_SET_STATE;
export const loadData = actions.TRAINING_LOG_LOAD_DATA;
export const updateActivity = actions.TRAINING_LOG_UPDATE_ACTIVITY;
/** The classic log loads again when it is next opened. */
export const trainingLogClearSync = actions.TRAINING_LOG_CLEAR_SYNC;
