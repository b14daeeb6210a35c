/*
 * Keeps the article sections with their loading flags and the sync marks. One action merges a
 * partial change, such as a flag; the other replaces the whole state with an answer.
 */
import { asList } from '@/core/api/asSent';
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { ArticleSection } from './records';
import { wholeArticles } from './wholeArticles';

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

const { reducer, actions } = createSlice(initialState, {
  ARTICLES_SET_STATE: (state, data: Partial<ArticlesState>) => ({ ...state, ...data }),

  // The old state is ignored on purpose of the shape: an answer without sections empties the list,
  // and `loaded` turns true unless the answer says otherwise. The defaults for texts replace
  // undefined, not null.
  ARTICLES_LOAD_DATA: (_state, data: SectionsAnswer): ArticlesState => ({
    syncId: data.syncId ?? '',
    syncLastUpdate: data.syncLastUpdate ?? '',
    pending: data.pending ?? false,
    loaded: data.loaded ?? true,
    failed: false,
    sections: asList(data.sections).map(({ title = '', description = '', target, articles }) => ({
      title,
      description,
      target,
      articles: wholeArticles(articles),
    })),
  }),
});

export const articlesReducer = reducer;
export const setState = actions.ARTICLES_SET_STATE;
export const loadData = actions.ARTICLES_LOAD_DATA;
