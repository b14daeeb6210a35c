import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

/** The ways out of each main tab, as somebody who has nothing yet sees them. */
const ways: Record<string, (string | RegExp)[]> = {
  Start: [
    'Dieta',
    'Trening',
    'Lista zakupowa',
    'Zuvuviza zururedove',
    'Stacjonarne Centrum',
    /^Śniadanie, 0 kcal/,
    'Otwórz dziennik dietetyczny',
    'Zobacz historię wyzwań',
    'Zobacz pozostałe pomiary',
  ],
  Odżywianie: [
    'Twój plan dietetyczny',
    'Ogólne zalecenia suplementacyjne',
    'Ważne informacje',
    'Dziennik dietetyczny',
    'Dieta partnerska',
    'Tabele kalorii',
    'Wymienniki w diecie',
    'Kalkulatory BMI/BMR',
  ],
  Ćwiczenia: ['Twój plan treningowy', 'Atlas ćwiczeń'],
  Społeczność: ['Dołącz teraz!'],
  Więcej: [
    'Ustawienia',
    'Pomiary ciała',
    'Twoje wyzwania',
    'Ustawienia powiadomień',
    'Moja galeria',
    'Artykuły',
    'Motywatory',
    'Zmotywuj się do działania!',
    'Ważne informacje',
    'Movara',
    'Kontakt z ekspertem',
    'Wszystkie osiągnięcia',
    'Podgląd ankiety',
    'Twoje zamówienia',
    'Informacje prawne',
  ],
};

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** What has loaded shows no hole, and nothing has closed it. */
async function isWhole(page: Page, where: string) {
  await page.waitForTimeout(300); // it has begun to load
  await expect(page.getByRole('progressbar').filter({ visible: true }), where).toHaveCount(0);
  const broken = page.getByText(/undefined|NaN|\bnull\b|^Przepraszamy/).filter({ visible: true });
  await expect(broken, where).toHaveCount(0);
}

test('a newcomer whose answers are all null can open everything', async ({
  page,
  service,
  signedIn,
}) => {
  await service.control.holesInNext('GET /user/profile', { times: 1000 });
  await service.control.holesInNext('*', { of: 'all', times: 1000 });
  await signedIn({ services: ['play'], user: { studio: { studio: true } } });
  for (const [name, buttons] of Object.entries(ways)) {
    await tab(page, name).click();
    await isWhole(page, name);
    for (const way of buttons) {
      const button = page.getByRole('button', { name: way, exact: true }).filter({ visible: true });
      await button.click();
      // A slow machine is still on its way there, and a step back would lead out of the app.
      await expect(button.and(page.locator(':not([aria-expanded="true"])'))).toHaveCount(0);
      await isWhole(page, `${name}: ${way}`);
      await page.goBack();
      await tab(page, name).click(); // it may have led to another one
    }
  }
});
