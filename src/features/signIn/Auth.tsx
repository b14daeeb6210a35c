import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { screenLayout } from '@/components/screen/screenLayout';
import type { AuthRouteParams } from './AuthRouteParams';
import { IntroScreen } from './intro/IntroScreen';
import { SignInScreen } from './SignInScreen';

const Stack = createNativeStackNavigator<AuthRouteParams>();

// The intro is the first thing the app shows: only its code belongs to the start-up bundle.
const SignInCompleteScreen = lazyScreen(() => import('./SignInCompleteScreen'));
const RecoveryScreen = lazyScreen(() => import('./RecoveryScreen'));
const ResetPasswordScreen = lazyScreen(() => import('./ResetPasswordScreen'));
const SignUpScreen = lazyScreen(() => import('./SignUpScreen'));
const SignUpConfirmScreen = lazyScreen(() => import('./SignUpConfirmScreen'));
const DeleteInfoScreen = lazyScreen(() => import('./DeleteInfoScreen'));

/** The account stack: into the app, and out of it for good. */
export function Auth() {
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
