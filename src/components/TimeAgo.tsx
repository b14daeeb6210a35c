import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { pl } from 'date-fns/locale/pl';
import type { StyleProp, TextStyle } from 'react-native';
import { parseDate } from '@/core/dates/day';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import { Text } from './Text';

type Props = {
  /** "YYYY-MM-DD HH:mm:ss"; a text that is no date shows nothing. */
  time: string | null | undefined;
  /** What stands before it. */
  lead?: string;
  style?: StyleProp<TextStyle>;
};

/** How much the phone's letters may grow here: a name stands beside it. */
const LARGEST = 1.3;

/** How long ago something was: "przed chwilą", "2 godziny temu". It stays true while it is on screen. */
export function TimeAgo({ time, lead = '', style }: Props) {
  return (
    <Text maxFontSizeMultiplier={LARGEST} style={style}>
      {useEveryMinute(() => lead + timeAgo(time))}
    </Text>
  );
}

const MINUTE_MS = 60_000;

/** The service's clock may run ahead of the phone's: such a time reads as now. */
function timeAgo(time: Props['time']): string {
  const date = parseDate(time);
  if (!date) return '';
  const now = new Date();
  if (now.getTime() - date.getTime() < MINUTE_MS) return 'przed chwilą';
  return formatDistanceStrict(date, now, { addSuffix: true, locale: pl });
}
