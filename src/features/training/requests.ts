/*
 * Sends the feature's three reads to the service. The monthly course and the history are put into
 * shape before they are returned, while a plan's page is passed on as it came.
 */
import { asList } from '@/core/api/asSent';
import { get, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { ThemeMode } from '@/core/theme/styledTheme';
import type { VideoCourse } from '@/features/movara/records';
import { wholeCourse } from '@/features/movara/wholeCourse';
import type { TrainingPlanHistoryItem, TrainingPlanPage } from './records';

/** Nothing while the month has none. */
export const getMonthlyTrainingAPI = async (): Promise<{ course?: VideoCourse }> => {
  const { course } = await get<{ course?: VideoCourse }>('/content/movara/monthly');
  // A course without a title counts as none, so callers need to check only whether `course` is
  // there.
  return { course: course?.title ? wholeCourse(course) : undefined };
};

/** Without an id it is the current plan. */
export const getTrainingPlanAPI = (id: RecordId = '', mode: ThemeMode = 'light') =>
  get<TrainingPlanPage>(`/plan/training/${segment(id)}?mode=${mode}`);

export const getTrainingPlanHistoryAPI = async () => {
  const { items } = await get<{ items?: TrainingPlanHistoryItem[] }>('/plan/training/history');
  // Asks for an id and a start date; a missing end date doesn't fail the test.
  return asList(items, ({ id, start_date }) => id && start_date);
};
