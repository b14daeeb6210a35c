import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipePages } from './SwipePages';
import { TabBar, type Tab } from './TabBar';

type Props<Key extends string> = Pick<ComponentProps<typeof SwipePages>, 'index' | 'onChange'> & {
  tabs: readonly Tab<Key>[];
  /** Builds a tab's page when it first comes into sight; it is kept and scrolls by itself. */
  renderPage: (key: Key) => ReactNode;
  /** For more tabs than the width holds. */
  scrollingBar?: boolean;
};

/** A tab bar over its pages: a press on a tab or a swipe changes them. */
export function SwipeTabs<Key extends string>({
  tabs,
  index,
  onChange,
  renderPage,
  scrollingBar,
}: Props<Key>) {
  return (
    <View style={styles.screen}>
      <TabBar tabs={tabs} index={index} onChange={onChange} scrolling={scrollingBar} />
      <SwipePages
        count={tabs.length}
        index={index}
        onChange={onChange}
        renderPage={(position) => renderPage(tabs[position]!.key)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
