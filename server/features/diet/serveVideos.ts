import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';

export function dayMealVideoUrl(recipeId: number, serviceAddress: string): string {
  return new URL(`/media/videos/${recipeId}.mp4`, serviceAddress).href;
}

/** The films of the meals of the day, also in parts, as players ask for them. */
export function serveVideos(service: DemoService): void {
  serveFolder(service, '/media/videos', join(__dirname, 'videos'));
}
