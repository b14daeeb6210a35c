import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';
import { sitePage } from '../../core/sitePage';
import { healthStatement, studioRules } from './documents';
import { registerClient } from './registerClient';
import { registerStaff } from './registerStaff';
import { Studio } from './Studio';

/** The studio in Poznań, with its clients and its staff. */
export function registerStudio(service: DemoService): void {
  const { app } = service;
  const studio = new Studio(service);
  registerClient(service, studio);
  registerStaff(service, studio);
  serveFolder(service, '/media/studio', join(__dirname, 'faces'));

  // The site has it as a PDF file; the demo shows the same words as a page.
  app.get('/pdf/:place/oswiadczenie-o-braku-przeciwwskazan-zdrowotnych.pdf', (context) =>
    context.html(sitePage('Oświadczenie o braku przeciwwskazań', healthStatement)),
  );
  app.get('/:place/regulamin-korzystania-z-lokalu-stacjonarnego', (context) =>
    context.html(sitePage('Regulamin lokalu stacjonarnego', studioRules)),
  );
}
