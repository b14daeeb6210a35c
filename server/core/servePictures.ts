import type { DemoService } from './DemoService';

export function servePictures({ app, pictures }: DemoService): void {
  app.get('/media/:name', (context) => {
    const picture = pictures.find(context.req.param('name'));
    if (!picture) return context.notFound();
    return context.body(picture.bytes, 200, {
      'Content-Type': picture.type,
      'Cache-Control': 'public, max-age=31536000, immutable',
      'X-Content-Type-Options': 'nosniff',
    });
  });
}
