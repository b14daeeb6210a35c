import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';

/** What somebody walked in a day; a phone may know only one of both. */
export type StepsDay = {
  date: string;
  steps?: number;
  /** Whole metres. */
  distance?: number;
};

/** How far this account got with the phone's counted steps. */
export type HealthServiceState = {
  /** Access was checked in this run of the app. */
  initialized: boolean;
  /** Access has been asked for. */
  requested: boolean;
  granted: boolean;
};

export type StepsState = LoadFlags & {
  syncId: string;
  /** When the service last heard of steps. */
  syncLastUpdate: string;
  /** The latest day that the service knows. */
  highestDate: string | null;
  days: StepsDay[];
  /** On Android. */
  googleFit: HealthServiceState;
  /** On iOS. */
  appleHealth: HealthServiceState;
};

/** What the service answers, with all days or with those just sent. */
export type StepsAnswer = {
  items: StepsDay[];
  highestDate?: string | null;
  syncId?: string;
  syncLastUpdate?: string;
};

const unasked: HealthServiceState = { initialized: false, requested: false, granted: false };

const initialState: StepsState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  highestDate: '',
  days: [],
  googleFit: unasked,
  appleHealth: unasked,
};

const { reducer, actions } = createSlice(initialState, {
  STEPS_SET_STATE: (state, data: Partial<StepsState>) => ({ ...state, ...data }),
  STEPS_LOAD_DATA: (
    state,
    { items, highestDate = null, syncId = '', syncLastUpdate = '' }: StepsAnswer,
  ) => ({
    ...state,
    loaded: true,
    pending: false,
    failed: false,
    days: items,
    highestDate,
    syncId,
    syncLastUpdate,
  }),
  STEPS_UPDATE_DATA: (
    state,
    { items, highestDate = null, syncId = '', syncLastUpdate = '' }: StepsAnswer,
  ) => {
    const days = new Map(state.days.map((day) => [day.date, day]));
    for (const { date, steps, distance } of items) {
      const held = days.get(date);
      const isSame = held && held.steps === steps && held.distance === distance;
      if (!isSame) days.set(date, { date, steps, distance });
    }
    return {
      ...state,
      pending: false,
      days: [...days.values()],
      highestDate,
      syncId,
      syncLastUpdate,
    };
  },
});

export const stepsReducer = reducer;
export const setState = actions.STEPS_SET_STATE;
export const loadData = actions.STEPS_LOAD_DATA;
export const updateData = actions.STEPS_UPDATE_DATA;
