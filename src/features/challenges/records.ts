import type { RecordId } from '@/core/RecordId';

/** Something that somebody does without for so many days. Dates are "YYYY-MM-DD HH:mm:ss". */
export type ChallengeRecord = {
  id: RecordId;
  /** What is given up: the `api_type` of a category, or "custom" with a title of the user's own. */
  challenge: string;
  days: number;
  create_date: string;
  end_date: string;
  /** When the user gave up. */
  fail_date?: string;
  /** "success" or "failed"; anything else is under way. */
  state?: string;
  custom_title?: string;
  custom_icn?: number;
  custom_color?: string;
};

/** How often, by challenge and then by its length in days. */
export type CountMap = Record<string, Record<string, number>>;

/** The same as a list. */
export type ChallengeCounts = { type: string; badges: { days: string; amount: number }[] };

export type NewChallenge = {
  challenge_type: string;
  challenge_days: number;
  custom_title?: string;
  custom_icn?: number;
  custom_color?: string;
};

type Flags = { syncId?: string; syncLastUpdate?: string; pending?: boolean; loaded?: boolean };

/** All challenges; so does the service answer when one is given up. */
export type ChallengesAnswer = Flags & {
  /** Those under way. */
  challenges?: ChallengeRecord[];
  all?: ChallengeRecord[];
  /** Those completed. */
  badges?: CountMap;
  failure?: CountMap;
};

export type ChallengeAnswer = Flags & { challenge?: ChallengeRecord };
