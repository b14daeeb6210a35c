import { createContext, createRef, use, useSyncExternalStore, type RefObject } from 'react';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { today } from '@/core/dates/day';
import type { Tl23CurrentWorkout, Tl23ExerciseItem, Tl23LiveSeries } from '../records';

type Moments = 'dateTimeStart' | 'stopwatchDateStart' | 'stopwatchDateEnd';

/** The workout on screen, as `Tl23CurrentWorkout` keeps it, with every moment a `Date`. */
export type WorkoutValues = Omit<Tl23CurrentWorkout, Moments | 'date'> &
  Record<Moments, Date | null> & { date: string | null };

type LiveExercise = Tl23ExerciseItem<Tl23LiveSeries>;

/**
 * The one form of a workout screen. Its values are never changed in place: what didn't change stays
 * the same object, so each part of the screen is drawn again only for its own share.
 *
 *     const form = useWorkoutForm();
 *     const duration = useWorkout((workout) => workout.duration);
 *     form.set({ duration: '00:45:00' });
 *     form.sheets.duration.current?.open();
 */
export type WorkoutForm = {
  get: () => WorkoutValues;
  /** Sets some fields at once; listeners hear of it only when one of them has changed. */
  set: (fields: Partial<WorkoutValues>) => void;
  /** The workout's clock begins at `from`; a workout without a day gets today's. */
  start: (from?: Date) => void;
  /** Sets fields of one exercise; `fieldKey` is its path, such as "items[3].items[0]". */
  setExercise: (fieldKey: string, fields: Partial<LiveExercise>) => void;
  subscribe: (listener: () => void) => () => void;
  /** While the workout is being finished it takes no changes, but for the rest that goes on. */
  restDuring: <Result>(finish: Promise<Result>) => Promise<Result>;
  isResting: () => boolean;
  /** The screen's sheets, each with `open` and `close` while it is there. Never stored. */
  sheets: Record<'stopwatch' | 'date' | 'duration', RefObject<BottomSheetHandle | null>>;
};

export function createWorkoutForm(values: WorkoutValues): WorkoutForm {
  const listeners = new Set<() => void>();
  let isResting = false;
  const tell = () => listeners.forEach((listener) => listener());
  const set = (fields: Partial<WorkoutValues>) => {
    const keys = Object.keys(fields) as (keyof WorkoutValues)[];
    if (isResting && !keys.every((key) => key.startsWith('stopwatch'))) return;
    if (keys.every((key) => Object.is(values[key], fields[key]))) return;
    values = { ...values, ...fields };
    tell();
  };
  return {
    get: () => values,
    set,
    start: (from = new Date()) => set({ dateTimeStart: from, date: values.date ?? today() }),
    setExercise: (fieldKey, fields) =>
      set({ items: changeAt(values.items, positionsOf(fieldKey), fields) }),
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    async restDuring(finish) {
      isResting = true;
      tell();
      try {
        return await finish;
      } finally {
        isResting = false;
        tell();
      }
    },
    isResting: () => isResting,
    sheets: { stopwatch: createRef(), date: createRef(), duration: createRef() },
  };
}

const positionsOf = (fieldKey: string): number[] => (fieldKey.match(/\d+/g) ?? []).map(Number);

/** All but the exercise and the group around it stay the same objects. */
function changeAt<Item extends { items?: unknown }>(
  items: Item[],
  [position, ...inner]: number[],
  fields: Partial<LiveExercise>,
): Item[] {
  return items.map((item, index) => {
    if (index !== position) return item;
    if (inner.length === 0) return { ...item, ...fields };
    return { ...item, items: changeAt(item.items as Item[], inner, fields) };
  });
}

export function exerciseAt({ items }: WorkoutValues, fieldKey: string): LiveExercise {
  const [position, ...inner] = positionsOf(fieldKey);
  const item = items[position!]!;
  return (inner.length > 0 ? item.items![inner[0]!] : item) as LiveExercise;
}

export const WorkoutFormContext = createContext<WorkoutForm | null>(null);

export function useWorkoutForm(): WorkoutForm {
  const form = use(WorkoutFormContext);
  if (!form) throw new Error('useWorkoutForm must be used inside the workout screen');
  return form;
}

/** A share of the workout; the component is drawn again when that changes. Build no new object in `select`. */
export function useWorkout<Share>(select: (workout: WorkoutValues) => Share): Share {
  const form = useWorkoutForm();
  return useSyncExternalStore(form.subscribe, () => select(form.get()));
}
