/*
 * Registers the endpoints through which employees and managers read the schedule, scan visit
 * codes, confirm visits and book for guests. Each handler checks the caller's role first, then
 * reads its input, then asks the shared Studio for bookings and the timetable for terms. Nothing
 * is stored here: confirming sets a flag on the visit itself, and guest bookings go through
 * studio.book. Terms are folded by eventsOf into one event per hour, and bookings are turned by
 * clientOf into the client shape that the schedule, the view and the scan build on.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { plainPhone } from '../../core/Accounts';
import { abilities, findStaff, staff } from './staff';
import type { Booking, Studio } from './Studio';
import { TermIds } from './registerClient';
import { daysFrom, endOf, findTerm, genders, levels, termsOn, type Term } from './timetable';

/**
 * Days stay text in the YYYY-MM-DD form, so comparing them as text also orders them in time, which
 * daysFrom relies on.
 */
const day = v.pipe(v.string(), v.isoDate());
/**
 * Trimming comes before the length check, so " a " counts as one character and is refused.
 */
const text = v.pipe(v.string(), v.trim(), v.minLength(2));

/**
 * A personId of "3" becomes 3, while a missing one becomes null. Null, or the NaN made from other
 * text, equals no staff id, so the schedule then falls back to the caller's own days.
 */
const Period = v.object({
  startDate: day,
  endDate: day,
  personId: v.nullish(v.pipe(v.union([v.number(), v.string()]), v.transform(Number)), null),
});

/**
 * The phone must be nine bare digits, because hasConsultation compares it as it stands with the
 * result of plainPhone.
 */
const GuestBooking = v.object({
  calendar: TermIds,
  name: text,
  surname: text,
  phone: v.pipe(v.string(), v.regex(/^\d{9}$/)),
  skipConsultationLimit: v.boolean(),
});

/** What the studio's staff ask for: who comes when, whose code this is, and visits for guests. */
export function registerStaff(service: DemoService, studio: Studio): void {
  const { api } = service;

  // Either flag is enough. The callers go straight on to their next line, so the check works only
  // as long as fail throws.
  const requireStaff = (account: Account) => {
    const { employee, manager } = account.user.studio;
    if (!employee && !manager) fail(errorCodes.refused, 'Ta część jest dla pracowników studia.');
  };
  const requireManager = (account: Account) => {
    if (!account.user.studio.manager) fail(errorCodes.refused, 'Brak uprawnień.');
  };

  // A guest's name comes from the visit, anybody else's from the account that holds it. A visit
  // whose ticket is not found counts as unpaid: a guest then gets "Płatność w studiu", a user
  // "Czekamy na przelew".
  const clientOf = ({ visit, account }: Booking) => {
    const { name, surname } = visit.guest ?? account.user.personal;
    const ticket = studio.stateOf(account).tickets.find(({ id }) => id === visit.ticketId);
    const paid = ticket?.isPaid ?? false;
    return {
      id: visit.id,
      res_id: visit.id,
      type: visit.guest ? 'guest' : 'user',
      name,
      surname,
      paid,
      paidMessage: paid ? '' : visit.guest ? 'Płatność w studiu' : 'Czekamy na przelew',
      completed: visit.isCompleted,
      can_complete: !visit.isCompleted,
    };
  };

  // Passers-by have no visit, so their ids are made from the term and their position: for term
  // 27020110404 the first two get 2702011040400 and 2702011040401. They stay distinct for up to
  // 100 people in a term.
  const clientsOf = (term: Term) => [
    ...studio.bookingsOf(term).map(clientOf),
    ...studio.passersByNames(term).map((person, index) => ({
      ...person,
      id: term.id * 100 + index,
      res_id: term.id * 100 + index,
      type: 'guest',
      paid: true,
      paidMessage: '',
      completed: studio.hasBegun(term),
      can_complete: false,
    })),
  ];

  /** An hour is one event, whatever service it is booked for. */
  const eventsOf = (staffId: number, date: string): Term[] => {
    // A Map keeps a key's first position even when its value is replaced, so the events stay in
    // the order of termsOn.
    const hours = new Map<string, Term>();
    for (const term of termsOn(date)) {
      if (term.staffId !== staffId) continue;
      const isBooked = studio.bookingsOf(term).some(({ visit }) => visit.termId === term.id);
      // The first service holds the hour until a booked one replaces it. If 09:00 is offered as
      // personal training and as a training consultation, and the consultation is booked, the
      // consultation is shown.
      if (isBooked || !hours.has(term.time)) hours.set(term.time, term);
    }
    return [...hours.values()];
  };

  api.get('/studio/employee/persons/list', ({ account }) => {
    requireManager(account);
    return { persons: staff.map(({ id, name }) => ({ person_id: id, name })) };
  });

  api.post('/studio/:studio/employee/schedule', async (call) => {
    requireStaff(call.account);
    const { startDate, endDate, personId } = await call.read(Period);
    // An account without a staffId gets the first member of the staff, whose id is 1.
    const own = studio.startOf(call.account).staffId ?? staff[0]!.id;
    // Only the manager may look at the others' days.
    const isAllowed = call.account.user.studio.manager && staff.some(({ id }) => id === personId);
    // A personId that is not allowed raises no error; the reply's person_id tells whose days were
    // sent. The "!" holds because isAllowed means that some staff id equalled personId.
    const person_id = isAllowed ? personId! : own;
    const items = daysFrom(startDate, endDate)
      .flatMap((date) => eventsOf(person_id, date))
      .map((term) => {
        // Passers-by take places too: 12 places with two bookings and three passers-by leave 7
        // available.
        const clients = clientsOf(term);
        return {
          id: term.id,
          date: term.date,
          time: term.time,
          ability_name: abilities[term.ability].title,
          group: Boolean(term.group),
          hidden: term.group?.hidden ?? false,
          clients: clients.map(({ name, surname }) => ({ name, surname })),
          total: term.places,
          available: term.places - clients.length,
        };
      });
    return { items, person_id };
  });

  api.get('/studio/:studio/employee/schedule/:id/view', (call) => {
    requireStaff(call.account);
    const asked = findTerm(call.param('id'));
    if (!asked) return fail(errorCodes.notFound, 'Nie ma już tego spotkania.');
    // Meanwhile the hour may have been booked for another service.
    const term = eventsOf(asked.staffId, asked.date).find(({ time }) => time === asked.time)!;
    return {
      calendar: {
        id: term.id,
        ability_name: abilities[term.ability].title,
        date: term.date,
        time: term.time,
        group: Boolean(term.group),
        gender_label: genders[term.group?.gender ?? ''] ?? '',
        level_label: levels[term.group?.level ?? ''] ?? '',
        hidden: term.group?.hidden ?? false,
        room_label: term.room,
        clients: clientsOf(term),
      },
    };
  });

  // Scanning and confirming answer in the same shape. The resId sent here is the id that the
  // confirmation route expects.
  const describeScanned = (booking: Booking) => {
    const term = findTerm(booking.visit.termId)!;
    return {
      status: 'OK',
      calendar: {
        resId: booking.visit.id,
        name: abilities[term.ability].title,
        date: term.date,
        timeStart: term.time,
        timeEnd: endOf(term),
        staffName: findStaff(term.staffId).name,
      },
      client: clientOf(booking),
    };
  };

  // Scanning changes nothing, and an unknown code is an ordinary reply with its own status, not an
  // error.
  api.post('/studio/:studio/employee/qr', async (call) => {
    requireStaff(call.account);
    const { qr } = await call.read(v.object({ qr: v.string() }));
    const booking = studio.findBooking((visit) => visit.qr === qr);
    return booking ? describeScanned(booking) : { status: 'NOT_FOUND' };
  });

  api.get('/studio/:studio/employee/reservation/:id/completed', (call) => {
    requireStaff(call.account);
    const booking = studio.findBooking(({ id }) => String(id) === call.param('id'));
    if (!booking) return fail(errorCodes.notFound, 'Ta wizyta została odwołana.');
    // This check has to come before the flag is set; it is what makes a second confirmation fail.
    if (booking.visit.isCompleted) {
      return fail(errorCodes.refused, 'Ten kod został już wykorzystany.');
    }
    // Set before the booking is described, so that the reply already shows the client as
    // completed.
    booking.visit.isCompleted = true;
    return describeScanned(booking);
  });

  /** Everybody may have one consultation to come. */
  const hasConsultation = (phone: string) =>
    Boolean(
      service.accounts.open().some((account) =>
        studio.stateOf(account).visits.some(({ termId, isCancelled, guest }) => {
          const term = findTerm(termId)!;
          // A guest's phone takes precedence over that of the account holding the visit, so
          // bookings made for guests do not count against the manager who made them.
          const number = plainPhone(guest?.phone ?? account.user.personal.phone);
          return (
            number === phone &&
            !isCancelled &&
            !studio.hasBegun(term) &&
            term.ability.startsWith('consultation')
          );
        }),
      ),
    );

  api.post('/studio/:studio/employee/schedule/manager/quick-reservation', async (call) => {
    requireManager(call.account);
    const { calendar, skipConsultationLimit, ...guest } = await call.read(GuestBooking);
    const terms = studio.requireFree(calendar);
    const consultations = terms.filter(({ ability }) => ability.startsWith('consultation'));
    // Must be worked out before booking, or the new visits would count against themselves. Without
    // an earlier consultation one is allowed: 1 > 1 is false, 2 > 1 is true. With one, 1 > 0 is
    // already over, while a request without consultations gives 0 > 0 and passes.
    const isOverLimit = consultations.length > (hasConsultation(guest.phone) ? 0 : 1);
    if (isOverLimit && !skipConsultationLimit) {
      return fail(errorCodes.refused, 'Klient może mieć umówioną tylko jedną konsultację.');
    }
    // The limit is settled by now, so a refusal for it leaves none of the terms booked.
    for (const term of terms) studio.book(call.account, term, { guest });
    if (!isOverLimit) return { status: 'OK' };
    return {
      status: 'OK_WARNINGS',
      warnings: ['Klient ma umówioną więcej niż jedną konsultację.', 'Limit został pominięty.'],
    };
  });
}
