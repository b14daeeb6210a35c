/** Android removes with the app all that the app has kept. */
export async function onFirstStart(_begin: () => Promise<void>): Promise<void> {
  // Nothing of an earlier installation is there.
}
