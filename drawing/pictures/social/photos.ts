/*
 * Says what each still photo shows, in three tables keyed by the kind of photo. drawPhotos.ts
 * takes a number such as `-2` off the name and looks in `shots`, then `layouts`, then `dishes`, so
 * a kind listed twice is drawn from the first of these, and one in no table throws. A key must not
 * itself end in a hyphen and one digit, as that would be read as the number. Scales differ:
 * layouts count in 480 x 480, the things of a shot in 720 x 720, and people stand at shares of the
 * picture.
 */
import type { Actor } from './actors';
import type { Hour } from './scenery';
import type { Laid } from './table';

/** Somebody in a landscape or a room. */
export interface Shot {
  /**
   * A key of `places`, looked up only when the photo is drawn. The type is a plain string, so the
   * compiler doesn't notice a misspelt place. A shot may consist of the place alone, as `las`
   * does, and then shows the empty landscape.
   */
  place: string;
  /**
   * `take` uses `day` when this is left out. The hour goes both to the place and to the light laid
   * over the finished picture, so one value keeps scenery and figures in the same mood.
   */
  hour?: Hour;
  /** How far along the way it was taken. */
  way?: number;
  /**
   * Drawn in this order, so somebody further back belongs earlier in the list; `things` cover them
   * all. Stills show second 0, so `moment` picks the pose. In an atlas movement that goes there
   * and back, 0.5 is the turning point: two poses become a, b, a, and half of two ways lands on b.
   * In a walk or run it keeps people out of step: in `bieg-plaza` the second runner is at 0.45 x 4
   * = 1.8, between the second and third pose, while the first starts at 0.
   */
  people?: Actor[];
  /** What stands there, in a picture of 720 x 720. */
  things?: Laid[];
}

/** Dishes by what is cooked: a recipe or a name for `drawFood`, the table, and what lies beside them. */
export const dishes: Record<
  string,
  [dish: number | string, table: number, left: string, right: string]
> = {
  owsianka: [101, 1, 'red-apple', 'coffee'],
  jajecznica: [102, 0, 'cherry-tomatoes', 'tea'],
  placuszki: [104, 3, 'strawberry', 'latte'],
  szakszuka: [105, 2, 'red-pepper', 'basil'],
  jaglanka: [106, 1, 'pear', 'almonds'],
  tosty: [107, 4, 'avocado', 'coffee'],
  omlet: [108, 0, 'spinach', 'green-tea'],
  twarozek: [109, 3, 'radish', 'chives'],
  'nocna-owsianka': [110, 4, 'blueberries', 'espresso'],
  musli: [202, 1, 'raspberry', 'lemon-tea'],
  'salatka-owocowa': [206, 3, 'kiwi-fruit', 'mandarin'],
  kurczak: [301, 2, 'courgette', 'garlic'],
  dorsz: [302, 1, 'lemon', 'dill'],
  makaron: [303, 0, 'tomato', 'basil'],
  gulasz: [304, 2, 'onion', 'gherkins'],
  'krem-z-dyni': [305, 4, 'pumpkin', 'ginger-root'],
  losos: [307, 1, 'lemon', 'broccoli'],
  leczo: [308, 0, 'yellow-pepper', 'courgette'],
  curry: [310, 2, 'lime', 'ginger-root'],
  barszcz: [312, 1, 'beetroot', 'dill'],
  krewetki: [313, 4, 'garlic', 'parsley'],
  'pieczone-jablko': [401, 0, 'red-apple', 'tea'],
  'salatka-grecka': [501, 3, 'cucumber', 'olive'],
  'krem-pomidorowy': [503, 1, 'tomato', 'basil'],
  'salatka-z-tunczykiem': [504, 4, 'lemon', 'red-onion'],
  ziemniaki: [505, 2, 'chives', 'radish'],
  'placki-z-cukinii': [506, 1, 'courgette', 'dill'],
  tofu: [507, 4, 'broccoli', 'lime'],
  'salatka-z-burakiem': [509, 0, 'beetroot', 'arugula'],
  pstrag: [510, 3, 'lemon', 'dill'],
  pierogi: ['plate pierogi', 1, 'onion', 'parsley'],
  nalesniki: ['plate jam-crepes', 0, 'strawberry', 'cocoa-mug'],
  golabki: ['plate cabbage-rolls', 2, 'cabbage', 'tomato'],
  rosol: ['soup chicken-soup', 3, 'carrot', 'parsley'],
  ogorkowa: ['soup cucumber-soup', 1, 'gherkins', 'dill'],
  racuchy: ['plate racuchy', 4, 'green-apple', 'tea'],
  hummus: [403, 4, 'carrot', 'yellow-pepper'],
};

/** Things on a table, by the table and their places in a picture of 480 x 480. */
export const layouts: Record<string, [table: number, things: Laid[]]> = {
  sernik: [
    0,
    [
      ['cheesecake', 240, 250, 3],
      ['tea', 84, 92, 1.5],
      ['mandarin', 392, 96, 1.1],
      ['mandarin', 420, 160, 1],
    ],
  ],
  szarlotka: [
    1,
    [
      ['apple-cake', 250, 250, 3],
      ['red-apple', 90, 96, 1.2, -12],
      ['coffee', 392, 96, 1.4],
    ],
  ],
  tort: [
    3,
    [
      ['birthday-cake', 240, 240, 3],
      ['balloon', 70, 90, 1.2, -10],
      ['party-popper', 404, 400, 1.1],
      ['wrapped-gift', 84, 396, 1.1],
    ],
  ],
  chleb: [
    2,
    [
      ['seed-loaf', 240, 236, 3],
      ['sheaf-of-rice', 84, 92, 1.2, -10],
      ['butter', 400, 398, 1.2],
    ],
  ],
  ciastka: [
    4,
    Array.from({ length: 9 }, (_, index): Laid => [
      'oat-cookie',
      110 + (index % 3) * 128 + (index % 2) * 6,
      112 + Math.floor(index / 3) * 126,
      1.25,
      index * 37,
    ]),
  ],
  zakupy: [
    0,
    [
      ['lettuce', 104, 110, 1.5],
      ['tomato', 232, 92, 1.2],
      ['cucumber', 366, 112, 1.5],
      ['carrot', 96, 250, 1.5],
      ['broccoli', 240, 232, 1.5],
      ['bell-pepper', 382, 250, 1.4],
      ['egg', 110, 384, 1],
      ['loaf', 250, 380, 1.5],
      ['red-apple', 386, 386, 1.2],
    ],
  ],
  targ: [
    2,
    [
      ['strawberry', 100, 110, 1.4],
      ['cherries', 240, 100, 1.4],
      ['plum', 380, 112, 1.2],
      ['pumpkin', 120, 262, 1.8],
      ['ear-of-corn', 262, 246, 1.5],
      ['beetroot', 388, 250, 1.4],
      ['potato', 104, 398, 1.2],
      ['leek', 246, 390, 1.5],
      ['champignons', 388, 386, 1.3],
    ],
  ],
  owoce: [
    1,
    [
      ['watermelon', 140, 150, 2],
      ['banana', 340, 130, 1.7],
      ['grapes', 130, 340, 1.7],
      ['peach', 260, 260, 1.3],
      ['kiwi-fruit', 360, 350, 1.6],
    ],
  ],
  pudelka: [
    4,
    [
      ['bento-box', 150, 160, 2],
      ['bento-box', 330, 160, 2],
      ['bento-box', 150, 330, 2],
      ['green-salad', 334, 330, 1.9],
    ],
  ],
  kawa: [
    2,
    [
      ['open-book', 190, 280, 3, -8],
      ['latte', 370, 150, 1.9],
      ['glasses', 350, 380, 1.3, 14],
    ],
  ],
  herbata: [
    0,
    [
      ['teapot', 180, 200, 2.4],
      ['lemon-tea', 350, 290, 1.8],
      ['honey-pot', 120, 390, 1.3],
      ['lemon', 400, 110, 1],
    ],
  ],
  woda: [
    3,
    [
      ['lemonade', 236, 236, 2.8],
      ['lemon', 90, 110, 1.2],
      ['cucumber', 390, 130, 1.3],
      ['herb', 384, 380, 1.2],
    ],
  ],
  buty: [
    4,
    [
      ['running-shoe', 170, 190, 2.5, -10],
      ['running-shoe', 310, 320, 2.5, -10],
      ['socks', 390, 110, 1.3],
    ],
  ],
  medal: [
    0,
    [
      ['sports-medal', 240, 220, 3],
      ['running-shoe', 110, 390, 1.7, -12],
      ['banana', 384, 396, 1.3],
    ],
  ],
  plecak: [
    1,
    [
      ['backpack', 164, 196, 2.3],
      ['hiking-boot', 344, 166, 1.9],
      ['compass', 346, 326, 1.4],
      ['sandwich', 226, 378, 1.4],
      ['banana', 92, 372, 1.2],
    ],
  ],
  torba: [
    3,
    [
      ['running-shirt', 130, 140, 2],
      ['shorts', 310, 130, 1.8],
      ['running-shoe', 130, 320, 2],
      ['headphone', 300, 300, 1.5],
      ['watch', 400, 250, 1.4],
      ['banana', 360, 400, 1.3],
    ],
  ],
  dzinsy: [
    1,
    [
      ['jeans', 230, 240, 3.4],
      ['sparkles', 400, 100, 1.2],
    ],
  ],
  zeszyt: [
    2,
    [
      ['spiral-notepad', 200, 240, 3],
      ['pencil', 370, 230, 2, 8],
      ['tea', 396, 90, 1.3],
      ['green-apple', 92, 400, 1],
    ],
  ],
  wykres: [
    0,
    [
      ['chart-decreasing', 230, 240, 3],
      ['pencil', 396, 300, 1.6],
      ['coffee', 92, 92, 1.3],
    ],
  ],
  zegarek: [
    4,
    [
      ['watch', 240, 230, 3],
      ['running-shoe', 100, 390, 1.5],
      ['lemonade', 392, 380, 1.3],
    ],
  ],
  kwiaty: [
    3,
    [
      ['bouquet', 230, 230, 3],
      ['love-letter', 390, 390, 1.3, 10],
    ],
  ],
  sloiki: [
    2,
    [
      ['jar', 120, 180, 2],
      ['jar', 250, 170, 2],
      ['jar', 376, 184, 2],
      ['gherkins', 130, 370, 1.4],
      ['garlic', 250, 380, 1.1],
      ['dill', 370, 372, 1.4],
    ],
  ],
  rolki: [
    1,
    [
      ['roller-skate', 180, 210, 2.5],
      ['roller-skate', 320, 310, 2.5],
    ],
  ],
  basen: [
    3,
    [
      ['goggles', 200, 170, 2.4],
      ['one-piece-swimsuit', 350, 300, 2],
      ['thong-sandal', 130, 360, 1.7],
    ],
  ],
  ogrodek: [
    2,
    [
      ['seedling', 120, 140, 1.7],
      ['potted-plant', 270, 190, 2.2],
      ['tomato', 390, 130, 1.2],
      ['gloves', 130, 350, 1.6],
      ['cucumber', 350, 360, 1.5],
    ],
  ],
  planszowka: [
    1,
    [
      ['game-die', 150, 170, 1.7, 12],
      ['puzzle-piece', 320, 160, 1.8],
      ['chess-pawn', 200, 330, 1.8],
      ['carrot', 370, 350, 1.4],
    ],
  ],
  film: [4, [['clapper-board', 240, 240, 3.2]]],
};

/** Who isn't described is the one whose post it is. */
export const shots: Record<string, Shot> = {
  pies: {
    place: 'home',
    things: [
      ['dog', 330, 500, 3.4],
      ['tennis', 590, 650, 1],
    ],
  },
  kot: {
    place: 'home',
    things: [
      ['black-cat', 350, 510, 3],
      ['yarn', 560, 640, 1.2],
    ],
  },
  'plaza-o-swicie': {
    place: 'beach',
    hour: 'dawn',
    people: [{ does: 'run', at: [0.42, 0.9], from: 20 }],
  },
  'bieg-plaza': {
    place: 'beach',
    way: 500,
    people: [
      { does: 'run', at: [0.36, 0.9], from: 28 },
      { does: 'run', moment: 0.45, person: 'male', top: '#d8343c', at: [0.7, 0.86], from: 28 },
    ],
  },
  'bieg-las': {
    place: 'forest',
    people: [{ does: 'run', at: [0.45, 0.88], from: 30 }],
  },
  'bieg-las-rano': {
    place: 'forest',
    hour: 'dawn',
    way: 900,
    people: [{ does: 'run', moment: 0.3, at: [0.55, 0.88], from: 15 }],
  },
  'bieg-park': {
    place: 'park',
    hour: 'evening',
    people: [{ does: 'run', at: [0.5, 0.89], from: 35 }],
  },
  'bieg-grupa': {
    place: 'park',
    way: 700,
    people: [
      { does: 'run', moment: 0.7, person: 'male', top: '#8452c9', at: [0.2, 0.86], metre: 0.26 },
      { does: 'run', moment: 0.2, at: [0.48, 0.88], metre: 0.26 },
      { does: 'run', moment: 0.5, person: 'female', top: '#f0c32e', at: [0.78, 0.87], metre: 0.26 },
    ],
  },
  'bieg-pola': {
    place: 'fields',
    people: [{ does: 'run', at: [0.4, 0.9], from: 12 }],
  },
  'bieg-jezioro': {
    place: 'lake',
    hour: 'evening',
    people: [{ does: 'run', moment: 0.25, at: [0.55, 0.92], from: 20 }],
  },
  'spacer-las': {
    place: 'forest',
    way: 1200,
    people: [
      { does: 'walk', at: [0.34, 0.89], from: 200 },
      {
        does: 'walk',
        moment: 0.4,
        person: 'female',
        top: '#d8843c',
        hair: '#c4c0c8',
        at: [0.62, 0.89],
        from: 200,
      },
    ],
  },
  'spacer-park': {
    place: 'park',
    way: 300,
    people: [
      { does: 'walk', at: [0.36, 0.88], from: 28 },
      { does: 'walk', moment: 0.5, person: 'female', hair: '#a8a0a8', at: [0.62, 0.89], from: 28 },
    ],
  },
  kijki: {
    place: 'park',
    hour: 'dawn',
    way: 1000,
    people: [
      { does: 'walk-with-poles', at: [0.3, 0.88], metre: 0.27 },
      {
        does: 'walk-with-poles',
        moment: 0.5,
        person: 'female',
        top: '#3fb0a8',
        hair: '#c4c0c8',
        at: [0.68, 0.89],
        metre: 0.27,
      },
    ],
  },
  'kijki-nad-jeziorem': {
    place: 'lake',
    people: [{ does: 'walk-with-poles', person: 'male', hair: '#b8b8c0', at: [0.45, 0.92] }],
  },
  szlak: {
    place: 'mountains',
    way: 600,
    people: [{ does: 'hike', at: [0.42, 0.9], from: 25 }],
  },
  'szlak-we-dwoje': {
    place: 'mountains',
    hour: 'dawn',
    way: 200,
    people: [
      { does: 'hike', at: [0.28, 0.88], metre: 0.26, from: 25 },
      { does: 'hike', moment: 0.5, person: 'female', at: [0.66, 0.9], metre: 0.26, from: 25 },
    ],
  },
  szczyt: {
    place: 'mountains',
    people: [{ does: 'on-top', at: [0.36, 0.93], from: -90 }],
  },
  'szczyt-wieczor': {
    place: 'mountains',
    hour: 'evening',
    way: 1000,
    people: [
      {
        does: 'on-top-with-rucksack',
        at: [0.62, 0.93],
        from: -120,
      },
    ],
  },
  gory: { place: 'mountains', hour: 'dawn', way: 1300 },
  'rower-pola': {
    place: 'fields',
    way: 400,
    people: [{ does: 'ride', at: [0.4, 0.9], from: 12 }],
  },
  'rower-las': {
    place: 'forest',
    way: 500,
    people: [{ does: 'ride-red', moment: 0.3, at: [0.4, 0.88], from: 15 }],
  },
  'rower-jezioro': {
    place: 'lake',
    hour: 'dawn',
    way: 700,
    people: [{ does: 'ride', moment: 0.6, at: [0.4, 0.92], from: 15 }],
  },
  'rower-park': {
    place: 'park',
    way: 1100,
    people: [
      {
        does: 'ride-red',
        at: [0.4, 0.89],
        from: 14,
      },
    ],
  },
  'rower-jezioro-ona': {
    place: 'lake',
    hour: 'evening',
    way: 1000,
    people: [{ does: 'ride-red', person: 'female', top: '#3f8fd6', at: [0.4, 0.92], from: 15 }],
  },
  'przysiad-siostra': {
    place: 'gym',
    people: [
      {
        does: 'back-squat',
        moment: 0.5,
        person: 'female',
        top: '#9a7bf0',
        at: [0.5, 0.92],
        metre: 0.38,
        from: 60,
      },
    ],
  },
  pola: { place: 'fields', hour: 'evening', way: 900 },
  wschod: { place: 'beach', hour: 'dawn', way: 900 },
  zachod: { place: 'lake', hour: 'evening', way: 1100 },
  las: { place: 'forest', way: 200 },
  'joga-dom': {
    place: 'home',
    people: [
      {
        does: 'downward-dog',
        moment: 0.5,
        at: [0.74, 0.9],
        metre: 0.42,
        from: 10,
      },
    ],
  },
  'joga-plaza': {
    place: 'beach',
    hour: 'evening',
    people: [
      {
        does: 'cobra',
        moment: 0.5,
        at: [0.5, 0.88],
        metre: 0.42,
        from: 10,
      },
    ],
  },
  'joga-jezioro': {
    place: 'lake',
    hour: 'dawn',
    people: [
      {
        does: 'side-reach',
        moment: 0.5,
        at: [0.5, 0.92],
        from: 90,
      },
    ],
  },
  rozciaganie: {
    place: 'home',
    people: [
      {
        does: 'pigeon',
        at: [0.5, 0.9],
        metre: 0.46,
        from: 25,
      },
    ],
  },
  'pompki-park': {
    place: 'park',
    way: 500,
    people: [{ does: 'push-up', at: [0.62, 0.89], metre: 0.4, from: 18 }],
  },
  'martwy-ciag': {
    place: 'gym',
    people: [
      {
        does: 'deadlift',
        moment: 0.5,
        at: [0.5, 0.92],
        metre: 0.36,
        from: 40,
      },
    ],
  },
  'martwy-ciag-ona': {
    place: 'gym',
    people: [{ does: 'deadlift', moment: 0.5, at: [0.5, 0.92], metre: 0.36, from: 50 }],
  },
  przysiad: {
    place: 'gym',
    people: [
      {
        does: 'back-squat',
        moment: 0.5,
        at: [0.5, 0.92],
        metre: 0.38,
        from: 40,
      },
    ],
  },
  kettlebell: {
    place: 'gym',
    people: [
      {
        does: 'kettlebell-swing',
        moment: 0.5,
        at: [0.45, 0.92],
        metre: 0.36,
        from: 20,
      },
    ],
  },
  hantle: {
    place: 'gym',
    people: [
      {
        does: 'dumbbell-curl',
        moment: 0.4,
        at: [0.5, 0.92],
        metre: 0.36,
        from: 60,
      },
    ],
  },
  podciaganie: {
    place: 'gym',
    people: [{ does: 'pull-up', moment: 0.5, at: [0.5, 0.95], metre: 0.32, from: 65 }],
  },
  wyciskanie: {
    place: 'gym',
    people: [
      {
        does: 'overhead-press',
        moment: 0.5,
        at: [0.5, 0.94],
        metre: 0.32,
        from: 55,
      },
    ],
  },
};
