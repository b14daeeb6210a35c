/*
 * Sends the feature's requests and types their answers: creating returns a single challenge, while
 * reading and giving up return the full lists.
 */
import { get, put, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { ChallengeAnswer, ChallengesAnswer, NewChallenge } from './records';

export const getAllAPI = () => get<ChallengesAnswer>('/challenges');

export const createAPI = (challenge: NewChallenge) =>
  put<ChallengeAnswer>('/challenges', challenge);

export const cancelAPI = (id: RecordId) => remove<ChallengesAnswer>(`/challenges/${segment(id)}`);
