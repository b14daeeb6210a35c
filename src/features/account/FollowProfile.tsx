import { NavigationContext } from '@react-navigation/native';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { getProfile } from './actions/getProfile';

/** Has the profile loaded anew once it is outdated, whatever screen is in front: all of them show some of it. */
export const FollowProfile = () => (
  <NavigationContext value={undefined}>
    <Follow />
  </NavigationContext>
);

function Follow() {
  useLoadedPart(({ profile }) => profile, getProfile, checkAuthError);
  return null;
}
