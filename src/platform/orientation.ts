import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

// A device that refuses to turn leaves the app as it is; no screen could do anything about it.
const ignore = () => undefined;

export const orientation = {
  lockToPortrait: (): void => void lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore),
  lockToLandscape: (): void => void lockAsync(OrientationLock.LANDSCAPE).catch(ignore),
  unlock: (): void => void unlockAsync().catch(ignore),
};
