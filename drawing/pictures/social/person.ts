import sharp from 'sharp';
import { bodyIn, type Person } from '../../atlas/figure/body';
import { drawPicture } from '../../atlas/figure/drawPicture';
import type { Gear } from '../../atlas/figure/gear';
import type { Pose } from '../../atlas/figure/Pose';
import { viewFrom } from '../../atlas/figure/rasterize';
import { colour, type Shape } from '../../atlas/figure/shapes';

/** What the figures of the exercise atlas wear. */
const worn = {
  male: { top: '#2f7de1', bottom: '#27324a', hair: '#4a3428' },
  female: { top: '#e5526f', bottom: '#34375c', hair: '#6b3d26' },
} as const;

export interface Look {
  person: Person;
  top?: string;
  bottom?: string;
  hair?: string;
}

export interface Stand {
  /** Where the middle of the feet is, in shares of the picture. */
  at: [x: number, y: number];
  /** A metre, as a share of the picture. */
  metre: number;
  /** 0 shows the right side, 90 the front, 180 the left side. */
  from: number;
  above?: number;
}

/** Somebody in a pose with their shadow, to be laid on a square picture. */
export async function drawPerson(
  pose: Pose,
  gear: Gear[],
  look: Look,
  { at: [x, y], metre, from, above = 9 }: Stand,
  pixels: number,
): Promise<Buffer> {
  const { skeleton, shapes } = bodyIn(pose, look.person);
  const [yaw, pitch] = [(from * Math.PI) / 180, (above * Math.PI) / 180];
  const view = viewFrom([
    Math.sin(yaw) * Math.cos(pitch),
    Math.sin(pitch),
    Math.cos(yaw) * Math.cos(pitch),
  ]);
  const size = { width: pixels, height: pixels };
  const drawing = drawPicture(
    [...gear.flatMap((piece) => piece(skeleton)), ...dress(shapes, look)],
    view,
    { ...size, zoom: metre * pixels, middle: [(0.5 - x) / metre, (y - 0.5) / metre] },
    'shadow',
  );
  return sharp(drawing, { raw: { ...size, channels: 4 } })
    .png()
    .toBuffer();
}

function dress(shapes: Shape[], look: Look): Shape[] {
  const clothes = (['top', 'bottom', 'hair'] as const).flatMap((piece) => {
    const chosen = look[piece];
    return chosen ? [[String(colour(worn[look.person][piece])), colour(chosen)] as const] : [];
  });
  return shapes.map((shape) => {
    const [, chosen] = clothes.find(([usual]) => usual === String(shape.colour)) ?? [];
    return chosen ? { ...shape, colour: chosen } : shape;
  });
}
