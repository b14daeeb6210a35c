import { chance } from '../../core/chance';
import type { Clock } from '../../core/Clock';
import type { User } from '../../core/User';
import type { MeasurementEntry } from './registerMeasurements';

/** How much heavier than today somebody was so many days ago; in between it runs straight. */
type Story = [daysAgo: number, kilograms: number][];

/** Two years each, as people live them: a good start, Christmas, a standstill, summer holidays. */
export const bodyStories = {
  anna: [
    [730, 15.4],
    [690, 13.1],
    [640, 11.2],
    [560, 8.9],
    [530, 10.6],
    [500, 9.2],
    [430, 6.4],
    [330, 6.2],
    [300, 7.9],
    [240, 5.1],
    [170, 3.4],
    [160, 4.6],
    [120, 3.1],
    [60, 2.7],
    [21, 1.6],
    [0, 0],
  ],
  marek: [
    [728, 7.6],
    [650, 3.2],
    [560, -1.1],
    [530, 0.4],
    [420, -3.4],
    [330, -3.2],
    [240, -1.8],
    [150, -1.1],
    [140, -0.2],
    [70, -0.6],
    [0, 0],
  ],
} satisfies Record<string, Story>;

/** Nobody weighs in on holiday. */
const holidays = [
  [318, 302],
  [176, 162],
] as const;

function heavierBy(story: Story, daysAgo: number): number {
  const next = story.findIndex(([day]) => day <= daysAgo);
  const [from, to] = [story[Math.max(0, next - 1)]!, story[next]!];
  if (from[0] === to[0]) return to[1];
  return to[1] + ((from[1] - to[1]) * (daysAgo - to[0])) / (from[0] - to[0]);
}

/** Today's centimetres, and how many one kilogram adds. */
const girths = {
  female: {
    arm: [28, 0.35],
    chest: [91, 0.75],
    belly: [76, 1.15],
    hips: [99, 0.85],
    thigh: [57, 0.5],
    calf: [36.5, 0.2],
  },
  male: {
    arm: [38, 0.15],
    chest: [106, 0.4],
    belly: [87, 1.2],
    hips: [101, 0.6],
    thigh: [60, 0.35],
    calf: [39.5, 0.15],
  },
} as const;

const toHalf = (value: number) => Math.round(value * 2) / 2;

/** Weight about once a week, the tape every four weeks or so. The last weighing is what the profile says. */
export function tellBodyStory(
  name: keyof typeof bodyStories,
  { gender, weight, height }: User,
  clock: Clock,
): MeasurementEntry[] {
  const story: Story = bodyStories[name];
  const first = story[0]![0];
  const taken: Omit<MeasurementEntry, 'id'>[] = [
    { date: clock.day(-first), type: 'height', value: Number(height) },
  ];
  let nextTape = first;
  for (let daysAgo = first; daysAgo > 0; daysAgo -= 5 + Math.round(chance(daysAgo) * 4)) {
    if (holidays.some(([from, to]) => daysAgo <= from && daysAgo >= to)) continue;
    const date = clock.day(-daysAgo);
    const heavier = heavierBy(story, daysAgo);
    const ofTheDay = (chance(daysAgo + 0.5) - 0.5) * 0.9;
    const value = Math.round((Number(weight) + heavier + ofTheDay) * 10) / 10;
    taken.push({ date, type: 'weight', value });
    if (daysAgo > nextTape) continue;
    nextTape = daysAgo - 28;
    for (const [type, [now, perKilogram]] of Object.entries(
      girths[gender === 'female' ? 'female' : 'male'],
    )) {
      taken.push({ date, type, value: toHalf(now + heavier * perKilogram) });
    }
  }
  taken.push({ date: clock.day(-1), type: 'weight', value: Number(weight) });
  return taken.map((entry, index) => ({ id: 301 + index, ...entry }));
}
