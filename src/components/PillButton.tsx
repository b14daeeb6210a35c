import { ActivityIndicator } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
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
  disabled = false,
  pending = false,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const action = useOnePressAtATime(onPress);
  const isBusy = pending || action.pending;
  const rests = disabled || action.resting || isBusy;
  const textColor = color ? '#fff' : theme.colorPrimary;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: rests, busy: isBusy }}
      disabled={rests}
      onPress={action.press}
      style={[styles.pill, color ? { backgroundColor: color } : styles.outlined]}
    >
      {isBusy ? (
        <ActivityIndicator color={textColor} />
      ) : (
        <>
          <TextSemiBold style={[styles.label, { color: textColor }]}>{label}</TextSemiBold>
          {icon && <Icon name={icon} size={iconSize} color={textColor} />}
        </>
      )}
    </PressableOpacity>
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
