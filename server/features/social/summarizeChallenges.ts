/*
 * Sums up the described challenges for a profile: those under way, the one that ended last, and
 * counts.
 */
import type { describeChallenges } from '../challenges/describeChallenges';

type Described = ReturnType<typeof describeChallenges>['all'][number];

/** What a profile tells of its owner's challenges. */
export function summarizeChallenges(all: Described[]) {
  const those = (state: string) => all.filter((challenge) => challenge.state === state);
  const [won, lost] = [those('success'), those('failed')];
  const endOf = ({ fail_date, end_date }: Described) => fail_date ?? end_date;
  // The sort is stable, so on equal dates a failed challenge stands after a won one and becomes
  // the last.
  const ended = [...won, ...lost].sort((one, other) => endOf(one).localeCompare(endOf(other)));
  const times = (kind: string) => all.filter(({ challenge }) => challenge === kind).length;
  // map makes a new array, so the sort below leaves `all` in its order. For kinds a, b, b the
  // counts put b first; on a tie the kind that comes first in `all` wins, and an empty list gives
  // null.
  const kinds = all.map(({ challenge }) => challenge);
  return {
    active: those('active'),
    lastFinished: ended.at(-1) ?? null,
    stats: {
      finished: won.length,
      failed: lost.length,
      mostFrequentlyUndertaken: kinds.sort((one, other) => times(other) - times(one))[0] ?? null,
    },
  };
}
