import { useRef } from 'react';
import type { ScrollView, SectionList } from 'react-native';
import type { ShoppingProduct } from '../records';
import type { ShoppingListSection } from './sections';

const RETRY_MS = 100;

/** Scrolls the list of products, also to rows that were never drawn. */
export function useSectionScroll() {
  const ref = useRef<SectionList<ShoppingProduct, ShoppingListSection>>(null);
  const target = useRef({ sectionIndex: 0, itemIndex: 0, animated: true });
  const scroll = () => ref.current?.scrollToLocation(target.current);

  return {
    /** The section's heading is its first item. */
    scrollTo: (sectionIndex: number, itemIndex = 0) => {
      target.current = { sectionIndex, itemIndex, animated: true };
      scroll();
    },
    listProps: {
      ref,
      onScrollToIndexFailed: (info: { index: number; averageItemLength: number }) => {
        // Nobody knows yet how high the rows above are: go about there, then to the very place.
        const list = ref.current?.getScrollResponder() as ScrollView | undefined;
        list?.scrollTo({ y: info.index * info.averageItemLength, animated: false });
        setTimeout(scroll, RETRY_MS);
      },
    },
  };
}

export type SectionScroll = ReturnType<typeof useSectionScroll>;
