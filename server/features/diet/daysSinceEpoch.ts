/** Numbers the days, so that what goes in turns doesn't depend on when it is asked for. */
export function daysSinceEpoch(date: string): number {
  return Math.round(Date.parse(date) / 86_400_000);
}
