/*
 * Draws a row of tabs that scrolls sideways when it doesn't fit. It keeps no state of its own: a
 * press hands the tab's key to `onChange`, and the mark moves once the caller passes that key back
 * as `shown`.
 */
import { ScrollView, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

export type SlotTab<Key extends string> = { key: Key; label: string; icon?: IconName };

/**
 * `Key` ties the three together: `shown` and `onChange` are held to the keys that the tabs have.
 */
type Props<Key extends string> = {
  tabs: readonly SlotTab<Key>[];
  shown: Key;
  onChange: (key: Key) => void;
};

/** Where the things come from that fill a slot. */
export function SlotMenu<Key extends string>({ tabs, shown, onChange }: Props<Key>) {
  const styles = useStyles();
  return (
    // With large letters the tabs are wider than a small screen.
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.place}
      contentContainerStyle={styles.whole}
    >
      <View role="tablist" style={styles.menu}>
        {tabs.map(({ key, label, icon }) => {
          const isShown = key === shown;
          // The icon takes its colour as a prop and can't inherit it from the label, so one colour
          // is picked here for both.
          const color = isShown ? styles.shownLabel.color : styles.label.color;
          return (
            <PressableOpacity
              key={key}
              role="tab"
              aria-selected={isShown}
              accessibilityLabel={label}
              onPress={() => onChange(key)}
              pressedOpacity={1}
              style={[styles.tab, isShown && styles.shownTab]}
            >
              {icon && <Icon name={icon} size={18} color={color} />}
              <TextSemiBold style={[styles.label, { color }]}>{label}</TextSemiBold>
            </PressableOpacity>
          );
        })}
      </View>
    </ScrollView>
  );
}

/**
 * `whole` and `menu` grow to the full width, so that a few tabs are spread across it; `place`
 * doesn't grow, or the bar would take up spare height. Each tab has the transparent border, so
 * marking one changes a colour and moves nothing.
 */
const useStyles = makeStyles((theme) => ({
  place: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  whole: { flexGrow: 1 },
  menu: {
    flexGrow: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  shownTab: { borderBottomColor: theme.colorPrimary },
  label: { fontSize: 15, color: theme.inputPlaceholder },
  shownLabel: { color: theme.colorPrimary },
}));
