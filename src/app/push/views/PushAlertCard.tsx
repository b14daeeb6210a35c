/*
 * Lays out an alert's text above a row of its buttons, below the screen's top inset. The views
 * supply the texts and the buttons, and an empty or absent title takes no line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/Text';
import { ScrollingText } from './ScrollingText';

type Props = { title?: string; body: string; /** The buttons. */ children: ReactNode };

/** The white card that all push alerts with buttons share. */
export function PushAlertCard({ title = '', body, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.card, { marginTop: top + 10 }]}>
      {/* However long the text is, the buttons stay on screen. */}
      <ScrollingText>
        {title !== '' && <Text style={styles.title}>{title}</Text>}
        <Text style={styles.body}>{body}</Text>
      </ScrollingText>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

/**
 * The card may shrink, and within it the scrolling text; the button row doesn't, so a long text
 * gives way first. The width is 95% up to a limit: 380 in a space of 400, but 500 in one of 600.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    gap: 10,
    width: '95%',
    maxWidth: 500,
    marginBottom: 10,
    paddingTop: 14,
    paddingBottom: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#e6e6e6',
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0px 3px 12px #00000033',
  },
  title: { marginBottom: 4, fontSize: 17, fontWeight: 'bold', color: '#007bff' },
  body: { fontSize: 15, lineHeight: 20, color: '#444444' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
