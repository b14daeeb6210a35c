/*
 * Draws a tab's list with room for the header above its rows and ties its scrolling to a
 * `FoldingPage`. Each scroll event moves `page.scrollY`, which the header goes by, and tells the
 * page and `onMoved` how far the list has come. In return the page scrolls this list through the
 * ref it holds, so that the list can follow others.
 */
import { use, useEffect, useRef, type RefObject } from 'react';
import {
  Animated,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { List } from '../List';
import { animationDriver } from '../overlay/animationDriver';
import { RefreshableList, type RefreshableListProps } from '../RefreshableList';
import { FoldingPlace } from './foldingPage';

// Animated, so that phones move the header without waiting for the script.
const Refreshable = Animated.createAnimatedComponent(RefreshableList) as typeof RefreshableList;
const Plain = Animated.createAnimatedComponent(List) as unknown as typeof RefreshableList;

type Props<Item> = Omit<RefreshableListProps<Item>, 'ref' | 'refreshing' | 'onRefresh'> & {
  ref?: RefObject<FlatList<Item> | null>;
  refreshing?: boolean;
  /** Without it the list can't be pulled down. */
  onRefresh?: () => unknown;
};

/** The list of a tab in `FoldingTabs`: it begins below the header and takes it along. */
export function FoldingList<Item>({
  ref,
  refreshing = false,
  onRefresh,
  onScroll,
  contentContainerStyle,
  ...props
}: Props<Item>) {
  // Throws outside a `FoldingPlace`, whose default is null.
  const { page, top, leastHeight, onMoved } = use(FoldingPlace)!;
  const own = useRef<FlatList<Item>>(null);
  const list = ref ?? own;
  // `follow`, `scrollBy` and `settle` reach the list only through this ref; letting go of it makes
  // them pass over an unmounted list.
  useEffect(() => {
    page.hold(list);
    return () => page.hold(undefined);
  }, [page, list]);

  // Only the first measured content calls `settle`: a list built while the header was folded by
  // 120 then goes to 120. Later growth must not move the reader.
  const isPlaced = useRef(false);
  const place = () => {
    if (isPlaced.current) return;
    isPlaced.current = true;
    page.settle();
  };

  const Rows = onRefresh ? Refreshable : Plain;
  return (
    <Rows
      {...props}
      refreshing={refreshing}
      onRefresh={onRefresh!}
      ref={list}
      onContentSizeChange={place}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: page.scrollY } } }], {
        ...animationDriver,
        listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
          page.note(event.nativeEvent.contentOffset.y);
          onMoved(page);
          onScroll?.(event);
        },
      })}
      scrollEventThrottle={16}
      nestedScrollEnabled
      progressViewOffset={top}
      contentContainerStyle={[{ paddingTop: top, minHeight: leastHeight }, contentContainerStyle]}
    />
  );
}
