import { get, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { ThemeMode } from '@/core/theme/styledTheme';
import type { VideoCourse } from '@/features/movara/records';
import type { TrainingPlanHistoryItem, TrainingPlanPage } from './records';

export const getMonthlyTrainingAPI = () => get<{ course?: VideoCourse }>('/content/movara/monthly');

/** Without an id it is the current plan. */
export const getTrainingPlanAPI = (id: RecordId = '', mode: ThemeMode = 'light') =>
  get<TrainingPlanPage>(`/plan/training/${segment(id)}?mode=${mode}`);

export const getTrainingPlanHistoryAPI = () =>
  get<{ items?: TrainingPlanHistoryItem[] }>('/plan/training/history');
