import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';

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
 * Text that scrolls when it is too long for its place. Unlike with `BannerScroll`, a swipe that begins
 * beside it still closes the alert.
 */
function ScrollingText({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const scrolls = length > place + 1;
  return (
    // Where there is something to scroll, the finger doesn't swipe the alert away.
    <View
      onStartShouldSetResponder={() => scrolls}
      onResponderTerminationRequest={() => false}
      style={styles.place}
    >
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="always"
        onLayout={(event) => setPlace(event.nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setLength(height)}
        style={styles.scroll}
      >
        {children}
      </ScrollView>
    </View>
  );
}

type AlertButtonProps = {
  label: string;
  icon: IconName;
  iconSize?: 18 | 24;
  /** The icon stands before the label. */
  iconFirst?: boolean;
  /** "muted" stands at the right end of the row. */
  kind?: 'solid' | 'raised' | 'plain' | 'muted';
  onPress: () => unknown;
  /** Its action is under way. */
  busy?: boolean;
};

const colors = { solid: '#fff', raised: '#000', plain: '#000', muted: '#a6aeba' };

/** A button of a push alert. Never `disabled`: a tap would go through it and close the alert. */
export function AlertButton(props: AlertButtonProps) {
  const { label, icon, iconSize = 18, iconFirst = false, kind = 'plain', onPress, busy } = props;
  const color = colors[kind];
  return (
    <PressableOpacity
      aria-busy={busy}
      onPress={() => onPress()}
      style={[styles.button, iconFirst && styles.iconFirst, styles[kind], busy && styles.busy]}
    >
      <TextSemiBold style={[styles.label, { color }]}>{label}</TextSemiBold>
      <Icon name={icon} size={iconSize} color={color} />
    </PressableOpacity>
  );
}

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
  place: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 4,
    borderRadius: 22,
  },
  iconFirst: { flexDirection: 'row-reverse', gap: 8 },
  label: { fontSize: 15 },
  solid: { paddingHorizontal: 16, backgroundColor: '#2b5bc9' },
  raised: { paddingHorizontal: 16, backgroundColor: '#fff', boxShadow: '0px 1px 6px #00000040' },
  plain: {},
  muted: { marginLeft: 'auto' },
  busy: { opacity: 0.5 },
});
