/** The colours a list can be marked with; the first is the usual one. */
export const colors = [
  '#000000',
  '#f45051',
  '#4abf42',
  '#ffc107',
  '#f9931e',
  '#557ef4',
  '#62cbc9',
] as const;

/** In what one buys products. */
export const unitsSchema = ['szt.', 'kg', 'g', 'l', 'ml'] as const;
