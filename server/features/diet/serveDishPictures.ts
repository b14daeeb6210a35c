import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';

export function dishPictureUrl(recipeId: number, serviceAddress: string): string {
  return new URL(`/media/dishes/${recipeId}.webp`, serviceAddress).href;
}

/** Every recipe has a picture, drawn by drawing/pictures/food/drawDishes.ts. */
export function serveDishPictures(service: DemoService): void {
  serveFolder(service, '/media/dishes', join(__dirname, 'dishes'));
}
