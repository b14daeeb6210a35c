import { asList, asNumber } from '@/core/api/asSent';
import type { ChallengeRecord } from './records';

/** The challenges of an answer as screens read them; one without its id or its length is none. */
export const wholeChallenges = (sent: readonly unknown[] | object | undefined): ChallengeRecord[] =>
  asList(sent as ChallengeRecord[], ({ id, days }) => id && asNumber(days)).map((challenge) => ({
    ...challenge,
    days: asNumber(challenge.days, 0),
    create_date: challenge.create_date ?? '',
    end_date: challenge.end_date ?? '',
  }));
