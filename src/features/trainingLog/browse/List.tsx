/*
 * Draws the log as one scrolling list of trainings and notes, with a date heading above the first
 * entry of a day. List works out the place of each row from fixed heights and the phone's font
 * scale, and Row draws with the same numbers, so the two have to be changed together. A press on a
 * row hands its position to select, which keeps the entry itself in state and opens PreviewModal
 * on it. At each render the entry is looked up again in items, and the arrows of the preview go
 * through select as well.
 */
import { memo, useState, type ReactNode, type Ref } from 'react';
import { useWindowDimensions, View, type FlatList } from 'react-native';
import { Icon } from '@/components/Icon';
import { List as SafeList } from '@/components/List';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { TitleBadge } from '@/components/TitleBadge';
import { formatDay } from '@/core/dates/formatDay';
import type { ImageKey } from '@/core/images';
import { isSameId } from '@/core/lists/isSameId';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { TlEntry, TlNote, TlTraining } from '../records';
import { doneExercises, totalRepsInTraining, totalWeightInTraining } from '../series';
import { PreviewModal } from './PreviewModal';

/** Rows have known heights, so that the list can jump to one that was never drawn. */
const HEIGHTS = { training: 118, note: 104, day: 44, gap: 10 };
/** How much the phone's letters may grow in a row. */
const LARGEST_LETTERS = 1.4;
/**
 * Spread into the texts of the rows. The cap equals the upper bound of scale in List, so that
 * letters don't outgrow cards of a computed height.
 */
const letters = { maxFontSizeMultiplier: LARGEST_LETTERS };

type Props = {
  /** The newest day first. */
  items: readonly TlEntry[];
  /**
   * The owner holds this ref and calls scrollToIndex on it to jump to a day.
   */
  listRef: Ref<FlatList>;
};

/**
 * The id is compared together with the type, so training 5 and note 5 count as two entries. The
 * key of a row joins the same two values.
 */
const isSameEntry = (one: TlEntry, other: TlEntry) =>
  one.type === other.type && isSameId(one.id, other.id);

/** Trainings and notes under their days; a press shows one in full. */
export function List({ items, listRef }: Props) {
  const styles = useStyles();
  const { fontScale } = useWindowDimensions();
  // Small letters don't shrink the rows and huge ones stop at the cap: 0.85 gives 1, 1.2 stays
  // 1.2, and 2 gives 1.4.
  const scale = Math.min(Math.max(fontScale, 1), LARGEST_LETTERS);
  // The first row has no row before it, so its date is compared with undefined and it gets a
  // heading. Entries of one day must stand next to each other, or the day would be headed twice.
  const beginsDay = (index: number) => items[index]!.date !== items[index - 1]?.date;
  // Holds one number more than items: the top of each row, and last the end of the final one. The
  // length of a row is the difference of two neighbours, so it includes the gap below the card.
  const offsets = [TOP];
  // Two entries of one day, a training and then a note, give at scale 1: 8, then 8 + 118 + 44 + 10
  // = 180, then 180 + 104 + 10 = 294. The gap is added after scaling because the margin in the
  // styles doesn't grow with the letters.
  items.forEach(({ type }, index) => {
    const height = HEIGHTS[type] + (beginsDay(index) ? HEIGHTS.day : 0);
    offsets.push(offsets[index]! + height * scale + HEIGHTS.gap);
  });

  // The previewed entry stays the same one whatever comes into the list meanwhile.
  const [shown, setShown] = useState<TlEntry>();
  // Kept apart from shown, so that the card still has an entry to draw after it was told to close.
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  // Found anew at each render. When one entry comes in above the third, its index goes from 2 to 3
  // and the arrows lead to its present neighbours.
  const index = shown ? items.findIndex((item) => isSameEntry(item, shown)) : -1;
  // Setting state while rendering makes React render again at once; the check of isPreviewOpen
  // keeps this from repeating. The card then gets shown as its data, because items[-1] is
  // undefined.
  if (isPreviewOpen && index < 0) setIsPreviewOpen(false); // it has been removed
  // Serves both a press on a row and the arrows. A position outside the list closes the preview
  // and leaves the last entry in shown.
  const select = (position: number) => {
    const entry = items[position];
    if (entry) setShown(entry);
    setIsPreviewOpen(entry !== undefined);
  };

  return (
    <>
      <SafeList
        ref={listRef}
        data={items}
        keyExtractor={({ type, id }) => `${type} ${id}`}
        getItemLayout={(_data, position) => ({
          index: position,
          offset: offsets[position]!,
          length: offsets[position + 1]! - offsets[position]!,
        })}
        renderItem={({ item, index: position }) => (
          <Row
            data={item}
            displayDate={beginsDay(position)}
            scale={scale}
            position={position}
            onSelect={select}
          />
        )}
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={30}
        windowSize={5}
        contentContainerStyle={styles.list}
      />
      {shown && (
        <PreviewModal
          show={isPreviewOpen}
          data={items[index] ?? shown}
          onClose={() => setIsPreviewOpen(false)}
          back={index > 0 ? () => select(index - 1) : undefined}
          next={index < items.length - 1 ? () => select(index + 1) : undefined}
        />
      )}
    </>
  );
}

/**
 * Position is the index in items that goes back through onSelect, and displayDate is true for the
 * row that begins a day.
 */
type RowProps = {
  data: TlEntry;
  displayDate: boolean;
  scale: number;
  position: number;
  onSelect: (position: number) => void;
};

/**
 * The parts must add up to what getItemLayout reports: the heading if there is one, the card, and
 * the margin below. Heading and card get explicit scaled heights, so a long text can't stretch the
 * row and spoil the offsets of those after it.
 */
const Row = memo(function Row({ data, displayDate, scale, position, onSelect }: RowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {displayDate && (
        <View style={[styles.day, { height: HEIGHTS.day * scale }]}>
          <View style={styles.dash} />
          <TextSemiBold
            accessibilityRole="header"
            numberOfLines={1}
            {...letters}
            style={styles.date}
          >
            {formatDay(data.date, 'EEEE, dd MMMM yyyy')}
          </TextSemiBold>
          <View style={styles.rule} />
        </View>
      )}
      <PressableOpacity
        accessibilityHint={data.type === 'note' ? 'Otwiera notatkę' : 'Otwiera podgląd treningu'}
        onPress={() => onSelect(position)}
        style={[styles.card, { height: HEIGHTS[data.type] * scale }]}
      >
        {data.type === 'note' ? <Note data={data} /> : <Training data={data} />}
      </PressableOpacity>
    </View>
  );
});

/**
 * Four lines of 19 take 76 of the card's 104, and both grow by the same factor up to the cap;
 * longer notes are cut here and can be read in the preview.
 */
function Note({ data }: { data: TlNote }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.line, styles.whole]}>
      <View style={styles.badge}>
        <Icon name="document-text" size={22} color={theme.colorPrimary} />
      </View>
      <Text numberOfLines={4} {...letters} style={styles.body}>
        {data.body}
      </Text>
      <Icon name="chevron-forward" size={18} color={theme.colorThird} />
    </View>
  );
}

/**
 * The upper part takes the height that the strip of figures leaves free. Counts and totals are
 * computed from exercisesList at each render, while duration is shown as it is stored.
 */
function Training({ data }: { data: TlTraining }) {
  const styles = useStyles();
  const theme = useTheme();
  const { title, exercisesList, duration } = data;
  return (
    <>
      <View style={[styles.line, styles.whole]}>
        <TitleBadge title={title} />
        <View style={styles.texts}>
          <TextSemiBold numberOfLines={1} {...letters} style={styles.title}>
            {title}
          </TextSemiBold>
          <Text {...letters} style={styles.amount}>
            {doneExercises(exercisesList)} / {exercisesList.length} ćwiczenia
          </Text>
        </View>
        <Icon name="chevron-forward" size={18} color={theme.colorThird} />
      </View>
      <View style={styles.figures}>
        <Figure icon="workout_icn_reps">{totalRepsInTraining(exercisesList)} powt.</Figure>
        <Figure icon="workout_icn_weight">{totalWeightInTraining(exercisesList)} kg</Figure>
        <Figure icon="workout_icn_duration">{duration}</Figure>
      </View>
    </>
  );
}

/**
 * The text may shrink and has one line, so a long number is cut short and doesn't push its
 * neighbours out of the card.
 */
function Figure({ icon, children }: { icon: ImageKey; children: ReactNode }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.figure}>
      <TintedImage image={icon} size={14} color={theme.inputPlaceholder} />
      <Text numberOfLines={1} {...letters} style={styles.figureText}>
        {children}
      </Text>
    </View>
  );
}

/**
 * Used for the padding above the first row and for the first offset; if the two differed, all
 * jumps would miss by the difference.
 */
const TOP = 8;

/**
 * The strip of figures is given as a share of the card, about 40 of 118 at scale 1, so it grows
 * along with the card.
 */
const useStyles = makeStyles((theme) => ({
  list: { paddingTop: TOP, paddingBottom: 120 },
  row: { marginBottom: HEIGHTS.gap },
  day: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dash: { width: 16, height: 1, backgroundColor: theme.borderColorLight },
  date: { flexShrink: 1, fontSize: 16, color: theme.inputPlaceholder },
  rule: { flexGrow: 1, height: 1, backgroundColor: theme.borderColorLight },
  card: { ...flatCard(theme), marginHorizontal: 16, paddingHorizontal: 12, borderRadius: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  whole: { flex: 1 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#edf1f5' : theme.bgLightSecond,
  },
  body: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 19, color: theme.colorPrimary },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  amount: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: '34%',
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLightSecond,
  },
  figure: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  figureText: { flexShrink: 1, fontSize: 13, color: theme.colorPrimary },
}));
