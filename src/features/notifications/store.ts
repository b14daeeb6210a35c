import { createSliceReducer } from '@/core/store/createSliceReducer';

/** A category of notifications the user can switch, such as "tips" or "irrigation". */
export type NotificationCategory = { active: boolean | null; configs: unknown };

export type NotificationsState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  categories: Record<string, NotificationCategory> | [];
};

const initialState: NotificationsState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  categories: [],
};

export const NotificationsClear = () => ({ type: 'NOTIFICATIONS_CLEAR' });

export type NotificationsUpdate = {
  notifications?: Record<string, NotificationCategory>;
  syncId?: string;
  syncLastUpdate?: string;
  loaded?: boolean;
};

export const updateNotifications = (data: NotificationsUpdate) => ({
  type: 'NOTIFICATIONS_UPDATE_DATA',
  data,
});

export const notificationsReducer = createSliceReducer(initialState, {
  NOTIFICATIONS_UPDATE_DATA: (state, data: NotificationsUpdate) => ({
    ...state,
    categories: { ...state.categories, ...data.notifications },
    syncId: data.syncId ?? '',
    syncLastUpdate: data.syncLastUpdate ?? '',
    pending: false,
    loaded: data.loaded ?? true,
  }),
  NOTIFICATIONS_CLEAR: () => initialState,
});
