import { BusyPressable } from './BusyPressable';
import { Icon, type IconName } from '@/components/Icon';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  label: string;
  /** While the promise it returns is on its way, a spinner stands in place of caption and icon. */
  onPress: () => unknown;
  icon?: IconName;
  iconSize?: number;
  /** The face; without one only the outline is drawn. */
  color?: string;
  disabled?: boolean;
  /** The same action is under way by another road. */
  pending?: boolean;
};

export const PILL_GREEN = '#00d523';

/** A button as wide as its caption asks, such as "Zobacz więcej" where a plan is missing. */
export function PillButton({
  label,
  onPress,
  icon,
  iconSize = 24,
  color,
  disabled,
  pending,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const textColor = color ? '#fff' : theme.colorPrimary;
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={onPress}
      disabled={disabled}
      pending={pending}
      spinnerColor={textColor}
      style={[styles.pill, color ? { backgroundColor: color } : styles.outlined]}
    >
      <TextSemiBold style={[styles.label, { color: textColor }]}>{label}</TextSemiBold>
      {icon && <Icon name={icon} size={iconSize} color={textColor} />}
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 200,
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 25,
  },
  outlined: { borderWidth: 1, borderColor: theme.inputBorder },
  label: { flexShrink: 1, fontSize: 18, textAlign: 'center' },
}));
