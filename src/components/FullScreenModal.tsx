import type { ReactNode } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { OverlayWindow } from './overlay/OverlayWindow';
import { useOverlay } from './overlay/useOverlay';

type Props = {
  isOpen: boolean;
  /** Asked for by the system's back and Escape; the content has a button of its own for it. */
  onClose: () => void;
  /** What a screen reader calls it. */
  label: string;
  children: ReactNode;
  /** It slides up from the bottom; else it fades in. */
  slides?: boolean;
  backgroundColor?: string;
};

/** A modal that covers the whole screen. Its content keeps clear of the system's bars by itself. */
export function FullScreenModal({
  isOpen,
  onClose,
  label,
  children,
  slides = false,
  backgroundColor,
}: Props) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const { overlay, progress, onScreen } = useOverlay({ isOpen, onClose, duration: 300 });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <OverlayWindow overlay={overlay} onScreen={onScreen} label={label} onClose={onClose}>
      <Animated.View
        style={[
          styles.screen,
          backgroundColor !== undefined && { backgroundColor },
          slides ? { transform: [{ translateY }] } : { opacity: progress },
          !isOpen && styles.untouchable,
        ]}
      >
        {children}
      </Animated.View>
    </OverlayWindow>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  untouchable: { pointerEvents: 'none' }, // a second tap while it closes would repeat what closed it
}));
