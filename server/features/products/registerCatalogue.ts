/*
 * Answers the diary's search by name and by barcode, turning catalogue foods into products whose
 * picture addresses are built from the request's own. It also stores pictures that people propose
 * for a product, without changing the product itself.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { findFoodByBarcode } from '../food/catalogue';
import { searchFoods } from '../food/searchFoods';
import { productOf } from './Product';
import type { ProductsState } from './ProductsState';

/** Nobody reads further down. */
const MOST_FOUND = 100;

/** Products by name and by barcode. */
export function registerCatalogue(
  { api, pictures }: DemoService,
  stateOf: (account: Account) => ProductsState,
): void {
  api.post('/diet/diary/autocomplete', async (call) => {
    const { q } = await call.read(v.object({ q: v.string() }));
    const found = searchFoods(q).map((food) => productOf(food, call.request.url));
    const { resultsPerSearch } = stateOf(call.account);
    if (!resultsPerSearch) return { suggestions: found.slice(0, MOST_FOUND) };
    // `found.length &&` keeps an empty search empty and the modulo below away from zero.
    return {
      suggestions: Array.from({ length: found.length && resultsPerSearch }, (_, index) => {
        // With 3 foods found, index 7 takes the second one as copy 2: its id grows by 20,000 and
        // its name ends in "3". The first round stays unchanged.
        const product = found[index % found.length]!;
        const copy = Math.floor(index / found.length);
        return copy
          ? { ...product, id: product.id + copy * 10_000, value: `${product.value} ${copy + 1}` }
          : product;
      }),
    };
  });

  api.post('/diet/diary/product/custom/photo/:id', async (call) => {
    const { image } = await call.read(v.object({ image: v.string() }));
    const uri = pictures.add(image, call);
    stateOf(call.account).proposedPhotos.push({ productId: Number(call.param('id')), uri });
  });

  api.get('/diet/diary/:barcode', (call) => {
    const food = findFoodByBarcode(call.param('barcode'));
    return { Product: food ? productOf(food, call.request.url) : null };
  });
}
