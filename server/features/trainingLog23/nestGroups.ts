import type { Exercise, Group } from './records';

type Sent = Exercise & { group?: string };

/**
 * The app sends the members of a group one by one, marked with the group's type and position, such as
 * "circuit:1". Here they become one group again, at the place of the first. The author's note to a
 * group is never sent, so it comes from the record as it was.
 */
export function nestGroups(sent: Sent[], before: (Exercise | Group)[] = []): (Exercise | Group)[] {
  const groups = new Map<string, Group>();
  const notes = before.filter((item): item is Group => item.type !== 'exercise');
  const nested: (Exercise | Group)[] = [];
  for (const { group: mark, ...exercise } of sent) {
    const type = mark?.split(':')[0];
    if (!mark || (type !== 'combined' && type !== 'circuit')) {
      nested.push(exercise);
      continue;
    }
    let group = groups.get(mark);
    if (!group) {
      const sameType = [...groups.values()].filter((other) => other.type === type).length;
      const note = notes.filter((other) => other.type === type)[sameType]?.note;
      group = { type, ...(note && { note }), items: [] };
      groups.set(mark, group);
      nested.push(group);
    }
    group.items.push(exercise);
  }
  return nested;
}
