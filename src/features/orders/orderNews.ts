import { useSyncExternalStore } from 'react';
import type { RecordId } from '@/core/RecordId';

const listeners = new Set<() => void>();
const shown = new Set<RecordId>();
let changes = 0;

/** What the order form and the screens that show orders have to know of each other. */
export const orderNews = {
  /** An order was sent or paid, or may have been: whoever did it may look at a list of orders by now. */
  noteChange: () => {
    changes += 1;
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

/** How many changes there were: what was loaded before the last one is outdated. */
export const useOrderChanges = (): number => useSyncExternalStore(subscribe, () => changes);
