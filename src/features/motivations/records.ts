import type { RecordId } from '@/core/RecordId';

/** A picture that cheers people up, with what is said when somebody passes it on. */
export type MotivationItem = {
  id: RecordId;
  title?: string;
  desc?: string;
  url: string;
  image: { url: string; width: number; height: number };
};
