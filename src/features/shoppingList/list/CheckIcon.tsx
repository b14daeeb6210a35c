/*
 * Draws the state it is given and keeps none; both icons share one size, so ticking shifts
 * nothing.
 */
import { Icon } from '@/components/Icon';
import { useTheme } from '@/core/theme/useTheme';

/** A ticked circle or an empty one. */
export function CheckIcon({ checked }: { checked: boolean }) {
  const theme = useTheme();
  return checked ? (
    <Icon name="checkmark-circle" size={28} color="#4abf42" />
  ) : (
    <Icon name="radio-button-off-outline" size={28} color={theme.colorThird} />
  );
}
