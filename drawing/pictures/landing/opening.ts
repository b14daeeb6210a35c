/*
 * Builds the first sections of a landing page as SVG text, each an object with a fixed height and
 * the markup that fills it. The markup is one long concatenation, and SVG paints in that order, so
 * backgrounds come first and whatever must cover something else comes later. Sections with
 * repeated parts keep their words in a small table and map over it, working out each position from
 * the index. Coordinates are absolute within a section, so a change of height also means changing
 * the same number in its ground and any shape that reaches the bottom edge.
 */
import { brandLine } from '../brand';
import { figure } from '../figure';
import { circle, colors, group, path, rect, stroke } from '../shapes';
import { thing } from '../thing';
import {
  arrow, badge, card, dish, dishTitle, ground, heading, MIDDLE, phone, WIDTH, words, wrap,
  type Section,
} from './layout'; // prettier-ignore

const BLUE = '#0468ff';
/**
 * Fills the ground of the swap section and the strip along the bottom of the shopping list, so the
 * two share one colour where they would meet.
 */
const GREY = '#f1f2f3';

/**
 * The offset grows with the size, so the two keep their relative distance: at 1.95 each stands 92
 * × 1.95 / 1.9, about 94 units, from x. The man is drawn second, 18 units higher and 4% larger,
 * and so lies in front where they overlap.
 */
const pair = (x: number, y: number, size: number) =>
  group(
    `translate(${x - 92 * (size / 1.9)} ${y}) scale(${size})`,
    figure({ gender: 'female', cheering: true, top: colors.coral, hair: '#6b3f22' }),
  ) +
  group(
    `translate(${x + 92 * (size / 1.9)} ${y - 18}) scale(${size * 1.04})`,
    figure({ gender: 'male', cheering: true, top: colors.sun, hair: '#2f2320' }),
  );

/** The first thing a customer sees. */
const hello: Section = {
  height: 919,
  svg:
    ground(919, '#2f9bff', BLUE) +
    circle(MIDDLE, 610, 300, '#ffffff', 'opacity=".14"') +
    circle(MIDDLE, 610, 226, '#ffffff', 'opacity=".16"') +
    group('translate(215 52) scale(.75)', brandLine('#fff', '#fff')) +
    heading(['Dieta i trening', 'ułożone dla Ciebie'], 188, '#fff', 74) +
    words(['Gotowy plan na każdy dzień,', 'w telefonie i bez liczenia kalorii.'], MIDDLE, 322, {
      size: 34,
      color: '#e7f2ff',
    }) +
    pair(MIDDLE, 418, 1.95) +
    path('M0 846q188-52 375-52t375 52v73H0z', BLUE) +
    thing('salad greek-salad', MIDDLE, 826, 150) +
    thing('red-apple', 150, 806, 122, { rotate: -12 }) +
    thing('avocado', 602, 806, 122, { rotate: 10 }),
};

/**
 * The blue wave is painted after the figures and covers whatever reaches below it. It starts at
 * 690 and drops 63 to end exactly at the height of 753.
 */
const offer: Section = {
  height: 753,
  svg:
    ground(753, '#12285c', BLUE) +
    circle(MIDDLE, 470, 250, '#ffffff', 'opacity=".12"') +
    rect(190, 62, 370, 62, 31, '#ffc94d') +
    words('PROMOCJA TRWA', MIDDLE, 105, { size: 36, weight: 900 }) +
    heading(['Twój plan', 'w niższej cenie'], 216, '#fff', 76) +
    group(
      'translate(255 342) scale(1.6)',
      figure({ gender: 'female', cheering: true, top: colors.coral, hair: '#d9a441' }),
    ) +
    group(
      'translate(480 326) scale(1.68)',
      figure({ gender: 'male', cheering: true, top: colors.mint, hair: '#6b3f22' }),
    ) +
    path('M0 690q188-46 375-46t375 46v63H0z', BLUE) +
    badge(MIDDLE, 470, '%', '#e20231', 66) +
    thing('wrapped-gift', 122, 630, 150, { rotate: -8 }) +
    thing('party-popper', 640, 620, 150, { rotate: 6 }),
};

/**
 * Title, explanation and icon name. The order here also gives the number on the badge.
 */
const steps = [
  ['Wypełniasz ankietę', 'Piszesz, co lubisz, ile masz czasu i jaki masz cel.', 'clipboard'],
  [
    'Eksperci układają plan',
    'Dietetyk i trener przygotowują go w kilka dni.',
    'woman-health-worker',
  ],
  ['Otwierasz aplikację', 'Widzisz, co dziś zjeść i jak poćwiczyć.', 'mobile-phone'],
] as const;

/**
 * The dotted line is drawn before the cards, so it shows just in the 40-unit gaps between them,
 * such as 410 to 450.
 */
const howItWorks: Section = {
  height: 995,
  svg:
    ground(995, '#ffffff') +
    heading('Tak to działa', 122) +
    stroke('M130 300V790', 6, '#cfe0f7', 'stroke-dasharray="2 18"') +
    steps
      .map(([title, about, icon], index) => {
        // Cards are 210 high at a pitch of 250, so they start at 200, 450 and 700, and the last
        // ends at 910 of 995.
        const y = 200 + index * 250;
        // Card and badge colours are picked by index from lists of three, so another step needs a
        // colour in both.
        return (
          card(60, y, 630, 210, ['#eaf3ff', '#e8f8f0', '#fff4dc'][index]) +
          badge(130, y + 105, String(index + 1), [BLUE, '#1fa56c', '#e79a00'][index]!, 42) +
          words(title, 200, y + 72, { size: 36, weight: 900, anchor: 'start' }) +
          words(wrap(about, 29), 200, y + 118, { size: 29, anchor: 'start', color: '#3d4a63' }) +
          thing(icon, 628, y + 116, 92)
        );
      })
      .join(''),
};

/**
 * Dish ids, in reading order. Each one gives both the picture and the title of its card.
 */
const menu = [301, 104, 313, 505];
const dishes: Section = {
  height: 967,
  svg:
    ground(967, '#ffffff') +
    heading(['Jesz to, co lubisz'], 92) +
    words('Pięć posiłków dziennie ze zwykłych produktów.', MIDDLE, 148, { color: '#3d4a63' }) +
    menu
      .map((id, index) => {
        // Two columns: the remainder picks the column and the quotient the row. Index 3 gives x =
        // 40 + 345 = 385 and y = 200 + 376 = 576, leaving gaps of 20 across and 30 down.
        const [x, y] = [40 + (index % 2) * 345, 200 + Math.floor(index / 2) * 376];
        // The white strip covers the lowest 26 units of the dish picture, which gives it a
        // straight edge above the title. Titles are cut after three lines, so a longer one loses
        // its end without a sign.
        return (
          card(x, y, 325, 346) +
          dish(id, x, y, 325, 226, 28) +
          rect(x, y + 200, 325, 30, 0, '#fff') +
          words(wrap(dishTitle(id), 22).slice(0, 3), x + 20, y + 248, {
            size: 28,
            weight: 600,
            anchor: 'start',
            gap: 1.15,
          })
        );
      })
      .join(''),
};

const shopping = [
  ['Kurczak, pierś', '600 g', 'poultry-leg'],
  ['Papryka', '3 szt.', 'bell-pepper'],
  ['Kasza bulgur', '250 g', 'sheaf-of-rice'],
  ['Jajka', '10 szt.', 'egg'],
  ['Truskawki', '500 g', 'strawberry'],
] as const;

const shoppingList: Section = {
  height: 912,
  svg:
    ground(912, '#ffffff', GREY) +
    heading(['Lista zakupów', 'robi się sama'], 96) +
    words(['Z wybranych dni planu, także', 'dla dwóch osób.'], MIDDLE, 214, { color: '#3d4a63' }) +
    phone(
      188,
      284,
      rect(10, 12, 300, 84, 0, BLUE) +
        words('Zakupy na 3 dni', 160, 74, { size: 27, color: '#fff', weight: 600 }) +
        shopping
          .map(([name, amount, icon], index) => {
            // Measured in the phone's own coordinates, which the closing 1.17 enlarges; the rows
            // fall at 148, 226, 304, 382 and 460.
            const y = 148 + index * 78;
            // The first two rows count as bought: their circle turns mint and gets a white tick,
            // which has to come after the circle to be seen.
            return (
              thing(icon, 48, y, 46) +
              words(name, 82, y + 2, { size: 23, weight: 600, anchor: 'start' }) +
              words(amount, 82, y + 28, { size: 20, color: colors.slate, anchor: 'start' }) +
              circle(280, y, 15, index < 2 ? colors.mint : '#e4ebf4') +
              (index < 2 ? stroke(`M273 ${y}l5 5 9-10`, 4, '#fff') : '')
            );
          })
          .join(''),
      1.17,
    ) +
    thing('shopping-cart', 640, 780, 170) +
    thing('broccoli', 96, 560, 120, { rotate: -14 }) +
    thing('lemon', 650, 430, 96, { rotate: 14 }) +
    rect(0, 896, WIDTH, 16, 0, GREY),
};

/**
 * The first title is written out while the second is looked up by id, so replacing dish 302 means
 * changing its text by hand. The arrow sits midway in the gap between the cards, from 586 to 668.
 */
const swap: Section = {
  height: 1012,
  svg:
    ground(1012, GREY) +
    heading(['Nie masz na coś', 'ochoty? Wymień'], 100) +
    words(['Jedno dotknięcie i w planie jest inne danie', 'o tej samej wartości.'], MIDDLE, 222, {
      color: '#3d4a63',
    }) +
    card(95, 296, 560, 290) +
    dish(302, 95, 296, 560, 220, 28) +
    rect(95, 496, 560, 24, 0, '#fff') +
    words('Dorsz z pieca z ziemniakami', MIDDLE, 556, { size: 31, weight: 600 }) +
    card(95, 668, 560, 290) +
    dish(310, 95, 668, 560, 220, 28) +
    rect(95, 868, 560, 24, 0, '#fff') +
    words(dishTitle(310), MIDDLE, 928, { size: 31, weight: 600 }) +
    arrow(MIDDLE, 628, BLUE, 90),
};

export const opening = {
  s1: hello,
  's1-promo': offer,
  s2: howItWorks,
  s3: dishes,
  s4: shoppingList,
  s5: swap,
};
