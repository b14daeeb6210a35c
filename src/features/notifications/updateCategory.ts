/*
 * Sends one category to the service and hands the answer to the store.
 */
import { post } from '@/core/api/requests';
import type { AppThunk } from '@/core/store/AppThunk';
import { updateNotifications, type NotificationsUpdate } from './store';

/** Switches a category of notifications, or changes its settings. */
export const updateCategory =
  (type: string, active: boolean | null = null, configs: unknown = null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // An argument left out goes as null: a mere switch sends { active: true, configs: null }. If
    // the request fails, nothing is dispatched and the caller gets the rejection.
    const update = await post<NotificationsUpdate>('/notifications', {
      [type]: { active, configs },
    });
    dispatch(updateNotifications(update));
  };
