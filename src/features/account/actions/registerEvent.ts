import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { registerEventAPI } from '../requests';

/** Tells the service of a use of the app; the outcome doesn't matter. */
export const registerEvent =
  (event_name = '', event_data: RecordId = ''): AppThunk<Promise<void>> =>
  () =>
    registerEventAPI(event_name, event_data);
