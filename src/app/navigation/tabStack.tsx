/*
 * Makes a component out of a table of screens: a native stack with those whose `when` accepts the
 * current store state, in the table's order. Call it once per tab and outside of rendering, since
 * each call creates a new navigator and component type, which React would mount from scratch.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { shallowEqual } from 'react-redux';
import { useStackOptions } from '@/components/header/useStackOptions';
import { screenLayout } from '@/components/screen/screenLayout';
import type { RouteName } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RootState } from '@/core/store/rootReducer';
import { useAppSelector } from '@/core/store/useAppSelector';

/** The stack of a main tab; its first screen is the tab's own. */
export function tabStack(screens: StackScreens) {
  const Stack = createNativeStackNavigator<Record<string, { title?: string } | undefined>>();
  return function TabStack() {
    // `filter` returns a new array each time. `shallowEqual` compares the names in it, so a store
    // change that adds or removes no screen doesn't draw the stack again.
    const names = useAppSelector(
      (state) => Object.keys(screens).filter((name) => isThere(screens, name, state)),
      shallowEqual,
    );
    return (
      <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
        {Object.entries(screens)
          .filter(([name]) => names.includes(name))
          .map(([name, { screen, title = '', options }]) => (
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

/**
 * A screen without `when` is there for everybody; a `false` from `when` stays `false`, as `??`
 * replaces just null and undefined.
 */
const isThere = (screens: StackScreens, name: string, state: RootState) =>
  screens[name as RouteName]?.when?.(state) ?? true;
