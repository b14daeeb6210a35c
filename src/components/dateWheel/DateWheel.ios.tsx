/*
 * Shows the system date picker as a spinner in Polish. Both limits are stretched to take in the
 * value, so one outside the range is still shown: with a latest day in 2019 and a value in 2023,
 * the maximum becomes that value.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { max } from 'date-fns/max';
import { min } from 'date-fns/min';
import { useTheme } from '@/core/theme/useTheme';
import { anyDay, type DateWheelProps } from './DateWheelProps';

/** The system's wheel. */
export function DateWheel({
  value,
  earliest = anyDay.earliest,
  latest = anyDay.latest,
  onChange,
}: DateWheelProps) {
  const theme = useTheme();
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      locale="pl-PL"
      value={value}
      minimumDate={min([earliest, value])}
      maximumDate={max([latest, value])}
      textColor={theme.colorPrimary}
      themeVariant={theme.mode}
      onValueChange={(_event, date) => onChange(date)}
      style={{ alignSelf: 'center' }} // it has a width of its own
    />
  );
}
