import type { DemoService } from '../../core/DemoService';
import { newProductsState } from './ProductsState';
import { registerCatalogue } from './registerCatalogue';
import { registerOwnItems } from './registerOwnItems';

/** What can be written into the diary: the catalogue, and what people add to it for themselves. */
export function registerProducts(service: DemoService): void {
  const stateOf = service.keep('products', newProductsState);
  registerCatalogue(service, stateOf);
  registerOwnItems(service, stateOf);
}
