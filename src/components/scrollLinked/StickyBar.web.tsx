import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { StickyBarProps } from './StickyBar';

/** The browser holds the bar by itself, without lagging behind the page. */
export function StickyBar({ parentTop, stopsAt, children, style }: StickyBarProps) {
  const [place, setPlace] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.y)}
      style={[{ position: 'sticky', top: stopsAt, zIndex: 1 } as unknown as ViewStyle, style]}
    >
      {children(parentTop + place - stopsAt)}
    </View>
  );
}
