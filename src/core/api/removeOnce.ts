import { isAnswerLost } from './client';

/**
 * Removes a record from the service. A refused removal counts as done when the record is gone all the
 * same: the answer to an earlier one may have got lost, or another phone was faster. `isThere` reads
 * the service anew.
 */
export async function removeOnce(
  remove: () => Promise<unknown>,
  isThere: () => Promise<boolean>,
): Promise<void> {
  try {
    await remove();
  } catch (refusal) {
    if (!refusal || isAnswerLost(refusal) || (await isThere())) throw refusal;
  }
}
