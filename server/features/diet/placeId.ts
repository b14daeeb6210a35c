/** Names a place of the plan. The app builds the same text to find a place's own dish. */
export function placeId(date: string, num: number): string {
  return `${date}_${num}`;
}
