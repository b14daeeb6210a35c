import { chromium, type Browser } from '@playwright/test';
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

/** False when a limit is missed, which the measure has told, or when it breaks off. */
async function holds(name: string, take: (browser: Browser) => Promise<void>) {
  // One of its own: what a measure that broke off has left open would weigh on the next.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  process.exitCode = 0;
  await take(browser).catch((error: unknown) => {
    console.error(`\n${name}: broken off`, error);
    process.exitCode = 1;
  });
  await browser.close();
  return process.exitCode === 0;
}

/**
 * Takes all measures, or those named: `npm run bench -- start plan`. Machines have their hiccups, so
 * what fails is taken once more.
 */
async function measure(names: string[]) {
  const failed: string[] = [];
  for (const [name, take] of Object.entries(measures)) {
    if (names.length > 0 && !names.includes(name)) continue;
    if (await holds(name, take)) continue;
    console.log(`\n${name}: once more`);
    if (!(await holds(name, take))) failed.push(name);
  }
  console.log(failed.length > 0 ? `\nFailed twice: ${failed.join(', ')}` : '\nAll limits hold.');
  process.exit(failed.length > 0 ? 1 : 0); // the service of a measure that broke off would go on
}

void measure(process.argv.slice(2));
