/*
 * Plays one long day of a customer on a single page, each part building on what the earlier ones
 * left: an ordered plan, a shopping list, a diary entry, a half-finished workout. The helpers at
 * the top press through screens and wait for the result, so that the next step meets a settled
 * page. Near the end another account signs in on the same phone and must see nothing of it, then
 * the owner returns and must find it again. The energy of breakfast, read once from the plan, is
 * the measure for the diary throughout.
 */
import type { Page } from '@playwright/test';
import { settingsOf } from '../server/features/social/readMembers';
import { expect, test } from './support/appTest';
import { acceptTerms, answerQuestionnaire, offerOf, pay } from './support/orderPlan';

const DAY_MS = 24 * 60 * 60 * 1000;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * Without first() or last(), this fails if two back buttons are in the document, so it also relies
 * on the screens beneath being out of reach.
 */
const back = (page: Page) => button(page, 'Wstecz').click();
/** A press on what still lies beneath a closing card would scroll to another day. */
const isClosed = (page: Page) => expect(page.getByRole('dialog')).toBeHidden();

type Login = { login: string; password: string };

async function enterLogin(page: Page, { login, password }: Login) {
  await page.getByLabel('Login lub adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await button(page, 'Zaloguj się').click();
}

/** In place of whoever is signed in. */
async function signIn(page: Page, login: Login) {
  await tab(page, 'Więcej').click();
  await button(page, 'Wyloguj się').click();
  await enterLogin(page, login);
  await expect(tab(page, 'Start')).toBeVisible();
}

/** Swaps the day's first meal; the choices are in the plan's order, the planned dish first. */
async function swapBreakfast(page: Page) {
  const swap = button(page, /^Wymień posiłek/).first();
  // The label is kept as it was before the swap. The locator is looked up afresh each time, so the
  // last line can wait until the same button bears another name.
  const before = (await swap.getAttribute('aria-label'))!;
  await swap.click();
  await button(page, /^Wybierz: /)
    .first()
    .click();
  await isClosed(page);
  await expect(swap).not.toHaveAccessibleName(before);
}

test('a customer’s first day, from a friend’s link to the next person on the phone', async ({
  page,
  service,
}) => {
  const { control } = service;
  const other = await control.account({ plan: {}, services: ['play'] });
  // The link below carries poleca=julka, so an account with that tracking name has to exist before
  // it is opened.
  await control.account({ login: 'julka', user: { partner_tracking_cookie: 'julka' } });
  // Has no plan yet, as the first step orders one; the studio client is new, so the terms have to
  // be accepted later on.
  const me = await control.account({
    services: ['play'],
    user: {
      personal: { name: 'Tomek', surname: 'Lis', phone: '+48 601 234 567' },
      social: settingsOf('Sopot'),
      studio: { studio: true },
    },
    state: { workoutLog: { demoWeeks: 2 }, studio: { client: 'new' } },
  });
  const startOfDiet = () => tab(page, 'Odżywianie').click();
  // Goes to the diary from any screen that shows the tabs, and leaves the page there. The number
  // is matched right after the meal's name, so 0 stands for an empty breakfast.
  const diaryShows = async (kcal: number) => {
    await startOfDiet();
    await button(page, 'Dziennik dietetyczny').click();
    await expect(button(page, new RegExp(`^Śniadanie, ${kcal} kcal, dodaj`))).toBeVisible();
  };

  await test.step('a plan is ordered by a friend’s link, and is there three days later', async () => {
    // Only the service is set back; the browser keeps the present time. The plan is thus ordered
    // three days ago.
    await control.setClock(new Date(Date.now() - 3 * DAY_MS));
    await page.goto(`${service.url}/plany_treningowe?poleca=julka`);
    await button(page, /Masz już konto/).click();
    await enterLogin(page, me);
    await button(page, 'Zaczynam teraz').first().click();
    // The title becomes part of a regular expression, so its plus sign is escaped. Three months is
    // the second in the list of 1, 3, 6 and 12, hence the offer at index 1.
    await offerOf(page, 'Dieta \\+ trening', 3).click();
    await acceptTerms(page);
    await button(page, 'Kupuję i płacę').click();
    await pay(page);
    await button(page, 'Wypełnij ankietę').click();
    await answerQuestionnaire(page);
    await expect(button(page, 'Dieta')).toBeVisible();
    // Ends the set time. The reload is needed because the page still holds what it read while the
    // service was three days behind.
    await control.setClock(null);
    await page.reload();
  });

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
  // Takes the number at the end of the label, so "420 kcal" gives 420. It must be read before the
  // first swap, which changes the dish and with it the label.
  const kcal = Number(/(\d+) kcal$/.exec((await breakfast.getAttribute('aria-label'))!)![1]);
  await button(page, /^Dodaj do dziennika/)
    .first()
    .click();
  // The diary's breakfast is still at 0 kcal, which shows that nothing has been added to it
  // before.
  await button(page, /^Śniadanie, 0 kcal/).click();
  await isClosed(page);
  const eaten = button(page, /^Dodany/);
  await expect(eaten).toHaveCount(1);

  // Another dish in its place: that one isn't eaten, and the list no longer fits the plan.
  await swapBreakfast(page);
  // The diary entry belongs to the planned dish, so its mark goes when another dish takes the
  // place.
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
  // The planned dish now comes first among the choices, so the same helper undoes the earlier
  // swap: the mark returns and the list fits the plan again.
  await swapBreakfast(page);
  await expect(eaten).toHaveCount(1);
  await back(page);
  await openList();
  // Something absent counts as hidden at once; the check means something only because openList has
  // waited for the list's contents.
  await expect(page.getByText(/^Lista zakupowa nieaktualna/)).toBeHidden();
  await back(page);
  await back(page);
  // Two swaps later the diary still has the energy of the dish that was eaten.
  await diaryShows(kcal);

  await test.step('water, a visit to the studio, a post and a question to the expert', async () => {
    await tab(page, 'Start').click();
    await button(page, /^Nawodnienie, 0 L/).click();
    // The fourth checkbox stands for 1 L in all, as the button on the dashboard confirms below.
    // The fifth is waited for before the screen is closed.
    await page.getByRole('checkbox').nth(3).click();
    await expect(page.getByRole('checkbox').nth(4)).toBeEnabled();
    await button(page, 'Gotowe').click();
    await expect(button(page, /^Nawodnienie, 1 L/)).toBeVisible();

    await button(page, 'Stacjonarne Centrum').click();
    // Waits for the terms to be drawn, as all() would otherwise return an empty list and leave the
    // consents unticked.
    await expect(button(page, 'Akceptuj warunki')).toBeVisible();
    for (const consent of await page.getByRole('checkbox').all()) await consent.click();
    await button(page, 'Akceptuj warunki').click();
    await button(page, /^Umów spotkanie/)
      .first()
      .click();
    await page.getByRole('radio', { name: /^Spotkanie indywidualne/ }).click();
    await page.getByRole('radio', { name: /^Trening personalny/ }).click();
    await button(page, 'Następny miesiąc').click();
    await page.getByRole('checkbox').first().click();
    await button(page, 'Przejdź dalej').click();
    await button(page, 'Rezerwuj teraz!').click();
    await expect(button(page, 'Anuluj wizytę').first()).toBeVisible();
    await back(page);

    await tab(page, 'Społeczność').click();
    await button(page, 'Dodaj wpis').first().click(); // an empty feed offers it as well
    await page.getByLabel('Treść wpisu').fill('Pierwszy dzień z planem');
    await button(page, 'Opublikuj').click();
    await expect(page.getByText('Pierwszy dzień z planem')).toBeVisible();

    await tab(page, 'Więcej').click();
    await button(page, 'Kontakt z ekspertem').click();
    await page.getByLabel('Twoja wiadomość').fill('Czy mogę jeść później?');
    await button(page, 'Wyślij').click();
    await expect(page.getByText('Czy mogę jeść później?')).toBeVisible();
    await back(page);
  });

  // A workout is left in the middle, and somebody else uses the phone.
  await tab(page, 'Ćwiczenia').click();
  await button(page, 'Zuvuviza zururedove').click();
  await button(page, /Trening A/).click();
  await button(page, 'Rozpocznij trening').click();
  await page.getByRole('textbox', { name: 'Ciężar' }).first().fill('62,5');
  await page.getByRole('textbox', { name: 'Powtórzenia' }).first().fill('8');
  await page.getByRole('button', { name: 'Dodaj serię 1', exact: true }).first().click();
  // Typed as 62,5 and shown as 62.5. The set has to be on the page before the workout is left,
  // since it is looked for again at the end.
  await expect(page.getByText('8 × 62.5 kg')).toBeVisible();
  await button(page, 'Wróć').click();
  await back(page);
  await signIn(page, other);
  await expect(button(page, 'Dieta')).toBeVisible();
  // The other person's breakfast is empty. A diary left over from the first account would show its
  // energy here.
  await diaryShows(0);
  await tab(page, 'Start').click();
  // Zero matches would also be true of a page not yet drawn, so this relies on the plan and diary
  // having been seen for this account just before.
  await expect(button(page, /^Kliknij i dokończ trening/)).toHaveCount(0);

  // All of it waits for its owner, though the first look at the diary gets lost.
  await service.control.dropNext('GET /diet/diary');
  await signIn(page, me);
  // The first read of the diary is dropped, so the right number can only show if the app asks for
  // it again.
  await diaryShows(kcal);
  await tab(page, 'Start').click();
  await button(page, /^Kliknij i dokończ trening/).click();
  await expect(page.getByText('8 × 62.5 kg')).toBeVisible();
});
