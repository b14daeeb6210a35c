import type { Page } from '@playwright/test';
import { settingsOf } from '../server/features/social/readMembers';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

/** What a screen reader was asked to say since the last time. */
const heard = (page: Page): Promise<string[]> => page.evaluate(() => window.heard.splice(0));

/** Goes on by the Tab key until something of that name has the focus, and presses it. */
async function press(page: Page, name: string, key: 'Tab' | 'Shift+Tab' = 'Tab') {
  // The key goes down before the first look, so an element that already has the focus matches only
  // if the focus comes round to it again. Sixty stops bound the search, and a missing name ends in
  // an error.
  for (let stops = 0; stops < 60; stops += 1) {
    await page.keyboard.press(key);
    const focused = await page.evaluate(() => {
      const { ariaLabel, textContent } = document.activeElement!;
      // An `aria-label` wins over the text, even an empty one, and the comparison is exact.
      return ariaLabel ?? textContent;
    });
    if (focused === name) return page.keyboard.press('Enter');
  }
  throw new Error(`The Tab key finds no "${name}"`);
}

declare global {
  interface Window {
    heard: string[];
  }
}

test('by keyboard and ear alone: a weight, a set, a menu and another feed', async ({
  page,
  signedIn,
}) => {
  // Init scripts run before the page's own at every load, so the reload further down also starts
  // with an empty list.
  await page.addInitScript(() => {
    window.heard = [];
    Object.assign(document, { ariaNotify: (text: string) => window.heard.push(text) });
  });
  await signedIn({
    plan: {},
    services: ['play'],
    user: { weight: '67.5', social: settingsOf('Sopot') },
    state: { workoutLog: { demoWeeks: 8 } },
  });

  await page.getByRole('group', { name: '67,5 kg' }).waitFor();
  await press(page, 'Dziesiąte części kilograma: 5');
  await press(page, 'Więcej');
  // 67,5 plus one tenth gives 67,6, and `toEqual` also proves that nothing else was said.
  expect(await heard(page)).toEqual(['67,6 kg']);

  await openRoute(page, 'TrainingLog23Workout', { templateId: 101 });
  await page.getByRole('button', { name: 'Rozpocznij trening' }).click();
  const reps = page.getByRole('textbox', { name: 'Powtórzenia' }).first();
  await reps.fill('0');
  await press(page, 'Dodaj serię 1');
  await expect(reps).toHaveAttribute('aria-invalid', 'true');
  expect(await heard(page)).toContain('Powtórzenia: Wymagane minimum 1 powtórzenie');
  // Going backwards from the add button reaches the stepper, which turns the refused 0 into 1;
  // hence the '1' that opens the next list.
  await press(page, 'Powtórzenia: więcej', 'Shift+Tab');
  await press(page, 'Dodaj serię 1');
  expect(await heard(page)).toEqual(['1', 'Zapisano serię 1: 1 × 20 kg', 'Uzupełnij serię nr 2']);

  const menu = page.getByRole('menu');
  await press(page, 'Opcje serii 1');
  await expect(menu.getByRole('menuitem').first()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await page.keyboard.press('Enter'); // the focus is back on its button
  await press(page, 'Edytuj');
  // Each try empties the list, so the text has to arrive alone in a single reading.
  await expect.poll(() => heard(page)).toEqual(['Edytujesz serię nr 1']);

  await page.reload();
  await page.getByRole('tab', { name: /^Społeczność/ }).click();
  await page.getByRole('button', { name: /^Wpisy: / }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('article')).toHaveCount(0); // covered, so out of reach
  await press(page, 'Popularne');
  await expect(page.getByRole('button', { name: 'Wpisy: Popularne' })).toBeVisible();
  expect(await heard(page)).toEqual(['Popularne']);
});
