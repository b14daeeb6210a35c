/*
 * Draws one message as a bubble with its date below. A message with `extendedMessage` is drawn
 * part by part, as texts and links, any other as a single text. Who wrote it decides the side, the
 * colours and, through `spoken`, the label for screen readers. The bubble is memoized, while its
 * date renews itself every minute in a component of its own.
 */
import { memo } from 'react';
import { useWindowDimensions, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { daysBetween, parseDate, today } from '@/core/dates/day';
import { formatDay, shortWeekDay } from '@/core/dates/formatDay';
import { timeSince } from '@/core/dates/timeSince';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import { makeStyles } from '@/core/theme/makeStyles';
import { handleCustomUrl } from './handleCustomUrl';
import { isFromExpert, spoken, type ChatMessage, type ChatMessagePart } from './records';

/** One message: an expert's on the left, the user's on the right. */
export const Message = memo(function Message({ message }: { message: ChatMessage }) {
  const styles = useStyles();
  // In a window 400 wide a message takes at most 340, which leaves a gap on the other writer's
  // side.
  const { width } = useWindowDimensions();
  const isExpert = isFromExpert(message);
  const { extendedMessage: parts } = message;
  const textStyle = [styles.text, isExpert ? styles.expertText : styles.userText];
  return (
    <View style={[styles.column, { maxWidth: width * 0.85 }, isExpert && styles.expertColumn]}>
      <View style={[styles.bubble, isExpert ? styles.expertBubble : styles.userBubble]}>
        {parts ? (
          <ExtendedBody message={message} items={parts} />
        ) : (
          <Text selectable accessibilityLabel={spoken(message, message.message)} style={textStyle}>
            {message.message}
          </Text>
        )}
      </View>
      <SentDate date={message.date} style={[styles.date, !isExpert && styles.userDate]} />
    </View>
  );
});

/**
 * The hook sits here so that the minute's tick renders this text again and not the whole message.
 */
const SentDate = ({ date, style }: { date: string; style: StyleProp<TextStyle> }) => (
  <Text style={style}>{useEveryMinute(() => tellDate(date))}</Text>
);

function ExtendedBody({ message, items }: { message: ChatMessage; items: ChatMessagePart[] }) {
  const styles = useStyles();
  const isExpert = isFromExpert(message);
  // The default covers a link that is left out, so the label and the press handler get a string.
  return items.map(({ type, body, link = '', style }, index) => {
    const Part = style === 'bold' ? TextSemiBold : Text;
    // `userPart` and `userText` share their colour in the light theme and differ in the others.
    const color = isExpert ? styles.expertText : styles.userPart;
    const textStyle = [styles.text, color, index > 0 && styles.nextPart];
    // The first part alone carries the label made by `spoken`; the parts after it are read by
    // their own text. A link without a body is named by its address.
    const label = index === 0 ? spoken(message, body || link) : undefined;
    if (type === 'text') {
      return (
        <Part key={index} selectable accessibilityLabel={label} style={textStyle}>
          {body}
        </Part>
      );
    }
    // A part of any other type draws nothing, so an unfamiliar one doesn't break the message.
    if (type !== 'link') return null;
    return (
      <Part
        key={index}
        accessibilityRole="link"
        accessibilityLabel={label}
        onPress={() => handleCustomUrl(link)}
        style={[textStyle, styles.link]}
      >
        {body || link}
      </Part>
    );
  });
}

/** How long ago, for a week; then the date. */
function tellDate(date: string): string {
  // A date that can't be parsed leaves the line empty instead of showing a wrong time.
  const time = parseDate(date);
  if (!time) return '';
  // Day 7 still reads as time passed; from day 8 on the weekday and full date are shown. Both
  // forms end with the hour.
  if (daysBetween(date, today()) > 7) {
    return `${shortWeekDay(date)}, ${formatDay(time, 'dd MMMM yyyy, HH:mm')}`;
  }
  return `${timeSince(date)}, ${formatDay(time, 'HH:mm')}`;
}

const useStyles = makeStyles((theme) => {
  const isLight = theme.mode === 'light';
  return {
    column: { alignSelf: 'flex-end', marginTop: 14 },
    expertColumn: { alignSelf: 'flex-start' },
    bubble: { paddingVertical: 10, paddingHorizontal: 15, borderRadius: 16 },
    expertBubble: { borderTopLeftRadius: 4, backgroundColor: '#0089FF' },
    userBubble: {
      borderBottomRightRadius: 4,
      borderWidth: 1,
      borderColor: isLight ? '#f2f3f5' : theme.bgLight,
      backgroundColor: theme.bg,
    },
    text: { fontSize: 15, lineHeight: 18 },
    expertText: { color: '#fff' },
    userText: { color: isLight ? '#575759' : theme.colorPrimary },
    userPart: { color: isLight ? '#575759' : theme.colorSecondary },
    nextPart: { marginTop: 8 },
    link: { textDecorationLine: 'underline' },
    date: { marginTop: 4, fontSize: 10, color: '#bdbec2' },
    userDate: { textAlign: 'right' },
  };
});
