import { useDeferredValue, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { FlatList, View } from 'react-native';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { makeStyles } from '@/core/theme/makeStyles';
import { calendarKeys } from './calendarKeys';
import type { DayMarks } from './DayMark';
import { Month, monthHeight } from './Month';
import { monthOf } from './months';
import { WeekDays } from './WeekDays';

export type MonthCalendarHandle = {
  /** Scrolls to the month of the day. */
  showDay: (day: string) => void;
};

type Props = {
  ref?: Ref<MonthCalendarHandle>;
  /** Gets the pressed day, "YYYY-MM-DD". */
  onDayPress: (day: string) => void;
  marks?: DayMarks;
  /** Drawn over the day's own colours; its dots stay. */
  selectedDay?: string;
  /** The month of this day is shown at first: without it the selected day's, or today's. */
  initialDay?: string;
  /** The first and the last day that can be pressed. */
  firstDay?: string;
  lastDay?: string;
};

/** How far one can scroll where no first or last day says it. */
const MONTHS_EACH_WAY = 120;

/**
 * A scrolling list of months that fills the place it is given.
 *
 * The ready-made calendars draw one kind of mark at a time; here dots, bands, colours and the
 * selection stand together on a day.
 */
export function MonthCalendar({
  ref,
  onDayPress,
  marks = NO_MARKS,
  selectedDay,
  initialDay,
  firstDay,
  lastDay,
}: Props) {
  const styles = useStyles();
  const list = useRef<FlatList<number>>(null);
  const today = useCurrentDay();
  const [startDay] = useState(initialDay ?? (selectedDay || today));
  const startMonth = monthOf(startDay);
  const first = firstDay ? monthOf(firstDay) : startMonth - MONTHS_EACH_WAY;
  const last = Math.max(first, lastDay ? monthOf(lastDay) : startMonth + MONTHS_EACH_WAY);
  const months = Array.from({ length: last - first + 1 }, (_, i) => first + i);
  const offsets = [0];
  for (const month of months) offsets.push(offsets.at(-1)! + monthHeight(month));
  // Months are much to draw: what they open in comes first, and they follow without holding it up.
  const areMonthsDue = useDeferredValue(true, false);
  const indexOf = (month: number) => Math.min(Math.max(month, first), last) - first;

  useImperativeHandle(ref, () => ({
    showDay: (day) =>
      list.current?.scrollToIndex({ index: indexOf(monthOf(day)), animated: false }),
  }));

  return (
    <View {...calendarKeys} style={styles.calendar}>
      <WeekDays style={styles.weekDays} />
      {areMonthsDue && (
        <FlatList
          ref={list}
          data={months}
          keyExtractor={String}
          getItemLayout={(_, index) => ({
            index,
            offset: offsets[index]!,
            length: offsets[index + 1]! - offsets[index]!,
          })}
          initialScrollIndex={indexOf(startMonth)}
          initialNumToRender={3}
          maxToRenderPerBatch={1}
          windowSize={3}
          showsVerticalScrollIndicator={false}
          renderItem={({ item }) => {
            // Given to their own month only, so that the others stay as they are drawn.
            const inMonth = (day?: string) => (day && monthOf(day) === item ? day : undefined);
            return (
              <Month
                month={item}
                marks={marks}
                selectedDay={inMonth(selectedDay)}
                tabDay={inMonth(selectedDay || startDay)}
                today={inMonth(today)}
                firstDay={firstDay}
                lastDay={lastDay}
                onDayPress={onDayPress}
              />
            );
          }}
          extraData={[marks, today, selectedDay, firstDay, lastDay, onDayPress]}
        />
      )}
    </View>
  );
}

const NO_MARKS: DayMarks = {};

const useStyles = makeStyles((theme) => ({
  calendar: { flex: 1, paddingHorizontal: 8 },
  weekDays: {
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
}));
