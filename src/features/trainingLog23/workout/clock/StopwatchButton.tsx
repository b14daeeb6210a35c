import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';

type Props = {
  label: string;
  icon?: IconName;
  onPress: () => void;
  /** What one mostly wants here. */
  main?: boolean;
};

/** Each press puts other buttons in the place of these. */
export function StopwatchButton({ label, icon, onPress, main = false }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const color = main ? '#fff' : theme.colorPrimary;
  return (
    <PressableOpacity
      onPress={() => {
        ignoreSecondTap();
        onPress();
      }}
      style={[styles.button, main && styles.main]}
    >
      {icon && <Icon name={icon} size={20} color={color} />}
      <TextSemiBold style={[styles.label, { color }]}>{label}</TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 22,
  },
  main: { borderColor: theme.actionPrimary, backgroundColor: theme.actionPrimary },
  label: { fontSize: 16 },
}));
