/*
 * Puts together the partner's home: two figures of earnings, how the program works, the link to
 * share, a menu and the latest orders. One request for the dashboard feeds the figures and the
 * orders, while the link comes from the store. So the rest of the screen stands at once and stays
 * usable when that request is slow or fails. Pulling down repeats the request.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuBasicList, type MenuBasicListItem } from '@/components/MenuBasicList';
import { PillButton } from '@/components/PillButton';
import { RefreshableScroll } from '@/components/RefreshableScroll';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useLatestDay } from '@/core/dates/useLatestDay';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { settings } from '@/core/settings';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { ppService } from '@/features/account/selectors';
import { formatCurrency } from '@/core/numbers/prices';
import { OrderListItem } from '../lists/OrderListItem';
import type { ReferralOrder } from '../records';
import { getDashboardAPI } from '../requests';
import { WidgetShare } from '../share/WidgetShare';

/**
 * The route names must match screens that are registered in the navigation, and the rows appear in
 * this order.
 */
const menu: MenuBasicListItem[] = [
  { id: 1, title: 'Polecone zamówienia', navigate: { routeName: 'PpOrders' } },
  { id: 2, title: 'Tabela prowizji', navigate: { routeName: 'PpProvisions' } },
  { id: 3, title: 'Raporty', navigate: { routeName: 'PpReports' } },
  { id: 4, title: 'Wypłaty', navigate: { routeName: 'PpPaycheckHistory' } },
  { id: 5, title: 'Dane do wypłaty', navigate: { routeName: 'PpSettings' } },
];

/** What a partner has earned, the link to earn more, and everything about it. */
export function BrowseScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { tracking } = useAppSelector(ppService);
  // Yesterday's earnings never stand there as today's.
  const { data, status, refresh } = useLoaded(getDashboardAPI, { of: useLatestDay() });

  // Figures that were loaded go on showing for as long as there is data, also during a refresh.
  // Without data, three dots mean that it is still coming and two dashes that it isn't, so a
  // failure never looks like earnings of zero.
  const figure = (amount: unknown) => {
    if (data) return formatCurrency(amount);
    return isOnItsWay(status) ? '...' : '--';
  };

  // Until the dashboard is there, the latest orders get an empty list and take up no room.
  return (
    <RefreshableScroll
      refreshing={status === 'refreshing'}
      onRefresh={refresh}
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <View style={styles.stats}>
        <Tile title="Dzisiejsze zarobki" value={figure(data?.today)} />
        <Tile title="Saldo konta" value={figure(data?.totalBalance)} />
      </View>
      <MainInfo />
      <WidgetShare tracking={tracking} />
      <View style={styles.menu}>
        <MenuBasicList items={menu} />
      </View>
      <LastOrders items={data?.items ?? []} />
    </RefreshableScroll>
  );
}

function Tile({ title, value }: { title: string; value: string }) {
  const styles = useStyles();
  // The value grows with the system's font size only up to 1.2 times, from 26 to about 31, because
  // two tiles share the width and a long amount would break. The currency is nested in the same
  // text, so it sits on the line of the number.
  return (
    <View style={styles.tile}>
      <Text style={styles.tileTitle}>{title}</Text>
      <TextBlack maxFontSizeMultiplier={1.2} style={styles.tileValue}>
        {value} <Text style={styles.tileCurrency}>zł</Text>
      </TextBlack>
    </View>
  );
}

/**
 * The 25% in this text is the same rate by which figures.test.ts checks the table of commissions,
 * and RegisterScreen shows it too. A new rate has to be changed in each of these places, as the
 * texts aren't derived from the table.
 */
function MainInfo() {
  const styles = useStyles();
  return (
    <View>
      <TextSemiBold style={styles.heading}>Jak to działa?</TextSemiBold>
      <Text style={styles.text}>
        Za każdy zakup dokonany przy pomocy twojego linka polecającego otrzymujesz prowizję w
        wysokości 25% wartości netto zamówienia.
        {'\n\n'}
        Prowizję możesz wypłacić po przekroczeniu wartości co najmniej 100 zł. O chęci wypłaty
        prowizji zgromadzonej w programie partnerskim poinformuj nas poprzez kontakt z ekspertem lub
        drogą mailową, wysyłając wiadomość na adres{' '}
        <TextSemiBold style={styles.email}>{settings.partnerEmail}</TextSemiBold>.
      </Text>
    </View>
  );
}

/** So many that there may be more of them. */
const MANY = 5;

function LastOrders({ items }: { items: ReferralOrder[] }) {
  const styles = useStyles();
  // Leaves out the heading as well, so a new partner doesn't see a title with nothing below it.
  if (items.length === 0) return null;
  // All the orders given are shown; MANY only decides on the button. Four orders stand without it,
  // and five bring the way to the full list. The index will do as key because the cards hold no
  // state of their own.
  return (
    <View>
      <TextSemiBold style={styles.heading}>Ostatnie zamówienia</TextSemiBold>
      {items.map((order, index) => (
        <OrderListItem key={index} order={order} />
      ))}
      {items.length >= MANY && (
        <View style={styles.more}>
          <PillButton
            label="Zobacz wszystkie"
            icon="chevron-forward"
            onPress={() => navigate('PpOrders')}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The content's padding of 16 less the menu's margin of 10 puts the menu 6 from the edge. The
 * tiles have the same green in both themes, which is why their texts are a fixed white and don't
 * follow the theme.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 20, padding: 16 },
  stats: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, gap: 6, padding: 14, borderRadius: 16, backgroundColor: '#10675e' },
  tileTitle: { fontSize: 15, color: '#fff' },
  tileValue: { fontSize: 26, lineHeight: 32, color: '#fff' },
  tileCurrency: { fontSize: 16, color: '#fff' },
  heading: { marginBottom: 8, fontSize: 20, color: theme.colorPrimary },
  text: { fontSize: 15, lineHeight: 22, color: theme.colorSecondary },
  email: { color: theme.colorPrimary },
  menu: { marginHorizontal: -10 }, // its rows begin where the texts and cards do
  more: { alignItems: 'center', marginTop: 12 },
}));
