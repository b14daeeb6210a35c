import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { screenLayout } from '@/components/screen/screenLayout';
import { useAppSelector } from '@/core/store/useAppSelector';
import { dashboardTabScreens } from '@/features/dashboard/routes';
import { Auth } from '@/features/signIn/Auth';

const Stack = createNativeStackNavigator();

const Main = lazyScreen(() => import('./MainTabs'));
const CompleteProfile = lazyScreen(() => import('@/features/completeProfile/CompleteProfile'));

/** The app beneath all other screens: the account stack first, later the main tabs or the wizard. */
export function AppNavigation() {
  useMainInAdvance();
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, animation: 'none' }}
      screenLayout={screenLayout}
    >
      <Stack.Screen name="Auth" component={Auth} />
      <Stack.Screen name="Main" component={Main} />
      <Stack.Screen name="CompleteProfile" component={CompleteProfile} />
    </Stack.Navigator>
  );
}

/** The code of what somebody who is signed in sees first loads beside their profile, not after it. */
function useMainInAdvance() {
  const isSignedIn = useAppSelector(({ auth }) => auth.token !== '');
  useEffect(() => {
    if (!isSignedIn) return;
    // What fails is loaded again when it is to be shown.
    for (const screen of [Main, dashboardTabScreens.Dashboard.screen])
      screen.load().catch(() => undefined);
  }, [isSignedIn]);
}
