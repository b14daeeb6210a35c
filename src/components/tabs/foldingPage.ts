import { createContext, type RefObject } from 'react';
import { Animated, type FlatList } from 'react-native';

/**
 * One tab's list under a header that folds away. Each list scrolls by itself, and the header goes by the
 * one in sight: so the others follow it as far as the header is folded, and stand right when their turn
 * comes.
 */
export function createFoldingPage(headerHeight: number) {
  const scrollY = new Animated.Value(0);
  let offset = 0;
  let list: RefObject<Pick<FlatList, 'scrollToOffset'> | null> | undefined;
  return {
    scrollY,
    hold(itsList: typeof list) {
      list = itsList;
    },
    note(itsOffset: number) {
      offset = itsOffset;
    },
    folded: () => Math.min(Math.max(offset, 0), headerHeight),
    /** Where the header is gone, a list that was scrolled further stays where it was read. */
    follow(folded: number) {
      if (folded === headerHeight && offset >= headerHeight) return;
      if (folded === offset) return;
      offset = folded;
      scrollY.setValue(folded);
      list?.current?.scrollToOffset({ offset: folded, animated: false });
    },
    scrollBy: (distance: number) =>
      list?.current?.scrollToOffset({ offset: Math.max(0, offset + distance), animated: false }),
    /** The list can be scrolled now: it goes where it was told to be before. */
    settle: () => list?.current?.scrollToOffset({ offset, animated: false }),
  };
}

export type FoldingPage = ReturnType<typeof createFoldingPage>;

type Place = {
  page: FoldingPage;
  /** Header and tab bar, which lie over the list's beginning. */
  top: number;
  /** So high that every list can fold the header away, however little it holds. */
  leastHeight: number;
  /** The list moved; the others are to follow. */
  onMoved: (page: FoldingPage) => void;
};

export const FoldingPlace = createContext<Place | null>(null);
