import { daysBetween } from '@/core/dates/day';

export type ChartPoint = { date: string; value: number };

type Frame = {
  width: number;
  /** Where the highest and the lowest value stand, from the top. */
  top: number;
  bottom: number;
  /** The lowest place means 0, not the lowest value. */
  fromZero: boolean;
  /** Leaves a day's gap before the first and after the last day. */
  spread: boolean;
};

type Place = ChartPoint & { x: number; y: number };

const SIDE = { tight: 4, spread: 20 };
const TICK_WIDTH = 60;
/** A slanted month ends at its tick and needs this much room before it. */
const TICK_LEAD = 20;

/** Where the points of a chart by dates stand, and the lines that join them. */
export function layOutChart(points: readonly ChartPoint[], frame: Frame) {
  const days = points.map(({ date }) => date.slice(0, 10));
  const firstDay = days.reduce((first, day) => (day < first ? day : first), days[0] ?? '');
  const lastDay = days.reduce((last, day) => (day > last ? day : last), firstDay);
  const xOf = placeDays(daysBetween(firstDay, lastDay), frame);

  const values = points.map(({ value }) => value);
  const highest = Math.max(...values, ...(frame.fromZero ? [0] : []));
  const lowest = Math.min(...values, ...(frame.fromZero ? [0] : []));
  const yOf = (value: number) => {
    // Equal values stand in the middle, nothing but zeros at the bottom.
    const share =
      highest > lowest ? (value - lowest) / (highest - lowest) : frame.fromZero ? 0 : 0.5;
    return frame.bottom - share * (frame.bottom - frame.top);
  };

  const places: Place[] = points.map(({ date, value }, index) => ({
    date,
    value,
    x: xOf(daysBetween(firstDay, days[index]!)),
    y: yOf(value),
  }));
  const ordered = [...places].sort((one, other) => one.x - other.x);
  const line = smoothLine(ordered);
  const [first, last] = [ordered[0], ordered.at(-1)];
  return {
    /** In the order of the points. */
    places,
    line,
    area: first && last ? `${line}L${last.x} ${frame.bottom}L${first.x} ${frame.bottom}Z` : '',
    ticks: chooseTicks(ordered, frame.width),
    highest: ordered.find(({ value }) => value === highest),
    lowest: ordered.find(({ value }) => value === lowest),
  };
}

/** A single day stands in the middle. */
function placeDays(span: number, { width, spread }: Frame): (day: number) => number {
  const side = spread ? SIDE.spread : SIDE.tight;
  const room = width - 2 * side;
  if (spread) return (day) => side + (room * (day + 1)) / (span + 2);
  return (day) => (span === 0 ? width / 2 : side + (room * day) / span);
}

/** How far a point draws the line towards its neighbours' direction. */
const PULL = 1 / 6;

function smoothLine(places: readonly Place[]): string {
  const parts = places.slice(1).map((to, index) => {
    const from = places[index]!;
    const before = places[index - 1] ?? from;
    const after = places[index + 2] ?? to;
    const control = (at: Place, next: Place, previous: Place, direction: 1 | -1) => {
      const reach = next.x - previous.x;
      // Beside a much wider gap the line would run back over itself.
      const pull = reach > 0 ? Math.min(PULL, (to.x - from.x) / 2 / reach) : 0;
      return `${at.x + direction * pull * reach} ${at.y + direction * pull * (next.y - previous.y)}`;
    };
    return `C${control(from, to, before, 1)} ${control(to, after, from, -1)} ${to.x} ${to.y}`;
  });
  return places[0] ? `M${places[0].x} ${places[0].y}${parts.join('')}` : '';
}

/** Places to name the month at: whole, not too close, and each month once. */
function chooseTicks(places: readonly Place[], width: number) {
  const ticks: { x: number; date: string }[] = [];
  for (const { x, date } of places) {
    if (x < TICK_LEAD) continue;
    const last = ticks.at(-1);
    const isNew = date.slice(0, 7) !== last?.date.slice(0, 7);
    if (!last || (isNew && x - last.x >= Math.min(TICK_WIDTH, width / 4))) ticks.push({ x, date });
  }
  return ticks;
}
