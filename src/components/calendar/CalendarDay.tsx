/*
 * Draws one day as a button, for the month list and for the week strip alike. The caller decides
 * whether the day is selected, today, disabled or a tab stop, and the mark adds colours, a band
 * and dots. All of it is also put into one spoken label, since colours say nothing to a screen
 * reader.
 */
import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tabStop } from './calendarKeys';
import { calendarNames } from './calendarNames';
import type { DayMark } from './DayMark';

type Props = {
  /**
   * Has to be zero-padded, "YYYY-MM-DD": the number shown is cut from the ninth character on, so
   * "2024-03-05" gives 5.
   */
  day: string;
  mark?: DayMark;
  isSelected: boolean;
  isTabStop: boolean;
  isToday: boolean;
  isDisabled: boolean;
  onPress: (day: string) => void;
};

/**
 * The month list computes its offsets from this, so the cell must fit in: 34 for the number, 2 of
 * margin and 6 for the dots make 42.
 */
export const DAY_HEIGHT = 48;

export function CalendarDay({
  day,
  mark,
  isSelected,
  isTabStop,
  isToday,
  isDisabled,
  onPress,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { dots, band } = mark ?? {};

  // The last assignment wins. A disabled day loses its mark's colour, and a selected one gets the
  // background's colour even when it is disabled, to stand out from the filled circle.
  let color = mark?.textColor ?? (isToday ? theme.accent : theme.cldrDefaultColor);
  if (isDisabled) color = theme.cldrDisabledLightColor;
  if (isSelected) color = theme.bg;
  const backgroundColor = isSelected ? theme.colorPrimary : mark?.cellColor;
  const DayText = mark?.bold || isToday || isSelected ? TextSemiBold : Text;

  // The order is the spoken one. Parts that don't apply are false or undefined and are filtered
  // out before joining, so no stray commas are left.
  const label = [
    formatDay(day, 'EEEE, d MMMM yyyy'),
    isToday && calendarNames.today.toLowerCase(),
    isSelected && 'wybrany',
    mark?.label,
    ...(dots?.map((dot) => dot.label) ?? []),
  ];

  return (
    <PressableOpacity
      {...tabStop(isTabStop)}
      accessibilityLabel={label.filter(Boolean).join(', ')}
      disabled={isDisabled}
      onPress={() => onPress(day)}
      style={styles.day}
    >
      {band && (
        <View
          style={[
            styles.band,
            { backgroundColor: band.color },
            band.starts && styles.bandStart,
            band.ends && styles.bandEnd,
          ]}
        />
      )}
      <DayText
        maxFontSizeMultiplier={1.3} // more has no room in a week
        style={[styles.number, { color, backgroundColor }]}
      >
        {Number(day.slice(8))}
      </DayText>
      {dots && (
        <View style={styles.dots}>
          {dots.map((dot) => (
            <View key={dot.key} style={[styles.dot, { backgroundColor: dot.color }]} />
          ))}
        </View>
      )}
    </PressableOpacity>
  );
}

/**
 * A line of 20 with (34 - 20) / 2 = 7 above and below is 34 high, as high as it is wide, so a
 * radius of 17 makes a circle at the normal font size.
 */
const CELL = 34;
const LINE = 20;

const useStyles = makeStyles(() => ({
  day: { flex: 1, alignItems: 'center' },
  number: {
    width: CELL,
    paddingVertical: (CELL - LINE) / 2,
    overflow: 'hidden', // or iOS leaves the ground square
    borderRadius: CELL / 2,
    fontSize: 16,
    lineHeight: LINE,
    textAlign: 'center',
  },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: CELL },
  bandStart: { borderTopLeftRadius: CELL / 2, borderBottomLeftRadius: CELL / 2 },
  bandEnd: { borderTopRightRadius: CELL / 2, borderBottomRightRadius: CELL / 2 },
  dots: { flexDirection: 'row', gap: 3, height: 6, marginTop: 2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
}));
