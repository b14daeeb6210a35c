import type { ReactNode, RefObject } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { BottomSheetHandle } from './BottomSheet';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';

type Props = {
  sheet: RefObject<BottomSheetHandle | null>;
  /** Text buttons, from the left. */
  children: ReactNode;
};

/** The upper row of a sheet, with its close button at the right. */
export function SheetHeader({ sheet, children }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.header}>
      <View style={styles.buttons}>{children}</View>
      <PressableOpacity
        accessibilityLabel="Zamknij"
        onPress={() => void sheet.current?.close()}
        style={styles.close}
      >
        <Icon name="close-outline" size={26} color={theme.colorPrimary} />
      </PressableOpacity>
    </View>
  );
}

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
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
}));
