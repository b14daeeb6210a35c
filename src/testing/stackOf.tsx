import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/** By route name; null stands for an empty screen. */
export type Screens = Record<string, ComponentType<any> | null>;

const EmptyScreen = () => null;

/** A component with a stack of the screens, the first of them open, with `params` if it needs some. */
export function stackOf(screens: Screens, params?: object): ComponentType {
  const Stack = createNativeStackNavigator();
  return function TestStack() {
    return (
      <Stack.Navigator>
        {Object.entries(screens).map(([name, screen], index) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen ?? EmptyScreen}
            initialParams={index === 0 ? params : undefined}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
