import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useStackOptions } from '@/components/header/useStackOptions';
import { screenLayout } from '@/components/screen/screenLayout';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** The stack of a main tab; its first screen is the tab's own. */
export function tabStack(screens: StackScreens) {
  const Stack = createNativeStackNavigator<Record<string, { title?: string } | undefined>>();
  return function TabStack() {
    return (
      <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
        {Object.entries(screens).map(([name, { screen, title = '', options }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen}
            options={({ route }) => ({ title: route.params?.title ?? title, ...options })}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
