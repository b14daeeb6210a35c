import type { DemoService } from '../../core/DemoService';
import { drawDish } from './drawDish';
import { drawIcon } from './foodIcons';
import { findProduct } from './products';
import { findRecipe } from './recipes/mealSlots';

/** Draws the pictures of dishes and products, each when it is asked for. */
export function serveFoodPictures({ app }: DemoService): void {
  const serve = (path: string, draw: (id: string) => string | undefined) =>
    app.get(path, (context) => {
      const picture = draw(context.req.param('file')?.replace(/\.svg$/, '') ?? '');
      if (!picture) return context.notFound();
      return context.body(picture, 200, {
        'Content-Type': 'image/svg+xml',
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
