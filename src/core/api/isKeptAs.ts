import { asNumber, asText } from './asSent';

const textOf = (value: unknown) => String(value ?? '').trim();

/**
 * Whether the service holds what was sent to it: it keeps a typed "1.50" as a number, a text without the
 * blanks around it, and an empty one perhaps as nothing.
 */
export const isKeptAs = (held: unknown, sent: unknown): boolean =>
  textOf(held) === textOf(sent) || (textOf(sent) !== '' && Number(held ?? 0) === Number(sent));

const lettersOf = (text: unknown) =>
  asText(text)
    .toLowerCase()
    .replace(/&#?\w+;|[^\p{L}\p{N}]/gu, '')
    .slice(0, 20);

/** Whether one text may be what the service made of the other: trimmed, escaped, shortened or in capitals. */
export const isSameText = (one: unknown, other: unknown): boolean =>
  lettersOf(one) === lettersOf(other);

/** Whether one figure may be what the service made of the other. */
export const isRounded = (one: unknown, other: unknown): boolean =>
  Math.abs(asNumber(one, 0) - asNumber(other, 0)) < 1;
