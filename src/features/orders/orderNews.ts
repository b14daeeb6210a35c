import { createNews } from '@/core/loading/createNews';
import type { RecordId } from '@/core/RecordId';

/** An order was sent, paid or cancelled, or may have been: whoever did it may look at a list of orders by now. */
export const orderNews = createNews<void>();

/** The orders that the user has seen waiting for their payment. */
export const seenUnpaid = new Set<RecordId>();
