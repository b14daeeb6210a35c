/*
 * Draws the table of an exercise's sets: a header with two column titles and one row for each set.
 * A row turns the history fields and today's fields of the same record into two texts with
 * resultText. It keeps no state of its own: a press on the left text or on a menu item hands the
 * whole record to one of the actions, and the outcome comes back as new props. The texts also
 * steer the row, since a "-" on the left switches its button off.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PopupMenu } from '@/components/PopupMenu';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type {
  Tl23LiveSeries,
  Tl23SeriesFlag,
  Tl23SeriesType,
  TrainingLog23Settings,
} from '../../records';
import { weightText } from '../../series/WeightValue';
import { seriesColor, seriesUnits } from '../../seriesTables';

type Units = TrainingLog23Settings['weightUnits'];

type Props = {
  data: Tl23LiveSeries;
  index: number;
  weightUnits: Units;
  /** "selected": the form above works on it. */
  state: 'edited' | 'selected' | 'other';
  beats: number;
  /**
   * The row is memoized and compares its props shallowly, so this must be the same object from one
   * drawing to the next. A new one each time would redraw the rows at any change around them.
   */
  actions: SeriesRowActions;
};

/**
 * Each action gets the record itself and not its position, so a handler must find the set by what
 * the record holds.
 */
export type SeriesRowActions = {
  /** Takes over what was done in the last workout. */
  load: (data: Tl23LiveSeries) => void;
  setFlag: (data: Tl23LiveSeries, flag: Tl23SeriesFlag) => void;
  edit: (data: Tl23LiveSeries) => void;
  remove: (data: Tl23LiveSeries) => void;
};

/** "8 × 60 kg"; "-" for a set that is only planned. */
export function resultText(
  reps: number | null | undefined,
  value: number | null | undefined,
  type: Tl23SeriesType | null | undefined,
  weightUnits: Units,
): string {
  // Zero counts as a value, for instance for an exercise without added weight; only null and
  // undefined mean that nothing was entered.
  const hasValue = value !== null && value !== undefined;
  // Both parts must be empty for a "-". The row compares its text with this very sign, so a change
  // here has to be made there too.
  if ((reps === null || reps === undefined) && !hasValue) return '-';
  // A set without a type is read as a weight. A value that is lacking beside given repetitions
  // shows as 0, so 8 repetitions with null in kilograms give the weight text of 0.
  const valueText =
    type === 'time'
      ? `${value ?? 0} ${seriesUnits.time}`
      : type === 'none'
        ? ''
        : `${weightText(value ?? 0, weightUnits)} ${weightUnits}`;
  // The trim removes the space that an empty half leaves: 12 repetitions of type "none" give "12
  // ×", and a value of 30 without repetitions starts with "×".
  return `${reps ?? ''} × ${valueText}`.trim();
}

/**
 * Shared by the icon beside the number and the menu, so both name a flag alike. Its keys are used
 * to look up a set's flag and must cover the flags that a set can have.
 */
const flags = {
  warmUp: { icon: 'pulse', name: 'rozgrzewkowa' },
  failure: { icon: 'alert', name: 'nieudana' },
} as const;

/** One set: the last workout's on the left, today's on the right. */
export const SeriesRow = memo(function SeriesRow({
  data,
  index,
  weightUnits,
  state,
  beats,
  actions,
}: Props) {
  const styles = useStyles();
  const { flag, reps, value, type, historyReps, historyValue, historyType } = data;
  // A "-" here means there is nothing to take over: the button is disabled and its arrow is left
  // out.
  const before = resultText(historyReps, historyValue, historyType, weightUnits);
  const now = resultText(reps, value, type, weightUnits);
  const number = index + 1;
  const color = flag ? seriesColor[flag] : '#000';
  return (
    <Pulse beats={beats} style={[styles.row, styles[state]]}>
      <View style={styles.lp}>
        <TextSemiBold maxFontSizeMultiplier={1.3} style={{ color }}>
          {number}
        </TextSemiBold>
        {flag && <Icon name={flags[flag].icon} label={flags[flag].name} size={14} color={color} />}
      </View>
      <PressableOpacity
        accessibilityLabel={`Seria ${number}, poprzednio ${before}. Przepisz`}
        disabled={before === '-'}
        onPress={() => actions.load(data)}
        style={styles.history}
      >
        {/* A weight must be seen whole: on small phones it takes a second line. */}
        <Text numberOfLines={2} maxFontSizeMultiplier={1.1} style={styles.historyText}>
          {before}
        </Text>
        {before !== '-' && <Icon name="caret-forward" size={12} color={styles.historyText.color} />}
      </PressableOpacity>
      <View style={styles.divider} />
      <TextSemiBold numberOfLines={2} maxFontSizeMultiplier={1.1} style={styles.current}>
        {now}
      </TextSemiBold>
      <SeriesRowMenu number={number} data={data} actions={actions} />
    </Pulse>
  );
});

/**
 * Takes the number already counted from 1, as it is read out, and not the index.
 */
type MenuProps = Pick<Props, 'data' | 'actions'> & { number: number };

function SeriesRowMenu({ number, data, actions }: MenuProps) {
  const styles = useStyles();
  return (
    <PopupMenu
      label={`Opcje serii ${number}`}
      title="Oznacz serię jako"
      items={[
        ...(['warmUp', 'failure'] as const).map((each) => ({
          label: flags[each].name,
          icon: flags[each].icon,
          color: seriesColor[each],
          checked: data.flag === each,
          // Sent for a flag that is already checked as well; whether that takes the flag off is
          // for the handler to decide.
          onPress: () => actions.setFlag(data, each),
        })),
        { label: 'Edytuj', icon: 'pencil', ruled: true, onPress: () => actions.edit(data) },
        { label: 'Usuń serię', icon: 'trash', ruled: true, onPress: () => actions.remove(data) },
      ]}
      style={styles.menu}
    >
      <Icon name="ellipsis-vertical" size={18} color="#000" />
    </PopupMenu>
  );
}

/**
 * Lies outside the rows, so its columns line up with theirs only through the paddings in the
 * styles below.
 */
export function SeriesRowHeader() {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Text maxFontSizeMultiplier={1.5} style={[styles.heading, styles.historyHeading]}>
        Poprzedni trening
      </Text>
      <View style={styles.headerDivider} />
      <Text maxFontSizeMultiplier={1.5} style={[styles.heading, styles.currentHeading]}>
        Obecny trening
      </Text>
    </View>
  );
}

/**
 * The header's paddings repeat the widths of a row. On the left, border 1, padding 6, number 40
 * and gap 4 make 51; on the right, gap 4, menu 40 and border 1 make 45. Changing one of these
 * widths moves the titles off their columns unless the padding changes with it.
 */
const useStyles = makeStyles((theme) => {
  const isLight = theme.mode === 'light';
  return {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 44,
      marginTop: 4,
      paddingLeft: 6,
      borderWidth: 1,
      borderColor: isLight ? theme.borderColorLight : 'transparent',
      borderRadius: 8,
    },
    // The rows stay light in the dark mode too, so their texts are dark in both.
    edited: { backgroundColor: isLight ? '#fdf3e5' : '#eed0a7' },
    selected: { backgroundColor: isLight ? '#f8faff' : '#919cb7' },
    other: { backgroundColor: isLight ? '#fff' : '#bfc6d8' },
    lp: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      width: 40,
      height: 28,
      borderRadius: 6,
      backgroundColor: '#fff',
    },
    history: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
    historyText: { flexShrink: 1, fontSize: 15, color: isLight ? '#5f6878' : '#262c3a' },
    divider: { width: 1, height: 24, backgroundColor: '#a8adc9' },
    current: { flex: 1, fontSize: 16, color: '#000' },
    menu: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
    header: { flexDirection: 'row', gap: 4, marginTop: 12, paddingLeft: 51, paddingRight: 45 },
    headerDivider: { width: 1, height: 12, backgroundColor: theme.borderColorLight },
    heading: { flex: 1, fontSize: 12 },
    historyHeading: { color: theme.colorThird },
    currentHeading: { color: theme.colorPrimary },
  };
});
