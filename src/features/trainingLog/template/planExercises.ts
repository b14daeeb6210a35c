import type { RecordId } from '@/core/RecordId';
import { getExercisesFromIDs } from '@/features/exercisesAtlas/atlas';

/** An exercise of a plan that is being edited; one that the atlas lacks has only its id. */
export type TlPlanExercise = {
  /** Tells it from the others: an exercise may stand several times. */
  key: string;
  id: RecordId;
  title?: string;
  image?: string;
  /** It is listed under this category of the atlas. */
  categoryID?: RecordId;
};

/** The places in the plan are the keys, so that the same plan always gives equal exercises. */
export const storedExercises = (ids: readonly RecordId[] = []): TlPlanExercise[] =>
  ids.map((id, index) => {
    const [known] = getExercisesFromIDs([id]);
    return {
      key: String(index),
      id,
      title: known?.title,
      image: known?.image,
      categoryID: known?.categoryID,
    };
  });

/**
 * The two change places; past either end nothing moves. `from` may lie there too: the menu that moves an
 * exercise can be pressed until it has slid away.
 */
export function templateMoveExercise<Item>(
  list: readonly Item[],
  from: number,
  to: number,
): Item[] {
  const moved = [...list];
  if (from in list && to in list) [moved[from], moved[to]] = [list[to]!, list[from]!];
  return moved;
}

/** How often each value stands in the list; entries without one don't count. */
export function countBy(
  list: readonly TlPlanExercise[],
  field: 'id' | 'categoryID',
): ReadonlyMap<string, number> {
  const amounts = new Map<string, number>();
  for (const { [field]: value } of list) {
    if (value !== undefined) amounts.set(String(value), (amounts.get(String(value)) ?? 0) + 1);
  }
  return amounts;
}
