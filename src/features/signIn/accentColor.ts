import type { StyledTheme } from '@/core/theme/styledTheme';

/** The brand blue of links, in the shade that reads well in the display mode. */
export const accentColor = (theme: StyledTheme): string =>
  theme.mode === 'light' ? theme.actionPrimary : theme.actionPrimaryLight;
