/*
 * Pins down how loosely typed answers become lists, numbers, texts and switches, and how nulls are
 * dropped from them. The tables feed one sent form per row; the last test also checks that the
 * sent object itself stays as it was.
 */
import { asFlag, asList, asNumber, asText, withFlags } from './asSent';
import { withoutNulls } from './withoutNulls';

test.each([
  [
    [{ id: 1 }, null, { id: 2 }],
    [{ id: 1 }, { id: 2 }],
  ],
  [{}, []],
  [null, []],
  [undefined, []],
  ['', []],
])('a list sent as %j', (sent, list) => {
  expect(asList<{ id: number }>(sent as never)).toEqual(list);
});

test('a record without what it needs is left out alone', () => {
  const photos = [{ image: 'a.jpg' }, { title: 'Luty' }, { image: 'b.jpg' }];
  expect(asList(photos, ({ image }) => image)).toEqual([photos[0], photos[2]]);
});

// A blank text skips readDecimal and, being no number, ends as the fallback 0, as NaN does.
test.each([
  [12.5, 12.5],
  ['12.5', 12.5],
  ['12,5', 12.5],
  ['', 0],
  [' ', 0],
  ['brak', 0],
  [null, 0],
  [NaN, 0],
  [{}, 0],
])('a figure sent as %j', (sent, number) => {
  expect(asNumber(sent, 0)).toBe(number);
});

test('a text is one, whatever stands for it', () => {
  expect(['ola@a.pl', 12, '', {}, [], undefined].map(asText)).toEqual([
    'ola@a.pl',
    '12',
    '',
    '',
    '',
    '',
  ]);
});

test('a switch is on as true, 1, "1" or "true"', () => {
  expect([true, 1, '1', 'true'].every(asFlag)).toBe(true);
  // 'x' becomes NaN, and NaN > 0 is false.
  expect([false, 0, '0', 'false', '', undefined, 'x'].some(asFlag)).toBe(false);
});

test('a record gets true and false for its switches, and none that it lacks', () => {
  const sent: Record<string, unknown> = { id: 1, on: 1, off: 0 };
  // toStrictEqual matters here: toEqual would let an added "other: undefined" pass.
  expect(withFlags(sent, 'on', 'off', 'other')).toStrictEqual({ id: 1, on: true, off: false });
});

test('null counts as left out, at any depth, but keeps its place in a list', () => {
  const whole = { days: [{ id: 1 }] };
  const sent = { whole, plan: null, list: [1, null, { meal: null, id: 0 }] };
  const answer = withoutNulls(sent);
  expect(answer).toStrictEqual({ whole, list: [1, null, { id: 0 }] });
  // toBe asks for the same object: a branch without nulls isn't copied.
  expect(answer.whole).toBe(whole);
  expect(sent.plan).toBeNull();
});
