/** What the service answers to every partnership request. */
export type PartnershipStatus = {
  /**
   * "invite": the user may invite someone; "pending": the user's invitation waits for an answer;
   * "active": the two accounts are linked.
   */
  state: string;
  /** The invited address, or the partner's. */
  targetEmail?: string | null;
  /** Who waits for this user's answer to an invitation. */
  sourceEmail?: string | null;
};
