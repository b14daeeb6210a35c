/*
 * Holds the two pieces that the inputs with a sheet have in common: the row that shows a value and
 * opens the sheet, and the heading inside that sheet. Neither keeps state; the caller owns the
 * sheet and its ref.
 */
import type { ReactNode, RefObject } from 'react';
import { View } from 'react-native';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

type RowProps = {
  label: string;
  value: string;
  /** Without a line below. */
  last?: boolean;
  /**
   * Must be the ref that the caller also gives to its sheet. While it is empty, a press does
   * nothing.
   */
  sheet: RefObject<BottomSheetHandle | null>;
};

/** A row with a label and its value, which a sheet changes. */
export function SheetRow({ label, value, last = false, sheet }: RowProps) {
  const styles = useStyles();
  // Label and value are read out as one phrase: "Do godziny" with the value "8:00 " becomes "Do
  // godziny, 8:00".
  return (
    <PressableOpacity
      accessibilityLabel={`${label}, ${value.trim()}`}
      onPress={() => sheet.current?.open()}
      style={[styles.row, !last && styles.line]}
    >
      <Text style={styles.label}>{label}</Text>
      <TextSemiBold style={styles.value}>{value}</TextSemiBold>
    </PressableOpacity>
  );
}

/** The label again, over what the sheet offers; a button may end it. */
export function SheetTitle({ label, children }: { label: string; children?: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}

/**
 * `label` serves both row and heading; its `flex: 1` pushes the value or the button to the far
 * edge.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 50 },
  line: { borderBottomWidth: 0.5, borderColor: theme.borderColorLight },
  label: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  value: { fontSize: 16, color: theme.colorPrimary },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
}));
