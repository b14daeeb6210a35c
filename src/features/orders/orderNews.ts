import { useSyncExternalStore } from 'react';
import type { RecordId } from '@/core/RecordId';

const listeners = new Set<() => void>();
const shown = new Set<RecordId>();
let sent = 0;

/** What the order form and the screens that show orders have to know of each other. */
export const orderNews = {
  /** The service may hold another order by now, also when its answer got lost or its form is closed. */
  noteSent: () => {
    sent += 1;
    listeners.forEach((tell) => tell());
  },
  /** The user sees that this order waits for its payment. */
  noteShown: (id: RecordId) => void shown.add(id),
  shown: (): RecordId[] => [...shown],
};

const subscribe = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};

/** How often an order was sent: what was loaded before the last time is outdated. */
export const useSentOrders = (): number => useSyncExternalStore(subscribe, () => sent);
