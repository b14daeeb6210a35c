/*
 * Shows what usePages has loaded and passes the wishes for more back to it: pulling down calls
 * refresh, nearing the end calls loadMore. Loaded stands around the list and gets the whole state
 * along with the text of the failure. The same state decides what comes below the rows: a spinner,
 * the way back to the top, or nothing.
 */
import { useRef, type ReactElement } from 'react';
import { View, type FlatList } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { RefreshableList } from '@/components/RefreshableList';
import { TextSemiBold } from '@/components/TextSemiBold';
import { getSaidText } from '@/core/errors/getErrorText';
import type { usePages } from '@/core/loading/usePages';
import { makeStyles } from '@/core/theme/makeStyles';

type Props<Item extends { id: unknown }> = {
  list: ReturnType<typeof usePages<Item>>;
  emptyText: string;
  renderItem: (item: Item) => ReactElement;
};

/** A list that comes page by page; from the end of a long one a button leads back to the top. */
export function PagedList<Item extends { id: unknown }>({
  list,
  emptyText,
  renderItem,
}: Props<Item>) {
  const styles = useStyles();
  // Holds the mounted list for the button's scrolling; it is null until the list is there, hence
  // the `?.` below.
  const rows = useRef<FlatList<Item>>(null);
  const { items, status, page, hasMore, loadMore, refresh, failure } = list;

  const footer = () => {
    if (status === 'loadingMore') return <Loading />;
    // With three pages read and no more to come the button shows; a list that ended on page 1 goes
    // without it.
    if (hasMore || page < 2) return null;
    return (
      <IconButton
        icon="arrow-up-circle"
        label="Wróć na początek listy"
        iconSize={32}
        color="#5f6e86"
        hitSlop={6}
        action={() => rows.current?.scrollToOffset({ offset: 0, animated: true })}
        style={styles.toTop}
      />
    );
  };
  // The empty text waits for hasMore to be false, since a page can come out empty while later ones
  // still hold something. footer() is called here, so the list gets an element; a function made
  // anew on each render would count as a new component and be mounted again.
  return (
    <View style={styles.place}>
      <Loaded of={list} errorText={getSaidText(failure)}>
        <RefreshableList
          ref={rows}
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => renderItem(item)}
          refreshing={status === 'refreshing'}
          onRefresh={refresh}
          onEndReached={loadMore}
          onEndReachedThreshold={0.2}
          ListEmptyComponent={
            hasMore ? null : <TextSemiBold style={styles.empty}>{emptyText}</TextSemiBold>
          }
          ListFooterComponent={footer()}
          contentContainerStyle={styles.content}
        />
      </Loaded>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  place: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 8, padding: 16 },
  empty: { marginTop: 40, fontSize: 17, textAlign: 'center', color: theme.colorPrimary },
  toTop: { alignSelf: 'center' },
}));
