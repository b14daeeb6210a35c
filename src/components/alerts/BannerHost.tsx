import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '../outOfReach';
import { bannerQueue } from './bannerQueue';
import { SlidingBanner } from './SlidingBanner';

/** Draws the current banner over the whole app. */
export function BannerHost() {
  const banner = useSyncExternalStore(bannerQueue.subscribe, bannerQueue.getCurrent);
  if (!banner?.View) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <SlidingBanner key={banner.id} banner={banner} View={banner.View} />
    </View>
  );
}

/** Stands around the app; a card over it takes its place for screen readers and keyboards too. */
export function BeneathBanners({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(bannerQueue.subscribe, () => {
    const banner = bannerQueue.getCurrent();
    return Boolean(banner?.isCard && banner.View && !banner.leaving);
  });
  return (
    <View {...(isCovered && outOfReach)} style={styles.app}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 }, cover: { pointerEvents: 'box-none' } });
