import type { StyledTheme } from '@/core/theme/styledTheme';

const colors: Record<string, string | undefined> = {
  waiting: '#ed7117',
  paid: '#03ac13',
  canceled: '#990f02',
};
/** Those that can't be read on a dark ground. */
const darkColors: typeof colors = { canceled: '#ff9aa9' };

/** Of a visit or a payment; undefined for a status that the app doesn't know. */
export const statusColor = (status: string, { mode }: StyledTheme): string | undefined =>
  (mode === 'dark' ? darkColors[status] : undefined) ?? colors[status];
