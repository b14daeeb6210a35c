import type { ThemeMode } from '@/core/theme/styledTheme';

/** Everything of the partner's stands in this colour. */
export const partnerColor = (mode: ThemeMode) => (mode === 'light' ? '#5763af' : '#a3adf0');
