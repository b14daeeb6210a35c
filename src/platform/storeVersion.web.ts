import { phoneControls } from './phoneControls.web';
import type * as phone from './storeVersion';

/** A browser always has the newest version, unless a journey says otherwise. */
export const getStoreVersion: typeof phone.getStoreVersion = async () => phoneControls.store;
