import { createContext, use, useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** Tells the banner around whether its content scrolls: then a finger that goes up doesn't close it. */
export const TellsBannerScrolls = createContext<(scrolls: boolean) => void>(() => undefined);

/** The scroller of a banner that can be higher than the screen. */
export function BannerScroll(props: ScrollViewProps) {
  const tell = use(TellsBannerScrolls);
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const scrolls = contentHeight > height + 1; // parts of a point are rounded
  useEffect(() => tell(scrolls), [tell, scrolls]);
  return (
    <ScrollView
      alwaysBounceVertical={false}
      {...props}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_width, newHeight) => setContentHeight(newHeight)}
    />
  );
}
