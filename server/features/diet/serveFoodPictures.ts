import sharp from 'sharp';
import type { DemoService } from '../../core/DemoService';
import { drawDish } from './drawDish';
import { drawIcon } from './foodIcons';
import { findProduct } from './products';
import { findRecipe } from './recipes/mealSlots';

const RESOLUTION = 108; // half as large again as the drawings name

/**
 * Draws the pictures of dishes and products, each when it is first asked for. They are sent as
 * photos would be: a phone that scrolls past them has less work than with drawings.
 */
export function serveFoodPictures({ app }: DemoService): void {
  const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

  const serve = (path: string, draw: (id: string) => string | undefined) =>
    app.get(path, async (context) => {
      const drawing = draw(context.req.param('file')?.replace(/\.jpg$/, '') ?? '');
      if (!drawing) return context.notFound();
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

  serve('/media/dishes/:file', (id) => {
    const recipe = findRecipe(id);
    return recipe && drawDish(recipe);
  });

  serve('/media/products/:file', (id) => {
    const product = findProduct(id);
    return (
      product &&
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="192" height="192"><path d="M0 0h48v48H0z" fill="#f4f5f7"/>${drawIcon(product.icon, 24, 24, 36)}</svg>`
    );
  });
}
