import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useStackOptions } from '@/core/navigation/useStackOptions';
import { DashboardScreen } from './DashboardScreen';

const Stack = createNativeStackNavigator();

/** The stack of the main tab "Start". */
export default function DashboardTab() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen
        name="Dashboard"
        component={DashboardScreen}
        options={{ title: 'Start', orientation: 'portrait' }}
      />
    </Stack.Navigator>
  );
}
