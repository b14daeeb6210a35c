/*
 * Answers requests for stored pictures by name, whole or in the byte range asked for; a name the
 * store doesn't hold gets a not-found answer.
 */
import type { DemoService } from './DemoService';
import { sendPart } from './sendPart';

export function servePictures({ app, pictures }: DemoService): void {
  app.get('/media/:name', (context) => {
    const file = pictures.find(context.req.param('name'));
    if (!file) return context.notFound();
    return sendPart(file.bytes, context.req.header('Range'), {
      'Content-Type': file.type,
      'Cache-Control': 'private, max-age=31536000, immutable',
      'X-Content-Type-Options': 'nosniff',
    });
  });
}
