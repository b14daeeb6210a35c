import { useEffect, useState, type ComponentType } from 'react';
import { Animated, Easing, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { announceResult } from '@/components/announce';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { animationDriver } from '@/components/overlay/animationDriver';
import { backButton } from '@/platform/backButton';
import { ignoreSecondTap } from '@/platform/secondTap';
import { bannerQueue, type Banner } from './bannerQueue';
import { TellsBannerScrolls } from './BannerScroll';
import { PlainBanner } from './PlainBanner';
import { useSwipeUp } from './useSwipeUp';

const SLIDE_MS = 300;

type Props = { banner: Banner; View: ComponentType<any> };

/** A banner that slides in from above, stays, and slides away. */
export function SlidingBanner({ banner, View }: Props) {
  const { id, title = '', description = '', componentProps, duration = 0, leaving } = banner;
  const { hideOnPress = true, showAnimationDuration = SLIDE_MS, showEasing = easeOut } = banner;
  const announcement = banner.announcement ?? [title, description].filter(Boolean).join('. ');
  const close = () => {
    ignoreSecondTap();
    bannerQueue.close(id);
  };

  const [progress] = useState(() => new Animated.Value(0));
  const swipe = useSwipeUp(close);
  const [scrolls, setScrolls] = useState(false);
  // Until it is laid out the banner is as high as it can get, so it starts out of sight.
  const windowHeight = useWindowDimensions().height;
  const [height, setHeight] = useState(windowHeight);
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });

  useEffect(() => {
    Animated.timing(progress, {
      toValue: leaving ? 0 : 1,
      duration: leaving ? SLIDE_MS : showAnimationDuration,
      easing: leaving ? easeOut : showEasing,
      ...animationDriver,
    }).start(() => leaving && bannerQueue.finish(id));
  }, [progress, leaving, showAnimationDuration, showEasing, id]);

  useEffect(() => {
    if (duration === 0) return;
    const timer = setTimeout(() => bannerQueue.close(id), duration);
    return () => clearTimeout(timer);
  }, [duration, id]);

  const { isCard = false } = banner;
  useEffect(() => {
    if (!isCard || leaving) return;
    return backButton.onPress(() => {
      bannerQueue.close(id);
      return true;
    });
  }, [isCard, leaving, id]);

  useEffect(() => {
    announceResult(announcement);
  }, [announcement]);

  return (
    <Animated.View
      {...(scrolls ? {} : swipe.panHandlers)}
      role="alert"
      aria-live="off" // or browsers say it twice
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
      style={[
        styles.banner,
        (leaving || swipe.isHeld) && styles.untouchable,
        { transform: [{ translateY: slide }, { translateY: swipe.offset }] },
      ]}
    >
      {/* For the finger only: as one accessible element it would hide the buttons inside. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={hideOnPress ? close : undefined}
        style={[styles.content, !hideOnPress && styles.still]}
      >
        {/* Without its view the banner still says what it has to say. */}
        <ErrorBoundary
          fallback={() => <PlainBanner title={title} description={description} close={close} />}
        >
          <TellsBannerScrolls value={setScrolls}>
            <View {...componentProps} title={title} description={description} close={close} />
          </TellsBannerScrolls>
        </ErrorBoundary>
      </Pressable>
    </Animated.View>
  );
}

const easeOut = Easing.out(Easing.cubic);

const styles = StyleSheet.create({
  banner: { maxHeight: '100%' },
  // A mouse that lets go of a swipe would click, and a second tap on the way out act again.
  untouchable: { pointerEvents: 'none' },
  content: { flexShrink: 1 },
  still: { cursor: 'auto' },
});
