import { memo, useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { announce } from '@/components/announce';
import { Icon } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useBitByBit } from '@/components/useBitByBit';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { ShoppingProduct } from '../records';
import { Badge } from './Badge';
import { capitalised } from './capitalised';
import { CheckIcon } from './CheckIcon';
import { ListValidationBar } from './ListValidationBar';
import { NoProducts } from './NoProducts';
import { amountsOf, BOUGHT, prepareListProducts, type ShoppingListSection } from './sections';
import type { ListData } from './useListData';
import { headingOf, rowOf, type SectionScroll } from './useSectionScroll';
import { BusyPressable } from '@/components/BusyPressable';
import { Heading } from '@/components/Heading';
import type { RecordId } from '@/core/RecordId';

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
  const drawn = useBitByBit(data.products.length);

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

const REST_MS = 1_200;

/**
 * A product moves among the bought ones, or back, once the ticking pauses. If it went at once, the next
 * tap would hit what has just moved up to its place.
 */
function useRestingSections(products: readonly ShoppingProduct[]) {
  const bought = products
    .filter(({ checked }) => checked === true)
    .map(({ id }) => id)
    .join();
  const [placed, setPlaced] = useState(bought);
  const [ticks, setTicks] = useState(0);
  useEffect(() => {
    if (bought === placed) return;
    const timer = setTimeout(() => setPlaced(bought), REST_MS);
    return () => clearTimeout(timer);
  }, [bought, placed, ticks]);

  const ids = new Set(placed.split(','));
  return {
    sections: prepareListProducts(products, ({ id }) => ids.has(String(id))),
    noteTick: useCallback(() => setTicks((before) => before + 1), []),
  };
}

type SectionsNavProps = { titles: string[]; scroll: SectionScroll };

function SectionsNav({ titles, scroll }: SectionsNavProps) {
  const styles = useStyles();
  const [active, setActive] = useState<string>();
  useEffect(() => scroll.onSection(setActive), [scroll]);
  if (titles.length < 2) return null;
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
  const toBuy = products.filter(({ checked }) => checked === false).length;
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

type RowProps = Pick<Props, 'tickProduct' | 'showProduct'> & {
  noteTick: () => void;
  note: SectionScroll['note'];
};
type SectionProps = RowProps & ShoppingListSection & { drawn: number };

const SHOWN = [
  'id',
  'title',
  'img',
  'checked',
  'amount',
  'bought_amout',
  'units',
  'weight_label',
] as const;

/** Each answer brings new records for all products: only what is seen counts. */
const looksTheSame = (before: ShoppingProduct, after: ShoppingProduct | undefined) =>
  SHOWN.every((field) => before[field] === after?.[field]);

/** Drawn anew only when one of its products is. */
const Section = memo(
  function Section({ title, data, drawn, note, ...row }: SectionProps) {
    const styles = useStyles();
    return (
      <View>
        <View ref={(view) => note(headingOf(title), view)} style={styles.section}>
          <Heading>{capitalised(title)}</Heading>
          {title === BOUGHT && <Badge amount={data.length} />}
        </View>
        {data.slice(0, drawn).map((product, index) => (
          <ListItem key={product.id} data={product} even={index % 2 === 1} note={note} {...row} />
        ))}
      </View>
    );
  },
  (before, after) =>
    before.drawn === after.drawn &&
    before.data.length === after.data.length &&
    before.data.every((product, index) => looksTheSame(product, after.data[index])),
);

type ListItemProps = RowProps & { data: ShoppingProduct; even: boolean };

const ListItem = memo(
  function ListItem({ data, even, showProduct, note, ...ticking }: ListItemProps) {
    const styles = useStyles();
    const theme = useTheme();
    const { id, title, checked, units, weight_label } = data;
    const { total, left } = amountsOf(data);
    return (
      <View ref={(view) => note(rowOf(id), view)} style={[styles.item, even && styles.evenItem]}>
        <ItemBtnCheck id={id} title={title} checked={checked} {...ticking} />
        <PressableOpacity
          accessibilityLabel={`${title}, ${left} ${units}, więcej`}
          onPress={() => showProduct(id)}
          style={styles.itemButton}
        >
          <View style={styles.itemTexts}>
            <Text numberOfLines={3} style={[styles.itemTitle, checked && styles.boughtTitle]}>
              {title}
            </Text>
            {Boolean(weight_label) && <Text style={styles.small}>{weight_label}</Text>}
            <View style={styles.amountLine}>
              <TextSemiBold style={styles.left}>{`${left} ${units}`}</TextSemiBold>
              {left < total && <Text style={styles.small}>{` / ${total} ${units}`}</Text>}
              <View style={styles.more}>
                <Text style={styles.moreText}>Więcej</Text>
                <Icon name="ellipsis-horizontal-outline" size={12} color={theme.colorThird} />
              </View>
            </View>
          </View>
          <IngredientPicture img={data.img || null} size={52} />
        </PressableOpacity>
      </View>
    );
  },
  (before, after) => before.even === after.even && looksTheSame(before.data, after.data),
);

type ItemBtnCheckProps = Pick<ShoppingProduct, 'id' | 'title' | 'checked'> &
  Pick<RowProps, 'tickProduct' | 'noteTick'>;

/** The row shows its new state once the service has it. */
function ItemBtnCheck({ id, title, checked, tickProduct, noteTick }: ItemBtnCheckProps) {
  const styles = useStyles();
  const toggleChecked = async () => {
    noteTick();
    const tell = () => announce(checked ? `Do kupienia: ${title}` : `Kupione: ${title}`);
    await tickProduct(id, !checked).then(tell, checkAuthError);
  };
  return (
    <BusyPressable
      accessibilityRole="checkbox"
      accessibilityLabel={`${title}, kupione`}
      accessibilityState={{ checked: checked === true }}
      action={toggleChecked}
      spinnerColor="#999999"
      style={styles.check}
    >
      <CheckIcon checked={checked} />
    </BusyPressable>
  );
}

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
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 18,
    paddingBottom: 6,
    paddingHorizontal: 16,
  },
  item: {
    flexDirection: 'row',
    minHeight: 72,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  evenItem: { backgroundColor: theme.mode === 'light' ? 'rgba(0, 0, 0, 0.03)' : '#1e2027' },
  check: { width: 60, alignItems: 'center', justifyContent: 'center' },
  itemButton: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingRight: 16,
  },
  itemTexts: { flex: 1, gap: 3 },
  itemTitle: { fontSize: 16, lineHeight: 20, color: theme.colorPrimary },
  boughtTitle: { textDecorationLine: 'line-through', color: theme.colorThird },
  small: { fontSize: 13, color: theme.colorThird },
  amountLine: { flexDirection: 'row', alignItems: 'center' },
  left: { fontSize: 15, color: theme.accent },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 6,
  },
  moreText: { fontSize: 11, color: theme.colorThird },
}));
