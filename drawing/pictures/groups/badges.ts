import { emoji } from '../emoji';
import type { PictureGroup } from '../picture';
import { circle, colors } from '../shapes';
import { twoTones } from '../twoTones';

type Motif = readonly [main: string, beside: string, color: string];

/**
 * What each badge honours. A badge fills the whole square, because the app cuts it to a circle;
 * a badge not yet earned is shown in two tones only, so the motif stands on a white face.
 */
const motifs: Record<string, Motif> = {
  measurements: ['straight-ruler', 'flexed-biceps', colors.sky],
  statistics: ['bar-chart', 'memo', colors.teal],
  master: ['graduation-cap', 'books', colors.violet],
  veteran: ['military-medal', 'tear-off-calendar', colors.sun],
  master_results: ['trophy', 'chart-increasing', colors.mint],
  collector: ['gem-stone', 'sports-medal', colors.sky],
  master_challenges: ['bullseye', 'trophy', colors.coral],
  master_motivations: ['fire', 'thumbs-up', colors.sun],
  explorer_month: ['compass', 'world-map', colors.teal],
  shopaholic: ['shopping-cart', 'leafy-green', colors.mint],
  master_exchange: ['chess-pawn', 'counterclockwise-arrows-button', colors.violet],
  tv_geek: ['television', 'popcorn', colors.coral],
  watchmaker: ['alarm-clock', 'bell', colors.sky],
  personalizer: ['camera-with-flash', 'artist-palette', colors.violet],
  walk: ['globe-showing-europe-africa', 'hiking-boot', colors.mint],
  analyst: ['magnifying-glass-tilted-left', 'bar-chart', colors.brand],
};

const rimDots = Array.from({ length: 24 }, (_, index) => {
  const angle = (index / 24) * 2 * Math.PI;
  return circle(120 + 107 * Math.cos(angle), 120 + 107 * Math.sin(angle), 3.4, '#fff');
}).join('');

const badge = ([main, beside, color]: Motif) =>
  circle(120, 120, 120, color) +
  rimDots +
  circle(120, 120, 94, '#fff') +
  circle(120, 120, 86, color, 'opacity=".2"') +
  emoji(main, 108, 110, 120) +
  emoji(beside, 162, 160, 64);

export const badges: PictureGroup = {
  folder: 'badges',
  pictures: Object.entries(motifs).map(([name, motif]) => ({
    key: `badge_${name}`,
    view: [240, 240],
    pixels: 480,
    svg: badge(motif),
  })),
};

/** Badges not yet earned, as small as their tiles; their rims are all alike. */
export const lockedBadges: PictureGroup = {
  folder: 'lockedBadges',
  pictures: Object.entries(motifs).map(([name, [main, beside]]) => ({
    key: `locked_badge_${name}`,
    view: [240, 240],
    pixels: 270,
    svg: twoTones(badge([main, beside, '#000000']), ['#b2c9db', '#ffffff']),
  })),
};
