import type { Tl23ExerciseItem, Tl23Item } from './records';

/**
 * The items as the service takes them: the members of a group stand in its place, each with the
 * group's type and position, such as "circuit:1". They come back nested.
 */
export const flattenGroups = (items: readonly Tl23Item[]): Tl23ExerciseItem[] =>
  items.flatMap((item, position) => {
    if (item.type === 'exercise') return [item];
    if (!['combined', 'circuit'].includes(item.type) || !Array.isArray(item.items)) return [];
    return item.items.map((member) => ({ ...member, group: `${item.type}:${position}` }));
  });
