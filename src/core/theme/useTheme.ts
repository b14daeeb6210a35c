import { useDisplayMode } from './DisplayModeProvider';
import type { StyledTheme } from './styledTheme';

/** The colour tokens of the current display mode. */
export const useTheme = (): StyledTheme => useDisplayMode().styledTheme;
