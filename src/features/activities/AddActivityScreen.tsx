/*
 * Draws the page for picking an activity to log and hands the choice, together with a day, to the
 * 'Activity' route. Each way of choosing ends in the one `select` of the screen: a tile, a row of
 * an open group, a search result, or the button for an own activity, which calls it without an
 * argument. The query is shared state: while it is empty the groups are visible, otherwise the
 * results take their place in the same scrolling page. Two measured heights keep the search row
 * reachable at the top, so the layout callbacks have to run before scrolling lands in the right
 * place.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancellableSearch } from '@/components/CancellableSearch';
import { Collapsible } from '@/components/Collapsible';
import { FormDivider } from '@/components/FormDivider';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { dragClosesKeyboard } from '@/components/keyboard/dragClosesKeyboard';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useBitByBit } from '@/components/useBitByBit';
import { today } from '@/core/dates/day';
import { useLatestDay } from '@/core/dates/useLatestDay';
import { wordsOfTitle } from '@/core/forms/rules';
import { images } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ActivityRow } from './ActivityRow';
import type { ActivityCatalogueItem } from './catalogue';
import {
  filterByQuery,
  getLastAddedActivities,
  getPopularActivities,
  lastVersionActivities,
  nestedGroupActivities,
  type NestedGroup,
} from './selectors';

/**
 * Used both for the search row and for the least height of the list below it, so the two have to
 * change together. On a page 700 high the list gets at least 640, and 60 + 640 fills the page even
 * when a search finds one row.
 */
const SEARCH_HEIGHT = 60;

/**
 * Called without an activity, it means that the user wants to enter one of their own.
 */
type Select = (activity?: ActivityCatalogueItem) => void;

/** Chooses what to log on a day: a recent activity, one of the catalogue or an own one. */
export default function AddActivityScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const params = useRouteParams('AddActivity');
  // It stays open once something is logged. Whoever looks again the next morning logs on the new day.
  const [openedOn] = useState(today);
  const now = useLatestDay();
  // The day follows the clock only if the screen was opened for the day that was then current.
  // Opened on 5 January for 5 January, it logs on the 6th once `now` has moved on; opened for 3
  // January, it stays on the 3rd.
  const date = params.date === openedOn ? now : params.date;
  // The empty string means that no search is going on; the effect, the results and the hiding of
  // the groups all depend on that.
  const [query, setQuery] = useState('');
  const [height, setHeight] = useState(0);
  // The header is the first child of the page, so its height is also the offset at which the
  // search row starts.
  const [searchTop, setSearchTop] = useState(0);
  const page = useRef<ScrollView>(null);

  // For an own activity the `activity` key is left out altogether, not passed as undefined.
  const select: Select = (activity) =>
    navigate('Activity', activity ? { activity, date } : { date });
  const showSearch = (animated: boolean) => page.current?.scrollTo({ y: searchTop, animated });
  // The results of a new search are shown from the first one on.
  const showResults = useEffectEvent(() => showSearch(false));
  // Runs for a changed query, not for a changed `searchTop`: the effect event reads the latest
  // offset without being a dependency. A new layout of the header therefore doesn't move the page
  // under the reader, and clearing the query leaves it where it is.
  useEffect(() => {
    if (query !== '') showResults();
  }, [query]);

  // `stickyHeaderIndices` counts the direct children of the ScrollView: the header is 0 and the
  // search row 1. A child added before the search row would make the wrong one stick. Taps are
  // 'handled' so that a result reacts to the first tap while the keyboard is open.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.screen}
    >
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        {...dragClosesKeyboard}
        stickyHeaderIndices={[1]}
      >
        <View onLayout={({ nativeEvent }) => setSearchTop(nativeEvent.layout.height)}>
          <ActivitiesLastAdded onSelect={select} />
          <BtnAddCustom onPress={() => select()} />
          <FormDivider text="lub wybierz z listy" />
        </View>
        <CancellableSearch
          value={query}
          onChange={setQuery}
          onFocus={() => showSearch(true)}
          read={wordsOfTitle}
          placeholder="Znajdź aktywność..."
          style={styles.search}
        />
        {/* At least so high that the search row can always go to the top. */}
        <View style={{ minHeight: height - SEARCH_HEIGHT, paddingBottom: 20 + insets.bottom }}>
          {query !== '' && <SearchResult query={query} onSelect={select} />}
          {/* Hidden during a search, not removed: so open groups stay open. */}
          <View style={query !== '' && styles.hidden}>
            {nestedGroupActivities.map((group) => (
              <Group key={group.id} group={group} onSelect={select} />
            ))}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

function ActivitiesLastAdded({ onSelect }: { onSelect: Select }) {
  const styles = useStyles();
  const lastAdded = useAppSelector(getLastAddedActivities);
  // With nothing to repeat, the popular activities fill the same tiles under another heading.
  const isNew = lastAdded.length === 0;
  return (
    <>
      <Heading size={20} style={styles.title}>
        {isNew ? 'Popularne' : 'Ostatnio dodane'}
      </Heading>
      <View style={styles.tiles}>
        {(isNew ? getPopularActivities() : lastAdded).map((activity) => (
          <PressableOpacity
            key={activity.id}
            accessibilityLabel={activity.title}
            onPress={() => onSelect(activity)}
            style={styles.tile}
          >
            <Image
              source={images[`activities_${activity.img}`]}
              resizeMode="contain"
              style={styles.tilePicture}
            />
          </PressableOpacity>
        ))}
      </View>
    </>
  );
}

/**
 * Stands in the header and under a search without results. Both callers wrap their handler in an
 * arrow function, so that no argument of the press can be taken for an activity.
 */
function BtnAddCustom({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <PillButton
      label="Dodaj własną aktywność"
      icon="pencil"
      iconSize={18}
      iconFirst
      fontSize={16}
      onPress={onPress}
      style={styles.custom}
    />
  );
}

function Group({ group, onSelect }: { group: NestedGroup; onSelect: Select }) {
  const styles = useStyles();
  const theme = useTheme();
  // Each group keeps its own state, so several can be open at once. It would be lost if the group
  // were unmounted.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <PressableOpacity
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.group}
      >
        <TextSemiBold numberOfLines={2} style={styles.groupTitle}>
          {group.title}
        </TextSemiBold>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={20}
          color={theme.colorSecondary}
        />
      </PressableOpacity>
      <Collapsible isOpen={isOpen}>
        {group.items.map((activity) => (
          <ActivityRow key={activity.id} activity={activity} onPress={() => onSelect(activity)} />
        ))}
      </Collapsible>
    </View>
  );
}

/** In the flow of the page, so that it never covers the search row. */
function SearchResult({ query, onSelect }: { query: string; onSelect: Select }) {
  const styles = useStyles();
  const found = filterByQuery(lastVersionActivities, query);
  // How many rows to draw at the moment. The hook has to run before the early return, so it is
  // also called with 0 when nothing is found.
  const drawn = useBitByBit(found.length);
  // Asks for the number found, not the number drawn: otherwise the message below could appear
  // while rows are still to come.
  if (found.length > 0) {
    return found
      .slice(0, drawn)
      .map((activity) => (
        <ActivityRow key={activity.id} activity={activity} onPress={() => onSelect(activity)} />
      ));
  }
  return (
    <View style={styles.nothing}>
      <Text accessibilityRole="alert" style={styles.nothingText}>
        Nie znaleziono pasujących aktywności
      </Text>
      <BtnAddCustom onPress={() => onSelect()} />
    </View>
  );
}

/**
 * The search row needs a background of its own because the list scrolls underneath it once it
 * sticks. Tiles share one row evenly through `flex`, and `maxWidth` keeps one or two of them from
 * growing into huge squares.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  title: {
    marginTop: 16,
    marginBottom: 10,
    paddingHorizontal: 16,
  },
  tiles: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  tile: {
    ...flatCard(theme),
    flex: 1,
    maxWidth: '32%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  tilePicture: { width: '70%', height: '70%' },
  custom: { marginTop: 16, marginHorizontal: 16 },
  search: { height: SEARCH_HEIGHT, backgroundColor: theme.bg },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  groupTitle: { flex: 1, fontSize: 18, color: theme.colorPrimary },
  hidden: { display: 'none' },
  nothing: {
    margin: 16,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  nothingText: { fontSize: 16, textAlign: 'center', color: theme.colorPrimary },
}));
