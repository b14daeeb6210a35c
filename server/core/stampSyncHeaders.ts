import type { DemoService } from './DemoService';
import { planOf } from './planOf';

/**
 * The app compares these headers with the profile it holds and loads the profile again when they
 * differ, so they are read from the very profile the service would send now.
 */
export function stampSyncHeaders(service: DemoService): void {
  service.stampAnswers('x-sync-user-diet', (_, user) =>
    String(planOf(user)?.packages.diet.syncObject ?? ''),
  );
  service.stampAnswers('x-sync-user-training', (_, user) =>
    String(planOf(user)?.packages.training.syncObject ?? ''),
  );
  service.stampAnswers('x-user-new-message', (_, user) => (user.newMessage ? '1' : '0'));

  service.app.use(async (context, next) => {
    await next();
    const account =
      context.get('account') ?? service.tokens.accountOf(context.req.header('Authorization'));
    if (!account) return;
    for (const [name, value] of service.answerHeadersFor(account)) {
      context.header(name, value);
    }
  });
}
