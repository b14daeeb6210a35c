/*
 * Shows search results as a virtualized list whose layout is computed instead of measured.
 * Sections are flattened into lines, a title followed by its products, and the lines are cut into
 * blocks that serve as the list's items. The offsets are added up from the same heights that the
 * styles give to titles and rows, so the two must change together, or the list scrolls to wrong
 * places and leaves gaps.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { linesOf } from '@/components/linesOf';
import { List } from '@/components/List';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useBackToTop } from '@/components/useBackToTop';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product } from '@/features/products/records';

export type ResultSection = { title: string; data: Product[] };

type Props = { items: ResultSection[]; date: string; lp: number };

/**
 * A string is a section's title, an object a product; `typeof` is what tells them apart below.
 */
type Line = string | Product;

/**
 * Used both for the offsets and in the title's style.
 */
const TITLE_HEIGHT = 40;
const ROW_HEIGHT = 57;
const NAME_HEIGHT = 20;
const LARGEST_NAME = 2;
const name = { numberOfLines: 1, maxFontSizeMultiplier: LARGEST_NAME };

/** Known beforehand, so that a long list needs no measuring. */
function useRowHeight(): number {
  // Capped like the name itself, whose letters stop growing at twice their size.
  const growth = Math.min(useWindowDimensions().fontScale, LARGEST_NAME);
  // The larger of the fixed height and what the name needs. One line at scale 1 needs 20 + 9 = 29,
  // so 57 holds; two lines at scale 2 need 2 * 20 * 2 + 9 = 89, and the row grows.
  return Math.max(ROW_HEIGHT, linesOf(name) * NAME_HEIGHT * growth + 9);
}

/** The list draws and drops this many lines together: one by one, that would keep it busy. */
const BLOCK = 8;

/** What a search found; a section that found nothing doesn't show. */
export function SearchResult({ items, date, lp }: Props) {
  const insets = useSafeAreaInsets();
  const height = useRowHeight();
  const heightOf = (line: Line) => (typeof line === 'string' ? TITLE_HEIGHT : height);
  // Filtered before flattening, as a title would otherwise remain without rows.
  const found = items.filter(({ data }) => data.length > 0);
  const lines: Line[] = found.flatMap(({ title, data }) => [title, ...data]);
  const blocks: Line[][] = [];
  // Has one more number than there are blocks: each block starts at its own index and ends at the
  // next.
  const offsets = [0];
  for (let start = 0; start < lines.length; start += BLOCK) {
    const block = lines.slice(start, start + BLOCK);
    blocks.push(block);
    // With rows of 57, a first block of a title and seven products ends at 40 + 7 * 57 = 439, and
    // a second one of eight products at 439 + 456 = 895. The last block may be shorter, which the
    // sum takes into account.
    offsets.push(block.reduce((end, line) => end + heightOf(line), offsets.at(-1)!));
  }

  const list = useBackToTop(items);

  return (
    <List
      ref={list}
      data={blocks}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({
        index,
        offset: offsets[index]!,
        length: offsets[index + 1]! - offsets[index]!,
      })}
      renderItem={({ item }) => <Block lines={item} date={date} lp={lp} height={height} />}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={4}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={3}
      contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}
    />
  );
}

type RowProps = { date: string; lp: number; height: number };

/**
 * `slice` makes new arrays, so a block whose lines were cut anew renders again. Its rows are then
 * still skipped, because their product, date, slot and height are compared one by one.
 */
const Block = memo(function Block({ lines, ...row }: RowProps & { lines: Line[] }) {
  const styles = useStyles();
  // A line's key is its place: own products and those of the catalogue may have equal ids.
  return lines.map((line, place) =>
    typeof line === 'string' ? (
      <Text key={place} accessibilityRole="header" maxFontSizeMultiplier={1.5} style={styles.title}>
        {line}
      </Text>
    ) : (
      <SearchListItem key={place} data={line} {...row} />
    ),
  );
});

type ItemProps = RowProps & { data: Product };

/** By hand: the list draws only rows anew whose product has changed. */
const SearchListItem = memo(function SearchListItem({ data, date, lp, height }: ItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={data.value}
      onPress={() => navigate('DietLogProduct', { product: data, date, meal_lp: lp, mode: 'add' })}
      style={[styles.row, { height }]}
    >
      <Picture uri={data.img} placeholder="meal_placeholder" style={styles.picture} />
      <Text {...name} style={styles.name}>
        {data.value}
      </Text>
      <View style={styles.chevron}>
        <Icon name="chevron-forward" size={19} color={theme.inputPlaceholder} />
      </View>
    </PressableOpacity>
  );
});

/**
 * A row's height is missing here because it depends on the font scale; the row adds it inline.
 */
const useStyles = makeStyles((theme) => ({
  title: {
    height: TITLE_HEIGHT,
    paddingTop: 16,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 17,
    color: theme.inputPlaceholder,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  picture: {
    width: 40,
    height: 40,
    borderRadius: 8,
  },
  name: { flex: 1, fontSize: 16, lineHeight: NAME_HEIGHT, color: theme.colorPrimary },
  chevron: { paddingLeft: 12, borderLeftWidth: 1, borderLeftColor: theme.borderColorLight },
}));
