import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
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

const styles = StyleSheet.create({ cover: { pointerEvents: 'box-none' } });
