import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { refreshTokenAPI } from '../requests';
import { getFcmToken } from '../pushId';

/** Tells the service where push messages reach this device now, or that they don't. */
export const refreshFcmToken = (): AppThunk<Promise<void>> => () =>
  attempt(async () => refreshTokenAPI(await getFcmToken()));
