import { get, put } from '@/core/api/requests';
import type { StepsAnswer, StepsDay } from './store';

export const getAllAPI = () => get<StepsAnswer>('/steps');

/** What a day lacks stays on the service as it was. */
export const updateAPI = (items: StepsDay[]) => put<StepsAnswer>('/steps', { items });
