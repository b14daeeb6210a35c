import { isValidElement, type ComponentType } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import type { RefreshableListProps } from './RefreshableList';
import { RefreshButton } from './RefreshButton';

/** A browser can't pull: a button above the items loads them anew. */
export function RefreshableList<Item>({
  refreshing,
  onRefresh,
  ListHeaderComponent: Header,
  ...props
}: RefreshableListProps<Item>) {
  return (
    <FlatList
      {...props}
      ListHeaderComponent={
        <>
          <RefreshButton refreshing={refreshing} onRefresh={onRefresh} />
          {renderPart(Header)}
        </>
      }
    />
  );
}

/** A list takes its header as an element or as a component. */
function renderPart(Part: FlatListProps<unknown>['ListHeaderComponent']) {
  if (!Part || isValidElement(Part)) return Part;
  const Component = Part as ComponentType;
  return <Component />;
}
