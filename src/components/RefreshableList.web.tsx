import { isValidElement, type ComponentType, type Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { RefreshButton } from './RefreshButton';

type Props<Item> = Omit<FlatListProps<Item>, 'refreshing' | 'onRefresh' | 'refreshControl'> & {
  ref?: Ref<FlatList<Item>>;
  /** A refresh is under way. */
  refreshing: boolean;
  onRefresh: () => unknown;
};

/** A browser can't pull: a button above the items loads them anew. */
export function RefreshableList<Item>({
  refreshing,
  onRefresh,
  ListHeaderComponent: Header,
  ...props
}: Props<Item>) {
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
