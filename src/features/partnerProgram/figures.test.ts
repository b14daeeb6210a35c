/*
 * Checks the figures that partners see: the table of commissions against its prices, and the day
 * ranges that reports are asked for. The clock is faked wherever a result depends on today, and
 * set back after each test of ranges.
 */
import { provisions } from './provisions';
import { generateMarkers, getRange, getSelected, withDay } from './reports/ranges';

test('the table of commissions says a quarter of each net price', () => {
  for (const { price, earn } of provisions.flatMap(({ dt, d, t }) => [dt, d, t])) {
    // A price of "123 zł" gives 123 / 1.23 = 100 net, a quarter of it is 25, and "25,00 zł + VAT"
    // is expected. The price stands on both sides of the comparison only so that a failure names
    // its row.
    const commission = ((parseInt(price, 10) / 1.23) * 0.25).toFixed(2).replace('.', ',');
    expect([price, earn]).toEqual([price, `${commission} zł + VAT`]);
  }
});

describe('ranges of a report', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2026-06-10', '2026-06-01', '2026-06-07'], // a Wednesday
    ['2026-06-08', '2026-06-01', '2026-06-07'], // a Monday
    ['2026-06-07', '2026-05-25', '2026-05-31'], // a Sunday
    ['2026-03-30', '2026-03-23', '2026-03-29'], // the clocks went forward the night before
  ])('on %s the last week is that from %s to %s', (day, from, to) => {
    // Without an offset the time is local. Half an hour past midnight it is still the day before
    // in UTC for zones to the east, so mixing up the two would show here.
    jest.useFakeTimers({ now: new Date(`${day}T00:30:00`) });
    expect(getRange('weekBefore')).toEqual({ from, to });
    expect(getSelected({ from, to }, day)).toBe('weekBefore');
  });

  test('the first day of a month is today before it is the month', () => {
    jest.useFakeTimers({ now: new Date('2026-06-01T23:50:00') });
    // On the first, the month so far is one day long and fits both names. A range that fits no
    // name gives an empty text.
    expect(getSelected(getRange('month'), '2026-06-01')).toBe('today');
    expect(getSelected({ from: '2026-05-30', to: '2026-06-01' }, '2026-06-01')).toBe('');
  });

  test('a second press stretches the range, any other begins anew, and the band shows it', () => {
    const presses = ['2026-06-05', '2026-06-07', '2026-06-06', '2026-06-01'];
    const ranges: string[] = [];
    // Each press works on the range the last one left: the 5th lies before the 9th and begins
    // anew, the 7th stretches it to 5–7, the 6th finds a range of several days and begins anew,
    // and so does the 1st, which lies before the 6th.
    presses.reduce(
      (range, day) => {
        const next = withDay(range, day);
        ranges.push(`${next.from} ${next.to}`);
        return next;
      },
      { from: '2026-06-09', to: '2026-06-09' },
    );
    expect(ranges).toEqual([
      '2026-06-05 2026-06-05',
      '2026-06-05 2026-06-07',
      '2026-06-06 2026-06-06',
      '2026-06-01 2026-06-01',
    ]);
    const marks = generateMarkers({ from: '2026-06-05', to: '2026-06-06' }, '2026-06-06');
    expect(marks['2026-06-05']!.band).toMatchObject({ starts: true, ends: false });
    expect(marks['2026-06-06']).toMatchObject({ band: { ends: true }, dots: [{ key: 'today' }] });
  });
});
