/*
 * Puts the log's screen together: the list or a message for an empty log, the button for new
 * entries, the bar of an unfinished workout, and a calendar to jump by. The entries come from the
 * store, while useLoadedPart tells whether they are known and lets the header reload them. A day
 * picked in the calendar goes to showDay, which scrolls the list through a shared ref and answers
 * whether the day was found. The calendar gets that answer back.
 */
import { useDeferredValue, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CalendarSheet } from '@/components/calendar/CalendarSheet';
import { HeaderBtnCalendar } from '@/components/header/HeaderBtnCalendar';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnReload } from '@/components/header/HeaderBtnReload';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { classicLogPart, Tl_getAll } from '../actions';
import { getAllMarkedDates, getItems, NOTE_COLOR, TRAINING_COLOR } from '../selectors';
import { List } from './List';
import { TlCurrentTraining } from './TlCurrentTraining';
import { TlSelectTemplate } from './TlSelectTemplate';

/** The classic training log: all trainings and notes, day by day. */
export default function TlBrowseScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // Loading and content are separate: log carries the state of the request, and the entries
  // themselves are read from the store.
  const log = useLoadedPart(classicLogPart, Tl_getAll);
  const items = useAppSelector(getItems);
  const list = useRef<FlatList>(null);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);

  // Years of entries are much to draw at once: they come in breaks.
  const isListDue = useDeferredValue(log.isKnown, false);

  // The overlay shows for this flag or for the first load, so a reload by the button is covered
  // too.
  const [isReloading, setIsReloading] = useState(false);
  // Returns a promise, so the header's button gets something to wait for.
  const reload = async () => {
    setIsReloading(true);
    await log.reload();
    setIsReloading(false);
  };
  // The header lies outside this tree, so its buttons act through closures: reload, a navigation,
  // or the flag that opens the calendar.
  useHeader({
    headerRight: () => (
      <>
        <HeaderBtnReload handlePress={reload} />
        <HeaderBtnGap />
        <HeaderIconBtn
          icon="stats-chart"
          label="Statystyki"
          handlePress={() => navigate('TrainingLogStats')}
        />
        <HeaderBtnGap />
        <HeaderBtnCalendar handlePress={() => setIsCalendarOpen(true)} />
      </>
    ),
  });

  /** False when nothing was logged that day. */
  const showDay = (day: string): boolean => {
    // Finds the first entry of the day, whose row carries the date heading. With entries on the
    // 5th, the 5th and the 4th, asking for the 4th gives 2, and asking for the 3rd gives -1 and so
    // false.
    const index = items.findIndex(({ date }) => date === day);
    // The ref is null as long as no list is drawn. The jump can reach rows that were never drawn,
    // because List supplies their offsets.
    if (index >= 0) list.current?.scrollToIndex({ index, animated: false });
    return index >= 0;
  };

  // The deferred value starts as false, so the first render leaves the list out even when the log
  // is already known; the list follows in a later render that React may interrupt. The inner view
  // fills the space above the bar of the unfinished workout.
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <View style={styles.screen}>
        <Loaded of={log}>
          {isListDue && (
            <>
              {items.length > 0 ? <List items={items} listRef={list} /> : <NoItems />}
              <TlSelectTemplate emptyList={items.length === 0} />
            </>
          )}
        </Loaded>
      </View>
      <TlCurrentTraining />
      <LoaderOverlay show={isReloading || log.status === 'initialLoading'} />
      <BrowseCalendar
        show={isCalendarOpen}
        onClose={() => setIsCalendarOpen(false)}
        onChange={showDay}
      />
    </View>
  );
}

type BrowseCalendarProps = {
  show: boolean;
  onClose: () => void;
  /**
   * True when the day has an entry, false when there is nothing to jump to.
   */
  onChange: (day: string) => boolean;
};

/** Looks a day up; it stays open where there is nothing to show. */
function BrowseCalendar({ show, onClose, onChange }: BrowseCalendarProps) {
  const styles = useStyles();
  const marks = useAppSelector(getAllMarkedDates);
  // The function itself is passed, so React calls it once, on mounting, for the starting day.
  const [dayInView, setDayInView] = useState(today);
  return (
    <CalendarSheet
      isOpen={show}
      onClose={onClose}
      marks={marks}
      initialDay={dayInView}
      onToday={setDayInView}
      onChange={(day) => {
        // Kept before the lookup and whatever its result, so the calendar gets the last picked day
        // as its initialDay. The button for today stores its day here without a lookup.
        setDayInView(day);
        return onChange(day);
      }}
    >
      <View style={styles.legend}>
        <TextSemiBold style={styles.legendText}>Oznaczenia:</TextSemiBold>
        <View style={[styles.mark, { backgroundColor: TRAINING_COLOR }]} />
        <Text style={styles.legendText}>Trening</Text>
        <View style={[styles.mark, { backgroundColor: NOTE_COLOR }]} />
        <Text style={styles.legendText}>Notatka</Text>
      </View>
    </CalendarSheet>
  );
}

/**
 * Drawn once the log is known to have no entries; TlSelectTemplate learns of it through emptyList
 * and passes it to its button as pulses.
 */
function NoItems() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.empty}>
      <Text style={styles.slogan}>{'Twój zuvuviza zururedove \njest pusty!'}</Text>
      <Text style={styles.advice}>
        Wybierz trening z planu Tervanta lub utwórz własny plan. Uzupełniaj treningi, porównuj
        wyniki i śledź postępy.
      </Text>
      <View style={styles.arrow}>
        <Icon name="trending-down-outline" size={60} color={theme.colorPrimary} />
      </View>
    </View>
  );
}

/**
 * Covers the whole screen and, coming later in the tree, lies over the list and the bar, so
 * presses don't reach them during loading.
 */
function LoaderOverlay({ show }: { show: boolean }) {
  // The hook stands before the early return, because React needs the same hooks in each render.
  const styles = useStyles();
  if (!show) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <View style={styles.loader}>
        <Loading color="#63698e" />
        <Text style={styles.loaderText}>Wczytywanie...</Text>
      </View>
    </View>
  );
}

/**
 * The loader has fixed colours, dark letters on white, and stays readable in a dark theme. The
 * overlay's 66 is 102 of 255, a black at 40 percent.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  legendText: { fontSize: 14, color: theme.colorPrimary },
  mark: { width: 12, height: 12, marginLeft: 8, borderRadius: 6 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  slogan: { fontSize: 24, lineHeight: 30, textAlign: 'center', color: theme.colorPrimary },
  advice: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.colorSecondary },
  arrow: { marginTop: 48 },
  overlay: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000066' },
  loader: { minWidth: 160, height: 100, padding: 14, borderRadius: 12, backgroundColor: '#fff' },
  loaderText: { fontSize: 15, textAlign: 'center', color: '#63698e' },
}));
