/** How long ago that was. If the phone's clock has been set back since, nobody knows: long ago. */
export function msSince(time: number): number {
  const passed = Date.now() - time;
  return passed < 0 ? Infinity : passed;
}
