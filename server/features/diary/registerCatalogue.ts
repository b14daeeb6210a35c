/*
 * Connects the diary's product lookups to the API. Searches and barcodes go straight to the
 * catalogue, while a lookup by key first finds the person's diary entry and then the product it
 * refers to. The request's own URL is passed along as the base for picture addresses.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { findByBarcode, searchCatalogue } from './catalogue';
import type { DiaryState } from './DiaryState';
import { findLoggable } from './findLoggable';

/** Products by name, by barcode and by the diary entry that holds them. */
export function registerCatalogue(
  { api, pictures }: DemoService,
  stateOf: (account: Account) => DiaryState,
): void {
  api.post('/diet/diary/autocomplete', async (call) => {
    const { q } = await call.read(v.object({ q: v.string() }));
    return { suggestions: searchCatalogue(q, call.request.url) };
  });

  api.get('/diet/diary/product/:key', (call) => {
    const state = stateOf(call.account);
    // Keys are compared as text, since the one from the address is text.
    const entry = state.entries.find(({ key }) => String(key) === call.param('key'));
    // No entry under this key, a meal, or a product that can't be found all end in the same null
    // answer.
    const product = entry && findLoggable(state, entry.type, entry.id, call.request.url);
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
    // The picture is stored first because the proposal refers to it by address. The product itself
    // keeps the picture it had.
    const uri = pictures.add(image, call.request.url);
    stateOf(call.account).proposedPhotos.push({ productId: Number(call.param('id')), uri });
  });

  // Takes every other address under the diary, so it has to come last.
  api.get('/diet/diary/:barcode', (call) => ({
    Product: findByBarcode(call.param('barcode'), call.request.url) ?? null,
  }));
}
