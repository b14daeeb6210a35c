/*
 * Draws a toast's icon, title and any further content in one box, placed below the status bar or
 * notch.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/components/Icon';
import { TextSemiBold } from '@/components/TextSemiBold';

type Props = { title: string; icon?: IconName; children?: ReactNode };

/** The dark box that all toasts share. */
export function Toast({ title, icon, children }: Props) {
  // The inset differs by device, so it is added at render: an inset of 47 puts the box 57 from the
  // top.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.box, { marginTop: top + 10 }]}>
      <View style={styles.row}>
        {icon && <Icon name={icon} size={24} color={WHITE} />}
        <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      </View>
      {children}
    </View>
  );
}

const WHITE = '#ffffffe6';

/**
 * The width is 94% of the parent up to 500: a parent of 400 gives 376, one of 1000 gives 500.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    width: '94%',
    maxWidth: 500,
    marginBottom: 10,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#ffffff26', // sets it off from a dark screen
    borderRadius: 12,
    backgroundColor: '#262626f2',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 16, textAlign: 'center', color: WHITE },
});
