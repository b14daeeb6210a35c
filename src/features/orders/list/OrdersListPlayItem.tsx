/*
 * Shows the state of the additional services as a card that matches those of the orders. It makes
 * no request of its own: the data comes from the account in the store, and the card renders again
 * when that changes. Whether the services are available decides the icon, the colour and the
 * wording, and the price then decides between the next payment and „Gratis!”.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { priceText, readPrice } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlayService } from '@/features/account/selectors';

/** The additional services, which are paid month by month beside the plans. */
export function OrdersListPlayItem() {
  const styles = useStyles();
  const theme = useTheme();
  // The end date defaults to an empty text, but it is formatted only for an available service that
  // costs something.
  const { available, price, service_end = '' } = useAppSelector(getPlayService);
  // When readPrice finds no number, 0 stands in, and the amount is treated as free of charge.
  const amount = readPrice(price) ?? 0;
  const color = available ? '#08bf6d' : theme.colorPrimary;
  // An ended service shows its status alone. An available one adds the payment when the amount is
  // above 0, for instance 20, and „Gratis!” when it is exactly 0, so the two never show together.
  // The \n puts the date and the price on a row below their caption.
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Icon name="star" size={18} color={theme.colorPrimary} />
        <TextSemiBold style={styles.title}>Usługi dodatkowe</TextSemiBold>
      </View>
      <View style={styles.footer}>
        <View style={styles.status}>
          <Icon
            name={available ? 'checkmark-circle-outline' : 'radio-button-off-outline'}
            size={18}
            color={color}
          />
          <Text style={[styles.statusText, { color }]}>
            {available ? 'Dostępne' : 'Zakończone'}
          </Text>
        </View>
        {available && amount > 0 && (
          <Text style={styles.payment}>
            {`Data najbliższej płatności\n${formatDay(service_end, 'dd MMMM yyyy')} - ${priceText(price)}`}
          </Text>
        )}
        {available && amount === 0 && <Text style={styles.free}>Gratis!</Text>}
      </View>
    </View>
  );
}

/**
 * Margins and padding equal those of an order's card, so both line up in one list. The payment
 * text may shrink and wrap, which leaves the status beside it its room.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), marginHorizontal: 16, marginVertical: 8, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 18, color: theme.colorPrimary },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  statusText: { fontSize: 15 },
  payment: {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'right',
    color: theme.colorSecondary,
  },
  free: { fontSize: 15, fontWeight: 'bold', color: theme.colorPrimary },
}));
