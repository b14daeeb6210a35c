import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { RefreshButton } from './RefreshButton';

type Props = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** A refresh is under way. */
  refreshing: boolean;
  onRefresh: () => unknown;
};

/** A browser can't pull: a button above the content loads it anew. */
export function RefreshableScroll({ refreshing, onRefresh, children, ...props }: Props) {
  return (
    <ScrollView {...props}>
      <RefreshButton refreshing={refreshing} onRefresh={onRefresh} />
      {children}
    </ScrollView>
  );
}
