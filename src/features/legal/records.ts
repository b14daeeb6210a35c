import type { RecordId } from '@/core/navigation/RouteParams';

export type LegalPageItem = {
  id: RecordId;
  title: string;
  /** A whole document with its own styles and scripts. */
  html?: string;
};
