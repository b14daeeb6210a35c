import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';

export type MenuBasicListItem = {
  id: number;
  title: string;
  navigate?: { routeName: string; params?: Record<string, unknown> };
  /** Run by a press when there is no `navigate`. */
  action?: () => unknown;
};

function followItem({ navigate: target, action }: MenuBasicListItem) {
  if (target) navigate(target.routeName, target.params);
  else action?.();
}

/** A menu of plain text rows. */
export function MenuBasicList({ items = [] }: { items?: readonly MenuBasicListItem[] }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <PressableOpacity
          key={String(item.id)}
          accessibilityLabel={item.title}
          onPress={() => followItem(item)}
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
  list: { paddingHorizontal: 10 },
  row: { flexDirection: 'row', alignItems: 'center', height: 50 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  title: { flex: 1, fontSize: 16, color: theme.colorSecondary },
}));
