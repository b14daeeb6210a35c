import emojiRegex from 'emoji-regex';

/** A text cut at its greatest length may end in the first half of a character. */
const HALF_CHARACTER = /[\uD800-\uDBFF]$/;

/** Whole emoji go, sequences too; digits and signs such as © are none by themselves. */
export const removeEmojis = (text: string): string =>
  text.replace(emojiRegex(), '').replace(HALF_CHARACTER, '');
