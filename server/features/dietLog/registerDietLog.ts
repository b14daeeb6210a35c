/*
 * Sets up one diary state per account, built from the account's products and the service clock,
 * and hands the same accessor to the entry and target routes.
 */
import type { DemoService } from '../../core/DemoService';
import type { ProductsState } from '../products/ProductsState';
import { demoDiary } from './demoDiary';
import { registerEntries } from './registerEntries';
import { registerTargets } from './registerTargets';

/** The food diary. */
export function registerDietLog(service: DemoService): void {
  const stateOf = service.keep('diary', (account) =>
    demoDiary(account, service.keptBy<ProductsState>('products', account), service.clock),
  );
  registerEntries(service, stateOf);
  registerTargets(service, stateOf);
}
