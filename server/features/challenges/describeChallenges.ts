import type { Challenge } from './ChallengesState';

/** By challenge, then by its length in days. */
type Counts = Record<string, Record<string, number>>;

/** A challenge that ends by itself is won. */
const stateOf = ({ fail_date, end_date }: Challenge, now: string) => {
  if (fail_date) return 'failed';
  return end_date <= now ? 'success' : 'active';
};

const count = (challenges: Challenge[]): Counts => {
  const counts: Counts = {};
  for (const { challenge, days } of challenges) {
    const byDays = (counts[challenge] ??= {});
    byDays[days] = (byDays[days] ?? 0) + 1;
  }
  return counts;
};

/** Somebody's challenges as the app gets them, at the moment `now`, "YYYY-MM-DD HH:mm:ss". */
export function describeChallenges(challenges: Challenge[], now: string) {
  const all = challenges.map((challenge) => ({ ...challenge, state: stateOf(challenge, now) }));
  const those = (state: string) => all.filter((challenge) => challenge.state === state);
  return {
    challenges: those('active'),
    all,
    badges: count(those('success')),
    failure: count(those('failed')),
  };
}
