import { serveStatic } from '@hono/node-server/serve-static';
import type { DemoService } from './DemoService';

/** Serves the files of a folder under an address like "/media/food". */
export function serveFolder({ app }: DemoService, address: string, folder: string): void {
  app.get(
    `${address}/*`,
    serveStatic({
      root: folder,
      rewriteRequestPath: (path) => path.slice(address.length),
      onFound: (_, context) => context.header('Cache-Control', 'public, max-age=86400'),
    }),
  );
}
