/*
 * Draws the table of sets that one exercise got in one workout: a header, then a row with the
 * set's number, its repetitions and value, an estimated 1RM where that makes sense, and the record
 * badges. `Series` works out the colours once through `useLook` and hands them to the parts of
 * each row, while the badges find their records in the store by exercise, workout and position.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PopupMenu } from '@/components/PopupMenu';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { RecordId } from '@/core/RecordId';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { calculate1Rm } from '../exerciseStats';
import type { Tl23Series } from '../records';
import { seriesColor, seriesUnits } from '../seriesTables';
import { SeriesAchievements } from './SeriesAchievements';
import { WeightUnits, WeightValue } from './WeightValue';

/**
 * `series` has to be the store's own array, not a copy: when an exercise stands twice in a
 * workout, `SeriesAchievements` finds the table with the record by comparing references.
 */
type Props = {
  /** As the store holds them. */
  series: Tl23Series[] | null | undefined;
  exerciseId: RecordId;
  /** The saved workout of these sets: the records are matched with it. */
  workoutId: RecordId | null;
  /** For the black card that is shared as a picture. */
  onBlack?: boolean;
};

/** The sets of one exercise in one workout, with the records they hold. */
export function Series({ series, exerciseId, workoutId, onBlack = false }: Props) {
  const styles = useStyles();
  const look = useLook(onBlack);
  // Null, undefined and an empty list draw nothing, not even the header. The return comes after
  // the hooks, which must run in the same order on every render.
  if (!series?.length) return null;
  return (
    <View style={styles.table}>
      <SeriesHeader onBlack={onBlack} />
      {series.map((data, index) => (
        <View
          key={index}
          style={[
            styles.row,
            { borderColor: look.border },
            index % 2 === 1 && { backgroundColor: look.tint },
          ]}
        >
          <View style={styles.cells}>
            <SeriesRowLp data={data} index={index} look={look} />
            <TextSemiBold style={[styles.value, { color: look.text }]}>
              {data.reps} × <SeriesValue data={data} />
            </TextSemiBold>
            <SeriesRowRight data={data} color={look.estimate} />
          </View>
          <SeriesAchievements
            series={series}
            exerciseId={exerciseId}
            workoutId={workoutId}
            seriesIndex={index}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * On the black card the help icon is left out, while the heading keeps its place and its menu.
 */
function SeriesHeader({ onBlack }: { onBlack: boolean }) {
  const styles = useStyles();
  const { heading } = useLook(onBlack);
  return (
    <View style={styles.header}>
      <Text style={[styles.heading, { color: heading }]}>Wykonane serie</Text>
      <PopupMenu label="Co to jest 1RM?" items={[{ label: EXPLANATION }]} style={styles.help}>
        <Text style={[styles.heading, { color: heading }]}>1RM</Text>
        {!onBlack && <Icon name="help-circle" size={16} color={heading} />}
      </PopupMenu>
    </View>
  );
}

const EXPLANATION =
  '1RM - Jest to ciężar maksymalny dla jednego w pełni prawidłowo wykonanego powtórzenia danego ćwiczenia.';

/**
 * Keyed by `Tl23SeriesFlag`: a new flag needs an entry here and a colour in `seriesColor`.
 */
const flags = {
  warmUp: { icon: 'pulse', label: 'seria rozgrzewkowa' },
  failure: { icon: 'alert', label: 'seria nieudana' },
} as const;

type LpProps = { data: Tl23Series; index: number; look: ReturnType<typeof useLook> };

/**
 * A flag colours the number, the icon and the cell's border alike. The number is the plain
 * position, so warm-up sets count too: a working set after two of them shows 3.
 */
function SeriesRowLp({ data: { flag }, index, look }: LpProps) {
  const styles = useStyles();
  const color = flag ? seriesColor[flag] : look.number;
  return (
    <View style={[styles.lp, { borderColor: flag ? color : look.border }]}>
      <TextSemiBold style={{ color }}>{index + 1}</TextSemiBold>
      {flag && <Icon name={flags[flag].icon} label={flags[flag].label} size={14} color={color} />}
    </View>
  );
}

/**
 * May return a bare string, which React Native accepts only inside a text, so it has to stay
 * within the row's `TextSemiBold`. A missing value reads as 0, and a set of type "none" ends after
 * the sign, as in "12 ×".
 */
function SeriesValue({ data: { type, value } }: { data: Tl23Series }) {
  if (type === 'weight') return <WeightValue value={value ?? 0} withUnits />;
  return type === 'time' ? `${value ?? 0} ${seriesUnits.time}` : null;
}

/** Many repetitions tell nothing of the heaviest weight for one. */
const MOST_REPS_FOR_ESTIMATE = 8;

/**
 * A set of 8 repetitions still gets an estimate, one of 9 does not. Warm-up sets get theirs like
 * any other; only failed ones are left out.
 */
function SeriesRowRight({ data, color }: { data: Tl23Series; color: string }) {
  const { type, flag, reps, value } = data;
  if (type !== 'weight' || flag === 'failure' || reps > MOST_REPS_FOR_ESTIMATE) return null;
  return (
    <Text style={{ color }}>
      <WeightValue value={calculate1Rm(reps, value ?? 0)} /> <WeightUnits />
    </Text>
  );
}

/**
 * `useTheme` is called before the branch so that the order of hooks does not depend on `onBlack`.
 * The last two hex digits of the eight-digit colours are opacity: `1a` is 26 of 255, about 10%,
 * and `05` about 2%. `tint` shades every second row, starting with the second.
 */
function useLook(onBlack: boolean) {
  const theme = useTheme();
  if (onBlack) {
    return {
      text: '#fff',
      heading: '#a9aebb',
      number: '#a9aebb',
      estimate: '#a9aebb',
      border: '#ffffff0d',
      tint: '#ffffff1a',
    };
  }
  const isLight = theme.mode === 'light';
  return {
    text: theme.colorPrimary,
    heading: theme.colorThird,
    number: theme.colorSecondary,
    estimate: theme.colorSecondary,
    border: isLight ? '#0000001a' : '#ffffff1a',
    tint: isLight ? '#00000008' : '#ffffff05',
  };
}

/**
 * `overflow: 'hidden'` cuts the tint at the row's rounded corners, and `alignSelf: 'stretch'` runs
 * the line beside the number over the full height of the cells.
 */
const useStyles = makeStyles(() => ({
  table: { gap: 4 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontSize: 13 },
  help: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32, paddingLeft: 16 },
  row: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  cells: { flexDirection: 'row', alignItems: 'center', minHeight: 36, paddingRight: 12, gap: 12 },
  lp: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minWidth: 40,
    alignSelf: 'stretch',
    borderRightWidth: 1,
  },
  value: { flex: 1, fontSize: 15 },
}));
