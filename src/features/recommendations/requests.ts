import { get } from '@/core/api/requests';
import type { RecommendationPageItem } from './records';

export const getRecommendationsAPI = () =>
  get<{ items?: RecommendationPageItem[] }>('/plan/user/recommendations');
