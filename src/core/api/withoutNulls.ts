/**
 * The same answer without the fields that are null, at any depth. The service sends null for a list or a
 * record that is empty, and "not there" is what defaults are for. Not for answers in which null says
 * something, such as "no longer".
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) return answer.map(withoutNulls) as Answer;
  const fields = Object.entries(answer).filter(([, value]) => value !== null);
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Answer;
}
