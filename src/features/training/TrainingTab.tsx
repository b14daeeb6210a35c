/*
 * Builds a native stack with a single route, TrainingBrowse, which shows EmptyScreen and hides the
 * header on top of the options shared through useStackOptions.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';
import { useStackOptions } from '@/core/navigation/useStackOptions';

const Stack = createNativeStackNavigator();

/** The stack of the main tab "Ćwiczenia". */
export default function TrainingTab() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen
        name="TrainingBrowse"
        component={EmptyScreen}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
