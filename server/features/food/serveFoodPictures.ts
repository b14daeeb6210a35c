import sharp from 'sharp';
import type { DemoService } from '../../core/DemoService';
import { drawIcon } from '../diet/foodIcons';
import type { Food } from './Food';

/** "" for food without a picture. */
export function foodPictureUrl({ picture }: Food, serviceAddress: string): string {
  if (!picture) return '';
  return new URL(`/media/food/${picture.replaceAll(' ', '_')}.jpg`, serviceAddress).href;
}

export function serveFoodPictures({ app }: DemoService): void {
  const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

  app.get('/media/food/:file', async (context) => {
    const name = (context.req.param('file') ?? '').replace(/\.jpg$/, '');
    let picture = drawn.get(name);
    if (!picture) {
      const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="192" height="192"><path d="M0 0h48v48H0z" fill="#f4f5f7"/>${drawIcon(name, 24, 24, 36)}</svg>`;
      picture = new Uint8Array(await sharp(Buffer.from(drawing)).jpeg().toBuffer());
      drawn.set(name, picture);
    }
    return context.body(picture, 200, {
      'Content-Type': 'image/jpeg',
      'Cache-Control': 'public, max-age=86400',
    });
  });
}
