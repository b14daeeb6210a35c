import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { useStackOptions } from '@/components/header/useStackOptions';
import { goBack } from '@/core/navigation/navigate';
import { screenLayout } from './screenLayout';

type NestedScreen = {
  screen: ComponentType;
  /** Of the header; a route may bring its own. */
  title: string;
};

/**
 * Several screens behind one route of the app. The back button of the one that opens first leaves them. Add
 * the route to the list in `core/navigation/getFocusedScreen`, or it counts as a screen while its code loads.
 */
export function nestedStack(screens: Record<string, NestedScreen>) {
  const Stack = createNativeStackNavigator<Record<string, { title?: string } | undefined>>();
  return function NestedStack() {
    return (
      <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
        {Object.entries(screens).map(([name, { screen, title: usualTitle }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen}
            options={({ route, navigation }) => {
              const title = route.params?.title ?? usualTitle;
              const isFirst = navigation.getState().routes[0]?.key === route.key;
              return isFirst ? customBackHeaderOptions({ title, handleBack: goBack }) : { title };
            }}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
