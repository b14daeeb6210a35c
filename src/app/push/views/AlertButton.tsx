import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';

type Props = {
  label: string;
  icon: IconName;
  iconSize?: 18 | 24;
  /** The icon stands before the label. */
  iconFirst?: boolean;
  /** "muted" stands at the right end of the row. */
  kind?: 'solid' | 'raised' | 'plain' | 'muted';
  onPress: () => unknown;
  /** Its action is under way. */
  busy?: boolean;
};

const colors = { solid: '#fff', raised: '#000', plain: '#000', muted: '#a6aeba' };

/** A button of a push alert. Never `disabled`: a tap would go through it and close the alert. */
export function AlertButton(props: Props) {
  const { label, icon, iconSize = 18, iconFirst = false, kind = 'plain', onPress, busy } = props;
  const color = colors[kind];
  return (
    <PressableOpacity
      aria-busy={busy}
      onPress={() => onPress()}
      style={[styles.button, iconFirst && styles.iconFirst, styles[kind], busy && styles.busy]}
    >
      <TextSemiBold style={[styles.label, { color }]}>{label}</TextSemiBold>
      <Icon name={icon} size={iconSize} color={color} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 4,
    borderRadius: 22,
  },
  iconFirst: { flexDirection: 'row-reverse', gap: 8 },
  label: { fontSize: 15 },
  solid: { paddingHorizontal: 16, backgroundColor: '#2b5bc9' },
  raised: { paddingHorizontal: 16, backgroundColor: '#fff', boxShadow: '0px 1px 6px #00000040' },
  plain: {},
  muted: { marginLeft: 'auto' },
  busy: { opacity: 0.5 },
});
