import { useRef, useState } from 'react';
import type { ScrollView, SectionList, View } from 'react-native';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { ShoppingProduct } from '../records';
import type { ShoppingListSection } from './sections';

/** The kit's types lack the view that holds the rows. */
type Scroller = ScrollView & { getInnerViewRef: () => View };

const RETRY_MS = 100;
const MOST_TRIES = 50;

/**
 * Scrolls the list of products to a place in it. The list itself could only guess where that is: its
 * rows differ in height, and with each tick one of them moves.
 */
export function useSectionScroll() {
  const ref = useRef<SectionList<ShoppingProduct, ShoppingListSection>>(null);
  const [places] = useState(() => new Map<string, View>());
  const latest = useRef(0);

  const scrollTo = (place: string) => {
    latest.current += 1;
    const mine = latest.current;
    const attempt = (triesLeft: number) => {
      const scroller = ref.current?.getScrollResponder() as Scroller | undefined;
      if (!scroller || mine !== latest.current) return;
      const view = places.get(place);
      if (view) {
        view.measureLayout(scroller.getInnerViewRef(), (_x, y) => scroller.scrollTo({ y }));
      } else if (triesLeft > 0) {
        setTimeout(() => attempt(triesLeft - 1), RETRY_MS); // it will soon be drawn
      }
    };
    attempt(MOST_TRIES);
  };
  const shownSections = () => ref.current?.props.sections ?? [];

  return {
    ref,
    /** Each heading and each row says where it is. */
    note: (place: string, view: View | null) => {
      if (view) places.set(place, view);
      else places.delete(place);
    },
    scrollToSection: (title: string) => scrollTo(headingOf(title)),
    scrollToTop: () => {
      const [first] = shownSections();
      if (first) scrollTo(headingOf(first.title));
    },
    /** To the first product of the list, as it stands there now, that this is true of. */
    scrollToProduct: (isWanted: (product: ShoppingProduct) => boolean) => {
      const product = shownSections()
        .flatMap(({ data }) => data)
        .find(isWanted);
      if (product) scrollTo(rowOf(product.id));
    },
  };
}

export const headingOf = (title: string) => `heading ${title}`;
export const rowOf = (id: RecordId) => `row ${id}`;

export type SectionScroll = ReturnType<typeof useSectionScroll>;
