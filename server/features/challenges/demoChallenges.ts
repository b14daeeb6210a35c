import type { DemoChallenge } from './ChallengesState';

/** What the demo's people have taken on, the earliest first. */
export const demoChallenges: Record<'anna' | 'marek', DemoChallenge[]> = {
  anna: [
    { challenge: 'no_choclate', days: 3, begunAgo: 96 },
    { challenge: 'no_junk_food', days: 30, begunAgo: 88 },
    { challenge: 'no_sweets', days: 30, begunAgo: 52, heldOut: 19 },
    { challenge: 'no_pizzas', days: 7, begunAgo: 24 },
    { challenge: 'no_sweets', days: 30, begunAgo: 11 },
    {
      challenge: 'custom',
      days: 7,
      custom_title: 'Spacer po każdym obiedzie',
      custom_color: '#557ef4',
      begunAgo: 2,
    },
  ],
  marek: [
    { challenge: 'no_alcohol', days: 30, begunAgo: 70 },
    { challenge: 'no_junk_food', days: 90, begunAgo: 34 },
  ],
};
