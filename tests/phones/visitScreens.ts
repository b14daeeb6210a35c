/** Opens every screen on one phone: `scripts/phones.mjs` runs it for each of the two, with its bundle. */
import type { RouteName } from '@/core/navigation/RouteParams';
import { Faults } from './Faults';
import { lookAround } from './lookAround';
import { routeParameters } from './routeParameters';
import { screensOf } from './screensOf';
import { startSignedIn } from './startSignedIn';

/** What fits there fits everywhere. */
const SMALL_PHONE = { width: 320, height: 640, letters: 1, mode: 'light' } as const;

/**
 * The first two arguments are Node and the script, so the system and the bundle come third and
 * fourth.
 */
const [os, bundle] = process.argv.slice(2) as ['android' | 'ios', string];
/**
 * Kept outside `visitScreens`, so that what was found up to then can still be printed if the run
 * breaks off.
 */
const faults = new Faults(os, bundle);

async function visitScreens(): Promise<void> {
  const { phone, ask } = await startSignedIn({ os, ...SMALL_PHONE }, bundle, faults);
  const { navigation } = phone;
  let visits = 0;
  let answers = 0;
  for await (const { name, isTab, open } of screensOf(phone)) {
    faults.begin(name);
    const parameters = await routeParameters[name as RouteName]?.(ask);
    // The navigation state is replaced when it changes, not altered, so finding the same object
    // after `open` means that nothing opened.
    const before = navigation.getRootState();
    const isInFront = () => navigation.getCurrentRoute()?.name === name;
    // `screensOf` has already brought a tab's first screen to the front before handing it over.
    if (!isTab) open(parameters);
    await phone.settled();
    if (!isTab && navigation.getRootState() === before) faults.add("The screen doesn't open");
    for await (const fault of lookAround(phone, name)) faults.add(fault);
    visits += 1;
    if (isTab) continue;

    await phone.goBack();
    if (isInFront()) await phone.goBack(); // the first time may fold something up
    // Leaving may raise a question, and its answer another, so this goes on until no dialog is
    // left, each time choosing the button that begins with "Tak".
    for (; phone.dialogs.length > 0; answers += 1) await phone.answerDialog(/^Tak/);
    if (isInFront()) faults.add("The screen doesn't close");
  }
  faults.begin('all screens');
  // Without a single dialog the loop above was never put to use, which counts as a fault of the
  // run.
  if (answers === 0) faults.add('None asked before it closed, so no dialog was answered');
  console.log(`${os}: screens opened: ${visits}, dialogs answered: ${answers}`);
}

// An error that ends the visits is recorded like any other fault, so the report is printed and the
// exit code set either way.
void visitScreens()
  .catch(faults.add)
  .then(() => {
    faults.print();
    if (faults.count > 0) {
      console.error('Parameters that a screen lacks belong in tests/phones/routeParameters.ts.');
    }
    process.exit(faults.count > 0 ? 1 : 0);
  });
