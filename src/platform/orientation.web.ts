import type * as phone from './orientation';

/** A browser window is turned by its user alone. */
export const orientation: typeof phone.orientation = {
  lockToPortrait: () => undefined,
  lockToLandscape: () => undefined,
  unlock: () => undefined,
};
