import type { AppThunk } from '@/core/store/AppThunk';
import { updateProfileMarketing } from '@/features/account/actions/updateProfile';
import { isConsentGranted } from '@/features/account/isConsentGranted';
import type { AsSent } from '@/features/account/records';

/** Saves both marketing consents at once. */
export const changeMarketing =
  (consents: { marketingEmail: AsSent; marketingPhone: AsSent }): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      updateProfileMarketing({
        email: isConsentGranted(consents.marketingEmail),
        phone: isConsentGranted(consents.marketingPhone),
      }),
    );
