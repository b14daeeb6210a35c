import { uuidv4 } from '@/core/uuidv4';
import type { Tl23ExerciseGroup, Tl23ExerciseItem, Tl23GroupType, Tl23Item } from '../records';

/** The editor's entries: the template's, each with a key that survives moves and removals. */
export type EditedExercise = Tl23ExerciseItem & { key: string };
export type EditedGroup = Omit<Tl23ExerciseGroup, 'items'> & {
  key: string;
  items: EditedExercise[];
};
export type EditedItem = EditedExercise | EditedGroup;

const withKey = <Item extends object>(item: Item) => ({ ...item, key: uuidv4() });

/** The places in the template are the keys, so that the same template always gives equal entries. */
export const edited = (items: readonly Tl23Item[]): EditedItem[] =>
  items.map((item, index) => {
    const key = String(index);
    if (item.type === 'exercise') return { ...item, key };
    const members = item.items.map((member, place) => ({ ...member, key: `${index} ${place}` }));
    return { ...item, key, items: members };
  });

const withoutKey = <Item extends { key: string }>({ key: _, ...item }: Item) => item;

/** The entries as the log keeps them. */
export const stored = (items: readonly EditedItem[]): Tl23Item[] =>
  items.map((item) =>
    item.type === 'exercise'
      ? withoutKey(item)
      : { ...withoutKey(item), items: item.items.map(withoutKey) },
  );

export const newExercises = (ids: readonly number[]): EditedExercise[] =>
  ids.map((exerciseId) => withKey({ exerciseId, type: 'exercise' as const }));

export const newGroup = (type: Tl23GroupType): EditedGroup => withKey({ items: [], type });

export function moved<Item>(items: readonly Item[], from: number, to: number): Item[] {
  const rest = items.filter((_, index) => index !== from);
  return [...rest.slice(0, to), items[from]!, ...rest.slice(to)];
}
