import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { refreshTokenAPI } from '../requests';
import { getFcmToken } from '../pushId';

/** Tells the service where push messages reach this device now, or that they don't. */
export const refreshFcmToken = (): AppThunk<Promise<void>> => () =>
  attempt(async () => {
    const stopIfLeft = signInNumber.watch();
    const id = await getFcmToken();
    stopIfLeft();
    await refreshTokenAPI(id);
  });
