/*
 * Draws the buttons of the workout screen and the pieces that lay them out in a bar. Each button
 * fixes its own icon, colour and size and builds on a shared one: `RoundButton`, `PillButton`, or
 * the local `DiscButton` for the pills with a white disc. They hold no state, so the caller
 * supplies `onPress` and, for the finish button, tells it when to look busy.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { RoundButton } from '@/components/RoundButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

/** The buttons of the workout screen, and the bar in which they stand. */

type Children = { children: ReactNode };
/**
 * The buttons do not wait for a promise that `onPress` returns, so handling its failure and
 * tracking its progress are up to the caller.
 */
type BtnProps = {
  onPress: () => unknown;
  /** Null shows no text. */
  label?: string | null;
};

export function BtnActionsWrapper({ children }: Children) {
  return <View style={useStyles().wrapper}>{children}</View>;
}

export function BtnActionsRow({ children }: Children) {
  return <View style={useStyles().row}>{children}</View>;
}

/** Takes the width that the other cells of the row leave. */
export function BtnActionsColFull({ children }: Children) {
  return <View style={useStyles().fullColumn}>{children}</View>;
}

export const BtnBack = ({ onPress }: Pick<BtnProps, 'onPress'>) => (
  <RoundButton
    icon="arrow-back"
    label="Wróć"
    size={44}
    iconSize={26.4}
    color={GREY}
    pressedOpacity={0.9}
    action={() => void onPress()}
  />
);

/**
 * The default stands in only for a label that is left out. Null gets past it and becomes '' here,
 * since the pill is given a string.
 */
export function BtnSkip({ onPress, label = 'Dalej' }: BtnProps) {
  const styles = useStyles();
  return (
    <PillButton
      label={label ?? ''}
      textColor={GREY}
      height={44}
      fontSize={16}
      pressedOpacity={0.9}
      onPress={() => void onPress()}
      style={styles.skip}
    />
  );
}

/**
 * `label` is taken out of the props before they are spread, so a label passed as undefined cannot
 * overwrite the default. The other disc buttons do the same.
 */
export const BtnNext = ({ label = 'Dalej', ...props }: BtnProps) => (
  <DiscButton small icon="arrow-forward" color={BLUE} label={label} {...props} />
);

export const BtnChecked = ({ label = 'Dalej', ...props }: BtnProps) => (
  <DiscButton icon="checkmark-done" color={BLUE} label={label} {...props} />
);

/** Busy while the workout is on its way to the service. */
export const BtnFinish = ({
  label = 'Zakończ trening',
  ...props
}: BtnProps & { pending: boolean }) => (
  <DiscButton icon="checkmark-done" color={GREEN} label={label} {...props} />
);

/**
 * Pulses without end, with a pause of two seconds, or stands still when `animation` is null.
 * Changing `animation` while the button shows puts another element in its place, so React mounts
 * the button anew.
 */
export function BtnStart({
  onPress,
  label = 'Rozpocznij trening',
  animation,
}: BtnProps & { animation: 'pulse' | null }) {
  const styles = useStyles();
  const button = (
    <PillButton
      label={label ?? ''}
      icon="radio-button-on"
      iconFirst
      color={BLUE}
      height={60}
      pressedOpacity={0.9}
      onPress={() => void onPress()}
      style={styles.start}
    />
  );
  return animation === 'pulse' ? (
    <Pulse endless pause={2000}>
      {button}
    </Pulse>
  ) : (
    button
  );
}

/**
 * These colours stand below components that use them, which works because they are read only when
 * a button renders, after the whole module has run.
 */
const BLUE = '#0057ba';
const GREEN = '#67cc0d';
const GREY = '#717b87';

type DiscProps = BtnProps & { icon: IconName; color: string; small?: boolean; pending?: boolean };

/** A pill with an icon on a white disc at its right end. */
function DiscButton({ icon, color, small = false, pending = false, label, onPress }: DiscProps) {
  const styles = useStyles();
  // While pending, the pill takes no presses and a spinner replaces the text. The accessibility
  // label stays, so screen readers can still name the busy button.
  return (
    <PressableOpacity
      accessibilityLabel={label ?? undefined}
      accessibilityState={{ disabled: pending, busy: pending }}
      disabled={pending}
      pressedOpacity={0.9}
      onPress={() => onPress()}
      style={[small ? styles.small : styles.large, { backgroundColor: color }]}
    >
      {pending ? (
        <ActivityIndicator color="#fff" />
      ) : (
        <TextSemiBold style={small ? styles.smallLabel : styles.label}>{label}</TextSemiBold>
      )}
      <View style={[styles.disc, small && styles.smallDisc]}>
        <Icon name={icon} size={small ? 26.4 : 36} color={color} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The disc keeps 4 free above and below: a pill of 60 leaves 52, a small one of 44 leaves 36, and
 * each radius is half the size. A change to a pill's height has to be carried over to its disc.
 * Being absolute, the disc takes no room in the row, so it does not push the text aside. The
 * wrapper's shadow is moved up by 4, onto what lies above the bar.
 */
const useStyles = makeStyles((theme) => ({
  wrapper: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: theme.bg,
    boxShadow: '0px -4px 16px #0000001f',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fullColumn: { flex: 1 },
  large: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 60,
    borderRadius: 30,
  },
  small: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
  },
  start: { gap: 10 },
  skip: { borderColor: theme.borderColorLight },
  label: { fontSize: 18, color: '#fff' },
  smallLabel: { fontSize: 16, color: '#fff' },
  disc: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: '#fff',
  },
  smallDisc: { width: 36, height: 36, borderRadius: 18 },
}));
