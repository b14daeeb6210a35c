import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { tryGetContext } from 'hono/context-storage';
import type { DemoService } from './DemoService';

const cuts = [
  { file: 'SourceSansPro-Regular.woff2', weight: '100 500' },
  { file: 'SourceSansPro-SemiBold.woff2', weight: '600 900' },
];

/** The app's typeface, for the pages that it shows. */
export function serveFonts({ app }: DemoService): void {
  app.get('/fonts/*', serveStatic({ root: join(__dirname, '../../public') }));
}

/** The style rules by which a page finds the typeface, wherever the page itself is shown. */
export function fontFaces(): string {
  const service = tryGetContext()?.req.url;
  const rules = cuts.map(({ file, weight }) => {
    const address = service ? new URL(`/fonts/${file}`, service).href : `/fonts/${file}`;
    return `@font-face {
      font-family: 'Source Sans Pro'; font-weight: ${weight}; font-display: swap;
      src: url('${address}') format('woff2');
    }`;
  });
  return rules.join('\n');
}
