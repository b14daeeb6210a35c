/**
 * The same answer without the fields that are null, at any depth: the service sends null for a list or a
 * record that is empty, and "not there" is what defaults are for. What holds none stays the same record.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  const held = answer as Record<string, unknown>;
  let whole = held;
  for (const [name, value] of Object.entries(held)) {
    const wholeValue = withoutNulls(value);
    if (wholeValue === value && value !== null) continue;
    if (whole === held) whole = (Array.isArray(held) ? [...held] : { ...held }) as typeof held;
    // In a list its place may say something.
    if (value === null && !Array.isArray(held)) delete whole[name];
    else whole[name] = wholeValue;
  }
  return whole as Answer;
}
