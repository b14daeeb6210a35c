/*
 * Draws one order as a card and lets the user act on it. The status decides the icon, the colour
 * and the buttons: paying and the questionnaire lead to other screens, while giving an order up is
 * done from here. That runs from a question to the user through cancelOrder to orderNews, on which
 * the open lists load again. The card holds no status of its own, so a change shows once its
 * parent passes a newer order.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { askToRemove } from '@/components/alerts/askToRemove';
import { Icon, type IconName } from '@/components/Icon';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isNotFound } from '@/core/api/client';
import { sendChange } from '@/core/api/sendChange';
import { attempt } from '@/core/attempt';
import { formatDay } from '@/core/dates/formatDay';
import { navigate } from '@/core/navigation/navigate';
import { flatCard } from '@/core/theme/cards';
import { priceText, type Price } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { orderNews, seenUnpaid } from '../orderNews';
import { returnPromoData } from '../promoData';
import { orderStatus, statusOf, type Order } from '../records';
import { cancelOrderAPI, getOrderStatusAPI } from '../requests';

type Props = {
  order: Order;
  /** The next order waits until this one is cancelled. */
  shouldCancel?: boolean;
  /** Of the package that led to it. */
  shownPrice?: Price;
};

/**
 * Partial on purpose: a status that isn't listed gives undefined, and the card then falls back to
 * an empty circle and the theme's primary colour.
 */
const looks: Record<number, { icon: IconName; color: string; darkColor?: string } | undefined> = {
  [orderStatus.unpaid]: { icon: 'wallet-outline', color: '#cc1b0e', darkColor: '#ff9aa9' },
  [orderStatus.done]: { icon: 'checkmark-circle-outline', color: '#08bf6d' },
  [orderStatus.toCancel]: { icon: 'wallet-outline', color: 'grey' },
  [orderStatus.cancelled]: { icon: 'alert-circle-outline', color: 'grey' },
};

/** What the order is for: the second piece of its description. */
const titleOf = ({ desc = '' }: Order) => desc.split(' - ')[1] ?? desc;

/** One order with its status and what can be done about it. */
export function OrdersListItem({ order, shouldCancel = false, shownPrice }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, created_date = '', Plan, price, status_desc } = order;
  // Goes through statusOf instead of reading the field, as the service's answers may carry the
  // status as a number or as text.
  const status = statusOf(order);
  const look = looks[status];
  // The first colour found wins. An unpaid order is #ff9aa9 in the dark theme and #cc1b0e
  // otherwise; a done one has no darkColor and stays #08bf6d in both.
  const color =
    (theme.mode === 'dark' ? look?.darkColor : undefined) ?? look?.color ?? theme.colorPrimary;

  const isUnpaid = status === orderStatus.unpaid;
  // Noted in an effect because rendering must not change shared state. Adding the same id twice
  // does nothing to a Set, and an order paid later stays in it, as nothing here takes it out.
  useEffect(() => {
    if (isUnpaid) seenUnpaid.add(id);
  }, [isUnpaid, id]);

  // The order of steps matters. Nothing is sent before the user agrees, and if cancelOrder throws,
  // neither the promotion data nor the news is reached, so a refused order stays in the list
  // without a reload. All that is needed is held by this closure, so the work goes on even if the
  // card is unmounted meanwhile.
  const cancel = async () => {
    const isWanted = await askToRemove('Czy na pewno chcesz zrezygnować z tego zamówienia?', {
      yes: 'Tak, rezygnuję!',
    });
    if (!isWanted) return;
    await cancelOrder(order);
    await attempt(() => returnPromoData(id));
    // Told last, when the service already knows of the cancellation, so that the reload it starts
    // finds the new status. It also reaches a list that was opened after the press.
    orderNews.tell();
  };

  // At most two buttons show, both for an unpaid order. An order in the toCancel status gets its
  // button only where the parent asks for it with shouldCancel. An amount that priceText turns
  // into an empty text leaves out the whole line with „Kwota”.
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.date}>
          <Icon name="calendar" size={18} color={theme.colorSecondary} />
          <Text style={styles.small}>{formatDay(created_date, 'dd MMMM yyyy')}</Text>
        </View>
        <Text style={styles.small}>id: #{id}</Text>
      </View>
      {Boolean(Plan?.partner) && (
        <TextSemiBold style={styles.small}>
          poleca - <Text>{Plan?.partner}</Text>
        </TextSemiBold>
      )}
      <TextSemiBold style={styles.title}>{titleOf(order)}</TextSemiBold>

      <OnePressAtATime>
        {status === orderStatus.questionnaire && (
          <PillButton
            label="Uzupełnij ankietę"
            color={PILL_GREEN}
            onPress={() => navigate('OrderQuestionnaire')}
          />
        )}
        {isUnpaid && (
          <>
            <PillButton
              label="Opłać zamówienie"
              color={PILL_GREEN}
              onPress={() => navigate('OrderStatus', { orderId: id, shownPrice })}
            />
            <PillButton label="Zrezygnuj" onPress={cancel} />
          </>
        )}
        {status === orderStatus.toCancel && shouldCancel && (
          <PillButton label="Anuluj zamówienie" onPress={cancel} />
        )}
      </OnePressAtATime>

      <View style={[styles.line, styles.footer]}>
        <View style={styles.status}>
          <Icon name={look?.icon ?? 'radio-button-off-outline'} size={18} color={color} />
          <Text style={[styles.statusText, { color }]}>{status_desc}</Text>
        </View>
        {priceText(price) !== '' && (
          <Text style={styles.small}>
            Kwota: <TextSemiBold style={styles.price}>{priceText(price)}</TextSemiBold>
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * Hands sendChange two ways to learn the outcome: send makes the change, and find reads from the
 * order's status whether it has been made. Both give true for a cancelled order, so the caller
 * needn't know which of them answered.
 */
const cancelOrder = ({ id }: Order) =>
  sendChange({
    send: async () => {
      await cancelOrderAPI(id);
      return true;
    },
    find: async () => {
      const order = await getOrderStatusAPI(id).then(
        (answer) => answer.Order,
        (failure) => {
          // Only "not found" means that the order is gone. Any other failure is thrown on, or an
          // unreadable status would pass for a successful cancellation.
          if (!isNotFound(failure)) throw failure;
          return undefined; // there is no such order any more
        },
      );
      // Gives true for an order that is gone or cancelled. For one that still stands the
      // comparison gives false, which the last part turns into undefined: nothing found.
      return !order || statusOf(order) === orderStatus.cancelled || undefined;
    },
    onUnknown: orderNews.tell,
  });

/**
 * The line style serves both the top row and the footer. It wraps, so a long status and the amount
 * can go on two rows instead of squeezing each other.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), gap: 10, marginHorizontal: 16, marginVertical: 8, padding: 16 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { fontSize: 15, color: theme.colorSecondary },
  title: { marginBottom: 4, fontSize: 18, lineHeight: 24, color: theme.colorPrimary },
  footer: {
    marginTop: 4,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  status: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  statusText: { flexShrink: 1, fontSize: 15 },
  price: { fontSize: 16, color: theme.colorPrimary },
}));
