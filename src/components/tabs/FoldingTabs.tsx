import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollLinked } from '../scrollLinked/ScrollLinked';
import { createFoldingPage, FoldingPlace, type FoldingPage } from './foldingPage';
import { SwipePages } from './SwipePages';
import { TabBar, type Tab } from './TabBar';
import { useWheelOver } from './useWheelOver';

type Props<Key extends string> = {
  /**
   * Stands above the tabs and scrolls away. A drag that begins on it scrolls the list, but for its
   * buttons: its views let touches through (`pointerEvents: 'box-none'`).
   */
  header: ReactNode;
  headerHeight: number;
  tabs: readonly Tab<Key>[];
  /** Which tab is shown: the screen's own `useState`. */
  index: number;
  onChange: (index: number) => void;
  /** Builds a tab's page when it first comes into sight. What scrolls in it is a `FoldingList`. */
  renderPage: (key: Key) => ReactNode;
};

const BAR_HEIGHT = 49;
/** A list that has stood still for so long takes the others along. */
const STILL_MS = 80;

/** Tabs with one list each under a header that folds away; the tab bar stays at the top. */
export function FoldingTabs<Key extends string>({
  header,
  headerHeight,
  tabs,
  index,
  onChange,
  renderPage,
}: Props<Key>) {
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const [pages, setPages] = useState<Partial<Record<string, FoldingPage>>>({});
  const missing = tabs.filter(({ key }) => !pages[key]);
  if (missing.length > 0) {
    const added = missing.map(({ key }) => [key, createFoldingPage(headerHeight)]);
    setPages({ ...pages, ...Object.fromEntries(added) });
  }
  const shown = pages[tabs[index]!.key];

  const lead = (leader: FoldingPage) => {
    for (const page of Object.values(pages)) if (page !== leader) page?.follow(leader.folded());
  };
  const stillness = useRef<ReturnType<typeof setTimeout>>(undefined);
  const onMoved = (page: FoldingPage) => {
    if (page !== shown) return;
    clearTimeout(stillness.current);
    stillness.current = setTimeout(lead, STILL_MS, page);
  };
  const change = (wanted: number) => {
    clearTimeout(stillness.current);
    if (shown) lead(shown);
    onChange(wanted);
  };

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
      style={styles.screen}
    >
      {shown && (
        <ScrollLinked
          scrollY={shown.scrollY}
          translateY={{ at: [0, headerHeight], is: [0, -headerHeight] }}
          style={styles.top}
        >
          <Top onWheel={shown.scrollBy}>
            <View style={[styles.header, { height: headerHeight }]}>{header}</View>
            <TabBar tabs={tabs} index={index} onChange={change} />
          </Top>
        </ScrollLinked>
      )}
      <SwipePages
        count={tabs.length}
        index={index}
        onChange={change}
        renderPage={(position) => {
          const { key } = tabs[position]!;
          const page = pages[key];
          const place = page && {
            page,
            top: headerHeight + BAR_HEIGHT,
            leastHeight: height + headerHeight,
            onMoved,
          };
          return place && <FoldingPlace value={place}>{renderPage(key)}</FoldingPlace>;
        }}
      />
    </View>
  );
}

function Top({ onWheel, children }: { onWheel: (distance: number) => void; children: ReactNode }) {
  const area = useRef<View>(null);
  useWheelOver(area, onWheel);
  return (
    <View ref={area} style={styles.header}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  top: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  header: { pointerEvents: 'box-none' },
});
