/*
 * Measures the community feed twice, each time on a signed-in page of its own with made-up posts.
 * The first feed holds photos and is scrolled to its end while smoothness is watched. The second
 * holds films, and there the video elements left in the page are counted.
 */
import type { Browser, Page } from '@playwright/test';
import { settingsOf } from '../../server/features/social/readMembers';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const POSTS = 500;
const PHOTOS = ['barszcz', 'basen', 'chleb', 'curry', 'gory', 'hantle', 'herbata', 'hummus'];
const TEXT = 'Pięć kilometrów przed pracą, a potem owsianka. Kto jutro wychodzi ze mną?';

const post = (number: number, media: string) => ({
  text: `${number}. ${TEXT}`,
  age: number / 10,
  media: [media],
});

async function openFeed(browser: Browser, posts: object[]) {
  const opened = await signedInPage(browser, {
    login: 'pisarka',
    user: { social: settingsOf('Łódź') },
    state: { social: { demoPosts: posts } },
  });
  const { page } = opened;
  await page.getByRole('tab', { name: /^Społeczność/ }).click();
  await page.getByText(`1. ${TEXT}`).waitFor();
  await page.waitForTimeout(1000);
  return opened;
}

/**
 * Tells the end by the text beneath the last post, so the loop below needs no count of swipes.
 */
const isAtEnd = (page: Page) => page.getByText('To już wszystkie wpisy :(').isVisible();

/** Reads a feed to its end, and looks how many players ten screens of films leave behind. */
export async function measureCommunity(browser: Browser): Promise<void> {
  // The photos take turns: with eight of them, post 9 shows the same one as post 1.
  const photos = Array.from({ length: POSTS }, (_, index) =>
    post(index + 1, PHOTOS[index % PHOTOS.length]!),
  );
  const feed = await openFeed(browser, photos);
  // Begins once the first posts have stood for a second, so that opening the feed isn't counted.
  await watch(feed.page, 'scripts');
  while (!(await isAtEnd(feed.page))) {
    await scroll(feed.page, 3000);
    await feed.page.waitForTimeout(200);
  }
  await reportSmoothness(feed.page, `A feed of ${POSTS} posts with photos`, { mostMs: 50 });
  await feed.close();

  const films = Array.from({ length: 20 }, (_, index) => post(index + 1, 'film przysiady'));
  const { page, close } = await openFeed(browser, films);
  for (let screen = 0; screen < 10; screen += 1) {
    await scroll(page, 800);
    await page.waitForTimeout(500);
  }
  const players = await page.locator('video').count();
  console.log(`\nTen screens of films leave ${players} players (at most 1)`);
  // Only ever set to 1 here, so a limit missed by the photos isn't forgotten; `holds` in
  // measure.ts reads it afterwards.
  if (players > 1) process.exitCode = 1;
  await close();
}
