/*
 * Keeps the diary in the store: entries, products logged last, sync marks and daily targets, with
 * separate loading flags for diary and targets. A full reading replaces the entries, while the
 * answer to a change replaces one slot of one day. Reducers return new objects and leave the old
 * ones untouched, which the selectors need, as they notice a change by reference.
 */
import type { LoadFlags } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';
import type { Product } from '@/features/products/records';
import type { DietLogAnswer, DietLogItem, UserMacroAnswer, UserMacroItem } from './records';

export type DietLogState = LoadFlags & {
  /** All days have been read once. Before that `items` holds only what was just logged. */
  wasRead: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: DietLogItem[];
  lastAdded: Product[];
  /** The daily intake targets. */
  userMacro: LoadFlags & { items: UserMacroItem[] };
};

const initialState: DietLogState = {
  loaded: false,
  pending: false,
  failed: false,
  wasRead: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  lastAdded: [],
  userMacro: { loaded: false, pending: false, failed: false, items: [] },
};

/**
 * Flags after an answer: failure is cleared, and the part counts as loaded and idle unless the
 * data says otherwise.
 */
const settled = ({ loaded = true, pending = false }: Partial<LoadFlags>) => ({
  loaded,
  pending,
  failed: false,
});

/**
 * An answer replaces all three values. One that it leaves out falls back to its default, so an
 * answer without `lastAdded` empties that list.
 */
const synced = ({ syncId = '', syncLastUpdate = '', lastAdded = [] }: DietLogAnswer) => ({
  syncId,
  syncLastUpdate,
  lastAdded: [...lastAdded],
});

const { reducer, actions } = createSlice(initialState, {
  // Merges the top level only: a `userMacro` given here would replace the targets together with
  // their flags.
  DIET_LOG_SET_STATE: (state, data: Partial<DietLogState>) => ({ ...state, ...data }),

  DIET_LOG_LOAD_DATA: (state, data: DietLogAnswer & Partial<LoadFlags>) => ({
    ...state,
    ...settled(data),
    ...synced(data),
    wasRead: true,
    items: [...(data.items ?? [])],
  }),

  /** Takes over the answer to a change in the slot `lp` of a day. */
  DIET_LOG_UPDATE_MEAL: (
    state,
    data: DietLogAnswer & { date: string; lp: RecordId; pending?: boolean },
  ) => {
    // `lp` may be text while entries hold a number. Without the conversion the slot's old entries
    // would stay beside the new ones.
    const others = state.items.filter(
      ({ date, meal_lp }) => date !== data.date || meal_lp !== Number(data.lp),
    );
    // The answer must hold the slot's full content, as no items means an empty slot. `loaded` and
    // `wasRead` stay as they are, since one slot doesn't make the diary read.
    return {
      ...state,
      ...synced(data),
      pending: data.pending ?? false,
      items: [...others, ...(data.items ?? [])],
    };
  },

  USER_MACRO_SET_STATE: (state, data: Partial<DietLogState['userMacro']>) => ({
    ...state,
    userMacro: { ...state.userMacro, ...data },
  }),

  USER_MACRO_LOAD: (state, data: UserMacroAnswer & Partial<LoadFlags>) => ({
    ...state,
    userMacro: { ...settled(data), items: data.items },
  }),

  /** Takes over the targets of some days and keeps the others. */
  USER_MACRO_UPDATE: (state, data: UserMacroAnswer & Partial<LoadFlags>) => {
    const { items } = data;
    // A date has one target: a new one for the same day takes the place of the old. New ones go to
    // the end, so the list isn't sorted by date and readers have to compare dates.
    const others = state.userMacro.items.filter(
      ({ date }) => !items.some((item) => item.date === date),
    );
    return { ...state, userMacro: { ...settled(data), items: [...others, ...items] } };
  },
});

export const dietLogReducer = reducer;
export const setState = actions.DIET_LOG_SET_STATE;
export const loadData = actions.DIET_LOG_LOAD_DATA;
export const updateMeal = actions.DIET_LOG_UPDATE_MEAL;
export const setStateUserMacro = actions.USER_MACRO_SET_STATE;
export const loadUserMacro = actions.USER_MACRO_LOAD;
export const updateUserMacro = actions.USER_MACRO_UPDATE;
