import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppNavigation } from './AppNavigation';
import { rootRouteOptions } from './rootRouteOptions';
import { rootScreens } from './rootScreens';
import { screenLayout } from '@/components/screen/screenLayout';
import { useStackOptions } from '@/components/header/useStackOptions';

const Stack = createNativeStackNavigator();

type Name = keyof typeof rootScreens;

/** The root stack: the app itself, and above it every screen that opens over the whole app. */
function RootStack() {
  return (
    <Stack.Navigator
      // On Android a screen that names no orientation turns with the phone.
      screenOptions={{ ...useStackOptions(), orientation: 'portrait_up' }}
      screenLayout={screenLayout}
    >
      <Stack.Screen
        name="App"
        component={AppNavigation}
        options={{ headerShown: false, orientation: 'portrait' }}
      />
      {(Object.keys(rootRouteOptions) as Name[]).map((name) => {
        const options = rootRouteOptions[name];
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={rootScreens[name]}
            options={typeof options === 'function' ? ({ route }) => options(route) : options}
          />
        );
      })}
    </Stack.Navigator>
  );
}

export { RootStack as withModals };
