import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { platformName } from './platformName';

// A device that refuses to turn leaves the app as it is; no screen could do anything about it.
const ignore = () => undefined;

export const orientation = {
  /** iOS needs a moment until the screen beneath is drawn upright. */
  settlingMs: platformName === 'ios' ? 100 : 0,

  lockToPortrait: (): void => void lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore),
  lockToLandscape: (): void => void lockAsync(OrientationLock.LANDSCAPE).catch(ignore),
  unlock: (): void => void unlockAsync().catch(ignore),
};
