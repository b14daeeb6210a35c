import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { BannerHost, BeneathBanners } from '@/components/alerts/BannerHost';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { UseMessaging } from '@/app/push/UseMessaging';
import { logScreen } from '@/core/analytics';
import { getFocusedScreen } from '@/core/navigation/getFocusedScreen';
import { navigationRef } from '@/core/navigation/navigationRef';
import { withModals as RootStack } from '@/app/navigation/withModals';
import { store } from '@/core/store/store';
import { useDisplayMode } from '@/core/theme/DisplayModeProvider';
import { UseStatusBarTheme } from '@/core/theme/UseStatusBarTheme';
import { GestureRoot } from '@/platform/GestureRoot';
import { followTimeZone } from '@/platform/followTimeZone';
import { ignoreSecondTap, SecondTapShield } from '@/platform/secondTap';
import { orientation } from '@/platform/orientation';
import { savePendingPhoto } from '@/platform/pendingPhoto';
import { splash } from '@/platform/splash';
import { startMetrics } from '@/platform/startMetrics';
import { workingCopies } from '@/platform/workingCopies';

const PORTRAIT_LOCK_DELAY_MS = 300;

const inFont = (fontWeight: '400' | '600' | '900') => ({
  fontFamily: 'Source Sans Pro',
  fontWeight,
});

const navigationFonts = {
  regular: inFont('400'),
  medium: inFont('600'),
  bold: inFont('600'),
  heavy: inFont('900'),
};

/** Deletes the files that the run before has left, but for what its user has just taken. */
async function tidyUp(): Promise<void> {
  const isSaved = await savePendingPhoto().catch(() => false);
  if (isSaved) notifySuccess('Ujęcie z aparatu jest w galerii telefonu', 4000);
  workingCopies.discardLost();
}

/** Everything that screens rely on, around the navigation container. */
export function App() {
  const { styledTheme } = useDisplayMode();
  const shownRoute = useRef<string | undefined>(undefined);
  const loggedRoute = useRef<string | undefined>(undefined);
  useEffect(followTimeZone, []);

  useEffect(() => {
    splash.hide();
    void tidyUp();
    const lock = setTimeout(() => orientation.lockToPortrait(), PORTRAIT_LOCK_DELAY_MS);
    return () => clearTimeout(lock);
  }, []);

  const rememberRoute = () => {
    loggedRoute.current = getFocusedScreen();
  };

  /** Another post on the same route is no new screen view. */
  const logRouteChange = async () => {
    const name = getFocusedScreen();
    if (!name || name === loggedRoute.current) return;
    try {
      await logScreen(name, name);
      loggedRoute.current = name;
    } catch {
      // The next change logs again.
    }
  };

  const handleStateChange = () => {
    const route = navigationRef.getCurrentRoute()?.key;
    if (route !== shownRoute.current) ignoreSecondTap();
    shownRoute.current = route;
    void logRouteChange();
  };

  const navigationTheme = {
    ...DefaultTheme,
    dark: styledTheme.mode === 'dark',
    colors: {
      ...DefaultTheme.colors,
      background: styledTheme.bg,
      card: styledTheme.bg,
      text: styledTheme.colorPrimary,
      border: styledTheme.borderColorLight,
    },
    fonts: navigationFonts,
  };

  return (
    <GestureRoot>
      <SecondTapShield>
        <View style={{ flex: 1, backgroundColor: styledTheme.bg }}>
          <Provider store={store}>
            <SafeAreaProvider initialMetrics={startMetrics}>
              <UseMessaging />
              <UseStatusBarTheme />
              {/* No `linking`: an address never opens a route, and no route's parameters (a password
                is among them) ever stand in the browser's address bar. */}
              <BeneathBanners>
                <NavigationContainer
                  ref={navigationRef}
                  theme={navigationTheme}
                  documentTitle={{ formatter: () => 'Tervanta' }}
                  onReady={rememberRoute}
                  onStateChange={handleStateChange}
                >
                  <RootStack />
                </NavigationContainer>
              </BeneathBanners>
              <BannerHost />
            </SafeAreaProvider>
          </Provider>
        </View>
      </SecondTapShield>
    </GestureRoot>
  );
}
