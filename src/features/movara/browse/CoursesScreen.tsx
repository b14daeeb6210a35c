/*
 * Lists the catalogue's courses under two filters, one for level and one for order. The choices
 * live in the screen's state and go to `getCourses`, so a new choice is a new selection from the
 * store, not a request. `Filter` serves both: its button shows the current choice and opens a
 * sheet, whose items hand the picked key back to the screen. Each row reads its own favourite
 * mark.
 */
import { memo, useRef, useState } from 'react';
import { View } from 'react-native';
import { type BottomSheetHandle } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import {
  levelColors,
  LevelFilters,
  OrderFilters,
  type LevelFilter,
  type OrderFilter,
} from '../courseTexts';
import { CourseCard, CoursePicture, DurationLabel, LevelLabel } from '../CoursePicture';
import type { VideoCourse } from '../records';
import { checkFavorite, getCourses } from '../selectors';
import { MenuSheet } from '@/components/MenuSheet';

/** Every course of the catalogue, narrowed by level and put in order. */
export default function CoursesScreen() {
  const styles = useStyles();
  // Both choices last as long as the screen is mounted; a new mount starts again from 'all' and
  // 'newest'.
  const [level, setLevel] = useState<LevelFilter>('all');
  const [order, setOrder] = useState<OrderFilter>('newest');
  const courses = useAppSelector((state) => getCourses(state, level, order));
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <Filter
          caption="Poziom:"
          name="Poziom"
          choices={LevelFilters}
          colors={levelColors}
          chosen={level}
          choose={setLevel}
        />
        <Filter name="Kolejność" choices={OrderFilters} chosen={order} choose={setOrder} />
      </View>
      <List
        data={courses}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Course item={item} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * `Key` ties the choices, the chosen one and the setter together, so the compiler refuses a setter
 * that belongs to another set of choices.
 */
type FilterProps<Key extends string> = {
  /** What a screen reader calls the choice. */
  name: string;
  /** Stands before the chosen one. */
  caption?: string;
  /**
   * The sheet lists these in the order of `Object.keys`: whole-number keys first, ascending, then
   * the others as written.
   */
  choices: Record<Key, { label: string }>;
  /** The colours of the marks in the sheet; other marks have the text's colour. */
  colors?: Partial<Record<Key, string>>;
  /**
   * Has to be a key of `choices`, since its label is read without a check.
   */
  chosen: Key;
  choose: (key: Key) => void;
};

/** A button that says what is chosen, and the sheet with the choices. */
function Filter<Key extends string>({
  name,
  caption,
  choices,
  colors,
  chosen,
  choose,
}: FilterProps<Key>) {
  const styles = useStyles();
  const theme = useTheme();
  // The sheet is opened through its handle, so this component keeps no open or closed state. While
  // the handle is null, a press does nothing.
  const sheet = useRef<BottomSheetHandle>(null);

  // The caption is optional on the button, but a screen reader hears `name` either way. Without
  // `colors` the items get no icon; with them each has a square, and a key that is missing from
  // `colors` leaves its `iconColor` undefined.
  return (
    <>
      <PressableOpacity
        accessibilityLabel={`${name}: ${choices[chosen].label}`}
        onPress={() => sheet.current?.open()}
        style={styles.filter}
      >
        {caption && <Text style={styles.caption}>{caption}</Text>}
        <TextSemiBold style={styles.chosen}>{choices[chosen].label}</TextSemiBold>
        <Icon name="chevron-down" size={16} color={theme.colorPrimary} />
      </PressableOpacity>
      <MenuSheet
        ref={sheet}
        label={name}
        items={(Object.keys(choices) as Key[]).map((key) => ({
          label: choices[key].label,
          icon: colors && 'square',
          iconColor: colors?.[key],
          onPress: () => choose(key),
        }))}
      />
    </>
  );
}

/**
 * `renderItem` is a new function on each render of the screen, so the memo is what lets a row with
 * the same `item` object be skipped. The row still renders by itself when its favourite mark
 * changes.
 */
const Course = memo(function Course({ item }: { item: VideoCourse }) {
  const styles = useStyles();
  const isFavorite = useAppSelector((state) => checkFavorite(state, item.id));
  // The empty `gap` view takes the free width between the labels, so the level stays at the right
  // even when `DurationLabel` gives nothing. The heart lies over the card's corner and takes no
  // room from the title; `isFavorite` puts the mark into the spoken text.
  return (
    <CourseCard course={item} isFavorite={isFavorite} style={styles.card}>
      <View style={styles.picture}>
        <CoursePicture uri={item.video.thumbnail_half}>
          <View style={styles.labels}>
            <DurationLabel duration={item.duration} />
            <View style={styles.gap} />
            <LevelLabel level={item.level} />
          </View>
        </CoursePicture>
      </View>
      <TextSemiBold allowFontScaling={false} numberOfLines={4} style={styles.title}>
        {item.title}
      </TextSemiBold>
      {isFavorite && (
        <View style={styles.heart}>
          <Icon name="heart" size={18} color="#e00735" />
        </View>
      )}
    </CourseCard>
  );
});

/**
 * The picture takes a third of the card but at least 180. In a window 360 wide the card has 328
 * after the list's padding, a third of that is about 108, and so 180 applies; the share takes over
 * once a card is wider than about 545.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 5,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  caption: { fontSize: 15, color: theme.colorSecondary },
  chosen: { flexShrink: 1, fontSize: 15, color: theme.colorPrimary },
  list: { gap: 12, padding: 16 },
  card: {
    flexDirection: 'row',
    borderRadius: 12,
    backgroundColor: theme.bgLight,
    boxShadow: theme.mode === 'light' ? '2px 2px 7px #b5bfc640' : undefined,
  },
  picture: { width: '33%', minWidth: 180 },
  labels: { flexDirection: 'row', gap: 3, padding: 4 },
  gap: { flexGrow: 1 },
  title: {
    flex: 1,
    alignSelf: 'center',
    paddingHorizontal: 8,
    fontSize: 16,
    lineHeight: 20,
    color: theme.colorPrimary,
  },
  heart: { position: 'absolute', top: 4, right: 4 },
}));
