/*
 * Lays out an option: label and optional info on the left, the caller's control on the right.
 * `isOn` changes only the colour of the texts; role, checked state and press handler come from the
 * caller and pass through to the `Pressable`.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type PressableProps } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = Omit<PressableProps, 'children' | 'style'> & {
  label: string;
  info?: string;
  isOn: boolean;
  /** Shows at the right end whether the option is on. */
  children: ReactNode;
};

/** A row that is pressed anywhere to choose its option. */
export function OptionRow({ label, info, isOn, children, ...pressable }: Props) {
  // The row's own style is set after the passed props, and `Props` leaves `style` out, so callers
  // can't restyle it.
  const styles = useStyles();
  return (
    <Pressable {...pressable} style={styles.row}>
      <View style={styles.texts}>
        <Text style={[styles.label, isOn && styles.textOn]}>{label}</Text>
        {info && <Text style={[styles.info, isOn && styles.textOn]}>{info}</Text>}
      </View>
      {children}
    </Pressable>
  );
}

/**
 * `textOn` stands last in the style arrays, so its colour replaces the resting one.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 60,
    marginHorizontal: 25,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1 },
  label: { fontSize: 18, color: theme.inputPlaceholder },
  info: { marginTop: 2, fontSize: 11, lineHeight: 15, color: theme.inputPlaceholder },
  textOn: { color: theme.colorPrimary },
}));
