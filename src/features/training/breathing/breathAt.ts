import type { BreathingTechnique } from './techniques';

/** The ring's size between its smallest and its largest. */
const SMALL = 0.8;
const LARGE = 1.2;

const easeInOut = (share: number) =>
  share < 0.5 ? 2 * share * share : 1 - (2 - 2 * share) ** 2 / 2;

export const runSeconds = ({ schedule, iterations }: BreathingTechnique): number =>
  iterations * schedule.reduce((sum, { weight }) => sum + weight, 0);

/**
 * Where a run stands after so many seconds. Ring, words and bar all follow from this one figure, so
 * they can't drift apart.
 */
export function breathAt(technique: BreathingTechnique, seconds: number) {
  const { schedule, iterations } = technique;
  const total = runSeconds(technique);
  const isFinished = seconds >= total;
  let left = Math.max(0, seconds) % (total / iterations);
  let phase = 0;
  while (left >= schedule[phase]!.weight) {
    left -= schedule[phase]!.weight;
    phase += 1;
  }
  const { type, weight } = schedule[phase]!;
  const share = left / weight;

  // A hold keeps the size that the phase before it has reached.
  const moving =
    type === 'hold'
      ? [...schedule.slice(0, phase)].reverse().find((one) => one.type !== 'hold')
      : undefined;
  const size =
    type === 'inhale' ? share : type === 'exhale' ? 1 - share : moving?.type === 'inhale' ? 1 : 0;
  return {
    isFinished,
    phase,
    /** How much of each phase's piece of the ring is filled. */
    filled: schedule.map((_, index) => (index < phase ? 1 : index > phase ? 0 : easeInOut(share))),
    scale: SMALL + (LARGE - SMALL) * size,
    progress: Math.min(1, seconds / total),
  };
}
