import type { Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { ErrorBoundary } from './ErrorBoundary';
import { TileFailure } from './TileFailure';

export type ListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/** A `FlatList` in which a row that throws costs this row and not the screen. */
export function List<Item>({ renderItem, ...props }: ListProps<Item>) {
  const renderRow = (row: ListRenderItemInfo<Item>) => (
    <ErrorBoundary fallback={(retry) => <BrokenRow retry={retry} />}>
      <Row row={row} render={renderItem!} />
    </ErrorBoundary>
  );
  return <FlatList {...props} renderItem={renderItem && renderRow} />;
}

type RowProps<Item> = {
  row: ListRenderItemInfo<Item>;
  render: NonNullable<FlatListProps<Item>['renderItem']>;
};

/** A component of its own, so that what `render` itself throws is caught too. */
const Row = <Item,>({ row, render }: RowProps<Item>) => render(row);

function BrokenRow({ retry }: { retry: () => void }) {
  const { colorPrimary } = useTheme();
  return (
    <TileFailure text="Przepraszamy, Wystąpił błąd." color={colorPrimary} handleAction={retry} />
  );
}
