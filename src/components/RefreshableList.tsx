import type { Ref } from 'react';
import { FlatList, RefreshControl, type FlatListProps } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';

export type RefreshableListProps<Item> = Omit<
  FlatListProps<Item>,
  'refreshing' | 'onRefresh' | 'refreshControl'
> & {
  ref?: Ref<FlatList<Item>>;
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
    <FlatList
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
