/*
 * Lists the user's payment transactions page by page. usePages loads them through
 * fetchPaymentsHistoryAPI and hands failures to checkAuthError; PagedList takes the resulting list
 * and draws a card for each transaction, or the empty text.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { usePages } from '@/core/loading/usePages';
import { flatCard } from '@/core/theme/cards';
import { priceText } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { PagedList } from '../parts/PagedList';
import { statusColor } from '../parts/statusColor';
import type { StudioTransaction } from '../records';
import { fetchPaymentsHistoryAPI } from '../requests';

/** What the user has paid for entries. */
export default function PaymentsHistoryScreen() {
  // The request function is handed over uncalled, so usePages decides which page to ask for and
  // when.
  const payments = usePages(fetchPaymentsHistoryAPI, {
    onFailure: checkAuthError,
    eachVisit: true,
  });
  return (
    <PagedList
      list={payments}
      emptyText="Brak dokonanych płatności"
      renderItem={(payment) => <PaymentsHistoryItem data={payment} />}
    />
  );
}

/**
 * Draws one transaction from its record alone: it keeps no state of its own and nothing on it can
 * be pressed.
 */
function PaymentsHistoryItem({ data }: { data: StudioTransaction }) {
  const styles = useStyles();
  const theme = useTheme();
  // `status` only picks the colour, with theme.colorPrimary where statusColor gives none, while
  // `statusDes` holds the words shown. A missing amount is priced as '0.00'. Boolean() turns an
  // empty cancelDate into false, which renders nothing, so no bare string becomes a child of the
  // View.
  const { id, date, ticketCount, amount, status, statusDes, cancelDate } = data;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.text}>{date}</Text>
        <TextSemiBold style={styles.text}>{`#${id}`}</TextSemiBold>
      </View>
      <Text style={styles.text}>
        Liczba biletów: <TextSemiBold>{ticketCount}</TextSemiBold>
      </Text>
      <View style={styles.divider} />
      <View style={styles.row}>
        <View style={styles.amount}>
          <Icon name="wallet-outline" size={18} color={theme.colorPrimary} />
          <Text style={styles.text}>{priceText(amount ?? '0.00')}</Text>
        </View>
        <View style={styles.status}>
          <TextSemiBold
            style={[styles.text, { color: statusColor(status, theme) ?? theme.colorPrimary }]}
          >
            {statusDes}
          </TextSemiBold>
          {Boolean(cancelDate) && <Text style={styles.small}>{`(${cancelDate})`}</Text>}
        </View>
      </View>
    </View>
  );
}

/**
 * The box's own values follow the flatCard spread and so win over it. `flexShrink` lets a long
 * status wrap beside the amount instead of pushing past the card's edge.
 */
const useStyles = makeStyles((theme) => ({
  box: { ...flatCard(theme), gap: 8, padding: 16, borderRadius: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { fontSize: 15, color: theme.colorPrimary },
  divider: { height: 1, backgroundColor: theme.borderColorLight },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { flexShrink: 1, alignItems: 'flex-end' },
  small: { fontSize: 12, color: theme.colorSecondary },
}));
