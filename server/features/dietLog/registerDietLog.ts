import type { DemoService } from '../../core/DemoService';
import { demoDiary } from './demoDiary';
import { registerCatalogue } from './registerCatalogue';
import { registerEntries } from './registerEntries';
import { registerOwnItems } from './registerOwnItems';
import { registerTargets } from './registerTargets';

/** The food diary and what can be written into it. */
export function registerDietLog(service: DemoService): void {
  const stateOf = service.keep('diary', (account) => demoDiary(account, service.clock));
  registerEntries(service, stateOf);
  registerOwnItems(service, stateOf);
  registerTargets(service, stateOf);
  registerCatalogue(service, stateOf);
}
