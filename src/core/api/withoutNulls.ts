/**
 * The same answer without the fields that are null, at any depth: the service sends null for a list or a
 * record that is empty, and "not there" is what defaults are for. What holds none stays the same record.
 *
 * A log of years is tens of thousands of records, read in one go. Hence the plain loops, and no copy
 * before there is a null: both together take less than half the time.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) {
    let list: unknown[] | undefined;
    for (let place = 0; place < answer.length; place += 1) {
      const value: unknown = withoutNulls(answer[place]); // a null's place may say something
      if (value !== answer[place]) (list ??= [...answer])[place] = value;
    }
    return (list ?? answer) as Answer;
  }
  const held = answer as Record<string, unknown>;
  const names = Object.keys(held);
  let whole: Record<string, unknown> | undefined;
  for (let place = 0; place < names.length; place += 1) {
    const name = names[place]!;
    const value = withoutNulls(held[name]);
    if (!whole && (value === null || value !== held[name])) {
      whole = {};
      for (let before = 0; before < place; before += 1)
        whole[names[before]!] = held[names[before]!];
    }
    if (whole && value !== null) whole[name] = value;
  }
  return (whole ?? answer) as Answer;
}
