import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';

export const getPages = ({ legal }: RootState) => legal.pages;

/** The document of a page, "" without one. */
export const getPageSource = (state: RootState, id: RecordId): string =>
  findById(getPages(state), id)?.html ?? '';
