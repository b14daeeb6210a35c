import { today } from '@/core/dates/day';

let answered = 0;
let isUnseen = false;
let loadedOn: string | undefined;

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
    loadedOn = today();
  },
  answered: () => answered,
  /**
   * Also true on each new day: an app that stays open loads the profile once a day, and the answer's headers
   * tell what else is new.
   */
  isUnseen: () => isUnseen || (loadedOn !== undefined && loadedOn !== today()),
};
