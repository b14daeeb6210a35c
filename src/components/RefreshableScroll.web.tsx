import { ScrollView } from 'react-native';
import type { RefreshableScrollProps } from './RefreshableScroll';
import { RefreshButton } from './RefreshButton';

/** A browser can't pull: a button above the content loads it anew. */
export function RefreshableScroll({
  refreshing,
  onRefresh,
  children,
  ...props
}: RefreshableScrollProps) {
  return (
    <ScrollView {...props}>
      <RefreshButton refreshing={refreshing} onRefresh={onRefresh} />
      {children}
    </ScrollView>
  );
}
