import type { RecordId } from '@/core/RecordId';

export type LegalPageItem = {
  id: RecordId;
  title: string;
  /** A whole document with its own styles and scripts. */
  html?: string;
};
