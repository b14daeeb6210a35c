import { resolve } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { compress } from 'hono/compress';
import type { DemoService } from './DemoService';

/** The build puts a hash of the content into these names, so a changed file has a new one. */
const HASHED_NAME = /[.-][0-9a-f]{16,}(@\dx)?\.\w+(\.(br|gz|zst))?$/;

/** Serves the built web app at "/"; an address of a screen gives its start page. */
export function serveWebApp({ app }: DemoService, webRoot: string): void {
  const root = resolve(webRoot);
  const files = {
    root,
    precompressed: true,
    onFound: (path: string, context: { header: (name: string, value: string) => void }) =>
      context.header(
        'Cache-Control',
        HASHED_NAME.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ),
  };
  const startPage = serveStatic({ ...files, path: 'index.html' });

  app.use('*', compress());
  app.get('*', serveStatic(files));
  app.get('*', (context, next) => {
    const { path } = context.req;
    const isScreen = !/^\/(api|v1|control|media)(\/|$)/.test(path) && !/\.\w+$/.test(path);
    return isScreen ? startPage(context, next) : next();
  });
}
