import { priceText } from '@/core/numbers/prices';

/** What a partner earns on one package. */
type ProvisionCell = { price: string; earn: string; extraDays: string };

type ProvisionPeriod = {
  period: string;
  /** Diet and training. */
  dt: ProvisionCell;
  /** Diet alone. */
  d: ProvisionCell;
  /** Training alone. */
  t: ProvisionCell;
};

const cell = (price: number, earn: string, days: number): ProvisionCell => ({
  price: priceText(price),
  earn: `${earn} zł + VAT`,
  extraDays: `${days} dni gratis!`,
});

/** A quarter of each net price, to the grosz. */
export const provisions: ProvisionPeriod[] = [
  {
    period: 'Abonament na 1 miesiąc',
    dt: cell(119, '24,19', 7),
    d: cell(99, '20,12', 7),
    t: cell(89, '18,09', 7),
  },
  {
    period: 'Abonament na 3 miesiące',
    dt: cell(279, '56,71', 21),
    d: cell(219, '44,51', 21),
    t: cell(199, '40,45', 21),
  },
  {
    period: 'Abonament na 6 miesięcy',
    dt: cell(499, '101,42', 30),
    d: cell(399, '81,10', 30),
    t: cell(319, '64,84', 30),
  },
  {
    period: 'Abonament na 12 miesięcy',
    dt: cell(899, '182,72', 90),
    d: cell(699, '142,07', 90),
    t: cell(499, '101,42', 90),
  },
];
