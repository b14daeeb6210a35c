/** So long a reload bars the next one. */
const LOCK_SECONDS = 300;

/** The whole seconds until the plan may be reloaded again; 0 or less when it may. */
export function getSecondsLeft(lastReload: Date | null): number {
  if (!lastReload) return 0;
  return Math.trunc(LOCK_SECONDS - (Date.now() - lastReload.getTime()) / 1000);
}
