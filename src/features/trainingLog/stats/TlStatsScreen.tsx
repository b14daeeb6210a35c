/*
 * Shows the totals of the classic log and, below them, a block for each exercise with its records.
 * The log is loaded through `useLoadedPart`, and `Loaded` wraps all that depends on it. The
 * figures themselves come from two selectors over the store: `StatsGrid` reads the totals on its
 * own, while the screen reads the records and hands them row by row to `RecordRow`. Nothing here
 * changes the log; numbers are only turned into text on the way to the view.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loaded } from '@/components/Loaded';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { formatDay } from '@/core/dates/formatDay';
import type { ImageKey } from '@/core/images';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { classicLogPart, Tl_getAll } from '../actions';
import { getTotalStats } from '../selectors';
import { translateNotesAmountLabel, translateTrainingAmountLabel } from '../words';
import { getTotalRecords, type SeriesRecord } from './exerciseRecords';

/** What the whole classic log adds up to, and the records of five exercises. */
export default function TlStatsScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const log = useLoadedPart(classicLogPart, Tl_getAll);
  // Empty unless the user's gender is 'male' or 'female'; then the heading stands with no
  // exercises under it. With a gender but no trainings the exercises are still listed, and
  // `RecordRow` decides what an absent record looks like.
  const records = useAppSelector(getTotalRecords);
  // The index can serve as the key of a record row: an exercise has either one record or three,
  // for 1, 3 and 5 repetitions, in that order, so a row keeps its place when its content changes.
  return (
    <View style={styles.screen}>
      <Loaded of={log}>
        <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 24 }}>
          <StatsGrid />
          <TextBlack accessibilityRole="header" style={styles.heading}>
            Twoje rekordy
          </TextBlack>
          {records.map((exercise) => (
            <View key={exercise.id} style={styles.exercise}>
              <View style={styles.exerciseHeader}>
                <TextSemiBold style={styles.title}>{exercise.title}</TextSemiBold>
                <Picture
                  uri={exercise.image}
                  placeholder="navExercisesAtlas"
                  style={styles.picture}
                />
              </View>
              {exercise.records.map((record, index) => (
                <RecordRow key={index} record={record} type={exercise.recordType} />
              ))}
            </View>
          ))}
        </ScrollView>
      </Loaded>
    </View>
  );
}

/** "12 345.6" */
const numberWithSpaces = (value: number): string => {
  // The decimals are set apart first, as the pattern below counts digits from the end of the text:
  // 12345.6 gives "12345" and "6".
  const [whole, decimals] = String(value).split('.');
  // A space goes wherever the digits left up to the end make whole groups of three. `\B` keeps it
  // from the very start, so 123456 becomes "123 456" with no leading space.
  const grouped = whole!.replace(/\B(?=(\d{3})+$)/g, ' ');
  return decimals ? `${grouped}.${decimals}` : grouped;
};

/** "~ 1.5" for an hour and a half. */
const formatDuration = (seconds: number): string => `~ ${Math.round(seconds / 360) / 10}`;

function StatsGrid() {
  const styles = useStyles();
  // `duration` is in seconds. `formatDuration` rounds to tenths of an hour, 360 seconds each: 5400
  // / 360 = 15, shown as "~ 1.5". Less than 180 seconds shows "~ 0".
  const { trainings, notes, duration, weight } = useAppSelector(getTotalStats);
  return (
    <View style={styles.grid}>
      <View style={styles.gridRow}>
        <Amount amount={trainings} label={translateTrainingAmountLabel(trainings)} />
        <View style={styles.divider} />
        <Amount amount={notes} label={translateNotesAmountLabel(notes)} />
      </View>
      <View style={styles.gridRow}>
        <Total icon="workout_icn_weight" unit="kg" label={'Podniesiony ciężar\nna treningach'}>
          {numberWithSpaces(weight)}
        </Total>
        <View style={styles.divider} />
        <Total icon="workout_icn_duration" unit="godz." label={'Całkowity czas\nna siłowni'}>
          {formatDuration(duration)}
        </Total>
      </View>
    </View>
  );
}

/**
 * The number is nested in the label's `Text`, so both flow and wrap as one sentence. The caller
 * picks the label, since its wording depends on the amount.
 */
function Amount({ amount, label }: { amount: number; label: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.cell, styles.amountCell]}>
      <Text style={styles.label}>
        <TextBlack style={styles.amount}>{amount}</TextBlack> {label}
      </Text>
    </View>
  );
}

/**
 * `children` is the finished text of the number; `unit` follows it in smaller type.
 */
type TotalProps = { icon: ImageKey; unit: string; label: string; children: ReactNode };

function Total({ icon, unit, label, children }: TotalProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.cell}>
      <TintedImage image={icon} size={44} color={theme.inputPlaceholder} />
      <Text style={styles.unit}>
        <TextBlack style={styles.total}>{children}</TextBlack> {unit}
      </Text>
      <Text style={styles.totalLabel}>{label}</Text>
    </View>
  );
}

type RecordRowProps = { record: SeriesRecord; type: 'maxReps' | 'inSeriesWeight' };

/**
 * A row for one `SeriesRecord`. For weights the pill names the repetitions ("5RM") and the middle
 * holds the weight; for repetitions the pill says it all ("12 ×").
 */
function RecordRow({ record: { reps, value, units, date }, type }: RecordRowProps) {
  const styles = useStyles();
  const isWeight = type === 'inSeriesWeight';
  // With no series done, a 'maxReps' record has only an empty date, and the row is left out. A
  // weight row stays, as its `reps` are known even without a lift, and shows "--".
  if (!isWeight && !reps) return null;
  // For repetitions the middle text is empty but still rendered: its `flex: 1` pushes the date to
  // the right edge. A weight row without a record passes an empty date to `formatDay`.
  return (
    <View style={styles.record}>
      <View style={styles.pill}>
        <TextSemiBold style={styles.pillText}>{isWeight ? `${reps}RM` : `${reps} ×`}</TextSemiBold>
      </View>
      <TextSemiBold style={styles.value}>
        {isWeight && (value ? `${value} ${units}` : '--')}
      </TextSemiBold>
      <Text style={styles.date}>{formatDay(date, 'dd MMMM yyyy')}</Text>
    </View>
  );
}

/**
 * Two `cell`s share a `gridRow` equally, with the thin `divider` between them. The pill's
 * `minWidth` lines up the values of rows with short labels, and its colours are the same in every
 * theme.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  grid: { gap: 20, padding: 16 },
  gridRow: {
    flexDirection: 'row',
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  divider: { width: 1, backgroundColor: theme.borderColorLight },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  amountCell: { minHeight: 36, justifyContent: 'center' },
  amount: { fontSize: 18 },
  label: { fontSize: 15, color: theme.inputPlaceholder },
  total: { fontSize: 19 },
  unit: { fontSize: 13, color: theme.inputPlaceholder },
  totalLabel: { fontSize: 13, lineHeight: 17, textAlign: 'center', color: theme.inputPlaceholder },
  heading: { paddingVertical: 8, paddingHorizontal: 16, fontSize: 30, color: theme.colorPrimary },
  exercise: {
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  exerciseHeader: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 6 },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  picture: { width: 60, aspectRatio: 1.25, borderRadius: 4 },
  record: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 34 },
  pill: {
    minWidth: 52,
    alignItems: 'center',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#0057ba',
  },
  pillText: { fontSize: 13, color: '#fff' },
  value: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  date: { fontSize: 12, color: theme.inputPlaceholder },
}));
