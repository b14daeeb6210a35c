import { chromium } from '@playwright/test';
import { measureCommunity } from './measureCommunity';
import { measureClassicLog } from './measureClassicLog';
import { measureDiary } from './measureDiary';
import { measureFavorites } from './measureFavorites';
import { measureLog } from './measureLog';
import { measurePlan } from './measurePlan';
import { measureShoppingList } from './measureShoppingList';
import { measureStart } from './measureStart';
import { measureWorkout } from './measureWorkout';

async function measure() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    await measureStart(browser);
    await measurePlan(browser);
    await measureDiary(browser);
    await measureLog(browser);
    await measureClassicLog(browser);
    await measureFavorites(browser);
    await measureWorkout(browser);
    await measureShoppingList(browser);
    await measureCommunity(browser);
  } finally {
    await browser.close();
  }
}

void measure();
