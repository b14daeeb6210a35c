import { createNews } from '@/core/loading/createNews';
import type { RecordId } from '@/core/RecordId';

/** An order was sent, paid or cancelled, or may have been: every open list of orders has to hear of it. */
export const orderNews = createNews<void>();

/** The orders that the user has seen waiting for their payment. */
export const seenUnpaid = new Set<RecordId>();
