/*
 * Serves what a client sees and does at the studio: visits, entries, payments, the calendar,
 * booking and cancelling. The handlers go through requireClient for the account's state, read it
 * with the helpers at the top and leave questions about terms to Studio. Entries and places are
 * not counted down anywhere: they follow from the visits that are not cancelled, so booking adds a
 * visit and cancelling marks it.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { abilities, abilitiesTree, avatarOf, findStaff, staff } from './staff';
import type { Studio } from './Studio';
import type { Payment, StudioState, Ticket, Visit } from './StudioState';
import { isExpired, isUsed, ticketFor } from './tickets';
import { daysFrom, endOf, findTerm, genders, levels, termsOn, type Term } from './timetable';

const PAGE = 10;
/** So many meetings fit into one booking. */
const MOST_MEETINGS = 3;
/** So many hours before a visit it can still be cancelled. */
const CANCEL_HOURS = 12;

const statusTexts: Record<Payment['status'], string> = {
  waiting: 'Oczekuje na płatność',
  paid: 'Opłacone',
  canceled: 'Anulowane',
};

/**
 * Ids come as text made of digits, and an empty choice is refused before any term is looked up.
 */
export const TermIds = v.pipe(
  v.array(v.pipe(v.string(), v.digits())),
  v.minLength(1, 'Wybierz termin.'),
);

const day = v.pipe(v.string(), v.isoDate());

const Wanted = v.object({ abilities: v.array(v.string()), startDate: day, endDate: day });

const place = {
  studioName: 'Studio Tervanta Poznań',
  studioAddress: 'ul. Lipowa 1, 60-101 Poznań',
  studioPhone: '61 222 33 44',
  studioAddressLat: '52.4064',
  studioAddressLong: '16.9252',
};

/** What clients of the studio ask for: terms, their visits, entries and payments. */
export function registerClient({ api, clock }: DemoService, studio: Studio): void {
  // Each handler relies on fail ending the request here. Staff and managers pass too, even when
  // they are not clients themselves.
  const requireClient = (account: Account): StudioState => {
    const { studio: flags } = account.user;
    if (!flags.studio && !flags.employee && !flags.manager) {
      fail(errorCodes.refused, 'To konto nie jest połączone ze studiem.');
    }
    return studio.stateOf(account);
  };

  // Whether a ticket is paid is not asked, so entries whose payment is still waiting count as
  // open.
  const openTickets = (state: StudioState): Ticket[] =>
    state.tickets.filter((ticket) => !isUsed(state, ticket) && !isExpired(ticket, clock.day()));

  // The start must be more than twelve hours away: a visit at 18:00 can be cancelled before 06:00
  // of that day, but not at 06:00 sharp.
  const canCancel = (term: Term) =>
    clock.now().getTime() + CANCEL_HOURS * 3_600_000 <
    new Date(`${term.date}T${term.time}`).getTime();

  const describe = (state: StudioState, visit: Visit) => {
    const term = findTerm(visit.termId)!;
    const { name, title } = findStaff(term.staffId);
    const isPaid = state.tickets.find(({ id }) => id === visit.ticketId)?.isPaid;
    // Cancelled goes before paid, and a visit whose ticket is not found counts as waiting.
    const status = visit.isCancelled ? 'canceled' : isPaid ? 'paid' : 'waiting';
    // canCancel looks only at the hour, so without this a visit already cancelled could be offered
    // for cancelling again.
    const isComing = !visit.isCancelled && !studio.hasBegun(term);
    return {
      id: visit.id,
      name: abilities[term.ability].title,
      date: term.date,
      dateFull: `${term.date} ${term.time}:00`,
      timeStart: term.time,
      timeEnd: endOf(term),
      studioAddress: place.studioAddress,
      roomLabel: term.room,
      staffName: name,
      staffTitle: title,
      staffAvatar: avatarOf(term.staffId),
      status,
      statusDes: statusTexts[status],
      isGroup: Boolean(term.group),
      genderLabel: genders[term.group?.gender ?? ''] ?? '',
      levelLabel: levels[term.group?.level ?? ''] ?? '',
      canCancel: isComing && canCancel(term),
      // The code holds until the hour is over: people come late.
      resQr: visit.isCancelled || `${term.date} ${endOf(term)}` < studio.now() ? '' : visit.qr,
    };
  };

  /** Coming visits, the next one first, or those that are over, the last one first. */
  const visitsOf = (state: StudioState, type: string) => {
    // A coming visit that was cancelled is not active, so it is listed among those that are over.
    const isActive = ({ termId, isCancelled }: Visit) =>
      !isCancelled && !studio.hasBegun(findTerm(termId)!);
    const own = state.visits.filter(({ guest }) => !guest);
    // Relies on term ids growing with time. filter has made a new array by then, so sorting does
    // not disturb the order of the state.
    const byTime = (one: Visit, other: Visit) => one.termId - other.termId;
    return type === 'active'
      ? own.filter(isActive).sort(byTime)
      : own.filter((visit) => !isActive(visit)).sort((one, other) => byTime(other, one));
  };

  const pageOf = <Item>(all: Item[], call: SignedInCall) => {
    // A missing page, a word, 0 or a negative number all give page 1, and a page past the end
    // gives no items. With 23 items, page 3 holds the last 3 and totalPages is 3; an empty list
    // still has one page.
    const page = Math.max(1, Number(call.param('page')) || 1);
    return {
      items: all.slice((page - 1) * PAGE, page * PAGE),
      page,
      totalPages: Math.max(1, Math.ceil(all.length / PAGE)),
    };
  };

  api.get('/studio/:studio/dashboard', ({ account }) => {
    const state = requireClient(account);
    const coming = visitsOf(state, 'active');
    return {
      ...place,
      upcomingEvents: coming.slice(0, 3).map((visit) => describe(state, visit)),
      upcomingEventsCount: coming.length,
      availableTickets: openTickets(state).length,
    };
  });

  api.get('/studio/:studio/calendar/user/:type/:page', (call) => {
    const state = requireClient(call.account);
    const { items, ...page } = pageOf(visitsOf(state, call.param('type')), call);
    return { items: items.map((visit) => describe(state, visit)), ...page };
  });

  api.get('/studio/:studio/user/tickets', ({ account }) => {
    const state = requireClient(account);
    const useOf = ({ id }: Ticket) => {
      // A cancelled visit is passed over, which is how its ticket becomes open again.
      const visit = state.visits.find(
        ({ ticketId, isCancelled }) => ticketId === id && !isCancelled,
      );
      const term = visit && findTerm(visit.termId);
      if (!term) return null;
      return {
        whenDate: `${term.date} ${term.time}`,
        calendarTitle: abilities[term.ability].title,
        calenadrHost: findStaff(term.staffId).name,
      };
    };
    return {
      items: state.tickets.map((ticket) => {
        const used = useOf(ticket);
        // Use goes before expiry: an entry that was used stays "used" after its last day.
        const expired = !used && isExpired(ticket, clock.day());
        return {
          id: ticket.id,
          type: ticket.type,
          category: used ? 'used' : expired ? 'expired' : 'open',
          createDate: ticket.createDate,
          expireDate: ticket.expireDate,
          isExpired: expired,
          isShared: ticket.isShared,
          used,
        };
      }),
    };
  });

  api.get('/studio/:studio/user/transaction/list/:page', (call) => {
    // Pages follow the order of the state, where demoClient puts the newest payment first.
    const { items, ...page } = pageOf(requireClient(call.account).payments, call);
    return {
      items: items.map((payment) => ({ ...payment, statusDes: statusTexts[payment.status] })),
      ...page,
    };
  });

  api.get('/studio/:studio/calendar/info', ({ account }) => {
    const isStaff = account.user.studio.employee || account.user.studio.manager;
    const tickets = openTickets(requireClient(account));
    // Consultations are paid with free entries, so a client without an open one is not offered
    // them; staff always are.
    const hasFree = isStaff || tickets.some(({ type }) => type === 'free');
    return {
      abilities,
      abilitiesTree: { ...abilitiesTree, ...(!hasFree && { consultation: undefined }) },
      maxReservations: isStaff ? MOST_MEETINGS : Math.min(MOST_MEETINGS, tickets.length),
      studioPhone: place.studioPhone,
    };
  });

  api.post('/studio/:studio/calendar/dates', async (call) => {
    const wanted = await call.read(Wanted);
    requireClient(call.account);
    const { gender, studio: flags } = call.account.user;
    // A client may join classes for everybody and those whose audience begins with the client's
    // gender.
    const isFor = (audience: string) =>
      flags.manager || audience === 'unisex' || audience.startsWith(gender);
    // A manager books for others.
    const canCome = (term: Term) =>
      !studio.hasBegun(term) && (flags.manager || !studio.isBusy(call.account, term));
    const terms = daysFrom(wanted.startDate, wanted.endDate)
      .flatMap(termsOn)
      .filter(({ ability, group }) => wanted.abilities.includes(ability) && !group?.hidden);
    const calendar = terms.flatMap((term) => {
      const { id, date, time, staffId, ability, places, group } = term;
      const available = studio.placesLeft(term);
      // An hour that cannot be had is left out altogether. A class stays in the calendar even when
      // it is full or has begun, and available and can_register tell what is possible.
      if (!group && (available === 0 || !canCome(term))) return [];
      return {
        id,
        date,
        time,
        person_id: staffId,
        ability,
        total: places,
        available,
        ...(group && {
          level: group.level,
          gender: group.gender,
          level_label: levels[group.level],
          gender_label: genders[group.gender],
          can_register: canCome(term) && isFor(group.gender),
        }),
      };
    });
    // Only staff with a term in this calendar are listed, once each and in the order of `staff`.
    const ids = new Set(calendar.map(({ person_id }) => person_id));
    const people = staff
      .filter(({ id }) => ids.has(id))
      .map(({ id, name }) => ({ id, name, avatar: avatarOf(id) }));
    return { calendar, people };
  });

  api.post('/studio/:studio/calendar/reservation', async (call) => {
    const { calendar } = await call.read(v.object({ calendar: TermIds }));
    const { account } = call;
    const state = requireClient(account);
    if (!account.user.studio.studio_terms) {
      return fail(errorCodes.refused, 'Najpierw zaakceptuj regulamin studia.');
    }
    // Nothing is awaited from here to the end, so no other request can take a place between this
    // check and the booking.
    const terms = studio.requireFree(calendar, account);
    // A deep copy, because book adds to the list of visits inside the state.
    const before = structuredClone(state);
    for (const term of terms) {
      // Asked anew for each term, after the earlier ones have been booked, so that their tickets
      // already show as used.
      const ticket = ticketFor(state, term);
      if (!ticket) {
        // The values go back into the same object, since that is the one that is kept for the
        // account. With three terms and two entries, the third fails, both new visits disappear
        // and lastVisit returns to its old number.
        Object.assign(state, before); // all of them or none
        const { title } = abilities[term.ability];
        return fail(errorCodes.refused, `Brakuje Ci wejścia na: ${title}. Zapytaj o nie w studiu.`);
      }
      studio.book(account, term, { ticketId: ticket.id });
    }
    return { status: 'OK' };
  });

  api.get('/studio/:studio/calendar/:id/cancel', (call) => {
    // Only active visits are searched, so one that has begun, is already cancelled or belongs to
    // another account ends in the same answer.
    const visit = visitsOf(requireClient(call.account), 'active').find(
      ({ id }) => String(id) === call.param('id'),
    );
    if (!visit) return fail(errorCodes.notFound, 'Ta wizyta jest już odwołana.');
    // Checked again here, as the visit may have come too close since the list was shown.
    if (!canCancel(findTerm(visit.termId)!)) {
      const why = `Wizytę można odwołać najpóźniej ${CANCEL_HOURS} godzin przed jej początkiem.`;
      return fail(errorCodes.refused, why);
    }
    // This is the object in the state itself, not a copy, so the mark frees both the place and the
    // ticket.
    visit.isCancelled = true;
    return { status: 'OK' };
  });
}
