import { NavigationContext } from '@react-navigation/native';
import { isLoginExpired } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { getProfile } from './actions/getProfile';

/** Has the profile loaded anew once it is outdated, whatever screen is in front: all of them show some of it. */
export const FollowProfile = () => (
  <NavigationContext value={undefined}>
    <Follow />
  </NavigationContext>
);

/** Says nothing of an expired login, which would throw somebody out of a half-filled form. */
const followProfile =
  (force?: boolean): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(getProfile(force)).catch((failure) => {
      throw isLoginExpired(failure) ? '' : failure;
    });

function Follow() {
  useLoadedPart(
    ({ profile }) => profile,
    followProfile,
    () => undefined,
  );
  return null;
}
