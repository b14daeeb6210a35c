/*
 * Follows one film through the player: start at a chapter, pause, jump by the slider, leaving, a
 * failed load and a second try. Playing takes its own time, so most states are polled for until
 * they come true.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

/**
 * Reads the place and the pause in one go, so that both belong to the same moment.
 */
const film = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    at: video.currentTime,
    isStill: video.paused,
  }));

test('a film plays from a chapter, is moved on, breaks off and comes back', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn();
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  const source = `${service.url}/media/videos/105.mp4`;
  await openRoute(page, 'FullPlayer', { source, initialSeconds: 3 });
  // More than 3, not exactly 3, shows that the film began at the chapter and is really running.
  await expect.poll(async () => (await film(page)).at).toBeGreaterThan(3);
  // The player turns the phone sideways and hides the status bar; the same check after going back
  // shows that both are restored.
  const screenOf = () => page.evaluate(() => window.tervantaPhone.screen);
  await expect.poll(screenOf).toEqual({ orientation: 'landscape', hasStatusBar: false });

  await page.getByRole('button', { name: 'Pokaż przyciski' }).click();
  await page.getByRole('button', { name: 'Wstrzymaj' }).click();
  await expect.poll(async () => (await film(page)).isStill).toBe(true);
  const slider = page.getByRole('slider', { name: 'Miejsce w filmie' });
  const { width, height } = (await slider.boundingBox())!;
  // A click at three quarters of the slider's width both moves the film and sets it going again,
  // as the next two checks expect.
  await slider.click({ position: { x: width * 0.75, y: height / 2 } });
  await expect.poll(async () => (await film(page)).isStill).toBe(false);
  expect((await film(page)).at).toBeGreaterThanOrEqual(5);

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  await expect.poll(screenOf).toEqual({ orientation: 'portrait', hasStatusBar: true });

  // Breaking off every request for a film forces the error message. The rule has to be lifted
  // before the second try, which would fail as well otherwise.
  await page.route('**/*.mp4', (route) => route.abort());
  await openRoute(page, 'FullPlayer', { source, initialSeconds: 5 });
  await expect(page.getByText('Nie udało się odtworzyć filmu.')).toBeVisible();
  await page.unroute('**/*.mp4');
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  // Passing 5 shows that the second try plays and still starts from the place asked for.
  await expect.poll(async () => (await film(page)).at).toBeGreaterThan(5);
});
