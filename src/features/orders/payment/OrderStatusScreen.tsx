/*
 * Takes an order from its payment to whatever comes next. getPaymentData loads the order with its
 * ways to pay, and the screen then shows those, a waiting view, or NextStep, depending on the
 * order's status and on whether a payment is being checked. A press on the online payment opens
 * the page and starts usePaymentCheck, whose findings are written into the loaded data. News and a
 * return to the screen renew the same data, so the view follows the order wherever the change was
 * made.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormDivider } from '@/components/FormDivider';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { webPageAddress } from '@/components/webPages/webPageAddress';
import { useLoaded } from '@/core/loading/useLoaded';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { redirectToOrders } from '@/core/navigation/redirects';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { isOtherPrice, priceText } from '@/core/numbers/prices';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openAddress } from '@/platform/openAddress';
import { showAlert } from '@/platform/showAlert';
import { orderNews } from '../orderNews';
import { orderStatus, statusOf, type Order } from '../records';
import { QuestionnaireStatus } from '../questionnaire/QuestionnaireStatus';
import { getOrderStatusAPI } from '../requests';
import { BankTransfer, Payu } from './methods';
import { isPaid, takePaid, usePaymentCheck } from './usePaymentCheck';

/**
 * Made once outside the component, so the header gets the same object at each render. Going back
 * leads to the list of orders.
 */
const header = {
  ...customBackHeaderOptions({ title: 'Opłać zamówienie', handleBack: redirectToOrders }),
  headerShadowVisible: false,
};

async function getPaymentData(orderId: RecordId) {
  const { Order, Payments } = await getOrderStatusAPI(orderId);
  if (!Order) throw {}; // shown as any failure without a text
  // The ways to pay may be missing from the answer, for instance once an order is paid. Empty
  // objects let the view read their fields without checking first.
  return { order: Order, payu: Payments?.payu || {}, bank: Payments?.bank || {} };
}

/** At once: a browser opens a page only as part of the press. */
async function openPayment(url: string) {
  // The address comes from the service's answer and is checked before it is opened. An empty one,
  // a plain http one or a script throws here, and handlePayu turns that into its alert.
  if (!webPageAddress.isShown(url)) throw new Error('This is no payment page');
  await openAddress(url);
}

/** What an order waits for: its payment, its questionnaire, the end of the present plan, or nothing. */
export default function OrderPaymentScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { orderId, shownPrice } = useRouteParams('OrderStatus');
  const payment = useLoaded(() => getPaymentData(orderId), { of: orderId });
  // It may be paid or cancelled meanwhile, also on another phone: nobody is to pay for it again.
  orderNews.useNews(() => void payment.reloadQuietly());
  // Renews only what has been loaded; a first load still running or failed is left alone.
  useOnReturn(() => {
    if (payment.status === 'loaded') void payment.reloadQuietly();
  });
  // The check brings just the order. The ways to pay are kept from the earlier answer, so they are
  // still there if the user goes back to them.
  const { isChecking, setIsChecking } = usePaymentCheck(orderId, (order) =>
    payment.change((before) => ({ ...before, order })),
  );
  // Looks at the order in the loaded data, so it makes no difference whether the check, the news
  // or a return has found the payment. An unpaid order dispatches nothing.
  useReloadOnChange(isPaid(payment.data?.order), () => dispatch(takePaid()));
  useHeader(header);

  // Nothing may be awaited before openPayment, or the browser would no longer count the opening as
  // part of the press. The check starts only after the page has opened: on a failure the ways to
  // pay stay on screen, with the bank transfer as the other choice. A missing address becomes an
  // empty one and fails in the same way.
  const handlePayu = async (url = '') => {
    try {
      await openPayment(url);
      setIsChecking(true);
    } catch {
      showAlert(
        '',
        'Nie udało się otworzyć strony płatności. Spróbuj ponownie lub zapłać zwykłym przelewem.',
      );
    }
  };

  // Hides the ways to pay while a payment is being looked for, so that nobody pays twice. A paid
  // order ends this view at once, even if isChecking is still set. Another status, such as one in
  // progress, does not, because isPaid is false for it.
  if (isChecking && !isPaid(payment.data?.order)) {
    return (
      <View style={styles.screen}>
        <Loading>
          <TextSemiBold accessibilityRole="alert" style={styles.checkingText}>
            {'Sprawdzam status \nzamówienia'}
          </TextSemiBold>
        </Loading>
      </View>
    );
  }

  // The notice about the price compares the order with what the user saw before ordering: 99
  // against "99,00 zł" is the same and shows nothing, 99 against 75 shows both amounts. It belongs
  // to the unpaid branch, where giving the order up is still possible.
  return (
    <View style={styles.screen}>
      <Loaded of={payment}>
        {({ order, payu, bank }) => (
          <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
            {statusOf(order) === orderStatus.unpaid ? (
              <>
                {isOtherPrice(order.price, shownPrice) && (
                  <TextSemiBold accessibilityRole="alert" style={styles.newPrice}>
                    {`To zamówienie kosztuje ${priceText(order.price)}, a nie ${priceText(shownPrice)}.\nMożesz z niego zrezygnować na liście „Twoje zamówienia”.`}
                  </TextSemiBold>
                )}
                <FormDivider text="szybka płatność online" />
                <Payu data={payu} handlePress={() => handlePayu(payu.url)} />
                <FormDivider text="lub" />
                <BankTransfer
                  data={bank}
                  transferTitle="Płatności możesz dokonać również bezpośrednio na konto:"
                />
              </>
            ) : (
              <NextStep order={order} />
            )}
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

/** Of an order that takes no payment: what to do instead, or how it stands. */
function NextStep({ order }: { order: Order }) {
  const styles = useStyles();
  const theme = useTheme();
  // The questionnaire has a view of its own and leaves early. Of the rest, an extension gets its
  // thanks, and any other order shows the service's description, or „nieznany” when that is
  // missing or empty.
  if (statusOf(order) === orderStatus.questionnaire) return <QuestionnaireStatus />;
  const text =
    statusOf(order) === orderStatus.extension
      ? 'Dziękujemy za przedłużenie planu. Gdy tylko obecnie trwający plan dobiegnie końca nowe zamówienie zostanie uruchomione.'
      : `Status zamówienia: ${order.status_desc || 'nieznany'}`;
  return (
    <View style={styles.notice}>
      <Icon name="document-text-outline" size={64} color={theme.colorPrimary} />
      <Text style={styles.noticeText}>{text}</Text>
      <PillButton
        label="Powrót do listy zamówień"
        icon="chevron-forward"
        color={PILL_GREEN}
        onPress={redirectToOrders}
      />
    </View>
  );
}

/**
 * Both content and notice grow, so a short notice fills the scroll view and is centred in it,
 * while longer content simply scrolls.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { flexGrow: 1 },
  newPrice: {
    marginTop: 24,
    marginHorizontal: 25,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  checkingText: {
    marginTop: 20,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingVertical: 32,
    paddingHorizontal: 25,
  },
  noticeText: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: theme.colorPrimary },
}));
