/*
 * Fetches the legal pages and has asList keep entries with an id and a non-empty title.
 */
import { asList } from '@/core/api/asSent';
import { get } from '@/core/api/requests';
import type { LegalPageItem } from './records';

export const getLegalAPI = async () => {
  const { items } = await get<{ items?: LegalPageItem[] }>('/legal');
  return { items: asList(items, ({ id, title }) => id !== undefined && title) };
};
