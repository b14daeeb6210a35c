import type * as phone from './orientation';
import { phoneControls } from './phoneControls.web';

const hold = (orientation: typeof phoneControls.screen.orientation) => () => {
  phoneControls.screen.orientation = orientation;
};

/** A browser window is turned by its user alone; a journey sees what a phone would do. */
export const orientation: typeof phone.orientation = {
  settlingMs: 0,
  lockToPortrait: hold('portrait'),
  lockToLandscape: hold('landscape'),
  unlock: hold('any'),
};
