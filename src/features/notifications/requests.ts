import { get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { CategoryChange, NotificationsAnswer } from './records';

const PATH = '/notifications';

/** Reminders go back to the service with all they came with. */
const whole = { keepsNulls: true };

export const getAllAPI = () => get<NotificationsAnswer>(PATH, whole);

export const updateAPI = (changes: Record<string, CategoryChange>) =>
  post<NotificationsAnswer>(PATH, changes, whole);

/** Without an id a reminder is added, unless `config` holds its own. */
export const updateConfigAPI = (config: object, id: RecordId = '') =>
  post<NotificationsAnswer>(`${PATH}/config/${segment(id)}`, config, whole);

export const removeConfigAPI = (id: RecordId) =>
  remove<NotificationsAnswer>(`${PATH}/config/${segment(id)}`, whole);
