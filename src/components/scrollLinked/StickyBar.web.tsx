import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { StickyBarProps } from './StickyBar';

/** The browser holds the bar by itself, without lagging behind the page. */
export function StickyBar({ parentTop, stopsAt, children, style }: StickyBarProps) {
  const bar = useRef<View>(null);
  const [place, setPlace] = useState(0);

  // A browser doesn't say when a view moves, but what moves the bar also changes its parent's size.
  useLayoutEffect(() => {
    const element = bar.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => setPlace(placeInPage(element)));
    observer.observe(element.parentElement!);
    return () => observer.disconnect();
  }, []);

  return (
    <View ref={bar} style={[{ top: stopsAt }, styles.bar, style]}>
      {children(parentTop + place - stopsAt)}
    </View>
  );
}

/** Where the bar is when it doesn't stick. */
function placeInPage(bar: HTMLElement): number {
  bar.style.position = 'static';
  const place = bar.offsetTop;
  bar.style.position = '';
  return place;
}

const styles = StyleSheet.create({
  bar: { position: 'sticky' as ViewStyle['position'], zIndex: 1 },
});
