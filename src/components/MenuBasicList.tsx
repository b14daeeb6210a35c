/*
 * Draws a column of text rows, each of which either follows a route or runs an action. The list
 * decides by position which rows get a line and hands `inCard` down; the row turns both into
 * styles. `BusyPressable` runs the press and tells the row when to show a spinner.
 */
import { View } from 'react-native';
import { follow } from '@/core/navigation/navigate';
import type { RouteTarget } from '@/core/navigation/RouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { BusyPressable } from './BusyPressable';
import { Icon } from './Icon';
import { Text } from './Text';

export type MenuBasicListItem = {
  /**
   * Turned into a string for the React key, so 1 and "1" in one menu would clash.
   */
  id: number | string;
  title: string;
  /**
   * Wins over `action` where an item has both; with neither, a press does nothing.
   */
  navigate?: RouteTarget;
  /** Run by a press when there is no `navigate`. A promise keeps the row busy until it settles. */
  action?: () => unknown;
};

type Props = {
  items?: readonly MenuBasicListItem[];
  /** The menu stands inside a card: lower, on a panel of its own. */
  inCard?: boolean;
};

/** A menu of plain text rows. */
export function MenuBasicList({ items = [], inCard = false }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.list, inCard && styles.panel]}>
      {items.map((item, index) => (
        <Row key={String(item.id)} item={item} inCard={inCard} ruled={index < items.length - 1} />
      ))}
    </View>
  );
}

/**
 * `ruled` draws a line below the row. The last row has none: of three items, those at index 0 and
 * 1 are ruled.
 */
type RowProps = { item: MenuBasicListItem; inCard: boolean; ruled: boolean };

function Row({ item, inCard, ruled }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { title, navigate, action } = item;
  return (
    <BusyPressable
      accessibilityLabel={title}
      action={() => (navigate ? follow(navigate) : action?.())}
      hitSlop={inCard ? { top: 2, bottom: 2 } : undefined}
      spinnerSize={16}
      style={[styles.row, inCard && styles.lowRow, ruled && styles.ruled]}
    >
      {(spinner) => (
        <>
          <Text numberOfLines={1} style={[styles.title, inCard && styles.titleOnPanel]}>
            {title}
          </Text>
          {spinner ?? <Icon name="chevron-forward" size={16} color={theme.colorSecondary} />}
        </>
      )}
    </BusyPressable>
  );
}

/**
 * Later styles override earlier ones, so `lowRow` brings the height from 50 down to 40. The
 * `hitSlop` of such a row adds 2 above and 2 below, which makes 44 to touch.
 */
const useStyles = makeStyles((theme) => ({
  list: { paddingHorizontal: 10 },
  panel: {
    marginBottom: 10,
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bgLightSecond,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50 },
  lowRow: { minHeight: 40 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  title: { flex: 1, fontSize: 16, color: theme.colorSecondary },
  titleOnPanel: { color: theme.colorPrimary },
}));
