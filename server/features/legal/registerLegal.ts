/*
 * Answers a request for the legal texts with the id, title and finished HTML of each page.
 */
import { appPage } from '../../core/appPage';
import type { DemoService } from '../../core/DemoService';
import { legalPages } from './pages';

/** What everybody may read about their rights. */
export function registerLegal({ api }: DemoService): void {
  // The pages are wrapped at the same time, yet Promise.all keeps their order. The raw content is
  // taken out of what is sent, leaving html in its place.
  api.get('/legal', async () => ({
    items: await Promise.all(
      legalPages.map(async ({ content, ...page }) => ({ ...page, html: await appPage(content) })),
    ),
  }));
}
