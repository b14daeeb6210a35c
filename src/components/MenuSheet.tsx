/*
 * Shows a menu in a bottom sheet and runs the pressed row's action after the sheet has closed. The
 * sheet's handle stays here: the caller's `ref` gets a small handle that passes calls on, and each
 * row gets `closeSheet`. A press then goes through a fixed order of closing, asking and acting,
 * held together by one awaited function in `Row`.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { askToRemove } from './alerts/askToRemove';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';
import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { TextSemiBold } from './TextSemiBold';
import { useOnePressAtATime } from './useOnePressAtATime';

export type MenuSheetItem = {
  label: string;
  /** Runs when the sheet has gone, so that it may open a dialog, a camera or a screen. */
  onPress: () => unknown;
  /** Asked before the action runs. */
  question?: string;
  /**
   * Wording for the two buttons of the question; of no effect without `question`.
   */
  answers?: { yes?: string; no?: string };
  description?: string;
  icon?: IconName;
  /** Of the icon alone. */
  iconColor?: string;
  /** The row takes something away: it is red. */
  removes?: boolean;
};

type Props = {
  ref?: Ref<BottomSheetHandle>;
  /** What a screen reader calls the sheet. */
  label: string;
  title?: string;
  /**
   * The label is also the React key, so two items of one menu can't share it.
   */
  items: readonly MenuSheetItem[];
};

/** A sheet with a menu: `menu.current?.open()`. A press closes it, then the row's action runs. */
export function MenuSheet({ ref, label, title, items }: Props) {
  const styles = useStyles();
  const sheet = useRef<BottomSheetHandle>(null);
  // Both methods read `sheet.current` when they are called, not when the handle is made. Before
  // the sheet is mounted they do nothing, and `close` still gives a promise.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: async () => sheet.current?.close(),
  }));
  return (
    <BottomSheet ref={sheet} label={label}>
      <View style={styles.menu}>
        {title !== undefined && <TextSemiBold style={styles.title}>{title}</TextSemiBold>}
        {items.map((item, index) => (
          <Row
            key={item.label}
            item={item}
            ruled={index > 0}
            closeSheet={async () => sheet.current?.close()}
          />
        ))}
      </View>
    </BottomSheet>
  );
}

/**
 * `ruled` draws a line above the row here, so the first row goes without: of three items, those at
 * index 1 and 2 have it.
 */
type RowProps = { item: MenuSheetItem; ruled: boolean; closeSheet: () => Promise<void> };

function Row({ item, ruled, closeSheet }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { label, description, icon, removes = false } = item;
  // Colours the label, and the icon too unless `iconColor` is given. The chevron takes it only in
  // a row that removes.
  const color = removes ? theme.danger : theme.colorPrimary;
  const { press } = useOnePressAtATime(async () => {
    // Has to come first and be awaited: the question is a dialog too, and like the action it must
    // not open over a sheet that is still there.
    await closeSheet();
    // Without a question the right side isn't evaluated and the action runs straight away. A "no"
    // ends the press with nothing done.
    if (!item.question || (await askToRemove(item.question, item.answers))) {
      // Awaited so that the press lasts as long as the action does, and a rejection reaches
      // `useOnePressAtATime` instead of getting lost.
      await item.onPress();
    }
  });
  return (
    <PressableOpacity
      accessibilityLabel={label}
      onPress={press}
      style={[styles.row, ruled && styles.ruled]}
    >
      {icon && <Icon name={icon} size={24} color={item.iconColor ?? color} />}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.label, { color }]}>
          {label}
        </Text>
        {description !== undefined && <Text style={styles.description}>{description}</Text>}
      </View>
      <Icon name="chevron-forward" size={18} color={removes ? color : theme.colorSecondary} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  menu: { paddingHorizontal: 20, paddingBottom: 8 },
  title: { marginBottom: 6, fontSize: 18, color: theme.colorPrimary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingVertical: 8 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 17 },
  description: { fontSize: 14, lineHeight: 19, color: theme.colorSecondary },
}));
