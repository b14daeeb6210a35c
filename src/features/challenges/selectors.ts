/*
 * Derives the lists and counts that screens show from the challenges part of the store. Finished
 * challenges are picked out of `all` by their `state`, while those under way come from `items`.
 * The lists are sorted as copies, because `sort` works in place and would reorder the array the
 * store holds. The memoized selectors return the same array until their input changes, so the
 * functions built on them stay cheap.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';
import type { ChallengeRecord } from './records';

type DateField = 'create_date' | 'end_date';

/** Its dates compare as texts. */
const newestFirst = (challenges: ChallengeRecord[], by: DateField): ChallengeRecord[] =>
  [...challenges].sort((one, other) => other[by].localeCompare(one[by]));

const all = ({ challenges }: RootState) => challenges.all;

export const items = ({ challenges }: RootState) => challenges.items;

/** The challenges under way. */
export const getActiveItems = createSelector([items], (held) => newestFirst(held, 'create_date'));

export const getSuccessItems = createSelector([all], (held) =>
  newestFirst(
    held.filter(({ state }) => state === 'success'),
    'end_date',
  ),
);

export const getFailedItems = createSelector([all], (held) =>
  newestFirst(
    held.filter(({ state }) => state === 'failed'),
    'create_date',
  ),
);

/**
 * Undefined while none is won; otherwise the one with the latest `end_date`.
 */
export const getLastFinished = (state: RootState): ChallengeRecord | undefined =>
  getSuccessItems(state)[0];

/**
 * Callers say 'failure' where a record's `state` says 'failed'.
 */
export const getHistoryItems = (state: RootState, type: 'success' | 'failure') =>
  type === 'success' ? getSuccessItems(state) : getFailedItems(state);

/** As the service counts them; the list of them may be shorter. */
export const getFailedCount = createSelector(
  [({ challenges }: RootState) => challenges.failure],
  (failure) => failure.flatMap(({ badges }) => badges).reduce((sum, { amount }) => sum + amount, 0),
);
