/** One challenge as it is kept; how it stands follows from the time. */
export interface Challenge {
  id: number;
  /** What is given up, such as "no_sweets", or "custom". */
  challenge: string;
  days: number;
  /** "YYYY-MM-DD HH:mm:ss", like the other dates. */
  create_date: string;
  end_date: string;
  /** The person gave up. */
  fail_date?: string;
  custom_title?: string;
  custom_icn?: number;
  custom_color?: string;
}

export interface ChallengesState {
  challenges: Challenge[];
  lastId: number;
}

/** A challenge of the demo's people: how many days ago it began, and after how many they gave up. */
export type DemoChallenge = Pick<Challenge, 'challenge' | 'days' | 'custom_title'> & {
  custom_color?: string;
  begunAgo: number;
  heldOut?: number;
};
