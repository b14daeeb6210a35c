import { loadPart } from '@/core/loading/loadPart';
import { getOwnAllAPI } from '../requests';
import { loadOwnItems, setProductsState } from '../store';

/** Loads the user's own meals and products. */
export const getOwnAll = loadPart({
  part: ({ products }) => products,
  mark: setProductsState,
  request: getOwnAllAPI,
  store: loadOwnItems,
});
