import { visit } from '@/core/loading/visit';

let answered = 0;
let isUnseen = false;
let readIn: string | undefined;

/**
 * Keeps account of the changes that show in the profile, wherever the user makes them. A profile load
 * that began before the latest was answered may bring the old name or consent back, so its answer is
 * dropped.
 */
export const profileChanges = {
  /** The service has answered a change, and the profile held here knows of it. */
  noteAnswer: () => {
    answered += 1;
  },
  /** The same, but the answer didn't tell how the profile stands now: it loads at the next chance. */
  noteUnseen: () => {
    answered += 1;
    isUnseen = true;
  },
  /** The profile held here is the latest one. */
  noteProfile: () => {
    isUnseen = false;
    readIn = visit.current();
  },
  answered: () => answered,
  /** Another phone may have changed the profile since it was read. */
  isFromEarlierVisit: () => readIn !== undefined && readIn !== visit.current(),
  /** The profile held here may be an old one. */
  isUnseen: () => isUnseen || profileChanges.isFromEarlierVisit(),
};
