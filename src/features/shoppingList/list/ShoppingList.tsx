/*
 * Draws the whole list: a strip of aisle titles that stays in place, and below it a scrolling
 * column of header and sections. The products are sorted into sections by useRestingSections,
 * which holds back a move to or from the bought ones while boxes are being ticked. The sections
 * are then drawn up to the count that useBitByBit allows. Strip, scroller and rows meet in the
 * `scroll` object: views are handed to it, and the strip hears from it which section is current
 * and asks it to scroll to another.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useBitByBit } from '@/components/useBitByBit';
import type { RecordId } from '@/core/RecordId';
import { makeStyles } from '@/core/theme/makeStyles';
import type { ShoppingProduct } from '../records';
import { Badge } from './Badge';
import { capitalised } from './capitalised';
import { ListValidationBar } from './ListValidationBar';
import { NoProducts } from './NoProducts';
import { Section } from './Section';
import { BOUGHT, prepareListProducts } from './sections';
import type { ListData } from './useListData';
import { type SectionScroll } from './useSectionScroll';

type Props = {
  data: ListData;
  tickProduct: (id: RecordId, checked: boolean) => Promise<void>;
  showProduct: (id: RecordId) => void;
  scroll: SectionScroll;
  scrollListToIngredient: (ingredientId: RecordId) => void;
};

/** The products of a list by aisle, with a strip of the aisles above. */
export function ShoppingList({
  data,
  tickProduct,
  showProduct,
  scroll,
  scrollListToIngredient,
}: Props) {
  const styles = useStyles();
  const { sections, noteTick } = useRestingSections(data.products);
  // Counts products across the whole list, not sections; the map below deals the number out from
  // the top.
  const drawn = useBitByBit(data.products.length);

  // The bought ones get a section but no label in the strip. The strip stands outside the vertical
  // ScrollView, so it doesn't scroll away with the products.
  return (
    <>
      <SectionsNav
        titles={sections.map(({ title }) => title).filter((title) => title !== BOUGHT)}
        scroll={scroll}
      />
      <ScrollView ref={(view) => scroll.setScroller(view)} contentContainerStyle={styles.content}>
        <View ref={(view) => scroll.setContent(view)}>
          <ListHeader data={data} scrollListToIngredient={scrollListToIngredient} />
          {sections.length === 0 && <NoProducts />}
          {sections.map((section, at) => {
            // Products in the sections above this one. With sections of 3, 5 and 4 and `drawn` at
            // 6, `before` is 0, 3 and 8: the first is drawn whole, the second gets min(6 - 3, 5) =
            // 3 rows, and the third is left out.
            const before = sections.slice(0, at).reduce((sum, other) => sum + other.data.length, 0);
            if (before >= drawn) return null;
            return (
              <Section
                key={section.title}
                title={section.title}
                data={section.data}
                drawn={Math.min(drawn - before, section.data.length)}
                tickProduct={tickProduct}
                noteTick={noteTick}
                showProduct={showProduct}
                note={scroll.note}
              />
            );
          })}
        </View>
      </ScrollView>
    </>
  );
}

/**
 * In milliseconds, counted from the last tap on a box or the last change in what is bought,
 * whichever is later.
 */
const REST_MS = 1_200;

/**
 * A product moves among the bought ones, or back, once the ticking pauses. If it went at once, the next
 * tap would hit what has just moved up to its place.
 */
function useRestingSections(products: readonly ShoppingProduct[]) {
  // A string and not an array, because effects compare their dependencies by identity: an answer
  // with new records but the same bought ids must not start the pause again.
  const bought = products
    .filter(({ checked }) => checked === true)
    .map(({ id }) => id)
    .join();
  // The ids that stand among the bought ones on screen. It starts out equal to `bought`, so what
  // was bought before the first drawing is in its section at once.
  const [placed, setPlaced] = useState(bought);
  // The number itself is not read; a change in it reruns the effect below, which clears the timer
  // and sets a new one.
  const [ticks, setTicks] = useState(0);
  // A tap at 0 ms answered at 300 ms moves the product at 1500 ms. Another tap at 1000 ms clears
  // that timer and puts the move off to 2200 ms, or later if its own answer changes `bought` in
  // between.
  useEffect(() => {
    // Ends the cycle once `placed` has caught up. It also drops the move of a product that was
    // ticked and unticked within the pause.
    if (bought === placed) return;
    const timer = setTimeout(() => setPlaced(bought), REST_MS);
    return () => clearTimeout(timer);
  }, [bought, placed, ticks]);

  // The place goes by `placed` while the row reads `checked`, so a product is struck through in
  // its old place first and moves later. The ids went through join and are strings now, hence
  // String(id) in the lookup.
  const ids = new Set(placed.split(','));
  // noteTick keeps its identity and counts from the previous value, so a memoised row that holds
  // on to an early one still works.
  return {
    sections: prepareListProducts(products, ({ id }) => ids.has(String(id))),
    noteTick: useCallback(() => setTicks((before) => before + 1), []),
  };
}

type SectionsNavProps = { titles: string[]; scroll: SectionScroll };

function SectionsNav({ titles, scroll }: SectionsNavProps) {
  const styles = useStyles();
  const [active, setActive] = useState<string>();
  // What onSection returns serves as the effect's cleanup.
  useEffect(() => scroll.onSection(setActive), [scroll]);
  // A single aisle leaves nothing to choose from. The return has to stay below the hooks, which
  // must run in the same order at every drawing.
  if (titles.length < 2) return null;
  // The reported section may be the bought one, or one that has vanished since, and neither has a
  // label; the first label is then marked, as it is before anything is reported.
  const shown = active !== undefined && titles.includes(active) ? active : titles[0];
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {titles.map((title) => (
          <PressableOpacity
            key={title}
            accessibilityLabel={capitalised(title)}
            accessibilityState={{ selected: title === shown }}
            onPress={() => scroll.scrollToSection(title)}
            style={[styles.label, title === shown && styles.activeLabel]}
          >
            <Text style={[styles.labelText, title === shown && styles.activeLabelText]}>
              {capitalised(title)}
            </Text>
          </PressableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

function ListHeader({
  data,
  scrollListToIngredient,
}: Pick<Props, 'data' | 'scrollListToIngredient'>) {
  const styles = useStyles();
  const { title, from_date, to_date, type, show_in_diet, products } = data;
  // Reads `checked` and not the resting sections, so the number drops with the answer, before the
  // product moves.
  const toBuy = products.filter(({ checked }) => checked === false).length;
  // From 2026-03-02 to 2026-03-08 both dates are shown with a dash between; if the two are the
  // same day, or there is no end, just the first.
  const until = to_date && to_date !== from_date ? ` - ${to_date}` : '';
  return (
    <View style={styles.header}>
      <View style={styles.headerLine}>
        <Heading size={22} style={styles.title}>
          {title}
        </Heading>
        <Text style={styles.dates}>{`${from_date ?? ''}${until}`}</Text>
      </View>
      {toBuy > 0 && (
        <View style={styles.toBuy}>
          <Text style={styles.toBuyText}>Do kupienia</Text>
          <Badge amount={toBuy} />
        </View>
      )}
      {type === 'diet' && show_in_diet && (
        <ListValidationBar data={data} scrollListToIngredient={scrollListToIngredient} />
      )}
    </View>
  );
}

/**
 * activeLabel recolours the border instead of dropping it, so a label keeps its size when it
 * becomes the active one.
 */
const useStyles = makeStyles((theme) => ({
  content: { paddingBottom: 40 },
  strip: { gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  label: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
  },
  activeLabel: { backgroundColor: theme.actionPrimary, borderColor: theme.actionPrimary },
  labelText: { fontSize: 15, color: theme.colorPrimary },
  activeLabelText: { color: '#fff' },
  header: { gap: 6, paddingHorizontal: 16, paddingVertical: 12 },
  headerLine: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: 10 },
  title: { maxWidth: '100%' },
  dates: { fontSize: 14, color: theme.colorSecondary },
  toBuy: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  toBuyText: { fontSize: 16, color: theme.colorSecondary },
}));
