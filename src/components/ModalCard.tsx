import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme/makeStyles';
import { Icon } from './Icon';
import { AboveKeyboard } from './keyboard/AboveKeyboard';
import { FieldScroll } from './keyboard/FieldScroll';
import { OverlayWindow } from './overlay/OverlayWindow';
import { useOverlay } from './overlay/useOverlay';
import { PressableOpacity } from './PressableOpacity';

type Props = {
  isOpen: boolean;
  /** Asked for by the backdrop, the close button, the system's back and Escape. */
  onClose: () => void;
  /** What a screen reader calls the card. */
  label: string;
  children: ReactNode;
  /**
   * The card takes the whole height and its content arranges itself in it, with a list of its own
   * for instance. Without it the card is as high as its content, and scrolls where that is too high.
   */
  tall?: boolean;
  /** The content scrolls by itself: with a button below a `FieldScroll`, for instance. */
  scrolls?: boolean;
  /** Stays in sight below whatever scrolls. */
  footer?: ReactNode;
  /** A touch beside the card leaves it open: somebody is in the middle of something there. */
  isFirm?: boolean;
  /** Hangs below the card in place of the cross; it has to close the card. */
  closeButton?: ReactNode;
};

const ZOOM_MS = 250;

/** A card in the middle of the screen. Of two cards beside each other, the first closes first. */
export function ModalCard({
  isOpen,
  onClose,
  label,
  children,
  tall = false,
  scrolls = tall,
  footer,
  isFirm = false,
  closeButton,
}: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { overlay, progress, onScreen, atRest } = useOverlay({
    isOpen,
    onClose,
    duration: ZOOM_MS,
  });
  const zoom = progress.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] });

  return (
    <OverlayWindow overlay={overlay} onScreen={onScreen} label={label} onClose={onClose}>
      {isOpen && (
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: progress }]} />
      )}
      {/* For the finger only: keyboard and screen reader have the close button. */}
      <View
        testID="ModalCard__Beside"
        onStartShouldSetResponder={() => true}
        onResponderRelease={isFirm ? undefined : onClose}
        style={StyleSheet.absoluteFill}
      />
      <AboveKeyboard bottomInset={insets.bottom} style={styles.untouched}>
        {/* Card and button as one: faded apart, some browsers draw a dark square round the button. */}
        <Animated.View
          style={[
            styles.column,
            { paddingTop: insets.top + MARGIN, paddingBottom: insets.bottom + MARGIN },
            { opacity: progress, transform: [{ scale: zoom }] },
          ]}
        >
          <View style={[styles.card, tall && styles.tall]}>
            {/* Moving the bare card is smooth however heavy its content is. */}
            <View
              style={[
                styles.content,
                tall && styles.tall,
                !atRest && styles.hidden,
                !isOpen && styles.untouchable,
              ]}
            >
              {scrolls ? children : <FieldScroll>{children}</FieldScroll>}
              {footer}
            </View>
          </View>
          {closeButton ?? (
            <PressableOpacity
              accessibilityLabel="Zamknij"
              hitSlop={2}
              onPress={onClose}
              style={styles.closeButton}
            >
              <Icon name="close" size={30} color="#000" />
            </PressableOpacity>
          )}
        </Animated.View>
      </AboveKeyboard>
    </OverlayWindow>
  );
}

const MARGIN = 16;

const useStyles = makeStyles((theme) => ({
  backdrop: { backgroundColor: '#000000b3' },
  untouched: { pointerEvents: 'box-none' },
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: MARGIN,
    pointerEvents: 'box-none',
  },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 500,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: theme.bgLight,
  },
  content: { flexShrink: 1 },
  tall: { flex: 1 },
  hidden: { opacity: 0 },
  untouchable: { pointerEvents: 'none' }, // a second tap while it closes would repeat what closed it
  closeButton: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#fff',
  },
}));
