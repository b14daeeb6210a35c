/** Złoty, as the service sends them: 99, "99.5", "175,00", "1 299 zł". */
export type Price = number | string;

const AMOUNT = /^\s*-?\d[\d\s]*([.,]\d+)?(e[-+]?\d+)?/;

/** The figure of a price; nothing where there is none. */
export function readPrice(price: unknown): number | undefined {
  const [amount] = AMOUNT.exec(String(price)) ?? [];
  return amount === undefined ? undefined : Number(amount.replace(/\s/g, '').replace(',', '.'));
}

/** False as long as one of the two isn't known. */
export function isOtherPrice(price?: Price, shown?: Price): boolean {
  const [one, other] = [readPrice(price), readPrice(shown)];
  return one !== undefined && other !== undefined && one !== other;
}

/** "99 zł", "99.50 zł", and "" for none. A text keeps its own spelling, unless it has a single decimal. */
export function priceText(price?: Price, currency = 'zł'): string {
  const value = readPrice(price);
  if (value === undefined) return '';
  const text = String(price).replace(/[\s\u00a0]*(zł|PLN)\s*$/i, '');
  return `${/[.,](\d|\d{3,})$/.test(text) ? value.toFixed(2) : text} ${currency}`;
}

/** The same in the partner program, without its "zł": "99.00", "0,00", and "--" for none. */
export function formatCurrency(amount: unknown): string {
  const value = amount === '' ? 0 : readPrice(amount);
  if (value === undefined) return '--';
  return value === 0 ? '0,00' : value.toFixed(2);
}
