/*
 * Shows the selected day as a pressable header: a name, the number of the week and the full date.
 * The name is relative to the current day if the date is near, otherwise the day of the week.
 */
import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { useAnnouncedChanges } from '@/components/useAnnouncedChanges';
import { daysBetween } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { makeStyles } from '@/core/theme/makeStyles';

/**
 * The keys are distances in days from today, negative for the past; the number from `daysBetween`
 * is turned into such a string on lookup.
 */
const nearDays: Record<string, string> = { '-1': 'Wczoraj', '0': 'Dzisiaj', '1': 'Jutro' };

type Props = { date: string; showCalendar: () => void };

/** Says which day is shown, and opens the calendar. */
export function DayInfo({ date, showCalendar }: Props) {
  const styles = useStyles();
  const weekDay = formatDay(date, 'EEEE');
  // Three days ahead has no entry in the table, so the weekday is used with its first letter
  // raised: 'środa' becomes 'Środa'.
  const name =
    nearDays[daysBetween(useCurrentDay(), date)] ??
    weekDay.charAt(0).toUpperCase() + weekDay.slice(1);
  const fullDate = formatDay(date, 'dd MMMM yyyy');
  // Name and date go together, since the weekday alone would be the same a week later.
  useAnnouncedChanges(`${name}, ${fullDate}`);
  return (
    <PressableOpacity
      accessibilityHint="Otwiera kalendarz"
      onPress={showCalendar}
      style={styles.info}
    >
      <View style={styles.infoRow}>
        <TextBlack style={styles.dayName}>{name}</TextBlack>
        <Text style={styles.week}>Tydzień {formatDay(date, 'I')}</Text>
      </View>
      <TextBlack style={styles.date}>{fullDate}</TextBlack>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  info: { paddingVertical: 10, paddingHorizontal: 16 },
  infoRow: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  dayName: { fontSize: 20, lineHeight: 26, color: theme.colorPrimary },
  week: { fontSize: 14, color: theme.inputPlaceholder },
  date: { fontSize: 15, lineHeight: 20, color: theme.inputPlaceholder },
}));
