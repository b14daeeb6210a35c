/**
 * Takes pictures of screens on one phone: `scripts/phones.mjs` runs it for each of the two, with its bundle.
 * "DietPlan > Wymień posiłek" is a screen with what a press on that button opens.
 */
import { mkdirSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import type { RouteName } from '@/core/navigation/RouteParams';
import { Faults } from './Faults';
import type { Screen } from './layout/Screen';
import { Camera } from './pictures/Camera';
import { routeParameters } from './routeParameters';
import { screensOf } from './screensOf';
import { startSignedIn } from './startSignedIn';

const LONGEST_MOTION_MS = 700;

const [os, bundle, folder, look, ...wanted] = process.argv.slice(2) as [
  'android' | 'ios',
  string,
  string,
  string,
  ...string[],
];
const screen: Screen = { ...JSON.parse(look), os };
const faults = new Faults(os, bundle);

async function photographScreens(): Promise<void> {
  mkdirSync(folder, { recursive: true });
  const { phone, ask, serviceUrl } = await startSignedIn(screen, bundle, faults);
  const camera = await Camera.create(screen, serviceUrl);
  const shoot = async (name: string) => {
    await pause(LONGEST_MOTION_MS);
    await phone.settled();
    const path = `${folder}/${name.replace(/[^\p{L}\d]+/gu, '-')}-${os}-${screen.width}.png`;
    await camera.shoot(phone, path);
    console.log(path);
  };

  const photograph = async (name: string, buttons: string[]) => {
    if (buttons.length === 0) await shoot(name);
    let way = name;
    for (const button of buttons) {
      await pause(LONGEST_MOTION_MS);
      await phone.press(button);
      way += `-${button}`;
      await shoot(way);
    }
  };

  const missing = new Set(wanted);
  const names: string[] = [];
  for await (const { name, isTab, open } of screensOf(phone)) {
    names.push(name);
    for (const way of wanted) {
      const [start, ...buttons] = way.split('>').map((part) => part.trim());
      if (start !== name) continue;
      missing.delete(way);
      faults.begin(way);
      open(await routeParameters[name as RouteName]?.(ask));
      await phone.settled();
      await photograph(name, buttons).catch(faults.add);
      while (phone.windows.length > 1) await phone.goBack();
      if (!isTab) await phone.goBack();
      phone.dialogs.length = 0;
    }
  }
  for (const way of missing) faults.add(`There is no screen "${way}"`);
  if (missing.size > 0) console.log(`The screens are ${names.join(', ')}`);
  await camera.close();
}

void photographScreens()
  .catch(faults.add)
  .then(() => {
    faults.print();
    process.exit(faults.count > 0 ? 1 : 0);
  });
