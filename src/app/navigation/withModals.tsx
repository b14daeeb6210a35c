/*
 * Builds the root native stack, with `AppNavigation` as its first screen and one more for each key
 * of `rootRouteOptions`. Each key picks its component from `rootScreens`, so both tables must know
 * the same names. The navigator's `screenOptions` are defaults, which the options of a single
 * screen override.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppNavigation } from './AppNavigation';
import { endsAboveSystemBar, rootRouteOptions } from './rootRouteOptions';
import { rootScreens } from './rootScreens';
import { screenLayout } from '@/components/screen/screenLayout';
import { useStackOptions } from '@/components/header/useStackOptions';
import { useTheme } from '@/core/theme/useTheme';
import { statusBarOptions } from '@/platform/statusBarOptions';

const Stack = createNativeStackNavigator();

type Name = keyof typeof rootScreens;

/** The root stack: the app itself, and above it every screen that opens over the whole app. */
function RootStack() {
  const { bottom } = useSafeAreaInsets();
  const theme = useTheme();
  const aboveBar = { contentStyle: { paddingBottom: bottom } };
  return (
    <Stack.Navigator
      screenOptions={{
        ...useStackOptions(),
        ...statusBarOptions(theme.mode !== 'light'),
        orientation: 'portrait_up', // On Android a screen that names none turns with the phone.
      }}
      screenLayout={screenLayout}
    >
      <Stack.Screen
        name="App"
        component={AppNavigation}
        options={{ headerShown: false, orientation: 'portrait' }}
      />
      {(Object.keys(rootRouteOptions) as Name[]).map((name) => {
        const options = rootRouteOptions[name];
        // `false` spreads to nothing, so other screens get no padding. For the listed ones `place`
        // is spread last and replaces a whole `contentStyle` from the route's own options; the two
        // are not merged.
        const place = endsAboveSystemBar.has(name) && aboveBar;
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={rootScreens[name]}
            options={({ route }) => ({
              ...(typeof options === 'function' ? options(route) : options),
              ...place,
            })}
          />
        );
      })}
    </Stack.Navigator>
  );
}

export { RootStack as withModals };
