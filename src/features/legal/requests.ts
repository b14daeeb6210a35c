import { get } from '@/core/api/requests';
import type { LegalPageItem } from './records';

export const getLegalAPI = () => get<{ items?: LegalPageItem[] }>('/legal');
