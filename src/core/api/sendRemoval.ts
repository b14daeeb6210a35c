type Removal<Answer> = {
  send: () => Promise<Answer>;
  /** Reads the service anew, and says whether the thing is still there. */
  isThere: () => Promise<boolean>;
};

/**
 * Removes something. A removal that fails counts as done when the thing is gone all the same: the answer
 * to this or an earlier try may have got lost, or another phone was faster. Then there is no answer.
 */
export async function sendRemoval<Answer>({
  send,
  isThere,
}: Removal<Answer>): Promise<Answer | undefined> {
  try {
    return await send();
  } catch (failure) {
    const isLeft = failure === '' || (await isThere().catch(() => true));
    if (isLeft) throw failure;
    return undefined;
  }
}
