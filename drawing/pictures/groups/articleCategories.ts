/*
 * Builds a pair of pictures for each article category, one with a woman and one with a man. A
 * theme supplies the ground colour, a person and two things, and the scene paints them as layers,
 * so the person added last stands in front of the things. The men's version mirrors the two pale
 * discs about the middle at x 125: 92 becomes 158 and 220 becomes 30.
 */
import { emoji } from '../emoji';
import type { PictureGroup } from '../picture';
import { circle, colors, rect } from '../shapes';

interface Theme {
  /**
   * Ends up in the picture's key, so ids may have gaps but must not repeat.
   */
  id: number;
  color: string;
  /** Who stands in front: the second half of an emoji's name, after "woman-" or "man-". */
  person: string;
  things: readonly [left: string, right: string];
}

const themes: Theme[] = [
  { id: 1, color: colors.mint, person: 'tipping-hand', things: ['green-salad', 'red-apple'] },
  { id: 2, color: colors.coral, person: 'lifting-weights', things: ['stopwatch', 'running-shoe'] },
  {
    id: 3,
    color: colors.sky,
    person: 'health-worker',
    things: ['stethoscope', 'anatomical-heart'],
  },
  { id: 4, color: colors.violet, person: 'scientist', things: ['pill', 'test-tube'] },
  { id: 5, color: colors.sun, person: 'raising-hand', things: ['trophy', 'fire'] },
  { id: 6, color: colors.teal, person: 'cook', things: ['cooking', 'carrot'] },
  {
    id: 9,
    color: '#ff9ec0',
    person: 'in-lotus-position',
    things: ['lotus', 'teacup-without-handle'],
  },
  { id: 10, color: '#7f9cf5', person: 'getting-massage', things: ['crescent-moon', 'bed'] },
  { id: 30, color: '#8bcf5a', person: 'feeding-baby', things: ['teddy-bear', 'baby-bottle'] },
];

/** The app lays the category's name over the lower part, so everything stands in the upper one. */
const scene = ({ color, person, things }: Theme, isForMen: boolean) =>
  rect(0, 0, 250, 200, 0, color) +
  circle(isForMen ? 158 : 92, 92, 86, '#fff', 'opacity=".38"') +
  circle(isForMen ? 30 : 220, 176, 60, '#fff', 'opacity=".2"') +
  emoji(things[0], 48, 64, 62, { rotate: -10 }) +
  emoji(things[1], 204, 62, 62, { rotate: 10 }) +
  emoji(`${isForMen ? 'man' : 'woman'}-${person}`, 125, 92, 124);

/**
 * The key ends in k for women and m for men: theme 9 gives articles_9_k and articles_9_m.
 */
const categoryPictures = (isForMen: boolean) =>
  themes.map((theme) => ({
    key: `articles_${theme.id}_${isForMen ? 'm' : 'k'}`,
    view: [250, 200] as const,
    pixels: 750,
    svg: scene(theme, isForMen),
  }));

/**
 * All the women's pictures come first, then all the men's, each run in the order of the themes.
 */
export const articleCategories: PictureGroup = {
  folder: 'articleCategories',
  pictures: [...categoryPictures(false), ...categoryPictures(true)],
};
