/*
 * Works out the studio's terms for any date from fixed weekly hours and classes. termsOn makes a
 * day when it is first asked for and keeps it in a shared map, so later callers get the same
 * objects. An id holds the date, hour, person and service, which lets findTerm read the day out of
 * it and then search that day's terms. Bookings therefore need to keep only the id.
 */
import { addDays, format, parseISO } from 'date-fns';
import { abilities, staff, type Ability } from './staff';

/** A term of the studio: an hour of one member of the staff for one service, or a class. */
export interface Term {
  id: number;
  /** "YYYY-MM-DD" */
  date: string;
  /** "HH:00"; every term takes an hour. */
  time: string;
  staffId: number;
  ability: Ability;
  places: number;
  room: string;
  /** Classes only. */
  group?: { level: string; gender: string; hidden: boolean };
}

/**
 * Weekdays count from 0 for Sunday, as getDay returns them.
 */
type WeeklyClass = [
  weekDay: number,
  hour: number,
  ability: Ability,
  staffId: number,
  level: string,
  gender: string,
  places: number,
];

const classes: WeeklyClass[] = [
  [1, 9, 'group_healthy_back', 3, '1', 'unisex', 10],
  [1, 17, 'group_yoga', 5, '1', 'unisex', 12],
  [1, 18, 'group_pilates', 5, '2', 'female', 10],
  [2, 17, 'group_healthy_back', 3, '1', 'unisex', 10],
  [2, 18, 'group_functional', 1, '3', 'male', 8],
  [3, 10, 'group_pilates', 5, '1', 'unisex', 10],
  [3, 17, 'group_yoga', 5, '2', 'unisex', 12],
  [3, 18, 'group_functional', 1, '2', 'unisex', 8],
  [4, 17, 'group_healthy_back', 3, '2', 'unisex', 10],
  [4, 18, 'group_pilates', 5, '1', 'female', 10],
  [5, 16, 'group_functional', 1, '1', 'female_teen', 8],
  [5, 17, 'group_yoga', 5, '3', 'unisex', 12],
  [6, 9, 'group_functional', 1, '1', 'unisex', 8],
  [6, 10, 'group_yoga', 5, '1', 'unisex', 12],
  [6, 11, 'group_functional', 1, '1', 'male_teen', 8],
];

/** A class that the staff try out among themselves. */
const TRIAL: WeeklyClass = [5, 12, 'group_functional', 2, '2', 'unisex', 8];

/**
 * The keys are written as numbers but are text at run time, so a class's level "1" finds its
 * label.
 */
export const levels: Record<string, string> = {
  1: 'Początkujący',
  2: 'Średnio zaawansowany',
  3: 'Zaawansowany',
};

export const genders: Record<string, string> = {
  unisex: 'Dla wszystkich',
  female: 'Dla kobiet',
  male: 'Dla mężczyzn',
  female_teen: 'Dla młodzieży (dziewczęta)',
  male_teen: 'Dla młodzieży (chłopcy)',
};

/**
 * A service's position here becomes the last two digits of its terms' ids: consultation_diet is at
 * 4, so its term with person 4 on 2027-02-01 at 10:00 is 27020110404. Reordering abilities, or
 * adding one before the end, would change the ids of existing terms.
 */
const keys = Object.keys(abilities) as Ability[];
const two = (value: number) => String(value).padStart(2, '0');

/** Names its day, hour, member of the staff and service, so that it stays the same for good. */
const idOf = (date: string, hour: number, staffId: number, ability: Ability) =>
  Number(date.slice(2).replaceAll('-', '') + two(hour) + staffId + two(keys.indexOf(ability)));

/**
 * The kept arrays are handed out as they are, so callers must not change them or the terms inside.
 */
const made = new Map<string, Term[]>();

/** Every term of a day, by the hour. */
export function termsOn(date: string): Term[] {
  const terms = made.get(date) ?? makeTerms(date);
  made.set(date, terms);
  return terms;
}

function makeTerms(date: string): Term[] {
  // parseISO reads a bare date as local midnight, so getDay gives that date's weekday in any time
  // zone.
  const weekDay = parseISO(date).getDay();
  const term = (hour: number, staffId: number, ability: Ability) => ({
    id: idOf(date, hour, staffId, ability),
    date,
    time: `${two(hour)}:00`,
    staffId,
    ability,
  });
  // The closing hour is not included: [8, 13] gives 8 to 12, and with two services that makes ten
  // terms. A day off becomes [0, 0] and gives none.
  const meetings = staff.flatMap(({ id, abilities: offered, hours }): Term[] => {
    const [from, to] = hours[weekDay] ?? [0, 0];
    return Array.from({ length: to - from }, (_, index) => from + index).flatMap((hour) =>
      offered.map((ability) => ({ ...term(hour, id, ability), places: 1, room: `Gabinet ${id}` })),
    );
  });
  const groups = [...classes, TRIAL]
    .filter(([day]) => day === weekDay)
    .map((weekly): Term => {
      const [, hour, ability, staffId, level, gender, places] = weekly;
      // Compared by reference, which works because the filter passes on the same array.
      const group = { level, gender, hidden: weekly === TRIAL };
      const room = ability === 'group_functional' ? 'Sala treningowa' : 'Sala lustrzana';
      return { ...term(hour, staffId, ability), places, room, group };
    });
  // Who leads a class sees nobody else meanwhile.
  const isBusy = ({ time, staffId }: Term) =>
    groups.some((group) => group.time === time && group.staffId === staffId);
  // Padded hours sort correctly as text. The sort is stable, so within an hour meetings stay
  // before classes and services keep the order in which the person offers them.
  return [...meetings.filter((meeting) => !isBusy(meeting)), ...groups].sort((one, other) =>
    one.time.localeCompare(other.time),
  );
}

export function findTerm(id: number | string): Term | undefined {
  // For 27020110404 this yields 27, 02 and 01. An id of another shape leaves day undefined, and a
  // date that does not exist fails the next check, so both give undefined before any day is made.
  const [, year, month, day] = /^(\d\d)(\d\d)(\d\d)\d{5}$/.exec(String(id)) ?? [];
  const date = `20${year}-${month}-${day}`;
  if (!day || Number.isNaN(parseISO(date).getTime())) return undefined;
  return termsOn(date).find((term) => String(term.id) === String(id));
}

/** Both days included, up to a few months. */
export function daysFrom(start: string, end: string): string[] {
  const days: string[] = [];
  // A start after the end gives an empty list, and a longer range is cut off at 100 days.
  for (let day = start; day <= end && days.length < 100;) {
    days.push(day);
    day = format(addDays(parseISO(day), 1), 'yyyy-MM-dd');
  }
  return days;
}

/**
 * parseInt stops at the colon: "09:00" gives 9, and the result is "10:00".
 */
export const endOf = ({ time }: { time: string }): string => `${two(parseInt(time, 10) + 1)}:00`;
