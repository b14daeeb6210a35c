/*
 * Holds the challenges part of the store and turns the service's answers into it. Lists pass
 * through `wholeChallenges`, and counts become arrays. A load replaces the whole state, the answer
 * to a challenge given up is merged into what is held, and a new challenge changes `items` and the
 * sync fields alone. `setState` differs from these: it lays the given fields over the state
 * unconverted.
 */
import { asNumber } from '@/core/api/asSent';
import { findById } from '@/core/lists/findById';
import { createSlice } from '@/core/store/createSlice';
import type {
  ChallengeAnswer,
  ChallengeCounts,
  ChallengeRecord,
  ChallengesAnswer,
  CountMap,
} from './records';
import { wholeChallenges } from './wholeChallenges';

export type ChallengesState = {
  loaded: boolean;
  pending: boolean;
  failed: boolean;
  syncId: string;
  syncLastUpdate: string;
  /** The challenges under way. */
  items: ChallengeRecord[];
  failure: ChallengeCounts[];
  success: ChallengeCounts[];
  all: ChallengeRecord[];
};

const initialState: ChallengesState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  failure: [],
  success: [],
  all: [],
};

/**
 * `{ no_pizzas: { 7: 2 } }` becomes one entry of type 'no_pizzas' with the badge `{ days: '7',
 * amount: 2 }`. `days` is text, being an object key. No map gives an empty array.
 */
export const mapResToSuccessFailureArray = (map: CountMap | undefined): ChallengeCounts[] =>
  Object.entries(map ?? {}).map(([type, amounts]) => ({
    type,
    badges: Object.entries(amounts).map(([days, amount]) => ({
      days,
      amount: asNumber(amount, 0),
    })),
  }));

/**
 * An answer that leaves out `pending` sets it to false, since these fields overwrite the held
 * ones.
 */
const syncOf = ({ syncId = '', syncLastUpdate = '', pending = false }: ChallengesAnswer) => ({
  syncId,
  syncLastUpdate,
  pending,
});

/** The list as the service has it now: known challenges keep their order, new ones come last. */
const takeOver = (held: ChallengeRecord[], sent: ChallengeRecord[]): ChallengeRecord[] => [
  ...held.flatMap(({ id }) => findById(sent, id) ?? []),
  ...sent.filter(({ id }) => !findById(held, id)),
];

const { reducer, actions } = createSlice(initialState, {
  CHALLENGES_SET_STATE: (state, data: Partial<ChallengesState>) => ({ ...state, ...data }),

  CHALLENGES_LOAD_DATA: (_state, data: ChallengesAnswer): ChallengesState => ({
    ...syncOf(data),
    loaded: data.loaded ?? true,
    failed: false,
    items: wholeChallenges(data.challenges),
    failure: mapResToSuccessFailureArray(data.failure),
    success: mapResToSuccessFailureArray(data.badges),
    all: wholeChallenges(data.all),
  }),

  /** The answer to a challenge that was given up. */
  CHALLENGES_UPDATE_DATA: (state, data: ChallengesAnswer) => {
    // Missing and empty counts both come out as an empty array, and then the held ones stay.
    const failure = mapResToSuccessFailureArray(data.failure);
    const success = mapResToSuccessFailureArray(data.badges);
    // With ids 3, 1, 2 held and 2, 3, 4 sent, `items` becomes 3, 2, 4. `all` has no such merge and
    // is replaced.
    return {
      ...state,
      ...syncOf(data),
      loaded: data.loaded ?? true,
      items: takeOver(state.items, wholeChallenges(data.challenges)),
      failure: failure.length > 0 ? failure : state.failure,
      success: success.length > 0 ? success : state.success,
      all: wholeChallenges(data.all),
    };
  },

  CHALLENGES_ADD_CHALLENGE: (state, data: ChallengeAnswer) => {
    // Empty if the challenge came without its id or length; `items` then stays as it was.
    const added = wholeChallenges([data.challenge]);
    return {
      ...state,
      ...syncOf(data),
      // A load that ran meanwhile may have brought it already.
      items: [...state.items.filter(({ id }) => !findById(added, id)), ...added],
    };
  },
});

export const challengesReducer = reducer;
export const setState = actions.CHALLENGES_SET_STATE;
export const loadData = actions.CHALLENGES_LOAD_DATA;
export const updateData = actions.CHALLENGES_UPDATE_DATA;
export const addChallenge = actions.CHALLENGES_ADD_CHALLENGE;
