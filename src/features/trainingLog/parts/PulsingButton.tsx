import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  label: string;
  icon: IconName;
  onPress: () => void;
  /** There is nothing else to do here yet. */
  pulses: boolean;
};

/** Floats over the lower right corner of a list. */
export function PulsingButton({ label, icon, onPress, pulses }: Props) {
  const styles = useStyles();
  const button = (
    <PressableOpacity onPress={onPress} pressedOpacity={0.9} style={styles.button}>
      <TextSemiBold style={styles.label}>{label}</TextSemiBold>
      <Icon name={icon} size={26} color="#fff" />
    </PressableOpacity>
  );
  return (
    <Pulse key={String(pulses)} endless={pulses} beats={pulses ? 1 : 0} style={styles.place}>
      {button}
    </Pulse>
  );
}

const useStyles = makeStyles(() => ({
  place: { position: 'absolute', right: 30, bottom: 30 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 54,
    paddingHorizontal: 22,
    borderRadius: 27,
    backgroundColor: '#0057ba',
  },
  label: { fontSize: 17, color: '#fff' },
}));
