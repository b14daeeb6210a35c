import { get } from '@/core/api/requests';
import type { SectionsAnswer } from './store';

export const getSectionsAPI = () => get<SectionsAnswer>('/news');
