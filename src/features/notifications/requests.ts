import { get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { CategoryChange, NotificationsAnswer } from './records';

const PATH = '/notifications';

export const getAllAPI = () => get<NotificationsAnswer>(PATH);

export const updateAPI = (changes: Record<string, CategoryChange>) =>
  post<NotificationsAnswer>(PATH, changes);

/** Without an id a reminder is added, unless `config` holds its own. */
export const updateConfigAPI = (config: object, id: RecordId = '') =>
  post<NotificationsAnswer>(`${PATH}/config/${segment(id)}`, config);

export const removeConfigAPI = (id: RecordId) =>
  remove<NotificationsAnswer>(`${PATH}/config/${segment(id)}`);
