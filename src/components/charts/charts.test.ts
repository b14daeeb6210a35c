/*
 * Checks the charts' geometry as plain data, without rendering. The layout must give finite
 * coordinates within the frame even for empty, flat or very uneven input, and a ring piece must
 * have an outline at any positive angle.
 */
import { arcPath } from './arcPath';
import { layOutChart } from './layOutChart';

const frame = { width: 300, top: 20, bottom: 100, fromZero: false, spread: false };
const chartOf = (values: Record<string, number>, options = {}) =>
  layOutChart(
    Object.entries(values).map(([date, value]) => ({ date, value })),
    { ...frame, ...options },
  );

test.each([
  ['nothing', {}, {}],
  ['one day', { '2024-05-07': 72 }, {}],
  ['one day from zero', { '2024-05-07': 72 }, { fromZero: true, spread: true }],
  ['times of one day', { '2024-05-07 10:00:00': 3, '2024-05-07 11:00:00': 5 }, {}],
  ['nothing but zeros', { '2024-05-07': 0, '2024-05-08': 0 }, { fromZero: true }],
  ['equal values', { '2024-05-07': 7, '2024-05-08': 7 }, { spread: true }],
  ['a wide gap', { '2020-01-01': 1, '2024-05-07': 9, '2024-05-08': 2 }, {}],
])('%s can be drawn', (_name, values, options) => {
  const chart = chartOf(values, options);
  // In JSON a NaN or infinite number becomes null, but within a path string it keeps its own name,
  // so all three are looked for.
  expect(JSON.stringify(chart)).not.toMatch(/NaN|Infinity|null/);
  for (const { x, y } of chart.places) {
    expect(x).toBeGreaterThanOrEqual(0);
    expect(x).toBeLessThanOrEqual(frame.width);
    expect(y).toBeGreaterThanOrEqual(frame.top);
    expect(y).toBeLessThanOrEqual(frame.bottom);
  }
});

test('points stand by date and value, whatever their order', () => {
  const { places, highest, lowest, ticks } = chartOf({
    '2024-07-01': 70,
    '2024-05-01': 72,
    '2024-05-31': 71,
  });
  // 61 days share 300 - 2 * 4 = 292 units, so 31 May, day 30, stands at 4 + 292 * 30 / 61, about
  // 148.
  expect(places.map(({ x }) => Math.round(x))).toEqual([296, 4, 148]);
  expect(places.map(({ y }) => y)).toEqual([100, 20, 60]);
  expect([highest?.date, lowest?.date]).toEqual(['2024-05-01', '2024-07-01']);
  // 1 May at x = 4 has too little room before it for a slanted month, so 31 May names May.
  expect(ticks.map(({ date }) => date)).toEqual(['2024-05-31', '2024-07-01']);
});

test('every piece of a ring has an outline, however small', () => {
  const ring = { innerRadius: 38, outerRadius: 50, cornerRadius: 4, startAngle: 0 };
  // The last two angles reach a full turn and give two whole circles instead of a cut piece.
  for (const endAngle of [0.0001, 0.05, 1, Math.PI, 6, 2 * Math.PI, 7]) {
    expect(arcPath({ ...ring, endAngle })).toMatch(/^M[\d.\-AMLZ ]+Z$/);
  }
  expect(arcPath({ ...ring, endAngle: 0 })).toBe('');
});
