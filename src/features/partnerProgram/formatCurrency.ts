/** An amount as every partner screen shows it, without its "zł"; "--" for what is none. */
export function formatCurrency(value: unknown): string {
  if (typeof value !== 'number' && typeof value !== 'string') return '--';
  if (Number(value) === 0) return '0,00';
  const amount = typeof value === 'number' ? value : parseFloat(value);
  return Number.isFinite(amount) ? amount.toFixed(2) : '--';
}
