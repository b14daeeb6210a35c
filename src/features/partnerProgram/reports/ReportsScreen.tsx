/*
 * Loads the partner's report for a range of days and lists it under its totals. The range is the
 * state that everything follows: a preset or the calendar changes it, its two days form the key of
 * the load, and the header shows it. Rows, sums and the note on a shortened report all come from
 * the same loaded data, and an empty list is replaced by a note, a loader or an error.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChoiceStrip } from '@/components/ChoiceStrip';
import { EmptyNote } from '@/components/EmptyNote';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RefreshableList } from '@/components/RefreshableList';
import { Text } from '@/components/Text';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PartnerReport } from '../records';
import { getReportsAPI } from '../requests';
import { RangeModal } from './RangeModal';
import { getRange, getSelected, type Range, type RangeKey } from './ranges';
import { ReportsListItem, ReportsStats } from './figures';

/**
 * The type allows '' because `getSelected` returns it for a range that fits no preset; none of
 * these has it, so none is then chosen.
 */
const presets: { value: RangeKey | ''; label: string }[] = [
  { value: 'today', label: 'Dzisiaj' },
  { value: 'weekBefore', label: 'Ostatni tydzień' },
  { value: 'month', label: 'W tym miesiącu' },
];

/** What came of the partner's link, day by day. */
export default function ReportsScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Serves to find the matching preset. The range keeps its own days when this day changes.
  const today = useCurrentDay();
  const [range, setRange] = useState(() => getRange('today'));
  const { from, to } = range;
  const [isChoosing, setIsChoosing] = useState(false);

  // A ref, since replacing the controller must not cause a render.
  const running = useRef<AbortController>(null);
  const { data, status, refresh, reload } = useLoaded(
    () => {
      running.current?.abort(); // one report at a time
      running.current = new AbortController();
      // The signal belongs to the controller just made, so the next load aborts this request and
      // not its own.
      return getReportsAPI(from, to, running.current.signal);
    },
    { of: `${from} ${to}` },
  );
  // With data present, a refresh shows in the list's own indicator and the figures stay.
  const isLoading = !data && isOnItsWay(status);
  const days = data?.items ?? [];

  // Fills the list when it has no rows. Data is asked for first, so that a loaded report without
  // days reads as empty and not as a failure.
  const below = () => {
    if (data) return <EmptyNote title="Brak danych" subtitle="Lista raportów jest pusta" />;
    return (
      <View style={styles.place}>
        {isLoading ? <Loading /> : <LoadingError handleAction={reload} />}
      </View>
    );
  };

  // The strip's '' is passed over, since `getRange` knows just the three preset keys. Choosing a
  // preset works out its days from the date at that moment.
  return (
    <View style={styles.screen}>
      <RefreshableList
        data={days}
        keyExtractor={({ date }) => date}
        renderItem={({ item, index }) => <ReportsListItem data={item} even={index % 2 === 0} />}
        refreshing={status === 'refreshing'}
        onRefresh={refresh}
        ListHeaderComponent={
          <View style={styles.header}>
            <View style={styles.presets}>
              <ChoiceStrip
                label="Zakres raportu"
                choices={presets}
                chosen={getSelected(range, today)}
                onChoose={(key) => key && setRange(getRange(key))}
              />
            </View>
            <ReportsNavDates range={range} onPress={() => setIsChoosing(true)} />
            <ReportsStats total={data?.total} loading={isLoading} />
            {data && <ReportsInfo {...data} />}
          </View>
        }
        ListEmptyComponent={below()}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      />
      {/* Beside the list: a browser doesn't scroll one list inside another. */}
      <RangeModal range={range} show={isChoosing} setShow={setIsChoosing} setRange={setRange} />
    </View>
  );
}

/** Shows the chosen days and opens the calendar. */
function ReportsNavDates({ range, onPress }: { range: Range; onPress: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  // A single day is written once, not as a range from itself to itself.
  const { from, to } = range;
  return (
    <PressableOpacity onPress={onPress} style={styles.dates}>
      <Icon name="calendar" size={20} color={theme.colorPrimary} />
      <Text maxFontSizeMultiplier={1.1} style={styles.datesText}>
        {from === to ? from : `${from} - ${to}`}
      </Text>
      <Icon name="chevron-forward" size={20} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

/**
 * `from` and `to` come from the report, not from the chosen range: when the service has shortened
 * it, they tell which days the figures cover.
 */
function ReportsInfo({ shortened, from, to }: PartnerReport) {
  const styles = useStyles();
  if (!shortened) return null;
  return (
    <Text style={styles.info}>
      Lista raportów z programu partnerskiego może zostać wygenerowana na maksymalnie 100 dni.
      Wygenerowana lista obejmuje zakres od {from} do {to}.
    </Text>
  );
}

/**
 * The presets' margin of -8 takes back half of the header's padding of 16, leaving the strip 8
 * from the edge. The fixed height of `place` keeps the loader and the error equally tall.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  header: { gap: 12, padding: 16 },
  presets: { marginHorizontal: -8 }, // each on one line
  dates: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  datesText: { flex: 1, fontSize: 17, textAlign: 'center', color: theme.colorPrimary },
  info: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  place: { height: 260 },
}));
