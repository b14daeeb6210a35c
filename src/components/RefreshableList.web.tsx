import { isValidElement, type ComponentType } from 'react';
import type { FlatListProps, ViewStyle } from 'react-native';
import { List } from './List';
import type { RefreshableListProps } from './RefreshableList';
import { RefreshButton } from './RefreshButton';

/** A browser can't pull: a button above the items loads them anew. */
export function RefreshableList<Item>({
  refreshing,
  onRefresh,
  ListHeaderComponent: Header,
  style,
  ...props
}: RefreshableListProps<Item>) {
  return (
    <List
      {...props}
      style={[block, style]}
      ListHeaderComponent={
        <>
          <RefreshButton refreshing={refreshing} onRefresh={onRefresh} />
          {renderPart(Header)}
        </>
      }
    />
  );
}

/** As a flexible box, like everything else, it would lay its items out several times over. */
const block = { display: 'block' } as unknown as ViewStyle;

/** A list takes its header as an element or as a component. */
function renderPart(Part: FlatListProps<unknown>['ListHeaderComponent']) {
  if (!Part || isValidElement(Part)) return Part;
  const Component = Part as ComponentType;
  return <Component />;
}
