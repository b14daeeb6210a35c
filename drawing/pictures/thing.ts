import { drawFood } from './food/foodPicture';
import { at } from './food/pieces';

/** A shaded food or icon with its centre at (x, y). */
export const thing = (name: string, x: number, y: number, size: number, { rotate = 0 } = {}) =>
  at(x, y, drawFood(name), size / 100, rotate);
