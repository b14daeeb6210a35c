/*
 * Asks the store once per mount which version it offers, compares that with the installed one and
 * shows a red bar if an update is due. The store's address doubles as the switch: until it is set
 * nothing is drawn, and a failed question leaves it unset.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { deviceFacts } from '@/platform/deviceFacts';
import { openAddress } from '@/platform/openAddress';
import { getStoreVersion } from '@/platform/storeVersion';

/** Offers the store's page once a newer version can be had there. */
export function CheckAppVersion() {
  const styles = useStyles();
  const [storeUrl, setStoreUrl] = useState<string>();
  useEffect(() => {
    // The answer may come after the bar has been unmounted; the cleanup lowers this flag so that
    // the late answer is ignored.
    let isThere = true;
    getStoreVersion().then(
      (store) => {
        const isOld = isNeeded(deviceFacts.appVersion, store.version);
        if (isThere && isOld) setStoreUrl(store.storeUrl);
      },
      () => undefined, // it is asked again at the next start
    );
    return () => {
      isThere = false;
    };
  }, []);
  // Compared with `undefined` and not by truthiness: an empty address still shows the news, but
  // the bar is then disabled.
  if (storeUrl === undefined) return null;

  return (
    <PressableOpacity
      accessibilityLabel="Dostępna jest nowa wersja aplikacji. Kliknij i pobierz"
      disabled={storeUrl === ''}
      onPress={() => openAddress(storeUrl).catch(() => undefined)}
      style={styles.bar}
    >
      <View style={{ flex: 1 }}>
        <TextBlack style={styles.title}>Dostępna jest nowa wersja aplikacji</TextBlack>
        <TextSemiBold style={styles.call}>Kliknij i pobierz</TextSemiBold>
      </View>
      <Icon name="cloud-download" size={32} color="#fff" />
    </PressableOpacity>
  );
}

/** Only the first two numbers count: nobody is called to the store for a small correction. */
export function isNeeded(installed: string, inStore: string): boolean {
  // Parts are compared as numbers, so 2.10 is newer than 2.9. A missing part counts as 0, and an
  // empty store version becomes 0.0, which calls for no update.
  const [major = 0, minor = 0] = installed.split('.').map(Number);
  const [newMajor = 0, newMinor = 0] = inStore.split('.').map(Number);
  // The minor number decides only between equal major ones: from 2.9 to 3.0 is an update although
  // 0 is less than 9.
  return newMajor > major || (newMajor === major && newMinor > minor);
}

const useStyles = makeStyles(() => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 60,
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: '#dc122e',
  },
  title: { fontSize: 16, color: '#fff' },
  call: { fontSize: 14, color: '#fff' },
}));
