/*
 * Draws a compact menu whose rows either open a route or run a function. A press hands the whole
 * item to `followLink`, which chooses between the two. The list keeps no state of its own.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

export type MenuLink = {
  /**
   * Has to be unique as text, because the rows are keyed by `String(id)`: 1 and '1' would clash.
   */
  id: number | string;
  title: string;
  navigate?: { routeName: string; params?: Record<string, unknown> };
  /** Run by a press when there is no `navigate`. */
  action?: () => unknown;
};

/**
 * A route wins when an item has both, and an item with neither does nothing. The field is renamed
 * to `target` because `navigate` would otherwise hide the imported function that is called here.
 */
function followLink({ navigate: target, action }: MenuLink) {
  if (target) navigate(target.routeName, target.params);
  else action?.();
}

/** Low rows of plain text on a panel, for a menu inside a card. */
export function MenuLinksList({ items = [] }: { items?: readonly MenuLink[] }) {
  const styles = useStyles();
  const theme = useTheme();
  // Rows are 40 high, and `hitSlop` adds 2 above and below for a touch height of 44. The dividing
  // line goes under every row but the last: of three rows, the first two have one.
  return (
    <View style={styles.panel}>
      {items.map((item, index) => (
        <PressableOpacity
          key={String(item.id)}
          hitSlop={{ top: 2, bottom: 2 }}
          onPress={() => followLink(item)}
          style={[styles.row, index < items.length - 1 && styles.ruled]}
        >
          <Text numberOfLines={1} style={styles.title}>
            {item.title}
          </Text>
          <Icon name="chevron-forward" size={16} color={theme.colorSecondary} />
        </PressableOpacity>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  panel: {
    marginBottom: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bgLightSecond,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  title: { flex: 1, fontSize: 16, color: theme.colorPrimary },
}));
