import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { parseDate } from '@/core/dates/day';
import { addPad } from '@/core/dates/durationText';
import { useEverySecond } from '@/core/dates/useEverySecond';
import { makeStyles } from '@/core/theme/makeStyles';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How much the phone's letters may grow on a challenge's card, whose shape is fixed. */
export const LARGEST = 1.2;

/** 0 once it is over, and for what is no date. */
const secondsUntil = (date: Date | null): number =>
  Math.max(0, Math.floor(Number(date) / 1000) - Math.floor(Date.now() / 1000));

/** Counts down to "YYYY-MM-DD HH:mm:ss". */
export function Timer({ endDate }: { endDate: string }) {
  const styles = useStyles();
  const end = parseDate(endDate);
  const left = useEverySecond(() => secondsUntil(end), true, end);
  const parts = [
    { label: 'Dni', value: Math.floor(left / DAY) },
    { label: 'Godz.', value: Math.floor(left / HOUR) % 24 },
    { label: 'Min.', value: Math.floor(left / MINUTE) % 60 },
    { label: 'Sek.', value: left % 60 },
  ];
  return (
    <View style={styles.row}>
      {parts.map(({ label, value }) => (
        <View key={label} style={styles.part}>
          <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.value}>
            {addPad(value)}
          </TextSemiBold>
          <Text maxFontSizeMultiplier={LARGEST} style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 4 },
  part: {
    flexShrink: 1, // beside the next card there is little room on a small phone
    minWidth: 44,
    flexBasis: 56,
    alignItems: 'center',
    paddingVertical: 3,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: '#00000026',
  },
  value: { fontSize: 20, lineHeight: 24, fontVariant: ['tabular-nums'], color: '#fff' },
  label: { fontSize: 12, lineHeight: 15, color: '#fff' },
}));
