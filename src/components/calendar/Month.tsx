/*
 * Draws one month of the scrolling list: a title and a row of seven equal cells for each week. The
 * cells come from weeksOf, with null for places outside the month, and each day is compared with
 * the selected day, today and the limits. The height is computed without drawing, from the same
 * weekCount that sets the number of rows, so the list's offsets match what is drawn.
 */
import { View } from 'react-native';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { CalendarDay, DAY_HEIGHT } from './CalendarDay';
import { calendarNames } from './calendarNames';
import type { DayMarks } from './DayMark';
import { weekCount, weeksOf } from './months';

type Props = {
  /**
   * Year times 12 plus the month from 0: February 2024 is 2024 * 12 + 1 = 24289. The title takes
   * it apart again, 24289 % 12 = 1 and the floor of 24289 / 12 = 2024.
   */
  month: number;
  marks: DayMarks;
  selectedDay?: string;
  /** Where the Tab key stops. */
  tabDay?: string;
  today?: string;
  firstDay?: string;
  lastDay?: string;
  /** Which days can be pressed, where not all of the period can. */
  isOpen?: (day: string) => boolean;
  onDayPress: (day: string) => void;
};

/**
 * Part of the computed height: a month of five weeks is 56 + 5 * 48 = 296 high.
 */
const TITLE_HEIGHT = 56;

/** Known beforehand, so that the list can start at any month. */
export const monthHeight = (month: number) => TITLE_HEIGHT + weekCount(month) * DAY_HEIGHT;

/**
 * Zero-padded days sort as text in the order of their dates, so the limits are compared without
 * parsing. Both limits can still be pressed themselves.
 */
export function Month({
  month,
  marks,
  selectedDay,
  tabDay,
  today,
  firstDay = '',
  lastDay = '9999-12-31',
  isOpen = () => true,
  onDayPress,
}: Props) {
  const styles = useStyles();
  return (
    <View style={{ height: monthHeight(month) }}>
      <TextSemiBold accessibilityRole="header" style={styles.title}>
        {calendarNames.months[month % 12]} {Math.floor(month / 12)}
      </TextSemiBold>
      {weeksOf(month).map((week, row) => (
        <View key={row} style={styles.week}>
          {week.map((day, column) =>
            day ? (
              <CalendarDay
                key={column}
                day={day}
                mark={marks[day]}
                isSelected={day === selectedDay}
                isTabStop={day === tabDay}
                isToday={day === today}
                isDisabled={day < firstDay || day > lastDay || !isOpen(day)}
                onPress={onDayPress}
              />
            ) : (
              <View key={column} style={styles.gap} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * A gap takes the same share of the row as a day, which keeps the days under their names: a month
 * that begins on a Thursday has its 1 in the fourth column.
 */
const useStyles = makeStyles((theme) => ({
  title: {
    height: TITLE_HEIGHT,
    paddingTop: 20,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  week: { flexDirection: 'row', height: DAY_HEIGHT },
  gap: { flex: 1 },
}));
