import type { LoadFlags } from '@/core/loading/loadPart';
import { createSliceReducer } from '@/core/store/createSliceReducer';
import type { ArticleSection } from './records';

export type ArticlesState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  sections: ArticleSection[];
};

const initialState: ArticlesState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  sections: [],
};

export type SectionsAnswer = Partial<ArticlesState>;

export const setState = (data: Partial<ArticlesState>) => ({ type: 'ARTICLES_SET_STATE', data });

export const loadData = (data: SectionsAnswer) => ({ type: 'ARTICLES_LOAD_DATA', data });

export const articlesReducer = createSliceReducer(initialState, {
  ARTICLES_SET_STATE: (state, data: Partial<ArticlesState>) => ({ ...state, ...data }),

  ARTICLES_LOAD_DATA: (_state, data: SectionsAnswer): ArticlesState => ({
    syncId: data.syncId ?? '',
    syncLastUpdate: data.syncLastUpdate ?? '',
    pending: data.pending ?? false,
    loaded: data.loaded ?? true,
    sections: data.sections ?? [],
  }),
});
