import { signInNumber } from '@/core/api/signInNumber';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';

type Named = { key?: string; id?: RecordId | null };
type Save = { workout: Named; signIn: number; end: Promise<unknown> };

/** Workouts on their way to the service. */
const running = new Set<Save>();
/** Those that nobody can go on with: accepted, given up or deleted. */
const ended = new Set<string>();

const isSame = (one: Named, other: Named) =>
  isSameId(one.key, other.key) || isSameId(one.id, other.id);

const markOf = ({ key, id }: Named) => key ?? `saved ${id}`;

/**
 * While a workout is being saved it is neither opened a second time nor kept as unfinished; once it
 * has ended it is never kept again.
 */
export const runningSaves = {
  async run<Result>(workout: Named, save: () => Promise<Result>): Promise<Result> {
    const mine = { workout, signIn: signInNumber.current(), end: save() };
    running.add(mine);
    try {
      const result = await mine.end;
      if (workout.key) ended.add(workout.key);
      return result;
    } finally {
      running.delete(mine);
    }
  },
  find: (workout: Named): Promise<unknown> | undefined =>
    [...running].find(
      // Nobody waits for the save of somebody who has signed out.
      (save) => save.signIn === signInNumber.current() && isSame(save.workout, workout),
    )?.end,
  /** It was given up, by its `key`, or deleted, by its `id`. */
  end(workout: Named | null): void {
    if (workout) ended.add(markOf(workout));
  },
  isOver: ({ key, id }: Named): boolean =>
    (key !== undefined && ended.has(key)) || ended.has(markOf({ id })),
};
