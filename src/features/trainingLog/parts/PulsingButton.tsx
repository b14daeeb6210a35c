/*
 * Pins a pill button over the content of its parent by absolute position and wraps it in `Pulse`,
 * which beats endlessly or not at all depending on `pulses`.
 */
import { type IconName } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { Pulse } from '@/components/Pulse';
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
    <PillButton
      label={label}
      icon={icon}
      iconSize={26}
      color="#0057ba"
      height={54}
      fontSize={17}
      onPress={onPress}
      pressedOpacity={0.9}
      style={styles.button}
    />
  );
  // The key changes with `pulses`, so React mounts a new `Pulse` instead of passing new props to
  // one that is already beating.
  return (
    <Pulse key={String(pulses)} endless={pulses} beats={pulses ? 1 : 0} style={styles.place}>
      {button}
    </Pulse>
  );
}

const useStyles = makeStyles(() => ({
  place: { position: 'absolute', right: 30, bottom: 30 },
  button: { gap: 10, paddingHorizontal: 22 },
}));
