import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { AuthRouteParams } from './AuthRouteParams';
import { IntroScreen } from './intro/IntroScreen';

const Stack = createNativeStackNavigator<AuthRouteParams>();

// The intro is the first thing the app shows: only its code belongs to the start-up bundle.
const DeleteInfoScreen = lazyScreen(() => import('./DeleteInfoScreen'));

/** The account stack: into the app, and out of it for good. */
export function Auth() {
  return (
    <Stack.Navigator initialRouteName="Intro" screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Intro" component={IntroScreen} />
      <Stack.Screen name="DeleteInfo" component={DeleteInfoScreen} />
    </Stack.Navigator>
  );
}
