/*
 * Draws the slides of the intro as square scenes, each a string put together once when the module
 * loads. Most start with a backdrop, go on with a phone or a card that holds the content, and end
 * with a few things placed around it. Later parts paint over earlier ones, so the order of the
 * additions decides what stands in front. The table near the end joins each drawing to the name
 * used in its key.
 */
import { brandMark } from '../brand';
import { figure } from '../figure';
import type { PictureGroup } from '../picture';
import { circle, clip, colors, group, path, rect, stroke, text } from '../shapes';
import { thing } from '../thing';

/**
 * Width and height of the view. Only the backdrop's disc and the view follow this value; the other
 * coordinates are written for 600 and would have to be moved by hand.
 */
const SIZE = 600;

/** A large disc with a few loose dots: strong enough for a white and for a dark screen. */
function backdrop(color: string, accent: string) {
  // Each dot is x, y and radius. They all lie outside the disc, because every second one has the
  // disc's own colour and would vanish on it.
  const dots = [
    [62, 150, 13],
    [530, 96, 18],
    [560, 420, 11],
    [48, 440, 17],
    [112, 62, 8],
  ] as const;
  return (
    circle(SIZE / 2, SIZE / 2, 245, color) +
    dots.map(([x, y, r], index) => circle(x, y, r, index % 2 ? color : accent)).join('')
  );
}

/** A phone of 230 x 430 in the middle of the slide, its screen 206 x 406. */
const phone = (screen: string, background = colors.paper) =>
  group(
    'translate(185 85)',
    rect(0, 0, 230, 430, 34, '#0b2f63') +
      rect(2, 2, 226, 426, 32, 'none', 'stroke="#4c7fc4" stroke-width="3"') +
      clip(rect(12, 12, 206, 406, 24, '#000'), rect(12, 12, 206, 406, 0, background) + screen) +
      rect(85, 20, 60, 9, 4.5, '#0b2f63'),
  );

/**
 * Paints a shadow 6 units lower, then the paper, then the content. The content is neither moved
 * nor clipped, so it must be given in slide coordinates, unlike a phone's screen, which counts
 * from the phone's corner.
 */
const card = (x: number, y: number, width: number, height: number, content: string) =>
  rect(x, y + 6, width, height, 22, '#0b2f63', 'opacity=".25"') +
  rect(x, y, width, height, 22, colors.paper, 'stroke="#d3deec" stroke-width="2"') +
  content;

/**
 * Bars in place of words, one for each width, with their tops 20 units apart.
 */
const textLines = (x: number, y: number, widths: number[], color = colors.mist) =>
  widths.map((width, index) => rect(x, y + index * 20, width, 10, 5, color)).join('');

/** One part of a ring chart; `from` and `part` are shares of the whole ring. */
function ringPart(x: number, y: number, r: number, from: number, part: number, color: string) {
  // The dash is as long as the part, and the gap after it is a whole circumference, so no second
  // dash can appear. With a radius of 62 the ring is about 390 long, and a part of 0.45 gets a
  // dash of about 175.
  const length = 2 * Math.PI * r;
  // A circle's stroke begins at three o'clock; taking off 90 degrees moves the start to the top. A
  // part from 0.47 is turned by 169.2 - 90 = 79.2 degrees.
  return circle(
    x,
    y,
    r,
    'none',
    `stroke="${color}" stroke-width="20" stroke-dasharray="${length * part} ${length}" transform="rotate(${from * 360 - 90} ${x} ${y})"`,
  );
}

/**
 * The food is added last, so it lies in front of the two people wherever they meet.
 */
const hello =
  backdrop(colors.sky, colors.sun) +
  group(
    'translate(188 118) scale(1.75)',
    figure({ gender: 'female', cheering: true, top: colors.coral, hair: '#6b3f22' }),
  ) +
  group(
    'translate(402 98) scale(1.85)',
    figure({ gender: 'male', cheering: true, top: colors.brand, hair: '#2f2320' }),
  ) +
  group('translate(251 196) scale(1.25)', brandMark('#fff')) +
  thing('salad greek-salad', 300, 486, 96) +
  thing('red-apple', 152, 500, 92, { rotate: -12 }) +
  thing('avocado', 448, 500, 92, { rotate: 10 });

/**
 * The ring parts end at 0.45, 0.73 and 0.98 while the next ones start at 0.47, 0.75 and 1, which
 * leaves equal gaps of 0.02. The coloured bars below shrink by 28 each: 120, 92 and 64 of 158.
 */
const calories =
  backdrop(colors.mint, colors.sun) +
  phone(
    ringPart(115, 140, 62, 0, 0.45, colors.sun) +
      ringPart(115, 140, 62, 0.47, 0.26, colors.coral) +
      ringPart(115, 140, 62, 0.75, 0.23, colors.sky) +
      text('1850', 115, 146, 38) +
      text('kcal', 115, 166, 20, { color: colors.slate, weight: 600 }) +
      [colors.sun, colors.coral, colors.sky]
        .map(
          (color, index) =>
            rect(36, 248 + index * 34, 158, 14, 7, colors.mist) +
            rect(36, 248 + index * 34, 120 - index * 28, 14, 7, color),
        )
        .join(''),
  ) +
  thing('salad greek-salad', 420, 430, 100) +
  thing('egg', 160, 214, 110, { rotate: -14 }) +
  thing('bread', 166, 420, 120, { rotate: 8 });

/**
 * The columns stand on y 360, so each starts at 360 minus its height; the tallest, 190, starts at
 * 170, clear of the caption. The highlight goes to index 6, which must change if columns are added
 * or removed.
 */
const pedometer =
  backdrop(colors.sun, colors.brand) +
  phone(
    text('10 000', 115, 96, 48, { color: colors.brand }) +
      text('kroków', 115, 122, 22, { color: colors.slate, weight: 600 }) +
      [70, 110, 86, 140, 104, 168, 190]
        .map((height, index) =>
          rect(
            32 + index * 25,
            360 - height,
            16,
            height,
            8,
            index === 6 ? colors.brand : colors.sky,
          ),
        )
        .join(''),
  ) +
  thing('running-shoe', 408, 438, 220, { rotate: -8 }) +
  thing('footprints', 152, 208, 120, { rotate: 14 }) +
  thing('fire', 456, 176, 96);

/**
 * The rows are written in slide coordinates, because the card does not move its content.
 */
const trainingLog =
  backdrop(colors.violet, colors.sun) +
  card(
    150,
    90,
    300,
    400,
    rect(235, 72, 130, 42, 14, '#0b2f63') +
      ['8 × 60 kg', '8 × 65 kg', '6 × 70 kg', '5 × 75 kg']
        .map((series, index) => {
          // Rows are 58 apart: 162, 220, 278 and 336.
          const y = 162 + index * 58;
          // The first three series get a tick and dark text; the last one is still to do.
          const isDone = index < 3;
          return (
            circle(196, y, 17, isDone ? colors.mint : colors.mist) +
            (isDone ? stroke(`M188 ${y}l6 6 10-11`, 5, '#fff') : '') +
            text(series, 230, y + 11, 34, {
              anchor: 'start',
              color: isDone ? colors.ink : colors.slate,
            })
          );
        })
        .join(''),
  ) +
  thing('person-lifting-weights', 420, 464, 180) +
  thing('stopwatch', 142, 440, 130, { rotate: -10 });

/**
 * The rounded shape passed first to clip trims the square corners of the picture and any food that
 * sticks out of it.
 */
const articles =
  backdrop(colors.coral, colors.sky) +
  card(
    140,
    96,
    320,
    390,
    clip(
      rect(164, 120, 272, 140, 14, '#000'),
      rect(164, 120, 272, 140, 0, '#bfe6d0') +
        thing('broccoli', 242, 194, 110) +
        thing('carrot', 352, 192, 110),
    ) +
      rect(164, 284, 210, 20, 10, colors.ink) +
      textLines(164, 326, [272, 256, 272, 190, 240, 150], '#c3d0e2'),
  ) +
  thing('books', 440, 456, 180) +
  thing('glasses', 152, 446, 140, { rotate: -10 }) +
  thing('light-bulb', 470, 130, 110, { rotate: 14 });

/**
 * The pale path is the glass; a slightly narrower one clips the water. The water is drawn wider
 * than the glass, from x 180 to 420, so that it fills the slanting sides. Its darker layer starts
 * 26 lower, which leaves a light band at the surface.
 */
const water =
  backdrop(colors.teal, colors.sky) +
  path('M196 130h208l-26 340q-2 20-22 20H244q-20 0-22-20z', '#e9f7ff') +
  clip(
    path('M210 144h180l-25 320q-2 14-16 14H251q-14 0-16-14z', '#000'),
    path('M180 236q40-26 80 0t80 0 80 0v260H180z', colors.sky) +
      path('M180 262q40-22 80 0t80 0 80 0v240H180z', '#2f8fe8'),
  ) +
  text('2 l', 300, 400, 84, { color: '#fff' }) +
  thing('droplet', 128, 250, 110, { rotate: -12 }) +
  thing('droplet', 478, 330, 84, { rotate: 12 }) +
  thing('lemon', 410, 134, 110, { rotate: 20 });

/**
 * Widths of the dark bars only; the gaps are always 4. Together they take 101 + 16 × 4 = 165
 * units, which fits the card of 188 used by the scanner.
 */
const barWidths = [6, 3, 9, 3, 5, 12, 4, 6, 3, 10, 5, 3, 8, 4, 11, 3, 6];
const barcode = (x: number, y: number, height: number) =>
  barWidths
    .map((width, index) => {
      // Adds up the bars before this one with their gaps: starting from 214, the third bar stands
      // at 214 + 6 + 4 + 3 + 4 = 231.
      const left = barWidths.slice(0, index).reduce((sum, before) => sum + before + 4, x);
      return rect(left, y, width, height, 0, colors.ink);
    })
    .join('');
/**
 * Four rounded corners that keep 16 units outside the scanner's card on every side, so the two
 * have to be moved together.
 */
const scanCorners =
  'M190 262v-34q0-16 16-16h34M410 262v-34q0-16-16-16h-34M190 338v34q0 16 16 16h34M410 338v34q0 16-16 16h-34';

const barcodeScanner =
  backdrop(colors.sky, colors.coral) +
  phone('', '#dbe9fa') +
  card(206, 228, 188, 144, barcode(214, 250, 100)) +
  stroke(scanCorners, 9, colors.mint) +
  rect(178, 296, 244, 7, 3.5, colors.coral) +
  thing('beverage-box', 446, 420, 190, { rotate: 6 }) +
  thing('cheese-wedge', 152, 436, 150, { rotate: -6 }) +
  thing('check-mark-button', 462, 168, 100);

/**
 * The disc and the red ring share one centre and radius, with the food painted between them. The
 * slash runs from (178, 146) to (422, 390), so its middle is that same centre, (300, 268).
 */
const challenges =
  backdrop(colors.sun, colors.coral) +
  circle(300, 268, 178, '#fff') +
  thing('hamburger', 258, 286, 190) +
  thing('french-fries', 368, 250, 150, { rotate: 10 }) +
  circle(300, 268, 178, 'none', `stroke="#f0384e" stroke-width="30"`) +
  stroke('M178 146L422 390', 30, '#f0384e') +
  thing('trophy', 440, 446, 190) +
  group(
    'translate(84 386) rotate(-8)',
    rect(0, 0, 136, 124, 18, '#fff') +
      path('M0 18q0-18 18-18h100q18 0 18 18v20H0z', colors.brand) +
      text('365', 68, 88, 52) +
      text('dni', 68, 112, 24, { weight: 600, color: colors.slate }),
  );

/**
 * One figure drawn twice, with a different girth and other clothes. Each half is clipped to its
 * own panel of 186, and the figure is moved to the panel's middle: 108 + 93 = 201 and 306 + 93 =
 * 399.
 */
const metamorphosis =
  backdrop(colors.mint, colors.violet) +
  card(
    92,
    84,
    416,
    420,
    clip(
      rect(108, 100, 186, 388, 14, '#000'),
      rect(108, 100, 186, 388, 0, '#c9d4e2') +
        group(
          'translate(201 134) scale(1.5)',
          figure({ gender: 'female', girth: 1, top: '#8b97aa', shorts: '#5a6579' }),
        ),
    ) +
      clip(
        rect(306, 100, 186, 388, 14, '#000'),
        rect(306, 100, 186, 388, 0, '#ffe2a3') +
          group(
            'translate(399 134) scale(1.5)',
            figure({ gender: 'female', top: colors.coral, shorts: colors.brand }),
          ),
      ),
  ) +
  circle(300, 200, 38, colors.brand) +
  stroke('M286 200h28M303 187l13 13-13 13', 8, '#fff') +
  thing('sparkles', 478, 110, 100) +
  thing('trophy', 470, 478, 120);

/**
 * These names go into the keys exactly as spelled here, as in introSliderPedometr, so they cannot
 * be changed as freely as the constants beside them.
 */
const slides = {
  Hello: hello,
  Calories: calories,
  Pedometr: pedometer,
  TrainingLog: trainingLog,
  Articles: articles,
  Irrigation: water,
  BarcodeScanner: barcodeScanner,
  Challenges: challenges,
  Metamorphosis: metamorphosis,
};

export const introSlides: PictureGroup = {
  folder: 'introSlides',
  pictures: Object.entries(slides).map(([slide, svg]) => ({
    key: `introSlider${slide}`,
    view: [SIZE, SIZE],
    pixels: 900,
    format: 'webp',
    svg,
  })),
};
