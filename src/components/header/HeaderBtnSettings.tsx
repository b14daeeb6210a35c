/*
 * A header icon button with a cog, which takes the theme's primary colour in light mode and the
 * secondary one otherwise.
 */
import { useTheme } from '@/core/theme/useTheme';
import { HeaderIconBtn } from './HeaderIconBtn';

export function HeaderBtnSettings({ handlePress }: { handlePress: () => unknown }) {
  const theme = useTheme();
  return (
    <HeaderIconBtn
      icon="cog"
      label="Ustawienia"
      handlePress={handlePress}
      color={theme.mode === 'light' ? theme.colorPrimary : theme.colorSecondary}
    />
  );
}
