/*
 * Lists the commissions that were paid out, each as a card with its moment, transfer title,
 * account number and amount. The whole history comes in one request, so there is no paging;
 * pulling the list down asks for it again. Loaded hands the records to the list once it has them,
 * and the list picks between cards and a note for an empty history.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyNote } from '@/components/EmptyNote';
import { Loaded } from '@/components/Loaded';
import { RefreshableList } from '@/components/RefreshableList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { useLoaded } from '@/core/loading/useLoaded';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { formatCurrency } from '@/core/numbers/prices';
import type { PaycheckRecord } from '../records';
import { getPaycheckHistoryAPI } from '../requests';

/** Every commission that was paid out. */
export default function PaycheckHistoryScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Loaded takes this whole object, while the list needs only the status and the way to refresh.
  const payouts = useLoaded(getPaycheckHistoryAPI);
  const { status, refresh } = payouts;
  // A row's key is its place in the list. That will do as long as the cards hold no state: a new
  // payout at the top shifts each key by one, and the cards are simply drawn with other data. The
  // note about no payouts waits for "loaded", so it goes away while an empty list is being
  // refreshed.
  return (
    <View style={styles.screen}>
      <Loaded of={payouts}>
        {(items) => (
          <RefreshableList
            data={items}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) => <PaycheckHistoryListItem payout={item} />}
            refreshing={status === 'refreshing'}
            onRefresh={refresh}
            ListEmptyComponent={
              status === 'loaded' ? (
                <EmptyNote
                  title="Brak Wypłat"
                  subtitle="Na Twoim koncie nie dokonano jeszcze żadnych wypłat. Wypłata jest możliwa po zgromadzeniu minimum 100 zł."
                />
              ) : null
            }
            contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
          />
        )}
      </Loaded>
    </View>
  );
}

function PaycheckHistoryListItem({ payout }: { payout: PaycheckRecord }) {
  const styles = useStyles();
  // A missing field becomes an empty text or 0, so the card keeps all its lines and only the value
  // is blank. Null isn't caught by these defaults.
  const { date = '', title = '', bank_number = '', amount = 0 } = payout;
  return (
    <View style={styles.card}>
      <TextSemiBold style={styles.date}>{formatDay(date, 'dd MMMM yyyy, HH:mm:ss')}</TextSemiBold>
      <Field label="Tytuł przelewu" value={title} />
      <Field label="Numer konta" value={bank_number} />
      <Field label="Kwota" value={`${formatCurrency(amount)} zł`} />
    </View>
  );
}

/**
 * Takes ready text only; the amount gets its format and its "zł" before it comes here.
 */
function Field({ label, value }: { label: string; value: string }) {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * The list adds 16 to the bottom inset, so the last card keeps clear of the edge even on a device
 * whose inset is 0.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  list: { paddingTop: 10, paddingHorizontal: 16 },
  card: { ...flatCard(theme), gap: 8, marginVertical: 6, padding: 14, borderRadius: 14 },
  date: { fontSize: 16, color: theme.colorPrimary },
  label: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  value: { fontSize: 16, lineHeight: 22, color: theme.colorPrimary },
}));
