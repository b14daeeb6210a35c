/*
 * Draws one month with its free and chosen days and two buttons for moving between months. The
 * month is not kept here: a button only reports a day through `onChange`, and the picture changes
 * once the parent passes another `month`. Pressing a day goes out separately, through
 * `onDayPress`.
 */
import { View } from 'react-native';
import { calendarKeys } from '@/components/calendar/calendarKeys';
import type { DayMarks } from '@/components/calendar/DayMark';
import { Month } from '@/components/calendar/Month';
import { firstDayOf, monthOf } from '@/components/calendar/months';
import { WeekDays } from '@/components/calendar/WeekDays';
import { type IconName } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Loading } from '@/components/Loading';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { makeStyles } from '@/core/theme/makeStyles';
import type { CalendarSlot } from '../records';

type CalendarProps = {
  /** As `monthOf` counts them. */
  month: number;
  /**
   * Left out while no day should look selected, for instance before the terms are known.
   */
  day?: string;
  /**
   * Decides both which days are coloured and which count as open.
   */
  availableDates: string[];
  /**
   * The slots already chosen; their days get a dot, free or not.
   */
  slots: CalendarSlot[];
  isLoading: boolean;
  /** Another month was asked for; gets its first day, or today. */
  onChange: (day: string) => void;
  onDayPress: (day: string) => void;
};

/** One month, its free days marked, with the way to the next. */
export function FieldCalendar({
  month,
  day,
  availableDates,
  slots,
  isLoading,
  onChange,
  onDayPress,
}: CalendarProps) {
  const styles = useStyles();
  const today = useCurrentDay();
  const thisMonth = monthOf(today);
  // The current month is entered at today and not at its first day, which may already be past.
  const goTo = (wanted: number) => onChange(wanted === thisMonth ? today : firstDayOf(wanted));
  // For a repeated key the later entry replaces the earlier one whole. A day both free and chosen
  // therefore keeps only the entry with the dot, which is why that one has to work out the cell
  // colour again. Two chosen slots on one day still give a single dot.
  const marks: DayMarks = Object.fromEntries([
    ...availableDates.map((free) => [free, { cellColor: styles.free.backgroundColor, bold: true }]),
    ...slots.map(({ date }) => [
      date,
      {
        cellColor: availableDates.includes(date) ? styles.free.backgroundColor : undefined,
        dots: [{ key: 'chosen', color: '#2d8dfd', label: 'wybrany termin' }],
      },
    ]),
  ]);
  return (
    <View {...calendarKeys}>
      <WeekDays style={styles.weekDays} />
      <Month
        month={month}
        marks={marks}
        selectedDay={day}
        tabDay={day}
        today={today}
        isOpen={(one) => availableDates.includes(one)}
        onDayPress={onDayPress}
      />
      <MonthButton
        icon="chevron-back"
        label="Poprzedni miesiąc"
        isLeft
        disabled={month <= thisMonth}
        onPress={() => goTo(month - 1)}
      />
      <MonthButton
        icon="chevron-forward"
        label="Następny miesiąc"
        onPress={() => goTo(month + 1)}
      />
      {isLoading && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
    </View>
  );
}

type MonthButtonProps = {
  icon: IconName;
  label: string;
  isLeft?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * Placed at the left or right edge over the calendar; without `isLeft` it goes to the right.
 */
function MonthButton({ icon, label, isLeft, disabled = false, onPress }: MonthButtonProps) {
  const styles = useStyles();
  return (
    <IconButton
      icon={icon}
      label={label}
      size={48}
      disabled={disabled}
      action={onPress}
      style={[styles.monthButton, isLeft ? { left: 0 } : { right: 0 }, disabled && styles.resting]}
    />
  );
}

/**
 * `free` is only read for its colour, never applied as a style. The month buttons, size 48 at top
 * 32, reach down to 80, where the loading layer begins, so it leaves them uncovered.
 */
const useStyles = makeStyles((theme) => ({
  weekDays: { paddingVertical: 4 },
  free: { backgroundColor: theme.mode === 'light' ? '#d9ebff' : '#1f3a5c' },
  monthButton: { position: 'absolute', top: 32 },
  loading: { position: 'absolute', top: 80, left: 0, right: 0, bottom: 0 },
  resting: { opacity: 0.4 },
}));
