import { keyValueStore } from '@/platform/keyValueStore';
import type { Tl23CurrentWorkout } from './records';

const UNFINISHED_KEY = '@currentWorkout23';
const SETTINGS_KEY = '@trainingLog23Settings';

/** Where somebody's unfinished workout waits while another account uses the phone. */
const asideKey = (email: string) => `${UNFINISHED_KEY}/${email}`;

let lastWork: Promise<unknown> = Promise.resolve();

/** One after another, so that an earlier autosave can't overtake the emptying. */
function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
  const mine = lastWork.then(work, work);
  lastWork = mine;
  return mine;
}

const parse = (text: string | null): Tl23CurrentWorkout | null => {
  try {
    const value: unknown = text ? JSON.parse(text) : null;
    return typeof value === 'object' ? (value as Tl23CurrentWorkout | null) : null;
  } catch {
    return null;
  }
};

/** Somebody else's workout makes room and waits for its owner. */
async function setAsideForeign(email: string): Promise<void> {
  const text = await keyValueStore.getText(UNFINISHED_KEY);
  const owner = parse(text)?.userEmail;
  if (!text || !owner || owner === email) return;
  await keyValueStore.setText(asideKey(owner), text);
  await keyValueStore.setText(UNFINISHED_KEY, '');
}

/** Keeps the unfinished workout safe against a dead battery; null: there is none any more. */
export function saveInStorageTraining(
  workout: Tl23CurrentWorkout | null,
  email: string,
): Promise<void> {
  const text = workout ? JSON.stringify(workout) : ''; // as it is now, not when its turn comes
  return inOrder(async () => {
    await setAsideForeign(email);
    await keyValueStore.setText(UNFINISHED_KEY, text);
  });
}

/** The workout that this account left, also when somebody else has used the phone since. */
export const loadFromStorageTraining = (email: string): Promise<Tl23CurrentWorkout | null> =>
  inOrder(async () => {
    await setAsideForeign(email);
    const mine = parse(await keyValueStore.getText(UNFINISHED_KEY));
    if (mine) return mine;
    const aside = await keyValueStore.getText(asideKey(email));
    if (!aside) return null;
    await keyValueStore.setText(UNFINISHED_KEY, aside);
    await keyValueStore.remove(asideKey(email));
    return parse(aside);
  });

export const saveDefaultSettings = (settings: object): Promise<void> =>
  keyValueStore.setJson(SETTINGS_KEY, settings);

/** Null also when what is stored can't be read. */
export const loadDefaultSettings = () => keyValueStore.getJson<object>(SETTINGS_KEY);
