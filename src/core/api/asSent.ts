import { readDecimal } from '@/core/numbers/decimals';

/**
 * A list of an answer, whatever the service sends for an empty one ({}, "" or nothing). A record that
 * makes no sense without what it lacks is left out alone:
 *
 *     asList(answer.photos, ({ image }) => Boolean(image))
 */
export const asList = <Item>(
  sent: readonly Item[] | object | string | null | undefined,
  isWhole: (item: Item) => unknown = () => true,
): Item[] =>
  Array.isArray(sent)
    ? (sent as (Item | null | undefined)[]).filter(
        (item): item is Item => item !== null && item !== undefined && Boolean(isWhole(item)),
      )
    : [];

/** A figure of an answer, which may be sent as a text. What is none ("", "brak") gives `none`. */
export function asNumber(sent: unknown): number | undefined;
export function asNumber(sent: unknown, none: number): number;
export function asNumber(sent: unknown, none?: number): number | undefined {
  const value = typeof sent === 'string' && sent.trim() ? readDecimal(sent) : sent;
  return typeof value === 'number' && Number.isFinite(value) ? value : none;
}

/** A list of ids as numbers, since the service may send them as texts. */
export const asIds = (sent: Parameters<typeof asList>[0]): number[] =>
  asList(sent).flatMap((id) => asNumber(id) ?? []);

/** A text of an answer, whatever the service sends for an empty one ({}, [] or nothing). */
export const asText = (sent: unknown): string =>
  typeof sent === 'string' || typeof sent === 'number' ? String(sent) : '';

/** A switch of an answer: on when it is sent as true, 1, "1" or "true". */
export const asFlag = (sent: unknown): boolean => sent === 'true' || Number(sent) > 0;

/**
 * A record of an answer with these switches as true or false; one that wasn't sent stays so. A 0 in their
 * place would be drawn: `{isShared && <Text …>}`.
 */
export const withFlags = <Sent extends object>(sent: Sent, ...names: (keyof Sent)[]): Sent => {
  const flags = names.filter((name) => sent[name] !== undefined);
  return { ...sent, ...Object.fromEntries(flags.map((name) => [name, asFlag(sent[name])])) };
};
