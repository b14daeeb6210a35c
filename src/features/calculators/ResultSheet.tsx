import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';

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
        <PressableOpacity accessibilityLabel="Zamknij" hitSlop={4} onPress={close}>
          <Icon name="close-circle" size={40} color="#000" />
        </PressableOpacity>
      </View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 30 }]}>
        {children}
        <PressableOpacity accessibilityLabel="Gotowe" onPress={close} style={styles.done}>
          <TextSemiBold style={styles.doneLabel}>Gotowe</TextSemiBold>
        </PressableOpacity>
        {footnote}
      </ScrollView>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end', padding: 12 },
  content: { alignItems: 'center', gap: 20, paddingHorizontal: 25 },
  done: {
    height: 50,
    justifyContent: 'center',
    marginVertical: 10,
    paddingHorizontal: 50,
    borderRadius: 25,
    backgroundColor: '#000',
  },
  doneLabel: { fontSize: 18, color: '#fff' },
});
