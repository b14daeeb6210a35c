/*
 * Serves product searches, lookups by diary entry or barcode, and photos proposed for a product.
 * Each handler turns what it finds into the app's product form, with the request's URL passed
 * along to build it. The account's diary state supplies the entries and an optional fixed number
 * of search results, and it collects the proposed photos.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { findFoodByBarcode } from '../food/catalogue';
import { searchFoods } from '../food/searchFoods';
import type { DiaryState } from './DiaryState';
import { findLoggable } from './findLoggable';
import { productOf } from './Product';

/** Nobody reads further down. */
const MOST_FOUND = 100;

/** Products by name, by barcode and by the diary entry that holds them. */
export function registerCatalogue(
  { api, pictures }: DemoService,
  stateOf: (account: Account) => DiaryState,
): void {
  api.post('/diet/diary/autocomplete', async (call) => {
    const { q } = await call.read(v.object({ q: v.string() }));
    const found = searchFoods(q).map((food) => productOf(food, call.request.url));
    const { resultsPerSearch } = stateOf(call.account);
    if (!resultsPerSearch) return { suggestions: found.slice(0, MOST_FOUND) };
    return {
      suggestions: Array.from({ length: found.length && resultsPerSearch }, (_, index) => {
        // Repeats the finds until the wanted number is reached. With 3 found and 7 wanted, index 3
        // is the first product again as copy 1: its id grows by 10000 and its name ends in " 2",
        // so copies stay distinct. Nothing found gives length 0, so there is no division by zero.
        const product = found[index % found.length]!;
        const copy = Math.floor(index / found.length);
        return copy
          ? { ...product, id: product.id + copy * 10_000, value: `${product.value} ${copy + 1}` }
          : product;
      }),
    };
  });

  api.get('/diet/diary/product/:key', (call) => {
    const state = stateOf(call.account);
    // The key arrives as text from the path, hence the comparison as strings.
    const entry = state.entries.find(({ key }) => String(key) === call.param('key'));
    const product = entry && findLoggable(state, entry, call.request.url);
    if (!product) return { Product: null };
    return {
      Product: {
        ...product,
        selected_variant_id: entry.variant_id,
        selected_variant_value: entry.value,
      },
    };
  });

  api.post('/diet/diary/product/custom/photo/:id', async (call) => {
    const { image } = await call.read(v.object({ image: v.string() }));
    const uri = pictures.add(image, call.request.url);
    stateOf(call.account).proposedPhotos.push({ productId: Number(call.param('id')), uri });
  });

  // Takes every other address under the diary, so it has to come last.
  api.get('/diet/diary/:barcode', (call) => {
    const food = findFoodByBarcode(call.param('barcode'));
    return { Product: food ? productOf(food, call.request.url) : null };
  });
}
