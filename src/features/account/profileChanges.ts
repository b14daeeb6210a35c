let answered = 0;

/**
 * Counts the profile changes that the service has answered. A profile load that began before the
 * latest of them may bring back the old name or consent, so its answer is dropped.
 */
export const profileChanges = {
  answered: () => answered,
  noteAnswer: () => {
    answered += 1;
  },
};
