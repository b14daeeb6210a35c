/*
 * Shows the chosen item on a button and opens a list of all items in an overlay window. The caller
 * owns the choice: `selectedIndex` comes in, `onSelect` reports a new one, and only the open state
 * and the list's place are kept here. Opening measures the button, and `useListPlace` turns that
 * into a position and height for the list. Pressing a row or the space beside the list closes it.
 */
import { useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Icon, type IconName } from './Icon';
import { OverlayWindow } from './overlay/OverlayWindow';
import { useOverlay } from './overlay/useOverlay';
import { PressableOpacity } from './PressableOpacity';
import { focusWhenShown, listKeys } from './select/listKeys';
import { Text } from './Text';

type Props<Item> = {
  /** What a screen reader calls the field. */
  label: string;
  /**
   * Rows are keyed and compared by position, not by content, so equal items may occur twice. If
   * the order changes, the caller has to adjust `selectedIndex` as well.
   */
  items: readonly Item[];
  /** The item shown as chosen; a position outside the list means none. */
  selectedIndex?: number;
  /**
   * Also called when the row already chosen is pressed again.
   */
  onSelect: (item: Item, index: number) => unknown;
  /** Stands on the button while nothing is chosen. */
  defaultButtonText: string;
  /**
   * Defaults to `String`, which suits texts and numbers; plain objects need a function of their
   * own, or each row reads "[object Object]".
   */
  rowText?: (item: Item, index: number) => string;
  /** The chosen item on the closed button; as in its row unless given. */
  buttonText?: (item: Item, index: number) => string;
  icon?: (isOpen: boolean) => IconName;
  /**
   * An upper limit: the list is lower when it has few rows or the window has little room.
   */
  maxListHeight?: number;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  selectedRowTextStyle?: StyleProp<TextStyle>;
};

const chevron = (isOpen: boolean): IconName => (isOpen ? 'chevron-up' : 'chevron-down');

/**
 * Used for the list's height and for its first scroll position as well as for the rows, so all
 * three must agree. With item 5 chosen the list starts at (5 - 2) * 44 = 132, which leaves two
 * rows visible above it; items 0 to 2 start at the top.
 */
const ROW_HEIGHT = 44;
const GAP = 4;

/** A button that opens a list to choose one item from. */
export function Select<Item>({
  label,
  items,
  selectedIndex = -1,
  onSelect,
  defaultButtonText,
  rowText = String,
  buttonText = rowText,
  icon = chevron,
  maxListHeight = 300,
  disabled = false,
  buttonStyle,
  buttonTextStyle,
  selectedRowTextStyle,
}: Props<Item>) {
  const styles = useStyles();
  const theme = useTheme();
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [listPlace, setListPlace] = useState<ViewStyle>({ opacity: 0 }); // until it is known
  // The 2 is for the border, 1 above and 1 below. Three items want 3 * 44 + 2 = 134; ten would
  // want 442 and are held to 300 by default, and the rest is reached by scrolling.
  const findListPlace = useListPlace(Math.min(items.length * ROW_HEIGHT + 2, maxListHeight));

  // The button is measured at each opening, since it may have moved with a scroll or a turned
  // screen. On the first one the list is transparent until the measurement arrives.
  const open = () => {
    setOpen(true);
    // Not `measureInWindow`: on Android it leaves out the status bar, behind which the app is drawn.
    button.current?.measure((_x, _y, width, height, left, top) =>
      setListPlace(findListPlace(left, top, width, height)),
    );
  };
  const close = () => setOpen(false);
  const { overlay, onScreen } = useOverlay({ isOpen, onClose: close, duration: 0 });
  // `close` only asks for a new render, so `onSelect` runs before the list has gone. This differs
  // from `PopupMenu`, which waits until its window is off the screen.
  const choose = (item: Item, index: number) => {
    close();
    onSelect(item, index);
  };

  // Asks whether the position exists, not whether the item is truthy, so 0 or an empty text can be
  // chosen. For two items 0 and 1 pass, while -1 and 2 don't; in an empty list nothing does.
  const chosen = selectedIndex in items;
  const shownText = chosen
    ? buttonText(items[selectedIndex] as Item, selectedIndex)
    : defaultButtonText;
  return (
    <>
      <PressableOpacity
        ref={button}
        accessibilityLabel={`${label}, ${shownText}`}
        accessibilityState={{ disabled, expanded: isOpen }}
        disabled={disabled}
        onPress={open}
        style={[styles.button, buttonStyle]}
      >
        <Text
          numberOfLines={1}
          style={[styles.buttonText, !chosen && styles.defaultText, buttonTextStyle]}
        >
          {shownText}
        </Text>
        <Icon name={icon(isOpen)} size={18} color={theme.colorPrimary} />
      </PressableOpacity>
      <OverlayWindow overlay={overlay} onScreen={onScreen} label={label} onClose={close}>
        <View
          testID="Select__Beside"
          onStartShouldSetResponder={() => true}
          onResponderRelease={close}
          style={StyleSheet.absoluteFill}
        />
        <ScrollView
          aria-label={label}
          contentOffset={{ x: 0, y: Math.max(0, selectedIndex - 2) * ROW_HEIGHT }}
          style={[styles.list, listPlace]}
          {...listKeys}
        >
          {items.map((item, index) => {
            const selected = index === selectedIndex;
            return (
              <PressableOpacity
                key={index}
                ref={index === (chosen ? selectedIndex : 0) ? focusWhenShown : undefined}
                role="option"
                aria-selected={selected}
                onPress={() => choose(item, index)}
                style={styles.row}
              >
                <Text
                  numberOfLines={1}
                  style={[
                    styles.rowText,
                    selected && styles.selectedRowText,
                    selected && selectedRowTextStyle,
                  ]}
                >
                  {rowText(item, index)}
                </Text>
              </PressableOpacity>
            );
          })}
        </ScrollView>
      </OverlayWindow>
    </>
  );
}

/** Under the button, or above it where there is more room. */
function useListPlace(height: number) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // `x` and `y` are the button's corner as `measure` reports it for the page, and the result is
  // laid out from the overlay's top left.
  return (x: number, y: number, width: number, buttonHeight: number): ViewStyle => {
    // One gap parts the list from the button, the other keeps it off the edge of the usable area.
    const roomBelow = window.height - insets.bottom - (y + buttonHeight) - 2 * GAP;
    const roomAbove = y - insets.top - 2 * GAP;
    // Below is kept if the list fits there or the room is no smaller than above; otherwise the
    // list is cut to the room it gets. Say the window is 800 high with insets of 47 and 34, and a
    // button 44 high stands at 600: 114 is left below and 545 above. A list of 300 then goes
    // above, at 600 - 4 - 300 = 296, and ends 4 over the button.
    return height <= roomBelow || roomBelow >= roomAbove
      ? { left: x, width, top: y + buttonHeight + GAP, height: Math.min(height, roomBelow) }
      : {
          left: x,
          width,
          top: y - GAP - Math.min(height, roomAbove),
          height: Math.min(height, roomAbove),
        };
  };
}

/**
 * `row` sets only a least height, so its text must stay on one line and small enough for 44;
 * taller rows would upset the height and scroll position reckoned from `ROW_HEIGHT`.
 */
const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
  },
  buttonText: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  defaultText: { color: theme.inputPlaceholder },
  list: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
    backgroundColor: theme.bgLight,
    boxShadow: '0px 4px 12px #00000026',
  },
  row: { minHeight: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 15 },
  rowText: { fontSize: 15, color: theme.colorPrimary },
  selectedRowText: { color: '#2d8dfd' },
}));
