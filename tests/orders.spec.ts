/*
 * Takes buyers and partners through the order screens: an order by a friend's link, an order whose
 * answer gets lost, and somebody's start as a partner. Each test acts on the page and then asks
 * the service which requests or account data it holds, so a screen that merely looks right doesn't
 * pass. The steps of a test build on one another: an unpaid order stands in the way of a different
 * one until it is paid or given up.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';
import { openRoute } from './support/openRoute';
import { acceptTerms, answerQuestionnaire, offerOf, pay } from './support/orderPlan';

const CREATE = 'POST /plan/order/create';
/**
 * Playwright takes a string as a part of the name unless told otherwise, so plain 'Dieta' would
 * also match a longer name with that word in it. A pattern is matched as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

test("somebody orders by a friend's link, pays and answers, and the friend earns", async ({
  page,
  service,
}) => {
  const friend = await service.control.account({
    login: 'julka',
    user: { partner_active: 1, partner_tracking_cookie: 'julka' },
  });
  const buyer = await service.control.account({
    user: { personal: { name: 'Tomek', surname: 'Lis', phone: '601234567' } },
  });

  await page.goto(`${service.url}/plany_treningowe?poleca=julka`);
  await button(page, /Masz już konto/).click();
  await page.getByLabel('Login lub adres e-mail').fill(buyer.login);
  await page.getByLabel('Hasło').fill(buyer.password);
  await button(page, 'Zaloguj się').click();

  await button(page, 'Zaczynam teraz').first().click();
  await expect(page.getByRole('heading', { name: 'Wybierz plan dla siebie' })).toBeInViewport();
  const order = async () => {
    await offerOf(page, 'Dieta \\+ trening', 12).click();
    await expect(page.getByText('Otrzymujesz 90 dni gratis!')).toBeVisible();
    await acceptTerms(page);
    const buy = button(page, 'Kupuję i płacę');
    await buy.scrollIntoViewIfNeeded();
    // Two quick taps have to make a single order; the number of requests further down depends on
    // it.
    await doubleTap(page, buy);
    await expect(button(page, 'Płacę teraz z PayU')).toBeVisible();
  };
  await order();
  // Given up and made anew, it is still by the friend's link.
  await page.goBack();
  await button(page, 'Zmień pakiet').click();
  await button(page, 'Zrezygnuj').click();
  await button(page, 'Tak, rezygnuję!').click();
  await order();
  await pay(page);

  await button(page, 'Wypełnij ankietę').click();
  // Halfway somebody looks away: nothing that was answered is lost.
  await page.frameLocator('iframe').getByLabel('5 posiłków').check();
  await button(page, /Uzupełnij ankietę/).click();
  await button(page, 'Nie').click();
  await answerQuestionnaire(page);
  await button(page, 'Dieta').click();
  await expect(page.getByText(/^Nasi eksperci przygotowują/).first()).toBeVisible(); // each day says so
  // `order` ran twice with a double tap each time: 2 requests mean that no second tap got through,
  // where 4 would mean that both did.
  expect(await service.control.requests(CREATE)).toHaveLength(2);

  // From here on the same page belongs to the friend. The app has to start anew with the other
  // token, hence the reload.
  await page.evaluate((token) => sessionStorage.setItem('authToken', token), friend.token);
  await page.reload();
  const { user } = await service.control.state(friend.login);
  expect(user.partnerTotalBalance).toBeGreaterThan(100);
  // Two decimals, as the screens write it: 123.4 becomes "123.40 zł".
  const amount = `${user.partnerTotalBalance!.toFixed(2)} zł`;
  await button(page, `Program partnerski Polecaj i zarabiaj! ${amount}`).click();
  await expect(page.getByText('Tomek L.')).toHaveCount(2); // one order was given up
  // The paid order is the friend's only income, so all three figures show the same amount; the
  // order given up adds nothing to them. A label and its amount are separate elements, therefore
  // the parent's text is compared.
  for (const figure of ['Dzisiejsze zarobki', 'Saldo konta', 'Twoja prowizja']) {
    await expect(page.getByText(figure).first().locator('..')).toContainText(amount);
  }
  await button(page, 'Raporty').click();
  await expect(page.getByText('Prowizja', { exact: true }).first().locator('..')).toContainText(
    amount,
  );
});

test('a lost answer, a way back and a second thought cost nobody a second order', async ({
  page,
  service,
  signedIn,
}) => {
  await service.control.setClock('2027-05-10T10:00:00');
  const { login } = await signedIn({ user: { personal: { surname: 'Lis', phone: '601234567' } } });
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await button(page, 'Twoje zamówienia').click();
  await expect(page.getByText('Nie masz jeszcze żadnych zamówień')).toBeVisible();
  await button(page, 'Zamów plan').click();
  await button(page, 'Zaczynam teraz').first().click();
  await offerOf(page, 'Dieta', 3).click();
  await acceptTerms(page);

  // The order arrives, its answer doesn't.
  await page.route('**/plan/order/create', async (route) => {
    // `fetch` really sends the request, so the service makes the order; `abort` then lets the page
    // see nothing but a failed connection. The route stays in force for the rest of the test, so
    // no later attempt to create an order gets an answer either.
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Kupuję i płacę').click();
  await expect(button(page, 'Płacę teraz z PayU')).toBeVisible();
  await page.goBack();
  // The same choice once more has to lead back to the order that is already there.
  await button(page, 'Kupuję i płacę').click();
  await expect(button(page, 'Płacę teraz z PayU')).toBeVisible();

  // With another goal it would be another order: first the one that is there has to be seen to.
  await page.goBack();
  await page.getByRole('radio', { name: 'Zwiększyć siłę' }).click();
  await button(page, 'Kupuję i płacę').click();
  await expect(page.getByText(/^Dokończ płatność lub zrezygnuj/)).toBeVisible();
  await button(page, 'Opłać zamówienie').click();
  await expect(button(page, 'Płacę teraz z PayU')).toBeVisible();
  // Counted at the service, because the page never got an answer it could count by. A repeated
  // attempt that made another order would show here as 2.
  expect((await service.control.state(login)).state.orders.orders).toHaveLength(1);

  await button(page, 'Wstecz').click();
  await button(page, 'Zrezygnuj').click();
  await button(page, 'Tak, rezygnuję!').click();
  await expect(page.getByText('Anulowane')).toBeVisible();
  // With the order cancelled nothing is left to be paid, so the offers can be chosen from again.
  await openRoute(page, 'PurchasePlan', { screen: 'RenewLandingScreen' });
  await expect(offerOf(page, 'Dieta', 3)).toBeVisible();
});

test('a new partner gets a link, and what is earned goes where the partner says', async ({
  page,
  service,
  signedIn,
}) => {
  const { login } = await signedIn({
    user: {
      partnerTotalBalance: 0,
      partner_tracking_cookie: 'julka',
      personal: { surname: 'Lis', phone: '+48 601 234 567' },
    },
  });
  await button(page, /^Program partnerski.*Zacznij teraz/).click();
  await button(page, 'Dołącz i zarabiaj!').click();
  for (const [label, text] of [
    ['Ulica, numer domu / lokalu', 'Lipowa 1'],
    ['Region', 'łódzkie'],
    ['Miasto', 'Łódź'],
    ['Kod pocztowy', '90-001'],
    ['Numer konta bankowego', '47 9999 0001 0000 0601'],
  ] as const) {
    await page.getByLabel(label).fill(text);
  }
  await button(page, 'Potwierdź i dołącz!').dblclick();
  await expect(page.getByText(/^Gratulacje!/)).toBeVisible();
  await button(page, 'Kopiuj').last().click();
  await expect(page.getByText('Twój link polecający został skopiowany')).toBeVisible();
  expect(await page.evaluate(() => window.tervantaPhone.copied.at(-1))).toMatch(
    /^localhost:\d+\/plany_treningowe\?poleca=julka$/,
  );

  await button(page, 'Powrót do ekranu głównego').click();
  await button(page, 'Dane do wypłaty').click();
  await page.getByRole('radio', { name: 'Firma' }).click();
  await page.getByLabel('Nazwa firmy').fill('Lis i Syn');
  await page.getByLabel('NIP').fill('123-456-78-90');
  await button(page, 'Potwierdź i dołącz!').click();
  await expect(page.getByText('Saldo konta')).toBeVisible();
  // The city was typed in the first form and the company in the second: saving the payout data
  // must not wipe the address.
  expect((await service.control.state(login)).user.personal).toMatchObject({
    address_city: 'Łódź',
    company: true,
    company_taxid: '123-456-78-90',
  });
});
