import { get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { ActivitiesAnswer, SentActivity } from './records';

export const getAllAPI = () => get<ActivitiesAnswer>('/activity');

/** Without an id it makes a new entry. */
export const addActivityAPI = (activity: SentActivity, id: RecordId = '') =>
  post<ActivitiesAnswer>(`/activity/${segment(id)}`, { ...activity });

export const removeActivityAPI = (id: RecordId) =>
  remove<ActivitiesAnswer>(`/activity/${segment(id)}`);
