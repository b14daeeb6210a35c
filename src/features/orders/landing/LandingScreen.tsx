/*
 * Loads the packages for the stored partner link and campaign, then lets the status of the answer
 * decide between the price list and an unpaid order. The data is loaded again when an order is
 * reported, when the user returns to the screen and when the app becomes active. A pressed package
 * is remembered here and sent to the order form with the partner and promo of the same answer. The
 * scroll view's height and position are kept as state too, since the landing sections use them to
 * decide which pictures to draw.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loaded } from '@/components/Loaded';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import type { Price } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import { OrdersListItem } from '../list/OrdersListItem';
import { orderNews } from '../orderNews';
import { getPromoData } from '../promoData';
import type { Offer, Order } from '../records';
import { getPlanPackagesAPI } from '../requests';
import { transformPackages } from '../transformPackages';
import { useReturn } from '../useReturn';
import { LandingPartner, LandingPromo } from './banners';
import { LandingSections } from './LandingSections';
import { PlanPackagesGrid } from './PlanPackagesGrid';

/** The connection needs a moment after the app has come back to the front. */
const AFTER_RETURN_MS = 600;

/**
 * The catch covers only the stored promo data. A failed package request rejects the whole load,
 * which is what puts packages into the error state.
 */
async function loadPackages() {
  // If the stored link can't be read, the price list loads without it.
  const { nick, campaign } = await getPromoData().catch(() => ({ nick: null, campaign: null }));
  // Order is renamed and items is taken out for conversion; the remaining fields, among them
  // status, partner and promo, pass through unchanged. An answer about an unpaid order may come
  // without items.
  const { Order: order, items, ...answer } = await getPlanPackagesAPI(nick, campaign);
  return { ...answer, order, schema: transformPackages(items) };
}

type Props = {
  /** With the pictures that tell about the plans. */
  withLanding?: boolean;
};

/** What the plans cost and what they are; or the unpaid order that has to be seen to first. */
export function LandingScreen({ withLanding = true }: Props) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // A new order outdates the price list at once: nobody is to order from it a second time.
  const [orders, setOrders] = useState(0);
  // Only the change of this count matters: it is the `of` of the load below, so each piece of news
  // starts a new one and takes the old list off the screen.
  orderNews.useNews(() => setOrders((before) => before + 1));
  const packages = useLoaded(loadPackages, { of: orders });
  /** The one that was pressed last. */
  const [offer, setOffer] = useState<Offer>();
  // Stays 0 until the first layout; LandingSections then falls back to the window's height.
  const [height, setHeight] = useState(0);
  /** How many screenfuls the landing has been scrolled. */
  const [place, setPlace] = useState(0);
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // The place that showPackages scrolls to, measured against content above.
  const packagesBlock = useRef<View>(null);

  // After a failure the next look loads by itself.
  const reload = useEffectEvent(() => {
    if (packages.status !== 'error') void packages.reload();
  });
  useReturn(() => {
    if (packages.status !== 'error') void packages.reload();
  });
  // Subscribes once, on mount. The timer still sees the current packages, because reload is an
  // effect event and not a closure from the first render.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const appState = AppState.addEventListener('change', (state) => {
      // Only a change to active starts the wait. A second one within 600 ms restarts it, so quick
      // switching ends in one load.
      if (state !== 'active') return;
      clearTimeout(timer);
      timer = setTimeout(() => reload(), AFTER_RETURN_MS);
    });
    // Clearing the timer matters as much as removing the listener: otherwise a load could start
    // after the screen is gone.
    return () => {
      clearTimeout(timer);
      appState.remove();
    };
  }, []);

  // Measured at the press: no event tells when something above has pushed the packages down.
  const showPackages = () => {
    // The ref is empty unless the price list is drawn, as with an unpaid order; there is then
    // nothing to scroll to.
    if (!content.current) return;
    // The content view starts at the top of the scroll view, so a distance measured inside it
    // serves directly as the scroll offset.
    packagesBlock.current?.measureLayout(content.current, (_left, top) =>
      scroll.current?.scrollTo({ x: 0, y: top, animated: true }),
    );
  };

  return (
    <View style={styles.screen}>
      <Loaded of={packages}>
        {({ status, order, schema, partner, promo }) => {
          // Remembering the offer marks it in the list, and supplies the price shown with the
          // order if the user comes back with it unpaid.
          const handleSelect = (pressed: Offer) => {
            setOffer(pressed);
            navigate('OrderForm', { offer: pressed, partner, promo });
          };
          // Each status draws its own block, and an unknown one draws none. The place is rounded
          // to whole screenfuls: at a height of 700, an offset of 1100 gives 1.57 and so 2. Before
          // the height is known the divisor is 1, which avoids dividing by zero.
          return (
            <ScrollView
              ref={scroll}
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              onScroll={({ nativeEvent }) =>
                setPlace(Math.round(nativeEvent.contentOffset.y / (height || 1)))
              }
              scrollEventThrottle={100}
              contentContainerStyle={{ paddingBottom: bottom }}
            >
              {status === 'free_to_order' && (
                <View ref={content}>
                  <LandingPromo promo={promo} showPackages={showPackages} />
                  <LandingPartner partner={partner} showPackages={showPackages} />
                  {withLanding && (
                    <LandingSections
                      isPromo={promo !== null}
                      visibleHeight={height}
                      place={place}
                      showPackages={showPackages}
                      showMetamorphosis={() => navigate('MotivationsClips')}
                    />
                  )}
                  <View ref={packagesBlock}>
                    <PlanPackagesGrid
                      schema={schema}
                      promo={promo}
                      sku={offer?.com_tn}
                      handleSelect={handleSelect}
                    />
                  </View>
                </View>
              )}
              {status === 'pending_payment' && (
                <UnpaidOrder
                  order={order}
                  shownPrice={offer?.currentPrice}
                  advice="Dokończ płatność lub zrezygnuj z tego zamówienia i złóż kolejne."
                />
              )}
              {status === 'cancellation_requirement' && (
                <UnpaidOrder
                  order={order}
                  advice="Anuluj to zamówienie przed złożeniem kolejnego."
                  shouldCancel
                />
              )}
            </ScrollView>
          );
        }}
      </Loaded>
    </View>
  );
}

/**
 * With a null order the notice and the advice still appear, just without the list item.
 */
type UnpaidOrderProps = {
  order: Order | null;
  advice: string;
  shouldCancel?: boolean;
  shownPrice?: Price;
};

/**
 * The rest, shouldCancel and shownPrice, goes to OrdersListItem untouched; a new prop added to the
 * type would go there as well.
 */
function UnpaidOrder({ order, advice, ...item }: UnpaidOrderProps) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.info}>
        <TextSemiBold style={styles.infoTitle}>
          Na Twoim koncie znajduje się nieopłacone zamówienie.
        </TextSemiBold>
        <Text style={styles.infoText}>{advice}</Text>
      </View>
      {order && <OrdersListItem order={order} {...item} />}
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  info: { gap: 8, paddingTop: 32, paddingBottom: 20, paddingHorizontal: 25 },
  infoTitle: { fontSize: 20, lineHeight: 27, textAlign: 'center', color: theme.colorPrimary },
  infoText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
