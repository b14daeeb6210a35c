/*
 * Holds the legal pages together with the flags of their loading. One action merges single flags,
 * one replaces the whole state after a load, and one resets it.
 */
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { LegalPageItem } from './records';

export type LegalState = LoadFlags & {
  /** In the service's order. */
  pages: LegalPageItem[];
};

const initialState: LegalState = { loaded: false, pending: false, failed: false, pages: [] };

type LoadedData = { items?: LegalPageItem[]; loaded?: boolean; pending?: boolean };

const { reducer, actions } = createSlice(initialState, {
  LEGAL_SET_STATE: (state, data: Partial<LegalState>) => ({ ...state, ...data }),

  // Ignores the former state, so old pages never mix with new ones. Without flags in the data it
  // means a finished load: loaded true, pending and failed false; missing items give an empty
  // list.
  LEGAL_LOAD_DATA: (_state, data: LoadedData) => ({
    loaded: data.loaded ?? true,
    pending: data.pending ?? false,
    failed: false,
    pages: [...(data.items ?? [])],
  }),

  LEGAL_CLEAR: () => initialState,
});

export const legalReducer = reducer;
export const setState = actions.LEGAL_SET_STATE;
export const loadData = actions.LEGAL_LOAD_DATA;
export const LegalClear = actions.LEGAL_CLEAR;
