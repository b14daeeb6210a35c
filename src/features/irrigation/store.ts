import { createSliceReducer } from '@/core/store/createSliceReducer';

/** One day's water in millilitres. */
export type IrrigationDay = { date: string; value: number };

export type IrrigationState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  days: IrrigationDay[];
  capacity: number;
};

const initialState: IrrigationState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  days: [],
  capacity: 250,
};

export const IrrigationClear = () => ({ type: 'IRRIGATION_CLEAR' });

export const setIrrigationPending = (pending: boolean) => ({
  type: 'IRRIGATION_SET_STATE',
  data: { pending },
});

/** The service's answer to a change: the changed days and the new sync values. */
export type IrrigationUpdate = {
  items?: IrrigationDay[];
  syncId?: string;
  syncLastUpdate?: string;
  pending?: boolean;
};

export const updateIrrigation = (data: IrrigationUpdate) => ({
  type: 'IRRIGATION_UPDATE_DATA',
  data,
});

export const irrigationReducer = createSliceReducer(initialState, {
  IRRIGATION_SET_STATE: (state, data: Partial<IrrigationState>) => ({ ...state, ...data }),
  IRRIGATION_UPDATE_DATA: (state, data: IrrigationUpdate) => {
    const days = new Map(state.days.map((day) => [day.date, day]));
    for (const day of data.items ?? []) days.set(day.date, day);
    return {
      ...state,
      days: [...days.values()],
      syncId: data.syncId ?? '',
      syncLastUpdate: data.syncLastUpdate ?? '',
      pending: data.pending ?? false,
    };
  },
  IRRIGATION_CLEAR: () => initialState,
});
