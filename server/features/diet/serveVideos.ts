import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { DemoService } from '../../core/DemoService';

export function dayMealVideoUrl(recipeId: number, serviceAddress: string): string {
  return new URL(`/media/videos/${recipeId}.mp4`, serviceAddress).href;
}

/** The films of the meals of the day, also in parts, as players ask for them. */
export function serveVideos({ app }: DemoService): void {
  app.get(
    '/media/videos/:file{[0-9]+\\.mp4}',
    serveStatic({
      root: join(__dirname, 'videos'),
      rewriteRequestPath: (path) => path.replace('/media/videos', ''),
    }),
  );
}
