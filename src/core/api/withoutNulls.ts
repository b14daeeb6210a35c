/**
 * The same answer without the fields that are null, at any depth: the service sends null for a list or a
 * record that is empty, and "not there" is what defaults are for. What holds none stays the same record.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) {
    const list: unknown[] = answer.map(withoutNulls); // a null's place may say something
    return list.some((value, index) => value !== answer[index]) ? (list as Answer) : answer;
  }
  // Built anew: taking fields away from a copy would cost a long log three times as much.
  const held = answer as Record<string, unknown>;
  const whole: Record<string, unknown> = {};
  let isSame = true;
  for (const name of Object.keys(held)) {
    const value = withoutNulls(held[name]);
    if (value !== held[name] || value === null) isSame = false;
    if (value !== null) whole[name] = value;
  }
  return isSame ? answer : (whole as Answer);
}
