import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { sendOnce } from '@/core/api/sendOnce';
import { findById } from '@/core/lists/findById';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { describeChallenge } from './describeChallenge';
import type { ChallengeAnswer, ChallengeRecord, NewChallenge } from './records';
import { cancelAPI, createAPI, getAllAPI } from './requests';
import { addChallenge, loadData, setState, updateData } from './store';
import { daysToLabel } from './tables';
import { wholeChallenges } from './wholeChallenges';

export const getAll = loadPart({
  part: ({ challenges }) => challenges,
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

const isThis = (challenge: ChallengeRecord, sent: NewChallenge) =>
  challenge.challenge === sent.challenge_type && challenge.days === sent.challenge_days;

/** For a change without an answer: the service may have made it, so the list has to be loaded anew. */
const nobodyKnows = setState({ loaded: false, failed: true });

/** Takes up a challenge; `key` is that of its form. */
export const create =
  (challenge: NewChallenge, key: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn('challenges', async () => {
      if (!getState().challenges.loaded) await dispatch(getAll(true));
      try {
        const answer = await sendOnce<ChallengeAnswer>(key, {
          held: () => {
            const { all, items } = getState().challenges;
            return [...all, ...items].map(({ id }) => id);
          },
          send: () => createAPI(challenge),
          find: async (isNew) => {
            const { challenges } = await getAllAPI();
            const made = wholeChallenges(challenges).find(
              (known) => isNew(known) && isThis(known, challenge),
            );
            return made && { challenge: made };
          },
          isShown: (isNew) =>
            getState().challenges.items.some((known) => isNew(known) && isThis(known, challenge)),
          // It can't be taken back: giving it up would count as a failed challenge.
          change: {
            values: challenge,
            tell: (made) => {
              dispatch(addChallenge(made));
              return tellBegun(made.challenge);
            },
          },
        });
        dispatch(addChallenge(answer));
        if (!answer.challenge) await dispatch(getAll(true));
      } catch (failure) {
        if (isAnswerLost(failure)) dispatch(nobodyKnows);
        throw failure;
      }
    });

const tellBegun = (challenge: ChallengeRecord | undefined) =>
  challenge &&
  `Wyzwanie „${describeChallenge(challenge).title}” (${daysToLabel(challenge.days)}) już trwa. Znajdziesz je na liście swoich wyzwań.`;

/** Gives a challenge up. */
export const cancel =
  (id: RecordId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('challenges', async () => {
      try {
        const answer = await cancelAPI(id);
        if (answer.all && answer.challenges) return void dispatch(updateData(answer));
        // It may hold no more than the challenge that was given up.
        const lists = await getAllAPI().catch(() => undefined);
        dispatch(lists ? loadData(lists) : nobodyKnows);
      } catch (failure) {
        // It may have been given up by a try whose answer got lost, or been won meanwhile.
        const answer = await getAllAPI().catch(() => {
          if (isAnswerLost(failure)) dispatch(nobodyKnows);
          throw failure;
        });
        dispatch(loadData(answer));
        if (findById(answer.all ?? [], id)?.state !== 'failed') throw failure;
      }
    });
