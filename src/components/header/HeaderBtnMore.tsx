import { useTheme } from '@/core/theme/useTheme';
import { HeaderIconBtn } from './HeaderIconBtn';

type Props = { handlePress: () => unknown; color?: string };

/** Opens the screen's own menu. */
export function HeaderBtnMore({ handlePress, color }: Props) {
  const theme = useTheme();
  return (
    <HeaderIconBtn
      icon="ellipsis-vertical"
      label="Więcej opcji"
      handlePress={handlePress}
      color={color}
      style={{ borderRadius: 8, backgroundColor: theme.bgLight }}
    />
  );
}
