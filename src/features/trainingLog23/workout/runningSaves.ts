import type { RecordId } from '@/core/navigation/RouteParams';
import { isSameId } from '@/core/lists/isSameId';
import type { WorkoutValues } from './workoutForm';

type Named = { key?: string; id?: RecordId | null };

/** Workouts on their way to the service. */
const running = new Map<Named, Promise<unknown>>();
/** The keys of those that it has accepted. */
const accepted = new Set<string>();

const isSame = (one: Named, other: Named) =>
  isSameId(one.key, other.key) || isSameId(one.id, other.id);

/**
 * While a workout is being saved it is neither opened a second time nor kept as unfinished; once it
 * is accepted it is never kept again.
 */
export const runningSaves = {
  async run<Result>(workout: WorkoutValues, save: () => Promise<Result>): Promise<Result> {
    const mine = save();
    running.set(workout, mine);
    try {
      const result = await mine;
      if (workout.key) accepted.add(workout.key);
      return result;
    } finally {
      running.delete(workout);
    }
  },
  /** Resolves when all are accepted, and rejects as soon as one isn't; undefined when none runs. */
  all: (): Promise<unknown> | undefined =>
    running.size > 0 ? Promise.all(running.values()) : undefined,
  isOver: ({ key }: Named): boolean => key !== undefined && accepted.has(key),
  find: (workout: Named): Promise<unknown> | undefined =>
    [...running].find(([one]) => isSame(one, workout))?.[1],
};
