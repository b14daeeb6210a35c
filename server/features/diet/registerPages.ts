import type { DemoService } from '../../core/DemoService';
import { planOf } from '../../core/planOf';
import { exchangersPage } from './pages/exchangersPage';
import { supplementationPage } from './pages/supplementationPage';

/** Advice that comes as whole pages. */
export function registerPages({ api }: DemoService): void {
  api.get('/plan/supplementation', async ({ account, request }) => {
    const plan = planOf(account.user);
    const diet = plan?.packages.diet;
    const training = plan?.packages.training;
    const current = diet?.running ? diet : training?.running ? training : undefined;
    // The advice is written together with the plan.
    if (!current) return { supplementation: null };
    return {
      supplementation: {
        html: await supplementationPage(account.user, request.url),
        from: current.fromDate,
        to: current.toDate,
      },
    };
  });

  api.get('/diet/exchangers', async ({ request }) => ({
    html: await exchangersPage(request.query('mode') === 'dark' ? 'dark' : 'light'),
  }));
}
