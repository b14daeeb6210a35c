/** Names a place of the plan. The app builds the same text to find a place's own dish. */
export function placeId(date: string, num: number): string {
  return `${date}_${num}`;
}

export function readPlaceId(id: string): { date: string; num: number } {
  const [date = '', num] = id.split('_');
  return { date, num: Number(num) };
}
