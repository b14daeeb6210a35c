/*
 * Draws the measurement pictures around one set of measuring points. The points are worked out
 * from a look's body sizes, in the figure's own coordinates, and serve both the close-ups and the
 * guide, so the tapes follow the body when its girth changes. Height and weight have drawings of
 * their own. Tapes are added after the figure, since they must lie over it.
 */
import { bodySizes, figure, type Look } from '../figure';
import type { PictureGroup } from '../picture';
import { circle, colors, group, path, rect, stroke, text } from '../shapes';

/** A measuring tape laid around a limb or the trunk; (x, y) is its middle. */
export function tape(x: number, y: number, halfWidth: number) {
  // The control point hangs lower than the ends, and the curve sinks half as far: a half width of
  // 14 puts it 4 lower and makes the tape sag by 2.
  const band = `M${x - halfWidth} ${y}Q${x} ${y + halfWidth / 3.5} ${x + halfWidth} ${y}`;
  // Round ends would add 1.5 to both sides of each mark and close the gaps of 2.4. Given as a
  // style, this wins over a linecap set as an attribute.
  const flat = 'style="stroke-linecap:butt"';
  return (
    stroke(band, 6.5, colors.sun, flat) +
    stroke(band, 3, colors.ink, `${flat} stroke-dasharray=".8 2.4"`)
  );
}

/** Where each girth is taken, and how much of the body its picture shows. */
export function measuringPoints(look: Look) {
  // The arm is used as a full width and halved below; chest, waist, hip, thigh and calf already
  // serve as half widths.
  const { chest, waist, hip, legX, thigh, calf, shoulder, arm } = bodySizes(look);
  const armX = shoulder - arm / 2 + 7.5;
  return {
    Arm: { x: armX, y: 76, halfWidth: arm / 2 + 1, span: 60, label: 'Ramię' },
    Chest: { x: 0, y: 62, halfWidth: chest + 0.5, span: 84, label: 'Klatka piersiowa' },
    Belly: { x: 0, y: 91, halfWidth: waist + 0.5, span: 84, label: 'Brzuch' },
    Hips: { x: 0, y: 114, halfWidth: hip + 0.5, span: 84, label: 'Biodra' },
    Thigh: { x: legX, y: 149, halfWidth: thigh - 1, span: 62, label: 'Udo' },
    Calf: { x: legX, y: 180, halfWidth: calf + 0.5, span: 58, label: 'Łydka' },
  };
}

/**
 * The property names end the pictures' keys, as in measurementsArmFemale.
 */
export const measuredPeople = {
  '': { gender: 'male', girth: 0.12, top: colors.sky, shorts: colors.brand, hair: '#3d2a20' },
  Female: { gender: 'female', girth: 0.12, top: colors.coral, shorts: '#7a3fa8', hair: '#7a4a2b' },
} satisfies Record<string, Look>;

/** The part of the body around a measuring point, on a square of 100 x 100. */
function closeUp(look: Look, part: keyof ReturnType<typeof measuringPoints>) {
  const { x, y, halfWidth, span } = measuringPoints(look)[part];
  // The span is the stretch of body that fills the square: 60 for the arm enlarges it about 1.67
  // times, 84 for the chest about 1.19 times.
  const scale = 100 / span;
  // The transform works from right to left: the measuring point goes to the origin, is scaled
  // there, and then moves to the middle of the square.
  return group(
    `translate(50 50) scale(${scale}) translate(${-x} ${-y})`,
    figure({ ...look, flat: true }) + tape(x, y, halfWidth),
  );
}

/**
 * The ten ticks run from y 12 to 87.6, long and short in turn, on a rule that spans 6 to 94.
 */
const height = (look: Look) =>
  group('translate(40 7) scale(.4)', figure({ ...look, flat: true })) +
  rect(72, 6, 17, 88, 3, colors.sun) +
  Array.from({ length: 10 }, (_, index) =>
    stroke(`M72 ${12 + index * 8.4}h${index % 2 ? 5 : 9}`, 1.8, colors.ink),
  ).join('') +
  stroke('M24 6h46', 2.4, colors.ink, 'stroke-dasharray="4 4"');

/**
 * The two footprints mirror each other about x 50, at 36 and 64.
 */
const scales =
  rect(10, 14, 80, 76, 16, colors.brand) +
  rect(15, 19, 70, 66, 12, '#3f8be6') +
  path('M30 44a20 20 0 0 1 40 0z', '#fff') +
  stroke('M50 43l7-12', 3.4, colors.coral) +
  [-1, 1]
    .map((side) => `<ellipse cx="${50 + side * 14}" cy="65" rx="8" ry="14" fill="#cfe3ff"/>`)
    .join('');

/** The whole body with every measuring point named, on a square of 400 x 400. */
function guide(look: Look) {
  // Scale of the figure, its distance from the top, and how far the label lines reach from the
  // middle. Labels stay outside the scaled group to keep their text size, so their positions are
  // converted by hand.
  const [size, top, end] = [1.6, 26, 100];
  const points = Object.values(measuringPoints(look));
  const labels = points.map(({ x, y, halfWidth, label }) => {
    // The side is chosen by the label's wording, so a label changed in measuringPoints must be
    // changed here too.
    const side = label === 'Klatka piersiowa' || label === 'Biodra' ? -1 : 1;
    // The belly at y 91 comes to 26 + 91 × 1.6 = 171.6.
    const height = top + y * size;
    // One row for each word, centred on the line: two words sit 10 above and 10 below, a single
    // word exactly on it.
    const lines = label.split(' ');
    return (
      stroke(
        `M${200 + (x + side * (halfWidth + 3)) * size} ${height}H${200 + side * end}`,
        1.8,
        colors.brand,
      ) +
      circle(200 + side * end, height, 4, colors.brand) +
      lines
        .map((line, row) =>
          text(
            line,
            200 + side * (end + 10),
            height + 6 + (row - (lines.length - 1) / 2) * 20,
            18,
            {
              anchor: side < 0 ? 'end' : 'start',
              weight: 600,
            },
          ),
        )
        .join('')
    );
  });
  // These keep the figure's coordinates because they go into its scaled group.
  const tapes = points.map(({ x, y, halfWidth }) => tape(x, y, halfWidth));
  return (
    rect(0, 0, 400, 400, 0, '#e8f1fc') +
    group(
      `translate(200 ${top}) scale(${size})`,
      figure({ ...look, flat: true }) + tapes.join(''),
    ) +
    labels.join('')
  );
}

/**
 * Must be names that measuringPoints returns; the type of closeUp's parameter rejects others.
 */
const parts = ['Arm', 'Chest', 'Belly', 'Hips', 'Thigh', 'Calf'] as const;
const genders = Object.entries(measuredPeople);
const square = { view: [100, 100], pixels: 240 } as const;
const large = { view: [400, 400], pixels: 1000 } as const;

/**
 * Six parts for two people make 12 pictures; two heights, one weight picture shared by both and
 * two guides bring it to 17.
 */
export const measurements: PictureGroup = {
  folder: 'measurements',
  pictures: [
    ...parts.flatMap((part) =>
      genders.map(([suffix, look]) => ({
        key: `measurements${part}${suffix}`,
        ...square,
        svg: closeUp(look, part),
      })),
    ),
    ...genders.map(([suffix, look]) => ({
      key: `measurementsHeight${suffix}`,
      ...square,
      svg: height(look),
    })),
    { key: 'measurementsWeight', ...square, svg: scales },
    { key: 'measurementsInfoMale', ...large, svg: guide(measuredPeople['']) },
    { key: 'measurementsInfoFemale', ...large, svg: guide(measuredPeople.Female) },
  ],
};
