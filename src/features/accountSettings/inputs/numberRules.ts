import * as v from 'valibot';

/** Blanks in a typed number don't count; a decimal comma does not read as a number. */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export const isNumber = (message: string) =>
  v.check((text: string) => /^[+-]?\d+(\.\d+)?$/.test(withoutBlanks(text)), message);

export const isWhole = (message: string) =>
  v.check((text: string) => Number.isInteger(Number(withoutBlanks(text))), message);

export const isBetween = (least: number, most: number, message: string) =>
  v.check((text: string) => {
    const number = Number(withoutBlanks(text));
    return number >= least && number <= most;
  }, message);
