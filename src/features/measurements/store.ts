import type { LoadFlags } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';

export type Measurement = {
  id: RecordId;
  /** "YYYY-MM-DD" */
  date: string;
  /** Kilograms or centimetres. */
  value: number;
  /** A `key` of `measurementTypes`. */
  type: string;
};

export type MeasurementsState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  /** Of all types, in the order they came. */
  items: Measurement[];
};

/** What the service answers, with all measurements or with those just saved. */
export type MeasurementsAnswer = {
  items: Measurement[];
  syncId?: string;
  syncLastUpdate?: string;
};

const initialState: MeasurementsState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
};

const { reducer, actions } = createSlice(initialState, {
  MEASUREMENTS_SET_STATE: (state, data: Partial<MeasurementsState>) => ({ ...state, ...data }),
  MEASUREMENTS_LOAD_DATA: (
    _state,
    { items, syncId = '', syncLastUpdate = '' }: MeasurementsAnswer,
  ) => ({ loaded: true, pending: false, failed: false, syncId, syncLastUpdate, items }),
  /** Leaves the flags alone: an answer to a save brings only some measurements. */
  MEASUREMENTS_UPDATE_DATA: (
    state,
    { items, syncId = '', syncLastUpdate = '' }: MeasurementsAnswer,
  ) => {
    const byId = new Map(state.items.map((item) => [String(item.id), item]));
    for (const { id, date, value, type } of items) byId.set(String(id), { id, date, value, type });
    return { ...state, syncId, syncLastUpdate, items: [...byId.values()] };
  },
});

export const measurementsReducer = reducer;
export const setState = actions.MEASUREMENTS_SET_STATE;
export const loadData = actions.MEASUREMENTS_LOAD_DATA;
export const updateData = actions.MEASUREMENTS_UPDATE_DATA;
