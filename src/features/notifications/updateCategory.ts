import { API } from '@/core/api/client';
import type { AppThunk } from '@/core/store/AppThunk';
import { updateNotifications, type NotificationsUpdate } from './store';

/** Switches a category of notifications, or changes its settings. */
export const updateCategory =
  (type: string, active: boolean | null = null, configs: unknown = null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await API.post<NotificationsUpdate>('/notifications', {
      [type]: { active, configs },
    });
    dispatch(updateNotifications(data));
  };
