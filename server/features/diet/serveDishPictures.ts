import sharp from 'sharp';
import type { DemoService } from '../../core/DemoService';
import { drawDish } from './drawDish';
import { findRecipe } from './recipes/mealSlots';

const RESOLUTION = 108; // half as large again as the drawings name

export function dishPictureUrl(recipeId: number, serviceAddress: string): string {
  return new URL(`/media/dishes/${recipeId}.jpg`, serviceAddress).href;
}

/**
 * Draws the pictures of dishes, each when it is first asked for. They are sent as photos would be:
 * a phone that scrolls past them has less work than with drawings.
 */
export function serveDishPictures({ app }: DemoService): void {
  const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

  app.get('/media/dishes/:file', async (context) => {
    const recipe = findRecipe(context.req.param('file').replace(/\.jpg$/, ''));
    if (!recipe) return context.notFound();
    const drawing = drawDish(recipe);
    let picture = drawn.get(drawing);
    if (!picture) {
      const photo = sharp(Buffer.from(drawing), { density: RESOLUTION }).jpeg({ quality: 82 });
      picture = new Uint8Array(await photo.toBuffer());
      drawn.set(drawing, picture);
    }
    return context.body(picture, 200, {
      'Content-Type': 'image/jpeg',
      'Cache-Control': 'public, max-age=86400',
    });
  });
}
