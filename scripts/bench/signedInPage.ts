import type { Browser, Page } from '@playwright/test';
import type { AccountDescription } from '../../server/core/AccountDescription';
import { startDemoService } from '../../server/listen';
import { slowPage } from './slowPage';

/** The app on a slow phone, signed in to an account of this description. */
export async function signedInPage(
  browser: Browser,
  description: AccountDescription,
): Promise<{ page: Page; close: () => Promise<void> }> {
  const service = await startDemoService({ webRoot: 'dist', control: true });
  const { token } = await service.control.account(description);
  const { page } = await slowPage(browser);
  await page.goto(service.url);
  await page.evaluate((stored) => {
    sessionStorage.setItem('authToken', stored);
    localStorage.setItem('@themeMode', 'light'); // or the question for it would lie over the page
  }, token);
  await page.reload();
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  const close = async () => {
    await page.context().close();
    await service.close();
  };
  return { page, close };
}
