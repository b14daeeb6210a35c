import { useRef } from 'react';
import type { ScrollView, SectionList } from 'react-native';
import type { ShoppingProduct } from '../records';
import type { ShoppingListSection } from './sections';

const RETRY_MS = 100;
const MOST_TRIES = 10;

/** Scrolls the list of products, also to rows that were never drawn. */
export function useSectionScroll() {
  const ref = useRef<SectionList<ShoppingProduct, ShoppingListSection>>(null);
  const target = useRef({ sectionIndex: 0, itemIndex: 0, tries: 0 });
  const shownSections = () => ref.current?.props.sections ?? [];

  const scroll = () => {
    const { sectionIndex, itemIndex } = target.current;
    // The list throws for a place that it no longer has.
    const section = shownSections()[sectionIndex];
    if (!section || itemIndex > section.data.length) return;
    ref.current?.scrollToLocation({ sectionIndex, itemIndex, animated: true });
  };
  /** The section's heading is its first item. */
  const scrollTo = (sectionIndex: number, itemIndex = 0) => {
    target.current = { sectionIndex, itemIndex, tries: 0 };
    scroll();
  };

  return {
    /** To the heading of a section. */
    scrollToSection: (title: string) => {
      const section = shownSections().findIndex((one) => one.title === title);
      if (section >= 0) scrollTo(section);
    },
    scrollToTop: () => scrollTo(0),
    /** To the first product, as they stand there now, that this is true of. */
    scrollToProduct: (isWanted: (product: ShoppingProduct) => boolean) => {
      const section = shownSections().findIndex(({ data }) => data.some(isWanted));
      if (section >= 0) scrollTo(section, shownSections()[section]!.data.findIndex(isWanted) + 1);
    },
    listProps: {
      ref,
      onScrollToIndexFailed: (info: { index: number; averageItemLength: number }) => {
        target.current.tries += 1;
        if (target.current.tries > MOST_TRIES) return;
        // Nobody knows yet how high the rows above are: go about there, then to the very place.
        const list = ref.current?.getScrollResponder() as ScrollView | undefined;
        list?.scrollTo({ y: info.index * info.averageItemLength, animated: false });
        setTimeout(scroll, RETRY_MS);
      },
    },
  };
}

export type SectionScroll = ReturnType<typeof useSectionScroll>;
