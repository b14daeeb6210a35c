import type { ComponentProps } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { BusyPressable } from './BusyPressable';
import { Icon, type IconName } from './Icon';

type Props = Omit<ComponentProps<typeof BusyPressable>, 'accessibilityLabel' | 'children'> & {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  size?: number;
  iconSize?: number;
  /** Of the icon, and of the spinner unless that has its own. */
  color?: string;
};

/** An icon to press, such as a card's cross. */
export function IconButton({
  icon,
  label,
  size = 44,
  iconSize = 24,
  color,
  style,
  ...button
}: Props) {
  const theme = useTheme();
  const iconColor = color ?? theme.colorPrimary;
  return (
    <BusyPressable
      spinnerColor={iconColor}
      {...button}
      accessibilityLabel={label}
      style={[{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }, style]}
    >
      <Icon name={icon} size={iconSize} color={iconColor} />
    </BusyPressable>
  );
}
