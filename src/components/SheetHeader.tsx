/*
 * Lays out a row with the caller's buttons at the left and a close button at the right, which
 * closes the sheet behind the given ref.
 */
import type { ReactNode, RefObject } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import type { BottomSheetHandle } from './BottomSheet';
import { IconButton } from './IconButton';

type Props = {
  /**
   * Read at the press and not while rendering, so it may still hold null when the header is drawn.
   * A press that finds null does nothing.
   */
  sheet: RefObject<BottomSheetHandle | null>;
  /** Text buttons, from the left. */
  children: ReactNode;
};

/** The upper row of a sheet, with its close button at the right. */
export function SheetHeader({ sheet, children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <View style={styles.buttons}>{children}</View>
      <IconButton
        icon="close-outline"
        label="Zamknij"
        size={48}
        iconSize={26}
        action={() => void sheet.current?.close()}
      />
    </View>
  );
}

/**
 * `flex: 1` on the buttons takes the width that the 48-point close button leaves, which keeps that
 * one at the right edge even with no children.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  buttons: { flex: 1, flexDirection: 'row' },
}));
