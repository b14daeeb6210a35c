/*
 * Makes up the past and the coming weeks of a demo client, counted from today so that the story
 * does not age. Purchases come first and yield payments and tickets; then each visit looks for a
 * term near its day and for a ticket that pays for it. The order matters, because a visit without
 * a ticket is dropped.
 */
import type { Clock } from '../../core/Clock';
import type { Payment, StudioState, Ticket } from './StudioState';
import { ticketFor } from './tickets';
import { termsOn, type Term } from './timetable';

interface Purchase {
  type: Ticket['type'];
  count?: number;
  /** Days from then to today. */
  ago: number;
  /** How many days the tickets hold; without it for good. */
  lasts?: number;
  status?: Payment['status'];
}

/**
 * Listed from the oldest to the newest, an order on which the lists of payments and tickets rely.
 */
const purchases: Record<'regular' | 'new', Purchase[]> = {
  regular: [
    { type: 'free', ago: 270, lasts: 90 },
    { type: 'normal', ago: 240, lasts: 30 },
    { type: 'normal', ago: 212, lasts: 30 },
    { type: 'normal', ago: 184, lasts: 30 },
    { type: 'normal', ago: 156, lasts: 30 },
    { type: 'normal', ago: 128, lasts: 30 },
    { type: 'normal', ago: 100, lasts: 20 }, // nobody came for this one
    { type: 'normal', count: 4, ago: 74, status: 'canceled' },
    { type: 'normal', count: 12, ago: 72, lasts: 120 },
    { type: 'group', count: 10, ago: 40, lasts: 60 },
    { type: 'for_couples', ago: 12 },
    { type: 'free', ago: 10, lasts: 90 },
    { type: 'group', count: 2, ago: 1, lasts: 60, status: 'waiting' },
  ],
  new: [
    { type: 'free', ago: 1, lasts: 90 },
    { type: 'normal', count: 2, ago: 1, lasts: 90 },
    { type: 'group', count: 2, ago: 1, lasts: 60 },
  ],
};

/** So many days from today, past ones first. */
const visits: [days: number, kind: 'personal' | 'consultation' | 'group'][] = [
  [-262, 'consultation'],
  [-236, 'personal'],
  [-208, 'personal'],
  [-180, 'personal'],
  [-152, 'personal'],
  [-124, 'personal'],
  [-68, 'personal'],
  [-54, 'personal'],
  [-40, 'personal'],
  [-36, 'group'],
  [-29, 'group'],
  [-26, 'personal'],
  [-22, 'group'],
  [-15, 'group'],
  [-12, 'personal'],
  [-8, 'group'],
  [3, 'personal'],
  [5, 'group'],
  [10, 'personal'],
  [24, 'group'],
];

const PRICES = { free: 0, normal: 120, for_couples: 180, group: 40 };

/**
 * Tickets, payments and visits of a client as they would have come about by today. `isFree` says of a
 * coming term whether it can still be had.
 */
export function demoClient(
  client: 'regular' | 'new',
  accountId: number,
  clock: Clock,
  isFree: (term: Term) => boolean,
): StudioState {
  // Account 12 gets 12000, and its payments, tickets and visits each count on from 12001.
  const firstId = accountId * 1000;
  const state: StudioState = { tickets: [], visits: [], payments: [], lastVisit: firstId };

  for (const { type, count = 1, ago, lasts, status = 'paid' } of purchases[client]) {
    const date = clock.day(-ago);
    // Free entries give a ticket but no payment.
    if (type !== 'free') {
      // Put in front, so the newest payment comes first. Twelve normal entries cost 12 * 120,
      // written "1440.00", and a cancelled payment is cancelled two days after its date.
      state.payments.unshift({
        id: firstId + state.payments.length + 1,
        date,
        amount: (count * PRICES[type]).toFixed(2),
        status,
        ticketCount: count,
        ...(status === 'canceled' && { cancelDate: clock.day(2 - ago) }),
      });
    }
    // A cancelled purchase leaves its payment but no tickets, while a waiting one below gives
    // tickets that are not paid yet.
    if (status === 'canceled') continue;
    for (let each = 0; each < count; each++) {
      // A purchase 72 days ago that lasts 120 expires 48 days from now; one from 240 days ago that
      // lasts 30 expired 210 days ago.
      state.tickets.push({
        id: firstId + state.tickets.length + 1,
        type,
        createDate: date,
        expireDate: lasts === undefined ? null : clock.day(lasts - ago),
        isShared: type === 'for_couples',
        isPaid: status === 'paid',
      });
    }
  }
  // A new client has five tickets and has not booked anything.
  if (client === 'new') return state;

  for (const [days, kind] of visits) {
    const isPast = days < 0;
    // Only classes open to everybody are taken, as nothing is known here of the client's gender.
    // Whether a past term was free no longer matters.
    const fits = (term: Term) =>
      term.ability.startsWith(kind) &&
      (!term.group || (term.group.gender === 'unisex' && !term.group.hidden)) &&
      (isPast || isFree(term));
    // The studio is closed on Sundays, and not every day has what is asked for.
    const term = Array.from({ length: 7 }, (_, more) => clock.day(days + (isPast ? -more : more)))
      .flatMap(termsOn)
      .find(fits);
    // ticketFor gets the state with the visits made so far, so each visit must be added before the
    // next one asks.
    const ticket = term && ticketFor(state, term);
    // The visit is left out before lastVisit moves, so the ids have no gaps.
    if (!ticket) continue;
    state.lastVisit += 1;
    state.visits.push({
      id: state.lastVisit,
      termId: term.id,
      ticketId: ticket.id,
      qr: `TERVANTA-${state.lastVisit}-${term.id}`,
      isCancelled: false,
      isCompleted: isPast,
    });
  }
  return state;
}
