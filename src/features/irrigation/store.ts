import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';

/** One day's water in millilitres. */
export type IrrigationDay = { date: string; value: number };

export type IrrigationState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  days: IrrigationDay[];
  /** The user's glass in millilitres. */
  capacity: number;
};

/** What the service answers, with all days or with those just changed. */
export type IrrigationAnswer = {
  items: IrrigationDay[];
  syncId?: string;
  syncLastUpdate?: string;
};

const initialState: IrrigationState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  days: [],
  capacity: 250,
};

const { reducer, actions } = createSlice(initialState, {
  IRRIGATION_SET_STATE: (state, data: Partial<IrrigationState>) => ({ ...state, ...data }),
  IRRIGATION_LOAD_DATA: (
    _state,
    {
      items,
      syncId = '',
      syncLastUpdate = '',
      capacity = 250,
    }: IrrigationAnswer & { capacity?: number },
  ) => ({
    loaded: true,
    pending: false,
    failed: false,
    syncId,
    syncLastUpdate,
    days: items,
    capacity,
  }),
  IRRIGATION_UPDATE_DATA: (
    state,
    { items = [], syncId = '', syncLastUpdate = '' }: Partial<IrrigationAnswer>,
  ) => {
    const days = new Map(state.days.map((day) => [day.date, day]));
    for (const { date, value } of items) days.set(date, { date, value });
    return { ...state, days: [...days.values()], syncId, syncLastUpdate };
  },
});

export const irrigationReducer = reducer;
export const setState = actions.IRRIGATION_SET_STATE;
export const loadData = actions.IRRIGATION_LOAD_DATA;
export const updateData = actions.IRRIGATION_UPDATE_DATA;
