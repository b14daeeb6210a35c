import type { ComponentProps } from 'react';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { BusyPressable } from './BusyPressable';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { TextSemiBold } from './TextSemiBold';

type Props = Omit<
  ComponentProps<typeof BusyPressable>,
  'action' | 'accessibilityLabel' | 'children'
> & {
  label: string;
  /** What a screen reader says where the caption alone is too short. */
  spoken?: string;
  /** While the promise it returns is on its way, a spinner stands in place of caption and icon. */
  onPress: () => unknown;
  icon?: IconName;
  iconSize?: number;
  /** The icon stands before the caption. */
  iconFirst?: boolean;
  /** Of caption and icon. */
  color?: string;
  fontSize?: number;
  /** The caption in the usual weight. */
  isThin?: boolean;
  /** The spinner takes the place of the icon alone. */
  keepsCaption?: boolean;
};

/** A caption to press, such as "Zmień". */
export function TextButton({
  label,
  spoken = label,
  onPress,
  icon,
  iconSize = 18,
  iconFirst = false,
  color,
  fontSize = 16,
  isThin = false,
  keepsCaption = false,
  style,
  ...button
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const textColor = color ?? theme.accent;
  const Caption = isThin ? Text : TextSemiBold;
  return (
    <BusyPressable
      spinnerColor={textColor}
      {...button}
      accessibilityLabel={spoken}
      action={onPress}
      style={[styles.button, style]}
    >
      {(spinner) => {
        if (spinner && !keepsCaption) return spinner;
        const sign = spinner ?? (icon && <Icon name={icon} size={iconSize} color={textColor} />);
        return (
          <>
            {iconFirst && sign}
            <Caption style={[styles.label, { fontSize, color: textColor }]}>{label}</Caption>
            {!iconFirst && sign}
          </>
        );
      }}
    </BusyPressable>
  );
}

const useStyles = makeStyles(() => ({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  label: { flexShrink: 1, textAlign: 'center' },
}));
