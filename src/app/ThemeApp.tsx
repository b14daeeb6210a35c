import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { App } from '@/app/App';
import { Text } from '@/components/Text';
import { settings } from '@/core/settings';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { crashReports } from '@/platform/crashReports';
import { splash } from '@/platform/splash';

/** The registered root component. */
export const ThemeApp = crashReports.wrap(function ThemeApp() {
  if (!settings.serviceOrigin) return <WithoutService />;
  return (
    <DisplayModeProvider>
      <App />
    </DisplayModeProvider>
  );
});

/** For whoever has built it. */
function WithoutService() {
  useEffect(() => splash.hide(), []);
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>
        Tę wersję aplikacji zbudowano bez adresu serwisu. Podaj go w EXPO_PUBLIC_SERVICE_ORIGIN.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 25, backgroundColor: '#fff' },
  text: { fontSize: 18, lineHeight: 26, textAlign: 'center', color: '#000' },
});
