import type { ComponentProps } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { BusyPressable } from './BusyPressable';
import { Icon, type IconName } from './Icon';

type Props = Omit<ComponentProps<typeof BusyPressable>, 'accessibilityLabel' | 'children'> & {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  size: number;
  iconSize: number;
  /** Of the icon, and of the spinner unless that has its own. */
  color?: string;
  /** The face; without one only the outline is drawn. */
  face?: string;
};

/** A round button with an icon, such as the one that adds a row's product. */
export function RoundButton({ icon, label, size, iconSize, color, face, style, ...button }: Props) {
  const theme = useTheme();
  const iconColor = color ?? (face ? '#fff' : theme.colorPrimary);
  return (
    <BusyPressable
      spinnerColor={iconColor}
      {...button}
      accessibilityLabel={label}
      style={[
        {
          width: size,
          height: size,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: size / 2,
        },
        face ? { backgroundColor: face } : { borderWidth: 1, borderColor: theme.borderColorLight },
        style,
      ]}
    >
      <Icon name={icon} size={iconSize} color={iconColor} />
    </BusyPressable>
  );
}
