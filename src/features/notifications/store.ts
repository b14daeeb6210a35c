import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { NotificationsAnswer, Preferences } from './records';

export type NotificationsState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  categories: Preferences;
};

const initialState: NotificationsState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  categories: {},
};

const syncOf = ({ syncId = '', syncLastUpdate = '' }: NotificationsAnswer) => ({
  syncId,
  syncLastUpdate,
});

const { reducer, actions } = createSlice(initialState, {
  NOTIFICATIONS_SET_STATE: (state, data: Partial<NotificationsState>) => ({ ...state, ...data }),

  NOTIFICATIONS_LOAD_DATA: (_state, data: NotificationsAnswer) => ({
    ...syncOf(data),
    loaded: true,
    pending: false,
    failed: false,
    categories: { ...data.notifications } as Preferences,
  }),

  // What a change answers is not all there is, so it leaves the flags alone.
  NOTIFICATIONS_UPDATE_DATA: (state, data: NotificationsAnswer) => ({
    ...state,
    ...syncOf(data),
    categories: { ...state.categories, ...(data.notifications as Preferences) },
  }),

  NOTIFICATIONS_CLEAR: () => initialState,
});

export const notificationsReducer = reducer;
export const setState = actions.NOTIFICATIONS_SET_STATE;
export const loadData = actions.NOTIFICATIONS_LOAD_DATA;
export const updateData = actions.NOTIFICATIONS_UPDATE_DATA;
export const NotificationsClear = actions.NOTIFICATIONS_CLEAR;
