import { defaultHeaderOptions } from '@/components/header/headerPresets';
import { useTheme } from '@/core/theme/useTheme';

/** The screen options that every stack with headers starts from. */
export function useStackOptions() {
  const theme = useTheme();
  return { ...defaultHeaderOptions(), headerTintColor: theme.colorPrimary };
}
