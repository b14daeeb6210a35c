import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Animated,
  Keyboard,
  PanResponder,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme/makeStyles';
import { AboveKeyboard } from './keyboard/AboveKeyboard';
import { FieldScroll } from './keyboard/FieldScroll';
import { animationDriver } from './overlay/animationDriver';
import { OverlayWindow } from './overlay/OverlayWindow';
import { useOverlay } from './overlay/useOverlay';
import { useWhenGone } from './overlay/useWhenGone';

export type BottomSheetHandle = {
  open: () => void;
  /** Done when the sheet has gone: then a camera, a dialog or a screen can take its place. */
  close: () => Promise<void>;
};

type Props = {
  ref?: Ref<BottomSheetHandle>;
  /** What a screen reader calls the sheet. */
  label: string;
  /**
   * Made anew at each opening. What has to outlast a closing, such as a half-filled form, is state of
   * whoever draws the sheet.
   */
  children: ReactNode;
  onOpened?: () => void;
  /** The sheet has gone, whoever closed it: its user, the system or another modal that opened. */
  onClosed?: () => void;
  /** Above the safe area; without it the sheet is as high as its content. */
  height?: number;
  /** The content scrolls by itself: then only the handle drags the sheet. */
  scrolls?: boolean;
  backgroundColor?: string;
  handleColor?: string;
};

const SLIDE_MS = 300;
/** A drag closes the sheet when it is this long, or this fast at its end. */
const CLOSING_DISTANCE = 60;
const CLOSING_SPEED = 0.7;

/**
 * A sheet that slides up from the bottom: `sheet.current?.open()`. It closes when dragged down, by a
 * press beside it, by the system's back and by Escape.
 */
export function BottomSheet({
  ref,
  label,
  children,
  onOpened,
  onClosed,
  height,
  scrolls = false,
  backgroundColor,
  handleColor,
}: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const [sheetHeight, setSheetHeight] = useState(height ?? window.height);
  const close = () => setOpen(false);
  const { dragged, isDragging, dragHandlers } = useDragDown(close);
  const { overlay, progress, onScreen, atRest } = useOverlay({
    isOpen,
    onClose: close,
    duration: SLIDE_MS,
  });
  const isGone = !isOpen && !onScreen;
  const whenGone = useWhenGone(isGone, onClosed);
  const tellOpened = useEffectEvent(() => onOpened?.());
  useEffect(() => {
    if (atRest) tellOpened();
  }, [atRest]);

  useImperativeHandle(
    ref,
    () => ({
      open: () => {
        Keyboard.dismiss();
        dragged.setValue(0);
        setOpen(true);
      },
      close: () => {
        setOpen(false);
        return whenGone();
      },
    }),
    [dragged, whenGone],
  );

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [sheetHeight, 0] });
  return (
    <OverlayWindow overlay={overlay} onScreen={onScreen} label={label} onClose={close}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: progress }]} />
      {/* Reversed, so that the sheet comes before the closing area for keyboard and reader. */}
      <AboveKeyboard bottomInset={insets.bottom} style={styles.column}>
        <Animated.View
          {...(scrolls ? {} : dragHandlers)}
          onLayout={(event) => setSheetHeight(event.nativeEvent.layout.height)}
          style={[
            styles.sheet,
            { height: height && height + insets.bottom, paddingBottom: insets.bottom },
            backgroundColor !== undefined && { backgroundColor },
            { transform: [{ translateY: Animated.add(slide, dragged) }] },
          ]}
        >
          <View {...(scrolls ? dragHandlers : {})} style={styles.handleArea}>
            <View
              style={[styles.handle, handleColor !== undefined && { backgroundColor: handleColor }]}
            />
          </View>
          {/* In a browser the end of a drag would press what lies under the pointer. While the sheet
              closes, a second tap would repeat what closed it. */}
          <View style={[styles.content, (isDragging || !isOpen) && styles.untouchable]}>
            {scrolls ? (
              children
            ) : (
              // A small phone's keyboard may leave less room than the content takes.
              <FieldScroll bounces={false}>{children}</FieldScroll>
            )}
          </View>
        </Animated.View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Zamknij"
          onPress={close}
          style={[styles.closingArea, { minHeight: insets.top + 40 }]}
        />
      </AboveKeyboard>
    </OverlayWindow>
  );
}

/** Follows a finger downwards; `onDraggedAway` is kept as first given. */
function useDragDown(onDraggedAway: () => void) {
  const [isDragging, setDragging] = useState(false);
  const [dragged] = useState(() => new Animated.Value(0));
  const [{ panHandlers }] = useState(() => {
    const slideBack = () => {
      setDragging(false);
      Animated.timing(dragged, { toValue: 0, duration: 150, ...animationDriver }).start();
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy > 8 && dy > Math.abs(dx),
      onPanResponderGrant: () => setDragging(true),
      onPanResponderMove: (_event, { dy }) => dragged.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy < CLOSING_DISTANCE && vy < CLOSING_SPEED) return slideBack();
        setDragging(false);
        onDraggedAway();
      },
      onPanResponderTerminate: slideBack,
    });
  });
  return { dragged, isDragging, dragHandlers: panHandlers };
}

const useStyles = makeStyles((theme) => ({
  backdrop: { backgroundColor: '#00000080' },
  column: { flexDirection: 'column-reverse' },
  closingArea: { flex: 1 },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: theme.bgLight,
  },
  content: { flexShrink: 1 },
  untouchable: { pointerEvents: 'none' },
  handleArea: { alignItems: 'center', paddingVertical: 10 },
  handle: {
    width: 35,
    height: 5,
    borderRadius: 5,
    backgroundColor: theme.mode === 'light' ? theme.borderColorLight : theme.bgLightSecond,
  },
}));
