import { memo, type Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { ErrorBoundary } from './ErrorBoundary';
import { ListCell } from './ListCell';
import { TileFailure } from './TileFailure';

export type ListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/** A `FlatList` in which a row that throws costs this row and not the screen. */
export function List<Item>({ renderItem, ...props }: ListProps<Item>) {
  const renderRow = (row: ListRenderItemInfo<Item>) => (
    <Row {...row} renderItem={renderItem as RowProps['renderItem']} />
  );
  return (
    <FlatList {...props} CellRendererComponent={ListCell} renderItem={renderItem && renderRow} />
  );
}

type RowProps = ListRenderItemInfo<unknown> & {
  renderItem: (row: ListRenderItemInfo<unknown>) => React.ReactElement | null;
};

/** `memo`, since a list draws all its rows anew with every screenful that it is scrolled. */
const Row = memo(function Row(props: RowProps) {
  return (
    <ErrorBoundary fallback={(retry) => <BrokenRow retry={retry} />}>
      <Content {...props} />
    </ErrorBoundary>
  );
});

/** A component of its own, so that what `renderItem` itself throws is caught too. */
const Content = ({ renderItem, ...row }: RowProps) => renderItem(row);

function BrokenRow({ retry }: { retry: () => void }) {
  const { colorPrimary } = useTheme();
  return (
    <TileFailure text="Przepraszamy, Wystąpił błąd." color={colorPrimary} handleAction={retry} />
  );
}
