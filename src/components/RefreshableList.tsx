import { RefreshControl } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { List, type ListProps } from './List';

export type RefreshableListProps<Item> = Omit<
  ListProps<Item>,
  'refreshing' | 'onRefresh' | 'refreshControl'
> & {
  /** A refresh is under way. */
  refreshing: boolean;
  onRefresh: () => unknown;
};

/** A list whose items are loaded anew when it is pulled down. */
export function RefreshableList<Item>({
  refreshing,
  onRefresh,
  ...props
}: RefreshableListProps<Item>) {
  const theme = useTheme();
  return (
    <List
      {...props}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={() => onRefresh()}
          progressViewOffset={props.progressViewOffset}
          tintColor={theme.colorSecondary}
        />
      }
    />
  );
}
