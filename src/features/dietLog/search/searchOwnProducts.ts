import type { OwnProduct, Product } from '../records';

/** Blind to case and Polish marks. "ł" is a letter of its own, not an "l" with a mark. */
export const stringNormalize = (text: string): string =>
  text
    .toLowerCase()
    .replace(/ł/g, 'l')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** The user's own products whose name holds every word of the query, wherever it stands. */
export function SearchOwnProducts(own: readonly OwnProduct[] = [], query = ''): Product[] {
  const words = query.split(' ').map(stringNormalize);
  return own.flatMap(({ formatted }) => {
    if (!formatted) return [];
    const name = stringNormalize(formatted.value ?? '');
    return words.every((word) => name.includes(word)) ? [{ ...formatted }] : [];
  });
}
