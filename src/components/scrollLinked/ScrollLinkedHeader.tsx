import type { ReactNode } from 'react';
import { StyleSheet, View, type Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { makeStyles } from '@/core/theme/makeStyles';
import { ScrollLinked } from './ScrollLinked';

type Props = {
  /** From `useScrollY`. */
  scrollY: Animated.Value;
  /** The scroll offset at which the picture has gone and the header is a bar of its own. */
  filledFrom: number;
  /** The page has come up to the header: presses no longer go through to what it covers. */
  isFilled: boolean;
  onBack: () => void;
  /** The header's height with the phone's status bar. */
  onHeight?: (height: number) => void;
  /** Stands in the middle. */
  children?: ReactNode;
};

const FADE_PX = 10;

/** A header that floats over a page's picture and gets a ground when the picture scrolls away. */
export function ScrollLinkedHeader({
  scrollY,
  filledFrom,
  isFilled,
  onBack,
  onHeight,
  children,
}: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[
        styles.header,
        { paddingTop: insets.top, pointerEvents: isFilled ? 'auto' : 'box-none' },
      ]}
    >
      <ScrollLinked
        scrollY={scrollY}
        opacity={{ at: [filledFrom - FADE_PX, filledFrom], is: [0, 1] }}
        style={[StyleSheet.absoluteFill, styles.ground]}
      />
      <View style={styles.row}>
        <PressableOpacity
          accessibilityLabel="Wstecz"
          hitSlop={6}
          onPress={onBack}
          style={styles.back}
        >
          <Icon name="arrow-back" size={22} color="#000" />
        </PressableOpacity>
        <View style={styles.middle}>{children}</View>
        <View style={styles.counterweight} />
      </View>
    </View>
  );
}

const BUTTON = 34;

const useStyles = makeStyles((theme) => ({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  ground: { backgroundColor: theme.bg, pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  back: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: '#fff',
  },
  middle: { flex: 1, alignItems: 'center', paddingHorizontal: 8, pointerEvents: 'box-none' },
  // As wide as the button, so that the middle is the screen's.
  counterweight: { width: BUTTON },
}));
