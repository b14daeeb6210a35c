import type { RecordId } from '@/core/RecordId';
import type { Sync } from '@/features/trainingLog/records';

/** One logged activity. */
export type ActivityEntry = {
  id: RecordId;
  /** "YYYY-MM-DD" */
  date: string;
  /** Of the catalogue; 0 for an activity that the user named. */
  activity_id: RecordId;
  activity_title: string;
  /** Minutes. */
  duration: number;
  burned_calories: number;
  /** Set by the service; later entries have greater ones. */
  created_at: string;
};

export type SentActivity = Omit<ActivityEntry, 'id' | 'created_at'>;

/** What a load and each change of the activities answer: the whole list. */
export type ActivitiesAnswer = Sync & { items: ActivityEntry[] };
