import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { screenLayout } from '@/components/screen/screenLayout';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { clearAllData } from '@/features/account/actions/clearAllData';
import type { AuthRouteParams } from './AuthRouteParams';
import { IntroScreen } from './intro/IntroScreen';

const Stack = createNativeStackNavigator<AuthRouteParams>();

// The intro is the first thing the app shows: only its code belongs to the start-up bundle.
const SignInScreen = lazyScreen(() => import('./SignInScreen'));
const SignInCompleteScreen = lazyScreen(() => import('./SignInCompleteScreen'));
const RecoveryScreen = lazyScreen(() => import('./RecoveryScreen'));
const ResetPasswordScreen = lazyScreen(() => import('./ResetPasswordScreen'));
const SignUpScreen = lazyScreen(() => import('./SignUpScreen'));
const SignUpConfirmScreen = lazyScreen(() => import('./SignUpConfirmScreen'));
const DeleteInfoScreen = lazyScreen(() => import('./DeleteInfoScreen'));

/**
 * The account stack: into the app, and out of it for good. The app starts at its intro; whatever opens it at
 * another screen, in place of all that was open, has the last user leave: see `redirects`.
 */
export function Auth({ route }: { route: { params?: object } }) {
  const dispatch = useAppDispatch();
  const [isWayOut] = useState(route.params !== undefined);
  // A layout effect, as the start of the intro beneath is one: that reads the stored token, and would go on
  // with it.
  useLayoutEffect(() => {
    if (isWayOut) void dispatch(clearAllData());
  }, [isWayOut, dispatch]);
  return (
    <Stack.Navigator
      initialRouteName="Intro"
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
    >
      <Stack.Screen name="Intro" component={IntroScreen} />
      <Stack.Screen name="SignIn" component={SignInScreen} />
      <Stack.Screen name="SignInComplete" component={SignInCompleteScreen} />
      <Stack.Screen name="Recovery" component={RecoveryScreen} />
      <Stack.Screen name="ResetPassword" component={ResetPasswordScreen} />
      <Stack.Screen name="SignUp" component={SignUpScreen} />
      <Stack.Screen name="SignUpConfirm" component={SignUpConfirmScreen} />
      <Stack.Screen name="DeleteInfo" component={DeleteInfoScreen} />
    </Stack.Navigator>
  );
}
