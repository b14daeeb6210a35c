import { API } from '@/core/api/client';
import type { RecommendationPageItem } from './records';

export const getRecommendationsAPI = async () =>
  (await API.get<{ items?: RecommendationPageItem[] }>('/plan/user/recommendations')).data;
