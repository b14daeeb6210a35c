/*
 * Holds the film catalogue together with its loading flags. A loaded catalogue replaces the whole
 * state, while `movaraSetState` merges single fields such as the flags.
 */
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { CatalogueAnswer, VideoCourse } from './records';

export type MovaraState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  /** The newest first. */
  courses: VideoCourse[];
  /** Ids of courses. */
  recommended: number[];
};

const initialState: MovaraState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  courses: [],
  recommended: [],
};

const { reducer, actions } = createSlice(initialState, {
  MOVARA_SET_STATE: (state, data: Partial<MovaraState>) => ({ ...state, ...data }),
  // Starts from `initialState`, so `pending` and `failed` are cleared and a sync id missing from
  // the answer becomes empty instead of keeping the old one.
  MOVARA_LOAD_DATA: (_, data: CatalogueAnswer) => ({
    ...initialState,
    loaded: true,
    syncId: data.syncId ?? '',
    syncLastUpdate: data.syncLastUpdate ?? '',
    courses: data.courses,
    recommended: data.recommended,
  }),
});

export const movaraReducer = reducer;
export const movaraSetState = actions.MOVARA_SET_STATE;
export const loadData = actions.MOVARA_LOAD_DATA;
