import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';
import { useStackOptions } from '@/core/navigation/useStackOptions';

const Stack = createNativeStackNavigator();

/** The stack of the main tab "Start". */
export default function DashboardTab() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen name="Dashboard" component={EmptyScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
