import { useState, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** What a screen reader calls it. */
  label: string;
  /** Made anew at each opening. */
  children: ReactNode;
};

/** Photos and films over the whole screen; a swipe down closes them too. */
export function Viewer({ isOpen, onClose, label, children }: Props) {
  const { top } = useSafeAreaInsets();
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > SLOP && dy > 2 * Math.abs(dx),
      onPanResponderRelease: (_, { dy }) => {
        if (dy > CLOSING_DISTANCE) onClose();
      },
    }),
  );
  return (
    <FullScreenModal isOpen={isOpen} onClose={onClose} label={label} backgroundColor="#000">
      <View {...panHandlers} style={styles.content}>
        {children}
      </View>
      <PressableOpacity
        accessibilityLabel="Zamknij"
        hitSlop={8}
        onPress={onClose}
        style={[styles.close, { top: top + 12 }]}
      >
        <Icon name="close-circle" size={44} color="#fff" />
      </PressableOpacity>
    </FullScreenModal>
  );
}

const SLOP = 10;
const CLOSING_DISTANCE = 60;

const styles = StyleSheet.create({
  content: { flex: 1 },
  /** Its cross is a hole, which a bright film would fill. */
  close: { position: 'absolute', right: 12, borderRadius: 22, backgroundColor: '#00000059' },
});
