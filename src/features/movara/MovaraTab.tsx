import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';
import { useStackOptions } from '@/core/navigation/useStackOptions';

const Stack = createNativeStackNavigator();

/** The stack of the main tab "Movara", there while the community is off. */
export default function MovaraTab() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen name="MovaraBrowse" component={EmptyScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
