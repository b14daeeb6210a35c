/**
 * Runs a step that must not stop the ones after it, whatever it fails with. It starts at once, so
 * steps attempted in a row are begun in that order even when nobody waits for them.
 */
export async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {
    // The caller goes on without it.
  }
}
