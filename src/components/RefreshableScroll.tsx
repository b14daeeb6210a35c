import type { Ref } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';

export type RefreshableScrollProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** A refresh is under way. */
  refreshing: boolean;
  onRefresh: () => unknown;
};

/** A scroll view whose content is loaded anew when pulled down. */
export function RefreshableScroll({ refreshing, onRefresh, ...props }: RefreshableScrollProps) {
  const theme = useTheme();
  return (
    <ScrollView
      {...props}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={() => onRefresh()}
          tintColor={theme.colorSecondary}
        />
      }
    />
  );
}
