/*
 * Builds a person as a string of SVG markup from a few traits. Sex and girth become body measures
 * in bodySizes, and figure lays the outlines through them, so a change of girth moves torso, legs
 * and arms together. Limbs are drawn for positive x and mirrored. The parts are joined in painting
 * order: what comes later covers what came before.
 */
import { circle, clip, colors, group, path, rect, smoothOutline, stroke } from './shapes';

export interface Look {
  gender: 'female' | 'male';
  /** 0 is slim, 1 is the body before a long diet. */
  girth?: number;
  skin?: string;
  hair?: string;
  top?: string;
  shorts?: string;
  /** Arms lifted in joy instead of hanging. */
  cheering?: boolean;
}

const skins = { light: '#f6c9a4', shade: '#e8ac82' };

/** Half widths of the body at fixed heights; the second number is what full girth adds. */
const bodies = {
  male: { shoulder: [27, 3], chest: [23, 9], waist: [18, 20], hip: [19, 14], thigh: [9, 5] },
  female: { shoulder: [21, 5], chest: [18, 10], waist: [13.5, 19], hip: [20, 12], thigh: [9.5, 5] },
} as const;

/**
 * Measures grow in a straight line with girth, and a missing girth counts as 0: a man's waist at
 * 0.2 is 18 + 20 * 0.2 = 22. They are half widths, except arm, which is a full stroke width.
 */
export function bodySizes({ gender, girth = 0 }: Look) {
  const body = bodies[gender];
  const size = ([slim, added]: readonly [number, number]) => slim + added * girth;
  return {
    shoulder: size(body.shoulder),
    chest: size(body.chest),
    waist: size(body.waist),
    hip: size(body.hip),
    thigh: size(body.thigh),
    calf: 6 + 2 * girth,
    arm: (gender === 'male' ? 10 : 7.5) + 4 * girth,
  };
}

/**
 * A standing person seen from the front. The middle line is x = 0, the head starts at y = 0
 * and the feet stand on y = 220.
 */
export function figure(look: Look) {
  const { gender, girth = 0, skin = skins.light, hair = '#5b3a29', cheering = false } = look;
  const { top = colors.sky, shorts = colors.ink } = look;
  const size = bodySizes(look);
  const isMale = gender === 'male';

  // The copy is reversed so that the points go down one side and up the other in a single round.
  const mirrored = (half: (readonly [number, number])[]) => [
    ...half,
    ...half.map(([x, y]) => [-x, y] as const).reverse(),
  ];
  const torso = smoothOutline(
    mirrored([
      [7, 38],
      [size.shoulder - 5, 44],
      [size.shoulder - 2, 54],
      [size.chest, 68],
      [size.waist, 92],
      [size.hip, 116],
      [size.hip - 3, 130],
      [4, 132],
    ]),
  );
  // The leg's middle line moves outward with the hip. For a slim man it is 19 / 2 + 0.5 = 10,
  // which puts the inner edge at the top at 10 - 9 + 1 = 2, clear of the other leg.
  const legX = size.hip / 2 + 0.5;
  const leg = smoothOutline([
    [legX + size.thigh, 122],
    [legX + size.thigh - 1, 140],
    [legX + size.calf - 0.5, 166],
    [legX + size.calf, 182],
    [legX + 4, 208],
    [legX - 4, 208],
    [legX - size.calf, 182],
    [legX - size.calf + 0.5, 166],
    [legX - size.thigh + 1, 140],
    [legX - size.thigh + 1, 122],
  ]);
  const foot = path(`M${legX - 5} 206h9q8 4 9 11q0 3-3 3h-15z`, colors.ink);
  const shoulderX = size.shoulder - size.arm / 2;
  const arm = cheering
    ? `M${shoulderX} 50L${shoulderX + 18} 34L${shoulderX + 22} 6`
    : `M${shoulderX} 50Q${shoulderX + 8 + 9 * girth} 76 ${shoulderX + 8 + 8 * girth} 90L${shoulderX + 6 + 8 * girth} 122`;

  const bothSides = (side: string) => side + group('scale(-1 1)', side);
  // The arm's line again, wider to cover the skin. The dash paints the first 18 units from the
  // shoulder, and the gap of 400 outlasts the rest.
  const sleeve = stroke(arm, size.arm + 1.5, top, 'stroke-dasharray="18 400"');
  const longHair = path(
    'M-17 18C-18-4 18-4 17 18C17 34 21 42 19 54Q0 62-19 54C-21 42-17 34-17 18z',
    hair,
  );
  const shortHair = path('M-15 18C-19-6 19-6 15 18Q13 9 6 8Q-6 10-12 8Q-15 12-15 18z', hair);
  const fringe = path('M-15.5 20C-18-5 18-5 15.5 20Q12 10 2 7Q-9 10-15.5 20z', hair);
  const face =
    circle(-5, 20, 1.5, colors.ink) +
    circle(5, 20, 1.5, colors.ink) +
    stroke(cheering || girth < 0.5 ? 'M-4.5 26Q0 30 4.5 26' : 'M-4 28h8', 1.6, colors.ink);

  // Long hair goes behind the body, a fringe over the head. Clothes are plain rectangles cut to
  // the body's outline, so they fit any girth.
  return (
    (isMale ? '' : longHair) +
    bothSides(path(leg, skin) + foot) +
    bothSides(stroke(arm, size.arm, skin)) +
    (isMale ? bothSides(sleeve) : '') +
    path(torso, skin) +
    clip(
      path(torso, '#000'),
      (isMale
        ? rect(-60, 30, 120, 82, 0, top)
        : rect(-60, 50, 120, 27, 0, top) + bothSides(stroke('M9 34L12 54', 5, top))) +
        rect(-60, 108, 120, 40, 0, shorts),
    ) +
    clip(bothSides(path(leg, '#000')), rect(-60, 108, 120, isMale ? 42 : 30, 0, shorts)) +
    rect(-6, 28, 12, 15, 5, skins.shade) +
    `<ellipse cx="0" cy="18" rx="${14 + 2.5 * girth}" ry="17" fill="${skin}"/>` +
    (isMale ? shortHair : fringe) +
    face
  );
}
