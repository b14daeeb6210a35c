import { join } from 'node:path';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';

/** The shop window's pictures, drawn by scripts/pictures/landing/draw.ts. */
export function serveLandingPictures(service: DemoService): void {
  serveFolder(service, '/app/lp', join(__dirname, 'landing'));
}
