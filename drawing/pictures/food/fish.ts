/*
 * Draws fillets, whole fish and seafood as SVG strings and collects them by name in one exported
 * table. Most fish share two bodies, fillet and whole, and differ in colours, height and an extra
 * string of markings that is laid on the body and tilted with it. Seafood is put together from
 * repeated pieces, along an arc or a spiral where the animal curls. Parts are joined from back to
 * front, since later markup covers earlier markup.
 */
import { circle, path, stroke } from '../shapes';
import { solid } from '../lighting';
import { at, type Drawings, ellipse, leaf, scatter, shine } from './pieces';

/**
 * The outline of the skin. The flesh in fillet is drawn inside it, about 1 lower at the top but 5
 * higher at the bottom, so the skin shows mainly as a rim below; the two paths have to be changed
 * together.
 */
const FILLET = 'M-46 10C-44-10-20-22 6-22C30-22 46-14 47-4C46 8 28 20 2 22C-22 24-45 22-46 10Z';

/**
 * The extra markup is painted over the six flesh lines but inside the tilted group, so garnish is
 * placed in the fillet's own level coordinates and leans by -8 along with it.
 */
const fillet = (fill: string, line: string, skin: string, extra = '') =>
  at(
    0,
    2,
    solid(path(FILLET, skin), { depth: 5, shade: '#3a2a2a', drop: 4 }) +
      solid(
        path('M-43 7C-41-11-19-21 6-21C29-21 44-14 45-6C43 4 26 15 2 17C-20 19-42 17-43 7Z', fill),
        { depth: 6, shade: '#8a2a1a' },
      ) +
      [-30, -18, -6, 6, 18, 30]
        .map((x) =>
          stroke(`M${x - 2}-15C${x + 6}-6 ${x + 6} 4 ${x - 4} 14`, 2, line, 'opacity=".75"'),
        )
        .join('') +
      extra,
    1,
    -8,
  );

/** A whole fish lying on its side, its head to the left. */
const whole = (back: string, belly: string, extra = '', height = 1) =>
  at(
    0,
    0,
    `<g transform="scale(1 ${height})">` +
      solid(path('M30 0L48-15C46-5 46 5 48 15Z', back), { depth: 4, shade: '#1a2430' }) +
      solid(path('M-6-16C2-26 14-24 20-14Z', back), { depth: 3, shade: '#1a2430' }) +
      solid(
        path('M-48 2C-40-14-18-18 2-17C20-15 30-6 38-2V3C28 8 18 16 0 17C-20 18-40 14-48 2Z', back),
        { depth: 7, shade: '#1a2430', drop: 4 },
      ) +
      path(
        'M-46 3C-36 6-12 6 8 5C20 4 30 3 37 1V3C28 8 18 15 0 16C-20 17-38 13-46 3Z',
        belly,
        'opacity=".9"',
      ) +
      extra +
      stroke('M-27-13C-21-6-21 6-26 13', 1.6, '#1a2430', 'opacity=".45"') +
      circle(-36, -3, 3.4, '#f6f2e6') +
      circle(-36, -3, 1.8, '#1c1c22') +
      '</g>',
    1,
    -10,
  );

/**
 * Eight wedges stand 45 degrees apart. Each has a half width of 4.4 at 11 from the centre, about
 * 21.8 degrees to either side, so a thin line of pith stays visible between neighbours. The size
 * scales the whole slice: 0.8 turns the rind's radius of 16 into 12.8.
 */
const lemonSlice = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    solid(circle(0, 0, 16, '#f6cf2e'), { depth: 2, drop: 2, shade: '#a87a00' }) +
      circle(0, 0, 13.6, '#fff8d4') +
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((t) => at(0, 0, path('M0-1.6L-4.4-11C-2-12.8 2-12.8 4.4-11Z', '#fbe05a'), 1, t))
        .join(''),
    size,
  );

const specks = (colour: string) => scatter([2, -8, 24, 4], 30, (x, y) => circle(x, y, 1.2, colour));

/** Cooked and peeled, with its tail. */
export const shrimp = (x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    [0, 1, 2, 3, 4, 5]
      .map((i) => {
        // Six pieces follow an arc of radius 14 from -2.9 to 0.2 radians. They lie about 8.7
        // apart, less than their length, so each covers the edge of the one before. The angle
        // stays in radians for cos and sin and is turned into degrees for the ellipse.
        const angle = -2.9 + i * 0.62;
        return { px: Math.cos(angle) * 14, py: Math.sin(angle) * 14, angle, i };
      })
      .map(({ px, py, angle, i }) =>
        solid(
          ellipse(
            px,
            py,
            9.4 - i * 0.8,
            7.6 - i * 0.5,
            i % 2 ? '#fbd3bd' : '#f79468',
            (angle * 180) / Math.PI,
          ),
          { depth: 2.6, shade: '#a83410', drop: 1 },
        ),
      )
      .join('') +
      [-24, 10]
        .map((t) =>
          at(
            11,
            10,
            solid(path('M0 0C-5 8-4 16 0 19C4 16 5 8 0 0Z', '#ee5a30'), { depth: 2 }),
            0.8,
            t,
          ),
        )
        .join(''),
    size,
    turn,
  );

/** It curls up and grows thin; its suckers sit on the outer side. */
const octopusArm = () => {
  // The arm is a spiral of overlapping circles. After 59 steps it has turned by 7.67 radians, a
  // little more than once round, while its distance from the centre falls from 34 to about 4 and
  // its radius from 11 to about 2. The first circles are only some 4.4 apart, so the outline looks
  // smooth; fewer circles with larger steps would show as beads.
  const pieces = Array.from({ length: 60 }, (_, index) => {
    const [turn, out] = [index * 0.13, 34 * 0.965 ** index];
    const [x, y] = [Math.cos(turn), Math.sin(turn)];
    return { x, y, out, thickness: 11 * 0.972 ** index };
  });
  const arm = pieces.map(({ x, y, out, thickness }) =>
    circle(x * out, y * out, thickness, '#b5566e'),
  );
  // Every third circle from index 1 to 40 gets a sucker, 14 in all; the thin inner end stays bare.
  const suckers = pieces
    .filter((_, index) => index % 3 === 1 && index < 42)
    .map(({ x, y, out, thickness }) => {
      // Suckers sit at 0.55 of the thickness outside the middle line and have a radius of 0.3 of
      // it. They end at 0.85, just inside the arm's outer edge.
      const edge = out + thickness * 0.55;
      const [left, top, size] = [x * edge, y * edge, thickness * 0.3];
      return circle(left, top, size, '#f7d9d6') + circle(left, top, size * 0.45, '#c98a90');
    });
  // The circles are passed to solid once, as a single group, so the arm is handled as one shape.
  // The suckers are added afterwards to lie on top.
  return (
    solid(`<g>${arm.join('')}</g>`, { depth: 6, shade: '#4a1630', drop: 4 }) + suckers.join('')
  );
};

/**
 * Names in this table are looked up as they stand, so renaming a key changes what callers must ask
 * for.
 */
export const fish: Drawings = {
  'salmon-fillet': () => fillet('#fb8a5c', '#ffd9c2', '#a8b0ba'),
  'baked-salmon': () =>
    fillet(
      '#f2a07c',
      '#fde3d2',
      '#9c8a7a',
      lemonSlice(-6, -4, 0.8) + lemonSlice(16, -6, 0.7) + leaf(-30, 4, 16, 60, '#4f9a35'),
    ),
  'smoked-salmon': () =>
    [0, 1, 2]
      .map((i) =>
        at(
          -12 + i * 12,
          -12 + i * 12,
          solid(
            path(
              'M-34 4C-28-12-4-16 14-14C28-12 36-4 34 4C28 14 6 14-10 14C-24 15-34 12-34 4Z',
              '#fb8452',
            ),
            { depth: 4, shade: '#9c2a0a', drop: 3 },
          ) + stroke('M-26 0C-10-8 8-8 28-2M-22 8C-6 1 10 2 26 5', 2, '#ffd3b8', 'opacity=".8"'),
          1,
          -6,
        ),
      )
      .join('') + leaf(20, 26, 18, 50, '#4f9a35'),
  'white-fillet': () => fillet('#fbf3ec', '#e3d3ca', '#c9c2bc'),
  'tuna-steak': () =>
    solid(path('M-40 4C-42-18-14-28 8-26C32-24 46-8 38 10C30 26-36 28-40 4Z', '#8f1f38'), {
      depth: 8,
      shade: '#2e0210',
      drop: 4,
    }) +
    stroke(
      'M-30 2C-14-12 10-18 32-10M-24 12C-8 0 12-6 34 0M-8 18C2 10 14 6 28 8',
      1.8,
      '#d9788c',
      'opacity=".6"',
    ) +
    shine(-16, -10, 6),
  'fish-steak': () =>
    solid(
      path(
        'M0-34C22-34 38-18 36 4C34 22 22 34 14 32C6 30 6 16 0 12C-6 16-6 30-14 32C-22 34-34 22-36 4C-38-18-22-34 0-34Z',
        '#8f949c',
      ),
      { depth: 4, shade: '#1a2430', drop: 4 },
    ) +
    solid(
      path(
        'M0-30C19-30 33-16 32 4C30 18 20 28 15 27C10 24 9 12 0 7C-9 12-10 24-15 27C-20 28-30 18-32 4C-33-16-19-30 0-30Z',
        '#f3d6cc',
      ),
      { depth: 5, shade: '#a85a4a' },
    ) +
    circle(0, -8, 5, '#fdf6ee') +
    circle(0, -8, 2.4, '#d9a89c') +
    stroke('M0-4V6M-6-8H-24M6-8H24', 1.6, '#e3b8ac'),
  // The pink stripe and the specks go in as extra markings, so they are painted before the gill
  // line and the eye.
  trout: () =>
    whole(
      '#7f8a6a',
      '#f3e0d2',
      stroke('M-24 0C-4-3 14-3 34-1', 4, '#e88a8c', 'opacity=".7"') + specks('#3a3f34'),
    ),
  // Five stripes start at x = -18 and repeat every 10. They end at y = -3, above the belly. The
  // height of 0.85 squashes the markings together with the body.
  mackerel: () =>
    whole(
      '#2f6a86',
      '#eef2f3',
      [-18, -8, 2, 12, 22]
        .map((x) => stroke(`M${x}-16C${x + 5}-12 ${x - 2}-8 ${x + 3}-3`, 2.6, '#12303f'))
        .join(''),
      0.85,
    ),
  // The second fish lies lower and is painted last, so it covers part of the first.
  herring: () =>
    at(0, -12, whole('#4f7a9a', '#f3f5f6', '', 0.75), 0.95) +
    at(4, 14, whole('#5b86a5', '#f3f5f6', '', 0.75), 0.95),
  'smoked-fish': () =>
    whole(
      '#b9782a',
      '#f2c877',
      stroke('M-22-8C0-13 16-10 30-4M-22 6C0 9 16 8 30 3', 1.6, '#8a4f10', 'opacity=".5"'),
    ),
  // Has a body of its own, because both eyes are on the upper side, at the same x and 10 apart.
  flounder: () =>
    at(
      0,
      0,
      solid(path('M34 0L48-14V14Z', '#a08a62'), { depth: 3 }) +
        solid(ellipse(-4, 0, 42, 29, '#b09a70'), { depth: 4, shade: '#3a2c14', drop: 4 }) +
        solid(ellipse(-6, 0, 33, 21, '#c2ac82'), { depth: 6, shade: '#5a4420' }) +
        scatter([0, 0, 28, 17], 16, (x, y) => circle(x, y, 2, '#e0863a')) +
        circle(-31, -6, 3, '#f6f2e6') +
        circle(-31, -6, 1.6, '#1c1c22') +
        circle(-31, 4, 3, '#f6f2e6') +
        circle(-31, 4, 1.6, '#1c1c22'),
      1,
      -8,
    ),
  shrimps: () => shrimp(-16, -10, 1, -20) + shrimp(18, -4, 0.95, 30) + shrimp(-2, 18, 0.95, 170),
  // Dividing the turn by 8 keeps the rings nearly level, as if lying on a plate. The lemon is
  // added after the scatter and therefore rests on top.
  calamari: () =>
    scatter(
      [0, 4, 32, 18],
      9,
      (x, y, t) =>
        at(
          x,
          y,
          solid(`<ellipse rx="13" ry="10" fill="none" stroke="#f3e3d8" stroke-width="7"/>`, {
            depth: 3,
            shade: '#a87a72',
            drop: 3,
          }),
          1,
          t / 8,
        ),
      6,
    ) + lemonSlice(28, 24, 0.7),
  'octopus-arms': () => at(-12, 6, octopusArm(), 1, -20) + at(24, 12, octopusArm(), 0.8, 40),
  // The const assertion makes each row a tuple, so x, y and t are known to be numbers. Shell,
  // lining and meat are three shapes of shrinking size laid on one another.
  mussels: () =>
    (
      [
        [-18, -8, -20],
        [20, -6, 24],
        [0, 14, 0],
      ] as const
    )
      .map(([x, y, t]) =>
        at(
          x,
          y,
          solid(path('M0-22C16-20 22 0 16 14C10 22-10 22-16 14C-22 0-16-20 0-22Z', '#2c3550'), {
            depth: 5,
            shade: '#04060f',
            drop: 3,
          }) +
            solid(path('M0-16C11-14 16 1 11 11C7 17-7 17-11 11C-16 1-11-14 0-16Z', '#c9cfe0'), {
              depth: 3,
            }) +
            solid(ellipse(0, 3, 8, 10, '#f7a04a'), { depth: 3, shade: '#a8420a' }),
          1,
          t,
        ),
      )
      .join(''),
  surimi: () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 3,
          i * 15,
          solid(path('M-36-6C-34-9 34-9 36-6V6C34 9-34 9-36 6Z', '#fdfbf8'), {
            depth: 4,
            shade: '#8f8a92',
            drop: 3,
          }) +
            path('M-36-6C-34-9 34-9 36-6V-2H-36Z', '#f0553a') +
            stroke('M-34 2H34M-34 5H34', 0.8, '#d3ccc8'),
          1,
          -12,
        ),
      )
      .join(''),
  // The slimmest use of whole: at 0.6 the eye is squashed too and becomes an oval.
  anchovy: () => at(0, 0, whole('#6a8496', '#eef2f3', '', 0.6)),
};
