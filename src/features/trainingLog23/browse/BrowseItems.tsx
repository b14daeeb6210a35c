/*
 * Draws the history of the log as one flat list, with a day's header above its first entry. One
 * selector gives the ids grouped by day, another gives the entries by id. The rows carry only ids
 * and dates, and the entry is looked up when its row is drawn. Its type then picks the workout
 * card or the note card, and a press on either opens its own screen by id.
 */
import { memo, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { formatDay, fullDay } from '@/core/dates/formatDay';
import type { ImageKey } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Tl23DiaryEntry, Tl23WorkoutWithStats } from '../exerciseStats';
import { EmptyListInfo } from '../parts/EmptyListInfo';
import { tl23AllItemsByDateIds, tl23ItemsObjs } from '../selectors';
import { TitleBadge } from '@/components/TitleBadge';
import { WeightValue } from '../series/WeightValue';

/** Everything the user has written into the log, day by day. */
export const BrowseItems = memo(function BrowseItems() {
  const { bottom } = useSafeAreaInsets();
  // If one day holds entries 7 and 8 and the next holds 9, the rows are 7 with its date, 8 with
  // undefined and 9 with its date, so headers stand above 7 and 9. A day without entries gives no
  // row and therefore no header. Nothing is sorted here: days and entries keep the order of the
  // selector.
  const sections = useAppSelector(tl23AllItemsByDateIds);
  // The rows don't depend on this object. When an entry changes but the sections don't, the same
  // rows are kept and only look up the new data.
  const entries = useAppSelector(tl23ItemsObjs);
  // The header belongs to the first row of its day: a section list would draw three cells for each.
  const rows = useMemo(
    () =>
      sections.flatMap(({ title, data }) =>
        data.map((id, index) => ({ id, date: index === 0 ? title : undefined })),
      ),
    [sections],
  );
  return (
    <List
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, date } }) => (
        <>
          {date !== undefined && <SectionHeader date={date} />}
          <Entry data={entries[id]} />
        </>
      )}
      ListEmptyComponent={
        <EmptyListInfo
          text={'W tej zakładce pojawi się każdy dodany \nprzez Ciebie trening oraz notatka.'}
        />
      }
      initialNumToRender={4}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={30}
      windowSize={7}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
    />
  );
});

const SectionHeader = memo(function SectionHeader({ date }: { date: string }) {
  const styles = useStyles();
  // The week can come back as an empty string; the label is then left out, so that "Tydzień" never
  // stands without a number.
  const week = formatDay(date, 'I');
  return (
    <View style={styles.header}>
      <Heading size={15} style={styles.date}>
        {fullDay(date)}
      </Heading>
      {week !== '' && <Text style={styles.week}>Tydzień {week}</Text>}
    </View>
  );
});

/**
 * The lookup by id may find nothing, so the data is optional. A missing entry, or one of another
 * type, draws nothing, while a header on the same row still shows because the list draws it
 * separately.
 */
const Entry = memo(function Entry({ data }: { data?: Tl23DiaryEntry }) {
  if (data?.type === 'training') return <Training data={data} />;
  return data?.type === 'note' ? <Note data={data} /> : null;
});

function Training({ data }: { data: Tl23WorkoutWithStats }) {
  const styles = useStyles();
  const theme = useTheme();
  // The figures were worked out before they got here, so drawing a card adds nothing up. With
  // totalDone 4 and total 6, the last figure reads "4/6 ćw.". The press handler asserts the id, so
  // a workout shown here is expected to have one.
  const { id, title, duration, stats } = data;
  return (
    <PressableOpacity
      accessibilityHint="Otwiera podgląd treningu"
      onPress={() => navigate('TrainingLog23WorkoutPreview', { id: id! })}
      style={styles.card}
    >
      <View style={styles.line}>
        <TitleBadge title={title} />
        <TextSemiBold numberOfLines={1} style={styles.title}>
          {title}
        </TextSemiBold>
        <Icon name="chevron-forward" size={18} color={theme.colorThird} />
      </View>
      <View style={[styles.line, styles.figures]}>
        <Figure icon="workout_icn_reps">{stats.totalReps} powt.</Figure>
        <Figure icon="workout_icn_weight">
          <WeightValue value={stats.totalWeight} withUnits />
        </Figure>
        <Figure icon="workout_icn_duration">{duration}</Figure>
        <TextSemiBold style={[styles.figureText, styles.last]}>
          {stats.totalDone}/{stats.total} ćw.
        </TextSemiBold>
      </View>
    </PressableOpacity>
  );
}

/**
 * The children may be plain text with its unit or a component such as WeightValue; both are put
 * into the same small text beside the icon.
 */
function Figure({ icon, children }: { icon: ImageKey; children: ReactNode }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.figure}>
      <TintedImage image={icon} size={14} color={theme.colorPrimary} />
      <TextSemiBold style={styles.figureText}>{children}</TextSemiBold>
    </View>
  );
}

/**
 * The type is narrowed to notes, which is why the body can be read without a check: Entry has
 * tested the type before. A long note is cut off after three lines.
 */
function Note({ data }: { data: Extract<Tl23DiaryEntry, { type: 'note' }> }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityHint="Otwiera notatkę"
      onPress={() => navigate('TrainingLog23Note', { id: data.id! })}
      style={[styles.card, styles.line]}
    >
      <Icon name="document-text" size={22} color={theme.colorPrimary} />
      <Text numberOfLines={3} style={styles.body}>
        {data.body}
      </Text>
      <Icon name="chevron-forward" size={18} color={theme.colorThird} />
    </PressableOpacity>
  );
}

/**
 * In a workout's row of figures, the automatic left margin of `last` takes up the free space and
 * pushes the count of exercises to the right edge.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 20,
    paddingBottom: 8,
    paddingHorizontal: 16,
  },
  date: { flexShrink: 1 },
  week: { fontSize: 12, color: theme.colorSecondary },
  card: {
    ...flatCard(theme),
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 12,
    borderRadius: 12,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minWidth: 0, fontSize: 16, color: theme.colorPrimary },
  figures: {
    flexWrap: 'wrap', // who lifts tons needs a second line
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: theme.borderColorLightSecond,
  },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  figureText: { fontSize: 12, color: theme.colorPrimary },
  last: { marginLeft: 'auto' },
  body: { flex: 1, minWidth: 0, fontSize: 15, fontStyle: 'italic', color: theme.colorPrimary },
}));
