/*
 * Measures a long shopping list twice on one page: while it scrolls, then while products are
 * ticked off. Each part has its own limit for late frames. Each `watch` needs its
 * `reportSmoothness` before the next one, since that stops the trace which `watch` starts.
 */
import type { Browser } from '@playwright/test';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const PRODUCTS = 150;
const AISLES = 15;
const TICKS = 8;

/**
 * The aisles take turns, so each gets 150 / 15 = 10 products: index 0, 15, 30 and so on are in
 * "Alejka 1".
 */
const products = Array.from({ length: PRODUCTS }, (_, index) => ({
  id: index + 1,
  title: `Produkt ${index + 1}`,
  img: null,
  checked: false,
  amount: 250,
  bought_amout: index % 7 === 0 ? 100 : null,
  units: 'g',
  weight_label: index % 3 === 0 ? 'około 2 szklanek' : null,
  category: `Alejka ${(index % AISLES) + 1}`,
  source: 'diet',
  ingredient_id: 900_000 + index,
}));

/** An account with one long list, whose id is 1. */
export const longShoppingList = {
  plan: {},
  state: {
    shopping: {
      lists: [
        {
          id: 1,
          title: 'Zakupy na dwa tygodnie',
          type: 'diet',
          color: '#0057ba',
          partnership: false,
          show_in_diet: false,
          from_date: '2026-06-01',
          to_date: '2026-06-14',
          products,
        },
      ],
    },
  },
};

/** Scrolls a list of many products and ticks some off, which moves them to its end. */
export async function measureShoppingList(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, longShoppingList);
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Lista zakupowa' }).click();
  await page.getByRole('button', { name: /^Zakupy na dwa tygodnie/ }).click();
  await page.getByText('Do kupienia').waitFor();
  // 15 × 9 - 6 = 129 has index 128, and 128 % 15 + 1 puts it in "Alejka 9", which sorts as text
  // behind "Alejka 15".
  await page.getByText(`Produkt ${AISLES * 9 - 6}`, { exact: true }).waitFor(); // in the last aisle
  await page.waitForTimeout(1000);

  await watch(page, 'scripts');
  for (let time = 0; time < 3; time += 1) {
    await scroll(page, 4000);
    await page.waitForTimeout(300);
    await scroll(page, -4000);
    await page.waitForTimeout(300);
  }
  await reportSmoothness(page, `A shopping list of ${PRODUCTS} products in ${AISLES} aisles`, {
    mostMs: 50,
  });

  // Starts with empty notes, so that the scrolling above doesn't count here.
  await watch(page, 'scripts');
  for (let tick = 0; tick < TICKS; tick += 1) {
    // A ticked box no longer matches, so the same position finds another product each time.
    await page.getByRole('checkbox', { checked: false }).nth(1).click();
    await page.waitForTimeout(700);
  }
  // Without `exact`, "Produkt 142" would match too.
  await page.getByText(String(PRODUCTS - TICKS), { exact: true }).waitFor(); // it did tick
  await reportSmoothness(page, `${TICKS} ticks on it`, { mostMs: 50, mostLatePercent: 10 });
  await close();
}
