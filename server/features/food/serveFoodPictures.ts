import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';
import type { Food } from './Food';

/** Drawn by drawing/pictures/food, each under the words that describe it. */
export const fileOf = (picture: string) => `${picture.replaceAll(' ', '_')}.webp`;

/** "" for food without a picture. */
export function foodPictureUrl({ picture }: Food, serviceAddress: string): string {
  return picture && new URL(`/media/food/${fileOf(picture)}`, serviceAddress).href;
}

export function serveFoodPictures(service: DemoService): void {
  serveFolder(service, '/media/food', join(__dirname, 'pictures'));
}
