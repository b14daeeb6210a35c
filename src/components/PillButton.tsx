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
  /** The face; without one only the outline is drawn. */
  color?: string;
  /** Of caption and icon. */
  textColor?: string;
  /** With one of its own the button may be as narrow as its caption. */
  height?: number;
  fontSize?: number;
  /** The caption in the usual weight. */
  isThin?: boolean;
  /** The spinner takes the place of the icon alone. */
  keepsCaption?: boolean;
};

export const PILL_GREEN = '#00d523';

/** A caption in a pill, such as "Zobacz więcej" where a plan is missing. `style` gives it its place. */
export function PillButton({
  label,
  spoken = label,
  onPress,
  icon,
  iconSize = 24,
  iconFirst = false,
  color,
  textColor: ownTextColor,
  height,
  fontSize = 18,
  isThin = false,
  keepsCaption = false,
  style,
  ...button
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const textColor = ownTextColor ?? (color ? '#fff' : theme.colorPrimary);
  const Caption = isThin ? Text : TextSemiBold;
  return (
    <BusyPressable
      spinnerColor={textColor}
      {...button}
      accessibilityLabel={spoken}
      action={onPress}
      style={[
        styles.pill,
        height ? { minHeight: height, borderRadius: height / 2 } : styles.wide,
        color ? { backgroundColor: color } : styles.outlined,
        iconFirst && styles.iconFirst,
        style,
      ]}
    >
      {(spinner) =>
        spinner && !keepsCaption ? (
          spinner
        ) : (
          <>
            <Caption style={[styles.label, { fontSize, color: textColor }]}>{label}</Caption>
            {spinner ?? (icon && <Icon name={icon} size={iconSize} color={textColor} />)}
          </>
        )
      }
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 25,
  },
  wide: { minWidth: 200, paddingHorizontal: 24 },
  iconFirst: { flexDirection: 'row-reverse' },
  outlined: { borderWidth: 1, borderColor: theme.inputBorder },
  label: { flexShrink: 1, textAlign: 'center' },
}));
