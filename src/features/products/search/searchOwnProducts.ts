import { searchWords } from '@/core/searchWords';
import type { OwnProduct, Product } from '../records';

/** The user's own products whose name holds every word of the query, wherever it stands. */
export function SearchOwnProducts(own: readonly OwnProduct[] = [], query = ''): Product[] {
  const isFound = searchWords(query);
  return own.flatMap(({ formatted }) =>
    formatted && isFound(formatted.value) ? [{ ...formatted }] : [],
  );
}
