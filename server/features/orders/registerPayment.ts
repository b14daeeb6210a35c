/*
 * Serves a page for each order where one press pays it, and hands out the address of that page. An
 * address holds a random key that leads to the account and the order. Both routes first have
 * overdue orders marked, then act on the order's status, and the payment itself is left to the pay
 * callback. The entries live in memory, for as long as this registration does.
 */
import { randomBytes } from 'node:crypto';
import { html } from 'hono/html';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { sitePage } from '../../core/sitePage';
import { orderStatus, type Order } from './Order';
import { describeOffer } from './priceList';

interface Payment {
  account: Account;
  /**
   * The same object as in the account's list, so changes of its status are seen here at once.
   */
  order: Order;
  key: string;
}

/**
 * The payment gateway's page, where an order is paid with one press. Gives the address of an order's own
 * page; the app learns what became of it by asking for the order's status.
 */
export function registerPayment(
  { app }: DemoService,
  {
    ordersOf,
    pay,
  }: {
    /** As they stand now: the deadline of some may have passed. */
    ordersOf: (account: Account) => Order[];
    pay: (account: Account, order: Order) => void;
  },
): (account: Account, order: Order, serviceAddress: string) => string {
  const payments: Payment[] = [];
  const find = (key: string) => {
    const payment = payments.find((one) => one.key === key);
    // Called for its effect: it marks the order as expired if its time has passed, before a route
    // reads the status.
    if (payment) ordersOf(payment.account);
    return payment;
  };

  app.get('/platnosc/:key', (context) => {
    const payment = find(context.req.param('key'));
    if (!payment) return context.notFound();
    const { order } = payment;
    const refusal = refusals[order.status];
    if (refusal) return context.html(sitePage('Płatność', html`<p>${refusal}</p>`));
    // Whatever is neither refused nor unpaid counts as paid, at any later stage.
    if (order.status !== orderStatus.unpaid) return context.html(sitePage('Dziękujemy!', thanks));
    return context.html(
      sitePage(
        'Płatność online',
        html`<p>
            Zamówienie nr ${order.id}<br />
            <strong>${describeOffer(order.package, order.months)}</strong>
          </p>
          <p>Do zapłaty: <strong>${order.price} zł</strong></p>
          <form method="post"><button>Zapłać</button></form>
          <p>To strona pokazowa: żadne pieniądze nie są pobierane.</p>`,
      ),
    );
  });

  app.post('/platnosc/:key', (context) => {
    const payment = find(context.req.param('key'));
    if (!payment) return context.notFound();
    // Sent twice, it is paid once.
    if (payment.order.status === orderStatus.unpaid) pay(payment.account, payment.order);
    // The 303 makes the browser fetch the page with GET, so reloading does not send the payment
    // again. An expired order was not paid above, and that page says why.
    return context.redirect(`/platnosc/${payment.key}`, 303);
  });

  return (account, order, serviceAddress) => {
    // Asked again for the same order, it gives the same address instead of a second key.
    let payment = payments.find((known) => known.order === order);
    if (!payment) {
      payment = { account, order, key: randomBytes(12).toString('hex') };
      payments.push(payment);
    }
    return new URL(`/platnosc/${payment.key}`, serviceAddress).href;
  };
}

const thanks = html`<p>Płatność została przyjęta.</p>
  <p>Wróć do aplikacji Tervanta: za chwilę zobaczysz tam, co dalej.</p>`;

/**
 * A status listed here blocks the page. A new one that cannot be paid belongs here, or the buyer
 * would be thanked for it.
 */
const refusals: Record<number, string> = {
  [orderStatus.cancelled]: 'To zamówienie zostało anulowane i nie można go już opłacić.',
  [orderStatus.expired]:
    'Minął termin płatności tego zamówienia. Anuluj je w aplikacji i złóż nowe.',
};
