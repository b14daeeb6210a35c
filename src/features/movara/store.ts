import type { LoadFlags } from '@/core/loading/loadPart';
import { createSliceReducer } from '@/core/store/createSliceReducer';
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

export const movaraSetState = (data: Partial<MovaraState>) => ({ type: 'MOVARA_SET_STATE', data });

export const loadData = (data: CatalogueAnswer) => ({ type: 'MOVARA_LOAD_DATA', data });

export const MovaraClear = () => ({ type: 'MOVARA_CLEAR' });

export const movaraReducer = createSliceReducer(initialState, {
  MOVARA_SET_STATE: (state, data: Partial<MovaraState>) => ({ ...state, ...data }),
  MOVARA_LOAD_DATA: (_, data: CatalogueAnswer) => ({
    ...initialState,
    loaded: true,
    syncId: data.syncId ?? '',
    syncLastUpdate: data.syncLastUpdate ?? '',
    courses: data.courses ?? [],
    recommended: data.recommended ?? [],
  }),
  MOVARA_CLEAR: () => initialState,
});
