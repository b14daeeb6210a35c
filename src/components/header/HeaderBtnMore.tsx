/*
 * A header icon button with three dots, set apart from the plain ones by a rounded background in
 * the theme's light colour.
 */
import { useTheme } from '@/core/theme/useTheme';
import { HeaderIconBtn } from './HeaderIconBtn';

/** Opens the screen's own menu. */
export function HeaderBtnMore({ handlePress }: { handlePress: () => unknown }) {
  const theme = useTheme();
  return (
    <HeaderIconBtn
      icon="ellipsis-vertical"
      label="Więcej opcji"
      handlePress={handlePress}
      style={{ borderRadius: 8, backgroundColor: theme.bgLight }}
    />
  );
}
