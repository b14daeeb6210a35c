import { cors } from 'hono/cors';
import type { DemoService } from './DemoService';

/** The app's web build may come from another address than this service. */
export function openToBrowsers({ app }: DemoService): void {
  app.use(
    cors({
      origin: '*',
      allowHeaders: ['Authorization', 'Content-Type', 'User-Agent', 'X-Vendor-Id'],
      exposeHeaders: [
        'x-sync-user-diet',
        'x-sync-user-training',
        'x-social-keep-up',
        'x-user-new-message',
      ],
      maxAge: 600,
    }),
  );
}
