import { chromium } from '@playwright/test';
import { measureClassicLog } from './measureClassicLog';
import { measureCommunity } from './measureCommunity';
import { measureDiary } from './measureDiary';
import { measureFavorites } from './measureFavorites';
import { measureLog } from './measureLog';
import { measurePlan } from './measurePlan';
import { measureShoppingList } from './measureShoppingList';
import { measureStart } from './measureStart';
import { measureWorkout } from './measureWorkout';

const measures = {
  start: measureStart,
  plan: measurePlan,
  diary: measureDiary,
  log: measureLog,
  classicLog: measureClassicLog,
  favorites: measureFavorites,
  workout: measureWorkout,
  shoppingList: measureShoppingList,
  community: measureCommunity,
};

/** Takes all measures, or those named: `npm run bench -- start plan`. One that breaks off fails the run. */
async function measure(names: string[]) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const [name, take] of Object.entries(measures)) {
    if (names.length > 0 && !names.includes(name)) continue;
    await take(browser).catch((error: unknown) => {
      console.error(`\n${name}: broken off`, error);
      process.exitCode = 1;
    });
  }
  await browser.close();
}

void measure(process.argv.slice(2));
