import { API } from '@/core/api/client';
import type { SectionsAnswer } from './store';

export const getSectionsAPI = async () => (await API.get<SectionsAnswer>('/news')).data;
