import type { AppThunk } from '@/core/store/AppThunk';
import { updateLogin, updatePhone, updateProfile } from '@/features/account/actions/updateProfile';
import { calculateUserMacro } from '@/features/dietLog/actions/calculateUserMacro';

/** Saves one value of the profile; the daily intake targets follow it on their own. */
export const changeValue =
  (api_field: string, value: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (api_field === 'phone') await dispatch(updatePhone({ phone: value }));
    else if (api_field === 'login') await dispatch(updateLogin({ login: value }));
    else await dispatch(updateProfile({ [api_field]: value }));

    dispatch(calculateUserMacro()).catch(() => undefined);
  };
