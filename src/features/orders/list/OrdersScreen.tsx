/*
 * Lists the user's orders page by page and keeps the button for a new order over them. usePages
 * holds the items and the loading state; news of a changed order or a return to the screen scrolls
 * to the top and loads again. Loaded takes care of a failure, and content chooses between waiting,
 * an empty notice and the list, which is also shown without orders when there is a card of
 * additional services to put on top.
 */
import { useRef } from 'react';
import { View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { PillButton } from '@/components/PillButton';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { usePages } from '@/core/loading/usePages';
import { redirectToPurchase } from '@/core/navigation/redirects';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlayService } from '@/features/account/selectors';
import { orderNews } from '../orderNews';
import type { Order } from '../records';
import { getOrdersAPI } from '../requests';
import { useReturn } from '../useReturn';
import { OrdersListItem } from './OrdersListItem';
import { OrdersListPlayItem } from './OrdersListPlayItem';

/** So many orders fill a screen: below them it is worth saying that there are no older ones. */
const SCREENFUL = 5;

/**
 * Turns an answer into what usePages needs. With two pages in all, page 1 has more after it (1 <
 * 2) and page 2 has not.
 */
async function getOrders(page: number) {
  const { orders, total_pages } = await getOrdersAPI(page);
  return { items: orders, hasMore: page < total_pages };
}

/** What the user has ordered, and the way to the next order. */
export default function OrdersScreen() {
  const styles = useStyles();
  const list = useRef<FlatList<Order>>(null);
  const { exists: hasPlay } = useAppSelector(getPlayService);
  const orders = usePages(getOrders, { eachVisit: true }); // one may be paid, cancelled or ready by now
  const { items, status, hasMore } = orders;

  // The list is missing while the first page loads or when there are no orders, hence the optional
  // call; the reload goes ahead either way.
  const refreshList = () => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    return orders.reload();
  };
  // News reloads whatever the state is, also after a failure, unlike the return below.
  orderNews.useNews(() => void refreshList());
  useReturn(() => {
    if (status !== 'error') void refreshList(); // after a failure it asks again by itself
  });

  // The order of the checks matters: without the first one, a user whose orders are still on their
  // way would be told that there are none. Once there are items they stay on screen during a
  // reload, since the waiting view is for an empty list only.
  const content = () => {
    if (items.length === 0 && isOnItsWay(status)) return <Loading />;
    if (items.length === 0 && !hasPlay) return <NoOrders />;
    // The closing words need the last page and more than SCREENFUL orders: 5 orders end in
    // silence, 6 end with the text. The footer itself is there in both cases, because it also
    // keeps room for the button.
    return (
      <List
        ref={list}
        testID="orders"
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <OrdersListItem order={item} />}
        ListHeaderComponent={hasPlay ? <OrdersListPlayItem /> : null}
        ListFooterComponent={
          <View style={styles.footer}>
            {status === 'loadingMore' && <Loading />}
            {!hasMore && items.length > SCREENFUL && (
              <Text style={styles.end}>Brak starszych zamówień...</Text>
            )}
          </View>
        }
        onEndReached={orders.loadMore}
        onEndReachedThreshold={0.2}
        contentContainerStyle={styles.list}
      />
    );
  };

  // The button stands outside Loaded, so a new order can be begun while the list is loading or has
  // failed. It beats as long as there are no items, which includes the first loading.
  return (
    <View style={styles.screen}>
      <Loaded of={orders}>{content}</Loaded>
      <BtnAdd anim={items.length === 0 ? 'pulse' : ''} />
    </View>
  );
}

function NoOrders() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.empty}>
      <Icon name="receipt-outline" size={72} color={theme.colorSecondary} />
      <TextSemiBold style={styles.emptyTitle}>Nie masz jeszcze żadnych zamówień</TextSemiBold>
      <Text style={styles.emptyText}>
        Zamów plan, a znajdziesz tu jego płatność, ankietę i to, na jakim jest etapie.
      </Text>
    </View>
  );
}

/** Begins a new order; it beats while there is none yet. */
function BtnAdd({ anim }: { anim: '' | 'pulse' }) {
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Built once and placed either inside Pulse or directly, so both forms look and act the same.
  const button = (
    <PillButton
      label="Zamów plan"
      icon="cart"
      iconFirst
      color={theme.actionPrimary}
      height={54}
      fontSize={17}
      onPress={redirectToPurchase}
      pressedOpacity={0.9}
      style={styles.add}
    />
  );
  // The safe area is added to the gap: with an inset of 34 the button sits 50 above the edge of
  // the screen.
  return (
    <View style={[styles.addPlace, { bottom: bottom + 16 }]}>
      {anim === 'pulse' ? (
        <Pulse endless pause={1000}>
          {button}
        </Pulse>
      ) : (
        button
      )}
    </View>
  );
}

/**
 * The button floats over the content. Without an inset it takes up the lowest 54 + 16 = 70, which
 * the footer's 100 and the empty notice's bottom padding of 90 both clear. A change of the
 * button's height has to be weighed against these two.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  list: { paddingVertical: 8 },
  footer: { minHeight: 100, paddingTop: 12 }, // the last order shows above the button
  end: { fontSize: 15, textAlign: 'center', color: theme.colorSecondary },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingBottom: 90,
    paddingHorizontal: 32,
  },
  emptyTitle: { fontSize: 20, textAlign: 'center', color: theme.colorPrimary },
  emptyText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
  addPlace: { position: 'absolute', right: 16 },
  add: { paddingHorizontal: 22, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)' },
}));
