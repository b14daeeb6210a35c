import { signInNumber } from '@/core/api/signInNumber';
import { sleep } from '@/core/sleep';
import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';

/**
 * The service finds this phone by its push id, and may go on sending it the messages of somebody who has
 * left: their sign-out got lost, or a start without a connection led past it. So the phone gives the id
 * up itself as soon as it can. Until then this mark stands, also over a restart.
 */
const LEFT_BEHIND = '@leftPushId';

const FIRST_WAIT_MS = 4_000;
const LONGEST_WAIT_MS = 60_000;

/** For a user who leaves the phone. */
export async function leavePushId(): Promise<void> {
  await keyValueStore.setText(LEFT_BEHIND, 'true');
  void giveUpLeftPushId();
}

/** Goes on trying, more and more seldom, until the id is gone or somebody signs in. */
export async function giveUpLeftPushId(): Promise<void> {
  const signIn = signInNumber.current();
  let wait = FIRST_WAIT_MS;
  while (signInNumber.current() === signIn && !(await tryToGiveUp())) {
    await sleep(wait);
    wait = Math.min(wait * 2, LONGEST_WAIT_MS);
  }
}

let lastTry: Promise<boolean> = Promise.resolve(true);

/** Whether nobody's id is left here any more. One try after another: each sees the mark as it is then. */
export function tryToGiveUp(): Promise<boolean> {
  lastTry = lastTry.then(giveUp).catch(() => false);
  return lastTry;
}

async function giveUp(): Promise<true> {
  if (await keyValueStore.getText(LEFT_BEHIND)) {
    await push.deleteToken();
    await keyValueStore.remove(LEFT_BEHIND);
  }
  return true;
}

/** Where push messages reach this device: null without permission, "" when it can't be told. */
export async function getFcmToken(): Promise<string | null> {
  await tryToGiveUp(); // if that fails, the next refresh tries again
  try {
    return (await push.hasPermission()) ? await push.getToken() : null;
  } catch {
    return '';
  }
}
