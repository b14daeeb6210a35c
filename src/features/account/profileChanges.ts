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
  /** The profile held here is the latest one, as it stood in the visit that asked for it. */
  noteProfile: (askedIn = visit.current()) => {
    isUnseen = false;
    readIn = askedIn;
  },
  answered: () => answered,
  /** Also true in each new visit: another phone may have changed the profile since the last one. */
  isUnseen: () => isUnseen || (readIn !== undefined && readIn !== visit.current()),
};
