/*
 * Plays 500 seeded runs of a user pressing "reserve" over an unreliable line, against a studio
 * kept in memory. The mocked requests read and change one list of visits, while `line` decides
 * whether a request or its answer gets through. Each run presses until a booking succeeds,
 * sometimes changing the choice after a failure, then compares the studio's visits with the last
 * choice.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { attempt } from '@/core/attempt';
import { store } from '@/core/store/store';
import type { CalendarSlot, StudioReservation } from '../records';
import * as requests from '../requests';
import { reserve } from './reserve';

jest.mock('../requests');
const asked = jest.mocked(requests);

/** Term 4 is another service in the hour of term 1. */
const slots = [1, 2, 3, 4].map((id): CalendarSlot => ({
  id,
  date: `2027-02-0${id % 3}`,
  time: '10:00',
  person_id: 7,
  ability: String(id),
}));
/**
 * Terms 1 and 4 share a day, so together they give one date for two terms and are refused.
 */
const isPossible = (terms: CalendarSlot[]) =>
  terms.length > 0 && new Set(terms.map(({ date }) => date)).size === terms.length;
const idsOf = (terms: CalendarSlot[]) => terms.map(({ id }) => id).join();

/** Chance, the same in each run. */
function dice(seed: number) {
  let state = seed * 7919;
  // Gives a number from 0 up to, but not including, 1.
  return () => (state = (state * 1103515245 + 12345) % 2 ** 31) / 2 ** 31;
}

/** A studio behind a bad line: requests get lost before it or arrive late, its answers get lost. */
function openStudio(chance: () => number) {
  const visits: StudioReservation[] = [];
  const coming = () => visits.filter(({ status }) => status === 'paid');
  let late: (() => void)[] = [];
  let isCalm = false;
  const happens = (probability: number) => !isCalm && chance() < probability;
  const line = async <Answer>(work: () => Answer, mayComeLate = false): Promise<Answer> => {
    // `splice(0)` empties the list first, so a late request arrives once at most.
    if (happens(0.5)) for (const arrive of late.splice(0)) await attempt(arrive);
    if (mayComeLate && happens(0.15)) late.push(work);
    else if (!happens(0.2)) {
      const answer = work();
      // The work is already done here, so a lost answer looks to the caller just like a lost
      // request.
      if (!happens(0.3)) return answer;
    }
    throw CONNECTION_MESSAGE;
  };

  asked.reserveTermsAPI.mockImplementation((ids) => {
    const terms = slots.filter(({ id }) => ids.includes(id));
    // Visits don't tell which service of an hour came late.
    const isShared = terms.some(({ id }) => id === 1 || id === 4);
    return line(() => {
      // Checked before anything is added: a request books its terms together or not at all. The
      // day is enough, as each term is at 10:00.
      const isTaken = terms.some(({ date }) => coming().some((visit) => visit.date === date));
      if (isTaken) throw { errno: 403, error: 'Termin zajęty' };
      for (const { date, time, ability } of terms) {
        // Canceled visits stay in the list, so an id is never given twice.
        const id = visits.length + 1;
        visits.push({ id, name: ability, date, timeStart: time, timeEnd: '', status: 'paid' });
      }
    }, !isShared);
  });
  asked.rejectEventAPI.mockImplementation((id) =>
    line(() => {
      const visit = coming().find((one) => one.id === id);
      if (!visit) throw { errno: 404, error: 'Ta wizyta jest już odwołana.' };
      visit.status = 'canceled';
    }),
  );
  asked.fetchReservationsListAPI.mockImplementation((type) =>
    line(() => ({
      items: type === 'active' ? coming() : visits.filter(({ status }) => status === 'canceled'),
      hasMore: false,
    })),
  );
  return {
    booked: () =>
      idsOf(slots.filter(({ ability }) => coming().some(({ name }) => name === ability))),
    calmDown: () => {
      isCalm = true;
      // Otherwise an old request could still book after the last press.
      late = [];
    },
  };
}

test('whatever gets lost or comes late, and however the choice changes: what was chosen last is booked, once', async () => {
  for (let seed = 1; seed <= 500; seed++) {
    const chance = dice(seed);
    const studio = openStudio(chance);
    let wanted = slots.slice(0, 2);
    let isDone = false;
    for (let press = 1; !isDone && press < 12; press++) {
      // Presses 8 to 11 meet a line that loses nothing, so the run can end.
      if (press === 8) studio.calmDown();
      isDone = await store.dispatch(reserve(`form ${seed}`, wanted)).then(
        () => true,
        () => false,
      );
      const others = slots.filter(() => chance() < 0.5);
      if (!isDone && isPossible(others) && chance() < 0.4) wanted = others;
    }
    // The seed is compared too, so that a failure shows which run to repeat.
    expect([seed, isDone, studio.booked()]).toEqual([seed, true, idsOf(wanted)]);
  }
});
