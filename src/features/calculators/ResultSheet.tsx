/*
 * Shows whatever result it is given in a full-screen modal. It holds no state: the caller owns
 * `isOpen`, and both the cross and "Gotowe" call the same `close`, which has to turn it off. The
 * cross lies outside the scrolling part, so it stays in reach however long the result is.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';

type Props = {
  isOpen: boolean;
  label: string;
  close: () => void;
  children: ReactNode;
  /** Small print below the button. */
  footnote?: ReactNode;
};

/** A calculator's result on white, in both display modes. Only its own buttons close it. */
export function ResultSheet({ isOpen, label, close, children, footnote }: Props) {
  // Keeps the header below the status bar and the end of the content above the bottom edge: an
  // inset of 34 gives a padding of 64.
  const insets = useSafeAreaInsets();
  return (
    <FullScreenModal
      isOpen={isOpen}
      slides
      label={label}
      backgroundColor="#fff"
      onClose={() => undefined}
    >
      <View style={[styles.header, { marginTop: insets.top }]}>
        <IconButton
          icon="close-circle"
          label="Zamknij"
          size={40}
          iconSize={40}
          color="#000"
          hitSlop={4}
          action={close}
        />
      </View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 30 }]}>
        {children}
        <PillButton label="Gotowe" color="#000" height={50} onPress={close} style={styles.done} />
        {footnote}
      </ScrollView>
    </FullScreenModal>
  );
}

/**
 * A plain style sheet is enough, as no style here depends on the theme.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'flex-end', padding: 12 },
  content: { alignItems: 'center', gap: 20, paddingHorizontal: 25 },
  done: { marginVertical: 10, paddingHorizontal: 50 },
});
