/*
 * Shows the referral orders page by page, with more loaded as the end of the list comes near. Each
 * page gets ids made from the content of its orders before usePages takes it over, because the
 * list needs a key for each row. The state of loading then decides what stands around the rows:
 * the sign of refreshing, the note for an empty list, or the footer. A ref to the list serves both
 * ways back to the top, pulling to refresh and the button at the end.
 */
import { useRef } from 'react';
import { View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyNote } from '@/components/EmptyNote';
import { IconButton } from '@/components/IconButton';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { RefreshableList } from '@/components/RefreshableList';
import { Text } from '@/components/Text';
import { usePages } from '@/core/loading/usePages';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { ReferralOrder } from '../records';
import { getOrdersAPI } from '../requests';
import { OrderListItem } from './OrderListItem';

/**
 * The id is made on the device, so it is good for telling rows apart but not for asking the
 * service about an order.
 */
type Listed = ReferralOrder & { id: string };

/**
 * Referral orders have no id, but their moment, buyer and commission tell them apart. Two that are alike
 * in all of it are counted.
 */
function withIds(orders: ReferralOrder[]): Listed[] {
  const seen = new Map<string, number>();
  return orders.map((order) => {
    // Two orders alike in "d|Anna|50" get the ids "d|Anna|50|0" and "d|Anna|50|1". Ids don't rest
    // on the place in the list, so an order keeps its own when others, unlike it, come in above.
    const content = [order.date, order.name, order.amount].join('|');
    const count = seen.get(content) ?? 0;
    seen.set(content, count + 1);
    return { ...order, id: `${content}|${count}` };
  });
}

/**
 * Stands outside the component so that usePages is given the same function on each render.
 */
async function getPage(page: number) {
  const { items, hasMore } = await getOrdersAPI(page);
  return { items: withIds(items), hasMore };
}

/** Everything that was ordered through the partner's link. */
export default function OrdersScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlatList<Listed>>(null);
  const orders = usePages(getPage);
  const { items, status, page, hasMore } = orders;
  // The ref is null until the list is mounted, and then this does nothing.
  const goToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  // The note about no orders waits for the status "loaded", so it isn't shown while the first
  // answer or a refresh is under way. The next page is asked for when a fifth of the visible
  // height is left below.
  return (
    <View style={styles.screen}>
      <Loaded of={orders}>
        <RefreshableList
          ref={list}
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <OrderListItem order={item} />}
          refreshing={status === 'refreshing'}
          onRefresh={() => {
            // Scrolls up at once, without waiting for the new orders.
            goToTop();
            return orders.refresh();
          }}
          onEndReached={orders.loadMore}
          onEndReachedThreshold={0.2}
          ListEmptyComponent={
            status === 'loaded' ? (
              <EmptyNote
                title="Brak zamówień"
                subtitle="Z Twojego linku polecającego nie dokonano jeszcze żadnego zamówienia."
              />
            ) : null
          }
          ListFooterComponent={
            <LoadMore
              isPending={status === 'loadingMore'}
              isEnded={!hasMore && page > 1}
              goToTop={goToTop}
            />
          }
          contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
        />
      </Loaded>
    </View>
  );
}

/**
 * The list has ended only when there is nothing more and more than one page was read. A list of a
 * single page gets neither the closing text nor the button to the top.
 */
type LoadMoreProps = { isPending: boolean; isEnded: boolean; goToTop: () => void };

function LoadMore({ isPending, isEnded, goToTop }: LoadMoreProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Loading goes before the end, so the two never show together. With neither, the footer stays as
  // an empty box, and its minimum height softens the jump when something appears in it.
  return (
    <View style={styles.footer}>
      {isPending && <Loading />}
      {!isPending && isEnded && (
        <>
          <Text style={styles.end}>Brak starszych zamówień</Text>
          <IconButton
            icon="arrow-up-circle"
            label="Na początek listy"
            size={40}
            iconSize={40}
            color={theme.accent}
            hitSlop={6}
            action={goToTop}
          />
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  list: { paddingTop: 10, paddingHorizontal: 16 },
  footer: { alignItems: 'center', gap: 10, minHeight: 80, paddingVertical: 16 },
  end: { fontSize: 15, color: theme.colorSecondary },
}));
