/*
 * Makes a before-and-after picture for each motivation clip. A table describes the people once,
 * without their body shape, and the drawing then uses each description twice: with full girth in
 * grey clothes on the left, and slim in their own clothes on the right. Hair, skin and gender thus
 * match in both halves. The wall behind the right half comes from a short list of colours used in
 * turn.
 */
import { figure, type Look } from '../figure';
import type { PictureGroup } from '../picture';
import { circle, clip, colors, group, rect, stroke } from '../shapes';

/**
 * Girth and cheering are left out because beforeAndAfter sets them itself.
 */
export type Person = Omit<Look, 'girth' | 'cheering'>;

const hair = {
  dark: '#2f2320',
  brown: '#6b3f22',
  fair: '#d9a441',
  red: '#b5532a',
  grey: '#9aa3b2',
};

/**
 * The extras are spread last, so they can replace the hair or top as well as add to them.
 */
const man = (shade: keyof typeof hair, top: string, more: Partial<Person> = {}): Person => ({
  gender: 'male',
  hair: hair[shade],
  top,
  ...more,
});
const woman = (shade: keyof typeof hair, top: string, more: Partial<Person> = {}): Person => ({
  gender: 'female',
  hair: hair[shade],
  top,
  ...more,
});

/** Who tells the story of each clip; clip 12 is told by a couple. */
export const people: Record<number, Person[]> = {
  1: [man('dark', colors.brand)],
  2: [man('brown', colors.coral, { groomed: true })],
  3: [woman('brown', colors.coral)],
  4: [man('fair', colors.teal)],
  6: [man('dark', colors.violet, { skin: 'tan' })],
  8: [woman('fair', colors.violet, { groomed: true })],
  9: [man('red', colors.mint, { groomed: true, skin: 'rosy' })],
  10: [man('grey', colors.sky)],
  12: [man('brown', colors.sun), woman('dark', colors.teal)],
  15: [woman('red', colors.brand, { skin: 'rosy' })],
  18: [man('dark', colors.coral, { groomed: true, skin: 'tan' })],
  19: [man('fair', colors.brand, { groomed: true })],
  20: [man('brown', colors.mint, { skin: 'rosy' })],
  21: [woman('dark', colors.mint, { groomed: true })],
  22: [man('red', colors.violet)],
  23: [man('grey', colors.coral, { groomed: true })],
  24: [man('dark', colors.sun)],
  25: [woman('brown', colors.sun, { skin: 'tan' })],
  26: [man('fair', colors.violet, { skin: 'rosy' })],
  27: [man('brown', colors.sky, { groomed: true })],
  28: [man('dark', colors.teal, { skin: 'tan' })],
  29: [woman('grey', colors.sky, { groomed: true, skin: 'rosy' })],
  30: [man('red', colors.brand, { groomed: true })],
};

/**
 * Chosen by position in the table, not by clip id: clip 6 is the fifth entry and gets the last
 * colour, clip 8 starts again with the first. Adding a clip in between shifts the colours of those
 * after it.
 */
export const walls = ['#ffe2a3', '#c5ebd7', '#cfe4ff', '#ddd2ff', '#ffd0c7'] as const;
/**
 * Width of one half; the whole picture is twice as wide.
 */
const HALF = 150;

/** People side by side, with their feet near the lower edge. */
const row = (looks: Look[], middle: number) =>
  looks
    .map((look, index) => {
      // Spreads the people evenly about the middle, 66 apart. One person stands right on it; a
      // couple around 75 stands at 42 and 108.
      const x = middle + (index - (looks.length - 1) / 2) * 66;
      return group(`translate(${x} 18) scale(${looks.length > 1 ? 0.72 : 0.78})`, figure(look));
    })
    .join('');

/** The same people before and after, one half of the picture each. */
function beforeAndAfter(who: Person[], wall: string) {
  // The overrides follow the spread, otherwise the person's own top would win over the grey one.
  const before = who.map((person) => ({ ...person, girth: 1, top: '#8b97aa', shorts: '#5a6579' }));
  // The top stays as described in the table. Only someone alone cheers, so the couple of clip 12
  // does not.
  const after = who.map((person) => ({ ...person, girth: 0, cheering: who.length === 1 }));
  const floor = (x: number, color: string) => rect(x, 170, HALF, 30, 0, color);
  // Both backgrounds come first, then the people, each row clipped to its own half so that nobody
  // crosses the middle. The dividing line and the arrow are painted last, over both halves.
  return (
    rect(0, 0, HALF, 200, 0, '#c3cedd') +
    floor(0, '#aab7ca') +
    rect(HALF, 0, HALF, 200, 0, wall) +
    circle(HALF * 1.5, 92, 62, '#fff', 'opacity=".5"') +
    floor(HALF, 'rgba(255,255,255,.45)') +
    clip(rect(0, 0, HALF, 200, 0, '#000'), row(before, HALF / 2)) +
    clip(rect(HALF, 0, HALF, 200, 0, '#000'), row(after, HALF * 1.5)) +
    rect(HALF - 2, 0, 4, 200, 0, '#fff') +
    circle(HALF, 60, 17, '#fff') +
    circle(HALF, 60, 14, colors.brand) +
    stroke(`M${HALF - 6} 60h12M${HALF + 1} 54l6 6-6 6`, 3.2, '#fff')
  );
}

/**
 * Whole-number keys are listed in ascending order however the table is written, so the index
 * follows the clip ids. The remainder stays between 0 and 4, and the fallback to the first wall is
 * never reached.
 */
export const motivationClips: PictureGroup = {
  folder: 'motivationClips',
  pictures: Object.entries(people).map(([id, who], index) => ({
    key: `motivationClips_${id}`,
    view: [2 * HALF, 200],
    pixels: 900,
    format: 'jpeg',
    svg: beforeAndAfter(who, walls[index % walls.length] ?? walls[0]),
  })),
};
