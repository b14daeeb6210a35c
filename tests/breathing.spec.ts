/*
 * Takes a breathing exercise through its phases on Playwright's fake clock, so that a session of a
 * minute and a half is over at once. The clock is first left running, then paused and moved by
 * hand, and set running again before the exercise is closed. The second run is broken off midway
 * to show that the next one starts from the introduction.
 */
import { expect, test } from './support/appTest';

test('somebody breathes along to the end, once more, and begins anew after leaving halfway', async ({
  page,
  signedIn,
}) => {
  // Installed before signing in, so that the app's timers are set on the fake clock from the
  // start.
  await page.clock.install();
  await signedIn({ plan: {}, services: ['play'] });
  const press = (name: string) => page.getByRole('button', { name }).click();
  await page.getByRole('tab', { name: 'Ćwiczenia' }).click();
  await press('Opanujesz stres i zdenerwowanie');
  const technique = page.getByRole('heading', { name: 'Opanujesz stres i zdenerwowanie' });
  await expect(technique).toBeInViewport();
  await press('Rozpocznij ćwiczenie');

  const says = (text: string) => expect(page.getByText(text)).toBeVisible();
  await says('Usiądź wygodnie i weź parę oddechów.');
  // From here on time stands still between the steps.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
  await says('Weź głęboki wdech nosem.');
  for (const next of [
    'Wstrzymaj oddech.',
    'Wypuść powietrze ustami.',
    'Ponownie wstrzymaj oddech.',
  ]) {
    await page.clock.fastForward(4000);
    await says(next);
  }
  // Three phases of 4 s and these 84 s make 96 s, which is six rounds of four phases. A
  // fast-forward fires a due timer at most once, so an exercise that counted ticks would fall
  // behind here.
  await page.clock.fastForward(84_000);
  await says('Ćwiczenie ukończone');

  await press('Wykonaj ponownie');
  await says('Usiądź wygodnie i weź parę oddechów.');
  await page.clock.fastForward(9000);
  await says('Wstrzymaj oddech.');
  // With time still paused, whatever the app does by timer while closing and starting again would
  // not happen.
  await page.clock.resume();
  await page.getByRole('dialog').getByRole('button', { name: 'Zamknij' }).click();
  await press('Rozpocznij ćwiczenie');
  await says('Usiądź wygodnie i weź parę oddechów.');
});
