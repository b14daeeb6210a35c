import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';

/** The shop window's pictures and the parents' form to print, both made by drawing/pictures/landing. */
export function serveFiles(service: DemoService): void {
  serveFolder(service, '/app/lp', join(__dirname, 'landing'));
  serveFolder(service, '/pdf', join(__dirname, 'consent'));
}
