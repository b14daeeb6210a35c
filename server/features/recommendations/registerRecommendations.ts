import { appPage } from '../../core/appPage';
import type { DemoService } from '../../core/DemoService';
import { recommendationPages } from './pages';

/** Advice around the plan; the app picks the pages that are for the person. */
export function registerRecommendations({ api }: DemoService): void {
  api.get('/plan/user/recommendations', async ({ request }) => {
    const site = (path: string) => new URL(path, request.url).href;
    const items = recommendationPages.map(async (page, index) => ({
      id: page.id,
      title: page.title,
      html: await appPage(page.content(site)),
      order: index + 1,
      acl: { gender: page.gender, package: page.package },
    }));
    return { items: await Promise.all(items) };
  });
}
