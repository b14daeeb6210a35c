/** Every word with a capital. */
export const capitalised = (text: string): string =>
  text.replace(/(^|\s)(\S)/g, (_, space, letter) => space + letter.toUpperCase());
