import { figure, type Look } from '../figure';
import { circle, clip, colors, group, path, rect } from '../shapes';
import { thing } from '../thing';
import {
  arrow, card, dish, ground, heading, MIDDLE, portrait, tick, words, wrap, type Section,
} from './layout'; // prettier-ignore

const LIGHT = '#f6f7fb';

const experts = [
  {
    name: 'Dietetyk',
    about: 'Układa jadłospis i zmienia go, gdy zmienia się Twój dzień.',
    look: { gender: 'female', top: colors.teal, hair: '#2f2320', groomed: true },
    color: '#c9f0ec',
  },
  {
    name: 'Trener',
    about: 'Dobiera ćwiczenia do Twojego sprzętu, czasu i zdrowia.',
    look: { gender: 'male', top: colors.coral, hair: '#6b3f22' },
    color: '#ffd9d2',
  },
  {
    name: 'Opiekun',
    about: 'Odpisuje na czacie, gdy masz pytanie albo gorszy tydzień.',
    look: { gender: 'female', top: colors.violet, hair: '#d9a441' },
    color: '#e5dcff',
  },
] satisfies { name: string; about: string; look: Look; color: string }[];

const team: Section = {
  height: 1153,
  svg:
    ground(1153, '#eef4fc') +
    heading(['Eksperci są', 'po Twojej stronie'], 118) +
    words('Od pierwszego dnia do końca planu.', MIDDLE, 236, { color: '#3d4a63' }) +
    experts
      .map(({ name, about, look, color }, index) => {
        const y = 300 + index * 270;
        return (
          card(50, y, 650, 236) +
          portrait(168, y + 118, 86, look, color) +
          words(name, 288, y + 80, { size: 40, weight: 900, anchor: 'start' }) +
          words(wrap(about, 29), 288, y + 126, { size: 29, anchor: 'start', color: '#3d4a63' })
        );
      })
      .join(''),
};

const before = (x: number, look: Look, color: string, caption: string) =>
  clip(
    rect(x, 236, 310, 600, 30, '#000'),
    rect(x, 236, 310, 600, 0, color) +
      group(`translate(${x + 155} 292) scale(2.35)`, figure(look)) +
      rect(x, 758, 310, 78, 0, '#12203a', 'opacity=".82"') +
      words(caption, x + 155, 808, { size: 32, color: '#fff', weight: 600 }),
  );

const change: Section = {
  height: 991,
  svg:
    ground(991, '#dff3ea') +
    heading(['Małe kroki,', 'duża zmiana'], 96) +
    before(
      50,
      { gender: 'female', girth: 0.95, top: '#8b97aa', shorts: '#5a6579', hair: '#6b3f22' },
      '#cfd8e4',
      'Pierwszy dzień',
    ) +
    before(
      390,
      { gender: 'female', top: colors.coral, shorts: colors.brand, hair: '#6b3f22' },
      '#ffe2a3',
      'Pół roku później',
    ) +
    arrow(MIDDLE, 520, colors.brand) +
    thing('sparkles', 664, 262, 110) +
    words('Marta je pięć razy dziennie i nie liczy kalorii.', MIDDLE, 912, { size: 31 }),
};

const row: Look[] = [
  { gender: 'male', top: colors.brand, hair: '#2f2320', skin: 'tan' },
  { gender: 'female', top: colors.coral, hair: '#d9a441' },
  { gender: 'male', top: colors.mint, hair: '#b5532a', groomed: true, skin: 'rosy' },
];

const clips: Section = {
  height: 844,
  svg:
    ground(844, '#12285c') +
    heading(['Zobacz ich historie'], 108, '#fff') +
    words('Krótkie filmy naszych klientów.', MIDDLE, 164, { color: '#c7d8f5' }) +
    clip(
      rect(50, 222, 650, 430, 34, '#000'),
      rect(50, 222, 650, 430, 0, '#ffe2a3') +
        path('M50 560q160-60 325-40t325-10v150H50z', '#f6c565') +
        row
          .map((look, index) =>
            group(
              `translate(${190 + index * 185} 268) scale(1.85)`,
              figure({ ...look, cheering: true }),
            ),
          )
          .join(''),
    ) +
    circle(MIDDLE, 437, 78, '#ffffff', 'opacity=".95"') +
    path('M350 396v82q0 9 8 4.500l66-41q7-4.500 0-9l-66-41q-8-4.500-8 4.500z', '#e20231') +
    rect(185, 700, 380, 84, 42, '#ffffff') +
    words('Obejrzyj filmy', MIDDLE, 753, { size: 34, weight: 900, color: '#12285c' }),
};

const voices = [
  {
    name: 'Karolina, 34 lata',
    said: 'Pierwszy raz dieta nie kończy się w piątek. Gotuję jeden obiad dla całej rodziny.',
    look: { gender: 'female', top: colors.sky, hair: '#b5532a', skin: 'rosy' },
    color: '#ffd9d2',
  },
  {
    name: 'Paweł, 41 lat',
    said: 'Ćwiczę w domu, trzy razy w tygodniu. Plecy przestały boleć po miesiącu.',
    look: { gender: 'male', top: colors.coral, hair: '#2f2320', groomed: true },
    color: '#cfe4ff',
  },
  {
    name: 'Ewa, 52 lata',
    said: 'Zakupy z listy zajmują mi kwadrans, a w lodówce nic się nie marnuje.',
    look: { gender: 'female', top: colors.violet, hair: '#9aa3b2', groomed: true },
    color: '#c5ebd7',
  },
] satisfies { name: string; said: string; look: Look; color: string }[];

const words9: Section = {
  height: 1244,
  svg:
    ground(1244, '#e6eefb', LIGHT) +
    heading(['Tak mówią', 'nasi klienci'], 118) +
    voices
      .map(({ name, said, look, color }, index) => {
        const y = 240 + index * 318;
        return (
          card(50, y, 650, 284) +
          words('„', 118, y + 104, { size: 130, weight: 900, color: '#c9dcf8' }) +
          words(wrap(said, 33), 160, y + 62, { size: 30, anchor: 'start' }) +
          portrait(126, y + 214, 44, look, color) +
          words(name, 190, y + 224, { size: 28, weight: 600, anchor: 'start', color: '#3d4a63' })
        );
      })
      .join(''),
};

const facts = [
  ['5', 'posiłków', 'dziennie'],
  ['30', 'minut', 'na obiad'],
  ['1', 'aplikacja', 'na wszystko'],
] as const;

const numbers: Section = {
  height: 513,
  svg:
    ground(513, LIGHT) +
    heading('Prosto i bez wyrzeczeń', 100, colors.ink, 54) +
    facts
      .map(([number, ...about], index) => {
        const x = 50 + index * 222;
        return (
          card(x, 162, 206, 272) +
          words(number, x + 103, 284, { size: 104, weight: 900, color: colors.brand }) +
          words(about, x + 103, 346, { size: 30, weight: 600 })
        );
      })
      .join(''),
};

const couple: Section = {
  height: 746,
  svg:
    ground(746, '#fff4dc') +
    heading(['Jecie razem?', 'Gotujcie razem'], 100) +
    words(['Jedno danie, dwie porcje:', 'każda policzona dla kogoś innego.'], MIDDLE, 222, {
      color: '#3d4a63',
    }) +
    dish(309, 50, 306, 316, 290, 30) +
    dish(309, 384, 306, 316, 290, 30) +
    rect(72, 552, 272, 74, 37, '#e84d6b') +
    words('Ona: 480 kcal', 208, 600, { size: 31, weight: 600, color: '#fff' }) +
    rect(406, 552, 272, 74, 37, colors.brand) +
    words('On: 720 kcal', 542, 600, { size: 31, weight: 600, color: '#fff' }) +
    thing('red-heart', MIDDLE, 446, 110),
};

const basket = [
  'tomato', 'carrot', 'egg', 'bread', 'cheese-wedge', 'banana', 'broccoli', 'potato',
  'strawberry', 'avocado', 'lemon', 'red-apple',
]; // prettier-ignore

const plainFood: Section = {
  height: 876,
  svg:
    ground(876, '#e8f8f0') +
    heading(['Wszystko kupisz', 'w sklepie za rogiem'], 104) +
    basket
      .map((name, index) => {
        const [x, y] = [130 + (index % 4) * 163, 268 + Math.floor(index / 4) * 150];
        return card(x - 68, y - 62, 136, 128, '#ffffff', 26) + thing(name, x, y, 94);
      })
      .join('') +
    ['Bez drogich zamienników', 'Bez godzin w kuchni']
      .map((line, index) => {
        const y = 738 + index * 60;
        return (
          tick(192, y - 10, '#1fa56c') +
          words(line, 230, y, { size: 33, weight: 600, anchor: 'start' })
        );
      })
      .join(''),
};

export const customers = {
  s6: team,
  s7: change,
  s8: clips,
  s9: words9,
  s10: numbers,
  s11: couple,
  s12: plainFood,
};
