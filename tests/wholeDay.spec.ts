import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const back = (page: Page) => button(page, 'Wstecz').click();
/** A press on what still lies beneath a closing card would scroll to another day. */
const isClosed = (page: Page) => expect(page.getByRole('dialog')).toBeHidden();

async function signIn(page: Page, { login, password }: { login: string; password: string }) {
  await tab(page, 'Więcej').click();
  await button(page, 'Wyloguj się').click();
  await page.getByLabel('Login lub adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await button(page, 'Zaloguj się').click();
  await expect(tab(page, 'Start')).toBeVisible();
}

/** Swaps the day's first meal; the choices are in the plan's order, the planned dish first. */
async function swapBreakfast(page: Page) {
  const swap = button(page, /^Wymień posiłek/).first();
  const before = (await swap.getAttribute('aria-label'))!;
  await swap.click();
  await button(page, /^Wybierz: /)
    .first()
    .click();
  await isClosed(page);
  await expect(swap).not.toHaveAccessibleName(before);
}

test('what one part of the app changes, the others show at once, and again after somebody else', async ({
  page,
  service,
  signedIn,
}) => {
  const other = await service.control.account({ plan: {} });
  const me = await signedIn({ plan: {}, state: { workoutLog: { demoWeeks: 2 } } });
  const startOfDiet = () => tab(page, 'Odżywianie').click();
  const diaryShows = async (kcal: number) => {
    await startOfDiet();
    await button(page, 'Dziennik dietetyczny').click();
    await expect(button(page, new RegExp(`^Śniadanie, ${kcal} kcal, dodaj`))).toBeVisible();
  };

  // Breakfast is eaten as planned, and the week's shopping begins.
  await startOfDiet();
  await button(page, 'Lista zakupowa').click();
  await button(page, 'Wygeneruj listę z diety').click();
  await button(page, /dzisiaj/).click();
  await button(page, 'Dalej').click();
  await button(page, 'Utwórz listę').click();
  await expect(page.getByText('Do kupienia')).toBeVisible();
  await back(page);
  await back(page);
  await button(page, 'Twój plan dietetyczny').click();
  const breakfast = button(page, /^07:30 Śniadanie/);
  const kcal = Number(/(\d+) kcal$/.exec((await breakfast.getAttribute('aria-label'))!)![1]);
  await button(page, /^Dodaj do dziennika/)
    .first()
    .click();
  await button(page, /^Śniadanie, 0 kcal/).click();
  await isClosed(page);
  const eaten = button(page, /^Dodany/);
  await expect(eaten).toHaveCount(1);

  // Another dish in its place: that one isn't eaten, and the list no longer fits the plan.
  await swapBreakfast(page);
  await expect(eaten).toHaveCount(0);
  await back(page);
  const openList = async () => {
    await button(page, 'Lista zakupowa').click();
    await button(page, /^Dieta .*kupione/).click();
    await expect(page.getByText('Do kupienia')).toBeVisible();
  };
  await openList();
  await expect(page.getByText(/^Lista zakupowa nieaktualna/)).toBeVisible();
  await back(page);
  await back(page);
  await button(page, 'Twój plan dietetyczny').click();
  await swapBreakfast(page);
  await expect(eaten).toHaveCount(1);
  await back(page);
  await openList();
  await expect(page.getByText(/^Lista zakupowa nieaktualna/)).toBeHidden();
  await back(page);
  await back(page);
  await diaryShows(kcal);

  // A workout is left in the middle, and somebody else uses the phone.
  await tab(page, 'Ćwiczenia').click();
  await button(page, 'Zuvuviza zururedove').click();
  await button(page, /Trening A/).click();
  await button(page, 'Rozpocznij trening').click();
  await page.getByRole('textbox', { name: 'Ciężar' }).first().fill('62,5');
  await page.getByRole('textbox', { name: 'Powtórzenia' }).first().fill('8');
  await page.getByRole('button', { name: 'Dodaj serię 1', exact: true }).first().click();
  await expect(page.getByText('8 × 62.5 kg')).toBeVisible();
  await button(page, 'Wróć').click();
  await back(page);
  await signIn(page, other);
  await expect(button(page, 'Dieta')).toBeVisible();
  await diaryShows(0);
  await tab(page, 'Start').click();
  await expect(button(page, /^Kliknij i dokończ trening/)).toHaveCount(0);

  // All of it waits for its owner, though the first look at the diary gets lost.
  await service.control.dropNext('GET /diet/diary');
  await signIn(page, me);
  await diaryShows(kcal);
  await tab(page, 'Start').click();
  await button(page, /^Kliknij i dokończ trening/).click();
  await expect(page.getByText('8 × 62.5 kg')).toBeVisible();
});
