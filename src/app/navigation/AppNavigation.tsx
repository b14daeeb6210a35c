import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { screenLayout } from '@/components/screen/screenLayout';
import { Auth } from '@/features/signIn/Auth';

const Stack = createNativeStackNavigator();

const Main = lazyScreen(() => import('./MainTabs'));
const CompleteProfile = lazyScreen(() => import('@/features/completeProfile/CompleteProfile'));

/** The app beneath all other screens: the account stack first, later the main tabs or the wizard. */
export function AppNavigation() {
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
