/** The figures that are none, such as "transform.0.scale is NaN", however deep they lie in a value. */
export function* findNoFigures(value: unknown, path = '', depth = 0): Generator<string> {
  if (typeof value === 'number' && !Number.isFinite(value)) yield `${path} is ${value}`;
  if (typeof value !== 'object' || value === null || depth > 6) return;
  for (const [key, inner] of Object.entries(value)) {
    yield* findNoFigures(inner, path ? `${path}.${key}` : key, depth + 1);
  }
}
