import type { View } from '../native/DrawnViews';

type Animated = { __getValue(): unknown };
const isAnimated = (value: any): value is Animated => typeof value?.__getValue === 'function';

/**
 * What a view's animations have come to. The native half would move it and tell nobody, so React's own
 * values are asked.
 */
export function animatedStyle({ handle }: View): Record<string, any> {
  const styles = [handle.return, handle.return?.return].flatMap((part) =>
    [part?.memoizedProps?.style].flat(Infinity),
  );
  const found: Record<string, unknown> = {};
  for (const [name, value] of styles.flatMap((style) => Object.entries(style ?? {}))) {
    if (isAnimated(value)) found[name] ??= value.__getValue();
    else if (name === 'transform' && hasAnimated(value)) found[name] ??= value.map(currentMove);
  }
  return found;
}

const hasAnimated = (moves: unknown): moves is object[] =>
  Array.isArray(moves) && moves.some((move) => Object.values(move).some(isAnimated));

const currentMove = (move: object) =>
  Object.fromEntries(
    Object.entries(move).map(([name, value]) => [
      name,
      isAnimated(value) ? value.__getValue() : value,
    ]),
  );
