import { Fragment, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Icon, type IconName } from './Icon';
import { OverlayWindow } from './overlay/OverlayWindow';
import { useOverlay } from './overlay/useOverlay';
import { useWhenGone } from './overlay/useWhenGone';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { TextSemiBold } from './TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';

export type MenuItem = {
  label: string;
  /** Runs when the menu has gone, so that it may open a dialog or a modal. Without it the entry is a text to read. */
  onPress?: () => unknown;
  icon?: IconName;
  color?: string;
  checked?: boolean;
  disabled?: boolean;
  /** A line divides it from the entry before. */
  ruled?: boolean;
};

type Props = {
  /** What a screen reader calls the button. */
  label: string;
  items: readonly MenuItem[];
  title?: string;
  /** Only the icons show, side by side. */
  inRow?: boolean;
  /** The button's face; three dots unless given. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** In the window. */
type Place = { left: number; top: number; width: number; height: number };

const GAP = 4;
const MARGIN = 8;

/** A button with a menu that opens beside it, over everything else on the screen. */
export function PopupMenu({ label, children, style, ...menu }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  // A list may have a menu in each row: a menu costs nothing until it is wanted.
  const [isBuilt, setBuilt] = useState(false);
  const [buttonPlace, setButtonPlace] = useState<Place>();

  const open = () => {
    setBuilt(true);
    setOpen(true);
    // Not `measureInWindow`: on Android it leaves out the status bar, behind which the app is drawn.
    button.current?.measure((_x, _y, width, height, left, top) =>
      setButtonPlace({ left, top, width, height }),
    );
  };

  return (
    <>
      <PressableOpacity
        ref={button}
        accessibilityLabel={label}
        accessibilityState={{ expanded: isOpen }}
        hitSlop={4}
        onPress={open}
        style={[!children && styles.dots, style]}
      >
        {children ?? <Icon name="ellipsis-vertical" size={20} color={theme.colorPrimary} />}
      </PressableOpacity>
      {isBuilt && (
        <Menu
          {...menu}
          label={label}
          isOpen={isOpen}
          buttonPlace={buttonPlace}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

type MenuProps = Pick<Props, 'label' | 'items' | 'title' | 'inRow'> & {
  isOpen: boolean;
  buttonPlace?: Place;
  onClose: () => void;
};

function Menu({ label, items, title, inRow = false, isOpen, buttonPlace, onClose }: MenuProps) {
  const styles = useStyles();
  const [height, setHeight] = useState(0); // what all entries take
  const place = useMenuPlace(height, buttonPlace);
  const chosen = useRef<MenuItem>(undefined);
  const { overlay, progress, onScreen } = useOverlay({ isOpen, onClose, duration: 120 });
  useWhenGone(!isOpen && !onScreen, () => {
    const item = chosen.current;
    chosen.current = undefined;
    Promise.resolve(item?.onPress?.()).catch(manageErrors);
  });
  const choose = (item: MenuItem) => {
    chosen.current = item;
    onClose();
  };

  return (
    <OverlayWindow overlay={overlay} onScreen={onScreen} label={label} onClose={onClose}>
      <View
        testID="PopupMenu__Beside"
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View testID="PopupMenu__Room" style={[styles.room, place]}>
        <Animated.View role="menu" style={[styles.menu, { opacity: progress }]}>
          <ScrollView
            horizontal={inRow}
            bounces={false}
            onContentSizeChange={(_width, newHeight) => setHeight(newHeight)}
          >
            {title !== undefined && <TextSemiBold style={styles.title}>{title}</TextSemiBold>}
            {items.map((item) => (
              <Fragment key={item.label}>
                {item.ruled && <View style={inRow ? styles.upright : styles.rule} />}
                <Row item={item} iconOnly={inRow} onPress={() => choose(item)} />
              </Fragment>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </OverlayWindow>
  );
}

type RowProps = { item: MenuItem; iconOnly: boolean; onPress: () => void };

function Row({ item, iconOnly, onPress }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { label, icon, checked, disabled } = item;
  const color = item.color ?? theme.colorPrimary;
  if (!item.onPress) return <Text style={[styles.note, { color }]}>{label}</Text>;
  return (
    <PressableOpacity
      role="menuitem"
      accessibilityLabel={label}
      accessibilityState={{ disabled, selected: checked }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, iconOnly && styles.iconOnly, disabled && styles.disabled]}
    >
      {icon && <Icon name={icon} size={20} color={color} />}
      {!iconOnly && <Text style={[styles.label, { color }]}>{label}</Text>}
      {checked && <Icon name="checkmark" size={20} color={color} />}
    </PressableOpacity>
  );
}

/**
 * The room for the menu: under the button, or above it where there is more; on the side to which the
 * button lies. It is counted from the top, as phones don't agree on where the window ends.
 */
function useMenuPlace(height: number, button?: Place): ViewStyle {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  if (!button) return { opacity: 0 };
  const { left, top, width } = button;
  const bottom = top + button.height;
  const roomBelow = window.height - insets.bottom - bottom - GAP - MARGIN;
  const roomAbove = top - insets.top - GAP - MARGIN;
  const side =
    left + width / 2 < window.width / 2
      ? { left: Math.max(MARGIN, left) }
      : { right: Math.max(MARGIN, window.width - left - width) };
  return height <= roomBelow || roomBelow >= roomAbove
    ? { ...side, top: bottom + GAP, height: roomBelow }
    : { ...side, top: top - GAP - roomAbove, height: roomAbove, justifyContent: 'flex-end' };
}

const useStyles = makeStyles((theme) => ({
  dots: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  room: { position: 'absolute', maxWidth: 300, pointerEvents: 'box-none' },
  menu: {
    maxHeight: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
    backgroundColor: theme.bgLightSecond,
    boxShadow: '0px 4px 16px #00000033',
  },
  title: { paddingHorizontal: 16, paddingTop: 12, fontSize: 14, color: theme.colorPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minWidth: 180,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  iconOnly: { minWidth: 56, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  label: { flexShrink: 1, flexGrow: 1, fontSize: 16 },
  note: { padding: 16, fontSize: 15, lineHeight: 21 },
  rule: { height: 1, backgroundColor: theme.borderColorLight },
  upright: { width: 1, backgroundColor: theme.borderColorLight },
}));
