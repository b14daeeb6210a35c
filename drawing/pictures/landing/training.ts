/*
 * Builds further landing page sections, about training, the contents of a plan and the course of a
 * day and a week. Each is a height and a string of SVG in which later pieces paint over earlier
 * ones. Rows, cards and columns come from small tables, with positions computed from the index, so
 * adding an entry also means checking that the last one still fits the fixed height. The finished
 * sections leave together in one keyed object at the end.
 */
import { figure } from '../figure';
import { circle, clip, colors, group, path, rect, stroke } from '../shapes';
import { thing } from '../thing';
import {
  badge, card, ground, heading, MIDDLE, phone, tick, words, wrap, type Section,
} from './layout'; // prettier-ignore

const RED = '#e20231';

/**
 * In the order they are done; the row numbers come from the position.
 */
const series = ['8 × 60 kg', '8 × 65 kg', '6 × 70 kg', '6 × 72,5 kg'];

/**
 * Everything handed to the phone uses the phone's own coordinates. The curve of results starts at
 * y 448 at its highest, below the last row, which ends at 404, and the red dot marks its final
 * point.
 */
const workout: Section = {
  height: 975,
  svg:
    ground(975, '#ece6ff', '#ffffff') +
    heading(['Trening, który', 'pamięta Twój wynik'], 104) +
    phone(
      64,
      264,
      rect(10, 12, 300, 92, 0, '#6a45c4') +
        words('Przysiad ze sztangą', 160, 78, { size: 25, color: '#fff', weight: 600 }) +
        series
          .map((set, index) => {
            // Boxes are 58 high at a pitch of 74, which leaves 16 between them.
            const y = 152 + index * 74;
            // Three sets are shown as done and the rest as open. The 3 is fixed and doesn't follow
            // the length of the list.
            return (
              rect(26, y - 28, 268, 58, 14, '#f3f0fc') +
              words(`${index + 1}`, 54, y + 9, { size: 24, weight: 600, color: '#8a7bb8' }) +
              words(set, 82, y + 9, { size: 25, weight: 600, anchor: 'start' }) +
              (index < 3 ? tick(266, y, colors.mint, 0.72) : circle(266, y, 14, '#d9cff5'))
            );
          })
          .join('') +
        stroke('M36 532L94 508L150 514L206 476L280 448', 8, colors.violet) +
        circle(280, 448, 11, RED),
      1.1,
    ) +
    group(
      'translate(588 430) scale(2.15)',
      figure({ gender: 'male', cheering: true, top: colors.violet, hair: '#2f2320' }),
    ),
};

/**
 * The colour of a plan is used for its side strip, name and ticks alike.
 */
const plans = [
  {
    name: 'Dieta',
    color: '#1fa56c',
    icon: 'salad greek-salad',
    holds: ['jadłospis na każdy dzień', 'wymiana dań i produktów', 'lista zakupów'],
  },
  {
    name: 'Trening',
    color: '#6a45c4',
    icon: 'flexed-biceps',
    holds: ['ćwiczenia w domu lub na siłowni', 'filmy i opisy techniki', 'dziennik wyników'],
  },
];

const contents: Section = {
  height: 977,
  svg:
    ground(977, '#ffffff') +
    heading('Co jest w planie?', 110) +
    plans
      .map(({ name, color, icon, holds }, index) => {
        // The cards start at 168 and 480; the second ends at 762, which leaves 42 before the dark
        // banner at 804.
        const y = 168 + index * 312;
        // Lines are 54 apart, so the third has its baseline at y + 236 in a card of 282. A fourth
        // would fall at y + 290, below the card.
        return (
          card(50, y, 650, 282) +
          rect(50, y, 16, 282, 8, color) +
          words(name, 100, y + 70, { size: 46, weight: 900, anchor: 'start', color }) +
          holds
            .map(
              (line, at) =>
                tick(118, y + 118 + at * 54, color, 0.78) +
                words(line, 150, y + 128 + at * 54, { size: 30, anchor: 'start' }),
            )
            .join('') +
          thing(icon, 622, y + 58, 86)
        );
      })
      .join('') +
    rect(50, 804, 650, 118, 28, colors.ink) +
    words('Komplet: dieta i trening', MIDDLE, 854, { size: 36, weight: 900, color: '#fff' }) +
    words('razem wychodzi taniej', MIDDLE, 896, { size: 29, color: '#c7d8f5' }),
};

const anywhere: Section = {
  height: 818,
  svg:
    ground(818, '#cfe4ff') +
    heading(['Ćwicz tam,', 'gdzie Ci wygodnie'], 104) +
    (
      [
        ['W domu', 'house-with-garden', '#ffe2a3', 'female'],
        ['Na siłowni', 'man-lifting-weights', '#ddd2ff', 'male'],
        ['W parku', 'deciduous-tree', '#c5ebd7', 'female'],
      ] as const
    )
      .map(([name, icon, color], index) => {
        // Columns of 220 with gaps of 9 start at 36, 265 and 494. The last ends at 714, which
        // leaves the same 36 at the right of a 750-wide page.
        const x = 36 + index * 229;
        // The clip keeps the coloured area inside the card's rounded corners. The white shape then
        // cuts its lower edge into a hill, from 500 at the sides up to 480 in the middle.
        return (
          card(x, 250, 220, 420) +
          clip(
            rect(x, 250, 220, 420, 28, '#000'),
            rect(x, 250, 220, 300, 0, color) + path(`M${x} 500q110-40 220 0v60H${x}z`, '#fff'),
          ) +
          thing(icon, x + 110, 398, 168) +
          words(name, x + 110, 612, { size: 34, weight: 900 })
        );
      })
      .join('') +
    words('Plan dopasujesz do sprzętu, który masz.', MIDDLE, 742, { size: 31 }),
};

/**
 * Hour, what happens, icon and card colour, from morning to evening.
 */
const day = [
  ['7:30', 'Owsianka z jabłkiem i orzechami', 'red-apple', '#fff4dc'],
  ['13:00', 'Łosoś z kaszą jaglaną i brokułem', 'broccoli', '#e8f8f0'],
  ['17:30', 'Trening w domu: 40 minut', 'flexed-biceps', '#ece6ff'],
  ['19:00', 'Tortilla z kurczakiem i warzywami', 'burrito', '#ffe9e4'],
  ['21:00', 'Dwa litry wody wypite', 'droplet', '#eaf3ff'],
] as const;

/**
 * The vertical line comes before the cards, so it is seen just in the 26-unit gaps between them.
 */
const oneDay: Section = {
  height: 1072,
  svg:
    ground(1072, '#ffffff') +
    heading('Jeden dzień z planem', 110) +
    stroke('M176 220V940', 6, '#dfe7f3') +
    day
      .map(([hour, what, icon, color], index) => {
        const y = 172 + index * 168;
        // Text of more than 22 letters is expected to wrap, so it starts 20 units higher to stay
        // centred. The 24 letters of the training entry start at y + 64, the 21 of the water entry
        // at y + 84. The limit must match the one given to wrap.
        return (
          card(50, y, 650, 142, color) +
          words(hour, 130, y + 86, { size: 38, weight: 900, color: colors.brand }) +
          words(wrap(what, 22), 214, y + (what.length > 22 ? 64 : 84), {
            size: 31,
            weight: 600,
            anchor: 'start',
          }) +
          thing(icon, 622, y + 72, 96)
        );
      })
      .join(''),
};

/**
 * Monday to Sunday, the order in which the marks below are chosen.
 */
const week = ['pn', 'wt', 'śr', 'cz', 'pt', 'sb', 'nd'];

const startToday: Section = {
  height: 1081,
  svg:
    ground(1081, '#ff5a4d', RED) +
    heading(['Zacznij dzisiaj,', 'a nie od poniedziałku'], 114, '#fff') +
    card(60, 266, 630, 470) +
    clip(rect(60, 266, 630, 470, 28, '#000'), rect(60, 266, 630, 96, 0, colors.ink)) +
    words('Twój pierwszy tydzień', MIDDLE, 327, { size: 35, weight: 600, color: '#fff' }) +
    week
      .map((name, index) => {
        // Seven columns from 116 to 116 + 6 × 86.5 = 635, inside the card that spans 60 to 690.
        const x = 116 + index * 86.5;
        // Day one gets the numbered badge, the next two a plain grey circle for the wait, and the
        // four from index 3 a tick. This matches the sentence below, which promises the plan in a
        // few days.
        const mark =
          index === 0
            ? badge(x, 490, '1', colors.brand, 32)
            : index < 3
              ? circle(x, 490, 32, '#dfe7f3')
              : tick(x, 490, colors.mint, 1.6);
        return words(name, x, 418, { size: 28, weight: 600, color: colors.slate }) + mark;
      })
      .join('') +
    words(
      ['Dziś zamawiasz i wypełniasz ankietę.', 'Za kilka dni jesz już według planu.'],
      MIDDLE,
      612,
      {
        size: 31,
        weight: 600,
      },
    ) +
    group(
      'translate(240 748) scale(1.5)',
      figure({ gender: 'female', cheering: true, top: colors.sun, hair: '#2f2320' }),
    ) +
    group(
      'translate(506 738) scale(1.56)',
      figure({ gender: 'male', cheering: true, top: colors.sky, hair: '#d9a441' }),
    ) +
    rect(0, 1060, 750, 21, 0, RED),
};

/**
 * The keys continue the numbering style of the opening sections, which end at s5, and start here
 * at s13.
 */
export const training = {
  s13: workout,
  s14: contents,
  s15: anywhere,
  s16: oneDay,
  s17: startToday,
};
