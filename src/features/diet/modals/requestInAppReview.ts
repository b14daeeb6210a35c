import { differenceInDays } from 'date-fns/differenceInDays';
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import { sleep } from '@/core/sleep';
import { keyValueStore } from '@/platform/keyValueStore';
import { storeReview } from '@/platform/storeReview';

/** When this device last asked for a review; it outlives signing out. */
const STORAGE_KEY = '@rateDate';
const DAYS_BETWEEN = 21;
const DELAY_MS = 2000;

async function wasAskedLately(): Promise<boolean> {
  const stored = await keyValueStore.getText(STORAGE_KEY);
  if (!stored) return false;
  // `!(… >= …)` and not `<`: a stored text that is no date then counts as asked lately.
  return !(differenceInDays(new Date(), parseISO(stored)) >= DAYS_BETWEEN);
}

/**
 * Asks for a rating in the store after the user has finished something in the plan. Start it and go
 * on: it never fails, and whether a dialog appears is up to the phone.
 */
export async function RequestInAppReview(): Promise<void> {
  try {
    if (!(await storeReview.isAvailable()) || (await wasAskedLately())) return;
    await sleep(DELAY_MS);
    // Kept first: a dialog that the phone holds back counts as asked too.
    await keyValueStore.setText(STORAGE_KEY, formatISO(new Date()));
    await storeReview.request();
  } catch {
    // No review this time.
  }
}
