/*
 * Lets people take on challenges, list them and give them up, and awards a badge for wins. Only
 * dates are stored; describeChallenges works out from them and the clock whether a challenge is
 * active, won or lost. Every answer therefore goes through it, and a win needs no request or
 * timer.
 */
import { addDays, format, parseISO } from 'date-fns';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { ChallengesState, DemoChallenge } from './ChallengesState';
import { describeChallenges } from './describeChallenges';

const days = v.picklist([3, 7, 30, 90, 180, 365]);

const NewChallenge = v.variant('challenge_type', [
  v.object({
    challenge_type: v.picklist([
      'no_sweets',
      'no_choclate',
      'no_junk_food',
      'no_pizzas',
      'no_alcohol',
      'no_cigarettes',
    ]),
    challenge_days: days,
  }),
  v.object({
    challenge_type: v.literal('custom'),
    challenge_days: days,
    custom_title: v.pipe(
      v.string(),
      v.nonEmpty('Proszę podać nazwę wyzwania.'),
      v.maxLength(32, 'Nazwa wyzwania może mieć maksymalnie 32 znaki.'),
    ),
    custom_icn: v.number(),
    custom_color: v.pipe(v.string(), v.hexColor()),
  }),
]);

const MASTER = { type: 'badge_master_challenges', wins: 2 };

const DATE = 'yyyy-MM-dd HH:mm:ss';
/**
 * Counts calendar days, so the time of day stays the same across a change to summer time. A
 * negative count goes back.
 */
const later = (date: string, count: number) => format(addDays(parseISO(date), count), DATE);

/** Things people do without for a while. Who holds out to the end has won. */
export function registerChallenges(service: DemoService): void {
  const { api, clock } = service;

  const stateOf = service.keep('challenges', (account): ChallengesState => {
    const { demo = [] } = (account.startingState.challenges ?? {}) as { demo?: DemoChallenge[] };
    // begunAgo and heldOut are turned into dates and not kept. Begun 52 days ago for 30 days and
    // held out 19, a challenge failed 33 days ago, before its end 22 days ago.
    const challenges = demo.map(({ begunAgo, heldOut, ...challenge }, index) => {
      const create_date = later(clock.timestamp(), -begunAgo);
      return {
        ...challenge,
        id: index + 1,
        create_date,
        end_date: later(create_date, challenge.days),
        ...(heldOut !== undefined && { fail_date: later(create_date, heldOut) }),
      };
    });
    return { challenges, lastId: challenges.length };
  });

  const answer = (account: Account) =>
    describeChallenges(stateOf(account).challenges, clock.timestamp());

  api.get('/challenges', ({ account }) => answer(account));

  api.put('/challenges', async (call) => {
    const { challenge_type, challenge_days, ...own } = await call.read(NewChallenge);
    const state = stateOf(call.account);
    // The fields left in own exist for a custom challenge and are empty for the others.
    const challenge = {
      id: (state.lastId += 1),
      challenge: challenge_type,
      days: challenge_days,
      create_date: clock.timestamp(),
      end_date: clock.timestamp(challenge_days),
      ...own,
    };
    state.challenges.push(challenge);
    // The list keeps its order, so the last one is the challenge just added, now with its state.
    return { challenge: answer(call.account).all.at(-1) };
  });

  api.delete('/challenges/:id', (call) => {
    // These are copies with a state added, good for checking but not for changing.
    const known = answer(call.account).all.find(({ id }) => String(id) === call.param('id'));
    if (!known) return fail(errorCodes.notFound, 'Nie ma takiego wyzwania.');
    if (known.state === 'success') {
      return fail(errorCodes.refused, 'To wyzwanie jest już ukończone. Gratulacje!');
    }
    if (known.state === 'failed') {
      return fail(errorCodes.notFound, 'To wyzwanie jest już zakończone.');
    }
    // The stored record itself is needed here, since a date set on the copy would be lost.
    const given = stateOf(call.account).challenges.find(({ id }) => id === known.id)!;
    // A fail date outweighs the end date, so the challenge stays lost after its time has run out.
    given.fail_date = clock.timestamp();
    return answer(call.account);
  });

  service.shareInUser(({ profile }, account) => {
    // Dates in this format sort by time even as text.
    const won = answer(account)
      .all.filter(({ state }) => state === 'success')
      .map(({ end_date }) => end_date)
      .sort();
    // The badge dates from the second win: with wins 93, 58 and 17 days ago, it was received 58
    // days ago. With fewer wins this is undefined and no badge is added.
    const received_at = won[MASTER.wins - 1];
    // Looking for the type first keeps a profile that already has the badge from getting another.
    if (received_at && !profile.badges.some(({ type }) => type === MASTER.type)) {
      profile.badges.push({ type: MASTER.type, received_at });
    }
  });
}
