/*
 * Draws a standing person as SVG text, with body shape, clothes and pose taken from one Look. The
 * sizes are worked out from gender and girth in one place, and the outlines, arms and hands all
 * derive from them, so the parts still meet when the girth changes. Most limbs and features are
 * made for the right side and then mirrored about x = 0. The final function stacks the parts from
 * back to front and, unless a flat picture is asked for, passes them through the lighting.
 */
import { solid } from './lighting';
import { circle, clip, colors, group, path, rect, smoothOutline, stroke } from './shapes';

/**
 * The shade tone colours the neck and the line of the nose; the rest of the skin is plain.
 */
const skins = {
  light: { plain: '#f6c9a4', shade: '#e3a579' },
  rosy: { plain: '#f3bba0', shade: '#dc967a' },
  tan: { plain: '#d9a06f', shade: '#bf8453' },
};

export interface Look {
  gender: 'female' | 'male';
  /** 0 is slim, 1 is the body before a long diet. */
  girth?: number;
  skin?: keyof typeof skins;
  hair?: string;
  /** A bun instead of long hair, or a beard. */
  groomed?: boolean;
  /**
   * The colour of a shirt with sleeves on a man and of a sports bra on a woman.
   */
  top?: string;
  shorts?: string;
  /** Arms lifted in joy instead of hanging. */
  cheering?: boolean;
  /** Without light and shade, as suits diagrams and small pictures. */
  flat?: boolean;
}

/** Half widths of the body at fixed heights; the second number is what full girth adds. */
const bodies = {
  male: { shoulder: [27, 3], chest: [23, 9], waist: [18, 20], hip: [19, 14], thigh: [9, 5] },
  female: { shoulder: [21, 5], chest: [18, 10], waist: [13.5, 19], hip: [20, 12], thigh: [9.5, 5] },
} as const;

/**
 * Each size grows in a straight line with girth: a man's waist is 18 at 0, 28 at 0.5 and 38 at 1.
 * These are half widths, apart from arm, which is the full width of a stroke, and legX, which is a
 * position. Deriving legX from the hip keeps the legs apart: a slim man has 19 / 2 + 0.5 = 10, and
 * with a thigh of 9 the inner edge starts at 2, clear of the middle line.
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
    /** How far the middle of a leg stands from the middle line. */
    legX: size(body.hip) / 2 + 0.5,
  };
}

/** Draws the right half and its mirror image. */
const bothSides = (side: string) => side + group('scale(-1 1)', side);

function torsoOutline(look: Look) {
  const { shoulder, chest, waist, hip } = bodySizes(look);
  const half = [
    [7, 38],
    [shoulder - 5, 44],
    [shoulder - 2, 54],
    [chest, 68],
    [waist, 92],
    [hip, 116],
    [hip - 0.5, 127],
    [4, 132],
  ] as const;
  // The right half runs from neck to crotch, so the mirrored points are reversed to climb back up
  // the left. Without that the outline would jump from the crotch to the neck and cross itself.
  return smoothOutline([...half, ...half.map(([x, y]) => [-x, y] as const).reverse()]);
}

/**
 * The right leg alone, down the outer edge and up the inner one. It begins at 118, above the
 * torso's lower end at 132, so the torso painted later covers the join.
 */
function legOutline(look: Look) {
  const { legX, thigh, calf } = bodySizes(look);
  return smoothOutline([
    [legX + thigh - 0.5, 118],
    [legX + thigh - 1, 140],
    [legX + calf - 0.5, 166],
    [legX + calf, 182],
    [legX + 4, 208],
    [legX - 4, 208],
    [legX - calf, 182],
    [legX - calf + 0.5, 166],
    [legX - thigh + 1, 140],
    [legX - thigh + 1, 122],
  ]);
}

function armLine(look: Look) {
  const { girth = 0, cheering } = look;
  const { shoulder, arm } = bodySizes(look);
  // Half the stroke's width inwards, so that the arm's outer edge meets the shoulder: 27 - 10 / 2
  // = 22 for a slim man. The hand starts from the same x.
  const x = shoulder - arm / 2;
  // The hand is placed at the end of this line by numbers of its own, so a new end point here has
  // to be carried over there, for both the raised and the hanging arm.
  return cheering
    ? `M${x} 50L${x + 18} 34L${x + 22} 6`
    : `M${x} 50Q${x + 8 + 9 * girth} 76 ${x + 8 + 8 * girth} 90L${x + 6 + 8 * girth} 122`;
}

/** An open hand that points up from its wrist at (0, 0). */
const openHand = (skin: string) =>
  stroke('M-3.4-7L-5.6-14.5M-1.1-8L-1.7-17M1.3-8L2-16.6M3.5-7L5.4-13.6', 2.9, skin) +
  stroke('M-3.4-3L-8.6-7.6', 3.2, skin) +
  `<ellipse cx="0" cy="-4.6" rx="5.2" ry="6" fill="${skin}"/>`;

/** A hand that hangs at ease, its thumb to the front. */
const restingHand = (skin: string) =>
  path('M-4.6-1C-6 5-5.4 11-3 14.5C-1 17 2.6 16.4 3.8 13C5.4 8.6 5.4 3 4.4-1Z', skin) +
  stroke('M-3.6 2L-5.8 8.4', 2.8, skin);

function hand(look: Look): string {
  const { girth = 0, cheering, skin = 'light' } = look;
  const { shoulder, arm } = bodySizes(look);
  const x = shoulder - arm / 2;
  // Hands are drawn for an arm 9 wide and scaled from that: a slim woman's 7.5 gives about 0.83, a
  // man's 14 at full girth about 1.56.
  const size = arm / 9;
  return cheering
    ? group(`translate(${x + 22.4} 7) rotate(8) scale(${size})`, openHand(skins[skin].plain))
    : group(
        `translate(${x + 6 + 8 * girth} 121) rotate(5) scale(${size})`,
        restingHand(skins[skin].plain),
      );
}

function head({ gender, girth = 0, skin = 'light', hair = '#5b3a29', groomed, cheering }: Look) {
  const isMale = gender === 'male';
  const fringe = isMale
    ? 'M-15 18C-19-6 19-6 15 18Q13 9 6 8Q-6 10-12 8Q-15 12-15 18z'
    : 'M-15.5 20C-18-5 18-5 15.5 20Q12 10 2 7Q-9 10-15.5 20z';
  // A girth of exactly 0.5 already gets the straight mouth, unless the arms are raised.
  const isHappy = cheering || girth < 0.5;
  // Girth widens the head by up to 15 percent and leaves its height alone, so the chin stays over
  // the neck.
  return group(
    `translate(0 18) scale(${1 + 0.15 * girth} 1) translate(0 -18)`,
    `<ellipse cx="0" cy="18" rx="14" ry="17" fill="${skins[skin].plain}"/>` +
      (isMale && groomed
        ? path('M-14 19Q-9 25 0 23.5Q9 25 14 19Q14 36 0 37Q-14 36-14 19z', hair)
        : '') +
      path(fringe, hair) +
      bothSides(
        `<ellipse cx="8.4" cy="24" rx="3" ry="2.2" fill="#ee8a78" fill-opacity=".4"/>` +
          circle(5, 19, 1.5, colors.ink) +
          stroke('M3.2 14.6Q5.4 13.2 7.6 14.8', 1.1, hair),
      ) +
      stroke('M0 20.5Q1.5 22.6 -0.4 23', 1, skins[skin].shade) +
      stroke(
        isHappy ? 'M-4.5 26Q0 30 4.5 26' : 'M-4 28h8',
        1.6,
        isMale && groomed ? '#fff' : colors.ink,
      ),
  );
}

/**
 * Painted before everything else, so that the head and body cover its middle. The bun reaches up
 * to y = -10, above the head, and a picture needs room for it there.
 */
function hairBehind({ gender, groomed, hair = '#5b3a29' }: Look) {
  if (gender === 'male') return '';
  return groomed
    ? circle(0, -2, 8, hair)
    : path('M-17 18C-18-4 18-4 17 18C17 34 21 42 19 54Q0 62-19 54C-21 42-17 34-17 18z', hair);
}

/**
 * A standing person seen from the front. The middle line is x = 0, the head starts at y = 0
 * and the feet stand on y = 217.
 */
export function figure(look: Look) {
  const { skin = 'light', top = colors.sky, shorts = colors.ink, flat } = look;
  // The check for an empty part matters for men, who have no hair behind the head: nothing is then
  // sent to the lighting. Parts joined in one call are lit as one body.
  const lit = (part: string) =>
    flat || !part ? part : solid(part, { depth: 4, shade: '#4a1f2c', gloss: 0.4, reach: 230 });
  const isMale = look.gender === 'male';
  const { plain, shade } = skins[skin];
  const { arm, legX } = bodySizes(look);
  const torso = torsoOutline(look);
  const leg = legOutline(look);

  const foot = path(`M${legX - 5} 206h9q8 4 9 11q0 3-3 3h-15z`, colors.ink);
  // The sleeve is the arm's own line, drawn 1.5 wider and dashed: the first 18 units from the
  // shoulder are painted, and the gap of 400 is longer than the arm, so no second dash appears. It
  // therefore follows a raised arm as well.
  const sleeve = stroke(armLine(look), arm + 1.5, top, 'stroke-dasharray="18 400"');
  // Clothes are plain rectangles wider than any torso here and get their shape from clipping. The
  // shirt ends at 108, just where the shorts begin.
  const shirt = rect(-60, 30, 120, 78, 0, top);
  const sportsBra = rect(-60, 50, 120, 27, 0, top) + bothSides(stroke('M9 34L12 54', 5, top));

  // The order is the order of painting. Arms go before the torso, which hides their upper ends;
  // the neck covers the torso's top edge, and the head covers the neck's. The legs of the shorts
  // are clipped to the leg outline but painted with the torso, so they lie over the skin of the
  // legs and go on below the torso's end, to 143 on a man and 138 on a woman.
  return (
    lit(hairBehind(look)) +
    lit(bothSides(path(leg, plain) + foot)) +
    lit(bothSides(stroke(armLine(look), arm, plain) + hand(look) + (isMale ? sleeve : ''))) +
    lit(
      path(torso, plain) +
        clip(
          path(torso, '#000'),
          (isMale ? shirt : sportsBra) + rect(-60, 108, 120, 40, 0, shorts),
        ) +
        bothSides(clip(path(leg, '#000'), rect(0, 108, 60, isMale ? 35 : 30, 0, shorts))),
    ) +
    rect(-6, 28, 12, 15, 5, shade) +
    lit(head(look))
  );
}
