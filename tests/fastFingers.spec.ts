import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';
import { openRoute } from './support/openRoute';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

test('the second half of a double tap presses nothing that has just appeared', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await tab(page, 'Więcej').click();
  await button(page, 'Ustawienia konta').click();
  const activity = button(page, /^Poziom aktywności fizycznej/);
  await expect(activity).toBeVisible();
  await service.control.clearRequests();

  // An option of the opened editor lies there; choosing one saves it. Its code is long in coming, and the
  // finger comes down again before it is there.
  await page.route('**/*.js', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  const showOptions = () => expect(page.getByRole('radio')).toHaveCount(5);
  await doubleTap(page, activity, showOptions, 600);
  await page.waitForTimeout(500);
  expect(await service.control.requests('POST /user/profile/questionnaire')).toEqual([]);
  await page.unroute('**/*.js');
  await page.goBack();

  await doubleTap(page, activity);
  await showOptions();
  await page.waitForTimeout(500);
  expect(await service.control.requests('POST /user/profile/questionnaire')).toEqual([]);

  // Nor when the page was so busy with the editor that it hears of the second tap only then.
  await page.goBack();
  await doubleTap(page, activity, async () => {
    await showOptions();
    await page.waitForTimeout(700);
  });
  await page.waitForTimeout(500);
  expect(await service.control.requests('POST /user/profile/questionnaire')).toEqual([]);

  // The alert's button lies over an option too.
  await service.control.dropNext('POST /user/profile/questionnaire');
  await page.getByRole('radio').nth(1).click();
  await doubleTap(page, button(page, 'OK'));
  await page.waitForTimeout(500);
  expect(await service.control.requests('POST /user/profile/questionnaire')).toHaveLength(1);

  // Each of these screens has its way back at the same place.
  await doubleTap(page, button(page, 'Wstecz'));
  await expect(activity).toBeVisible();
  await page.waitForTimeout(500);
  await expect(activity).toBeVisible();

  // Rows and reasons move up to where the button was.
  await doubleTap(page, button(page, 'Ustawienia zaawansowane'));
  await button(page, 'Usuń konto').click();
  await doubleTap(page, button(page, 'Przejdź dalej'));
  await page.waitForTimeout(500);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await expect(page.getByRole('checkbox')).toHaveCount(6);
});

test('a press counts though a screen comes meanwhile, beside the finger', async ({
  page,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await tab(page, 'Więcej').click();
  let deliver = () => {};
  const isDue = new Promise<void>((resolve) => (deliver = resolve));
  await page.route('**/*.js', (route) => isDue.then(() => route.continue()));
  await button(page, 'Ustawienia konta').click();
  await button(page, 'Wstecz').hover();
  await page.mouse.down();
  deliver();
  await button(page, 'Zmień hasło').waitFor();
  await page.mouse.up();
  await expect(button(page, 'Zmień hasło')).toBeHidden();
});

test('nothing moves under a finger that enters sets', async ({ page, signedIn }) => {
  await signedIn({ plan: {}, state: { workoutLog: { demoWeeks: 2 } } });
  await tab(page, 'Start').waitFor();
  await openRoute(page, 'TrainingLog23Workout', { templateId: 101 });
  await button(page, 'Rozpocznij trening').click();
  await expect(button(page, 'Zakończ trening')).toBeVisible(); // all cards are there

  const reps = page.getByRole('textbox', { name: 'Powtórzenia' }).nth(1);
  const before = Number(await reps.inputValue());
  const more = button(page, 'Powtórzenia: więcej').nth(1);
  await more.hover();
  const { x, y } = (await more.boundingBox())!;
  for (let taps = 0; taps < 3; taps++) {
    await page.mouse.click(x + 10, y + 10);
    await page.waitForTimeout(250);
  }
  await expect(reps).toHaveValue(String(before + 3));

  // Nor under one that takes over the last workout's sets.
  const set = (number: number) => button(page, RegExp(`^Seria ${number}, .*Przepisz$`)).nth(1);
  await set(3).hover();
  for (const place of [(await set(1).boundingBox())!, (await set(2).boundingBox())!]) {
    await page.mouse.click(place.x + 10, place.y + 10);
    await page.waitForTimeout(250);
  }
  await expect(page.getByText('Uzupełnij serię nr 3')).toBeVisible();
});
