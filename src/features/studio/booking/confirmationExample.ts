/**
 * Holds a small set of bookable terms with their goals, places and people, joined by string keys.
 * A slot names its place, leader and goal by key, and the details are found by looking these up in
 * `locations`, `staff` and `goals`. The lookup maps admit undefined, so an unknown key has to be
 * handled before its entry is used. The helpers and the final `map` turn short positional rows
 * into these shapes once, when the module loads.
 */
type Place = {
  addressFirstLine: string;
  addressSecondLine: string;
  latitude: number;
  longitude: number;
};

type Person = {
  fullName: string;
  avatar: null;
  /**
   * Keys of the example's `goals`. The slots keep to them: Laura Cis has `personalTraining` alone,
   * so she leads no `dietetics`.
   */
  goals: string[];
  title: string;
  description: string;
};

type Slot = {
  id: string;
  location: string;
  staff: string;
  goal: string;
  date: string;
  time: string;
};

type Example = {
  goals: Record<string, { label: string; person: string } | undefined>;
  locations: Record<string, Place | undefined>;
  staff: Record<string, Person | undefined>;
  /**
   * Written as rows of id, location, staff, goal and time. Each column is a string, so the
   * compiler can't notice two that are swapped.
   */
  slots: Slot[];
};

/**
 * Latitude goes first; both are numbers, so a swapped pair would still compile.
 */
const place = (street: string, town: string, latitude: number, longitude: number): Place => ({
  addressFirstLine: street,
  addressSecondLine: town,
  latitude,
  longitude,
});

/**
 * The title goes before the goals here, unlike in `Person`.
 */
const person = (fullName: string, title: string, goals: string[], description: string): Person => ({
  fullName,
  avatar: null,
  goals,
  title,
  description,
});

/**
 * One fixed day for each slot, so the data doesn't depend on the clock.
 */
const day = '2027-02-15';

/** Places, people and terms that are made up. */
export const exampleBooking: Example = {
  goals: {
    physiotherapy: { label: 'Fizjoterapia', person: 'Fizjoterapeuta' },
    dietetics: { label: 'Dietetyka', person: 'Dietetyk' },
    personalTraining: { label: 'Trening personalny', person: 'Trener personalny' },
  },
  locations: {
    '10ca7101': place('ul. Lipowa 1', '60-101 Poznań', 52.4064, 16.9252),
    '10ca7102': place('ul. Klonowa 8', '50-120 Wrocław', 51.1079, 17.0385),
    '10ca7103': place('ul. Dębowa 15', '30-210 Kraków', 50.0647, 19.945),
    '10ca7104': place('ul. Brzozowa 3', '80-300 Gdańsk', 54.352, 18.6466),
    '10ca7105': place('ul. Jesionowa 22', '90-110 Łódź', 51.7592, 19.456),
    '10ca7106': place('ul. Wierzbowa 5', '00-140 Warszawa', 52.2297, 21.0122),
  },
  staff: {
    '57aff001': person(
      'Hanna Jarzębina',
      'Fizjoterapeutka i trenerka',
      ['physiotherapy', 'personalTraining'],
      'Pomaga wrócić do formy po urazach.',
    ),
    '57aff002': person('Igor Modrzew', 'Dietetyk', ['dietetics'], 'Układa jadłospisy sportowców.'),
    '57aff003': person('Laura Cis', 'Trenerka', ['personalTraining'], 'Uczy techniki od podstaw.'),
    '57aff004': person('Oskar Buk', 'Fizjoterapeuta', ['physiotherapy'], 'Zajmuje się plecami.'),
    '57aff005': person('Nina Olcha', 'Dietetyczka', ['dietetics'], 'Doradza całym rodzinom.'),
  },
  slots: [
    ['5b21c0de', '10ca7101', '57aff001', 'physiotherapy', '09:00'],
    ['5b21c0df', '10ca7101', '57aff001', 'physiotherapy', '10:00'],
    ['5b21c0e0', '10ca7101', '57aff002', 'dietetics', '10:00'],
    ['5b21c0e1', '10ca7102', '57aff003', 'personalTraining', '11:00'],
    ['5b21c0e2', '10ca7101', '57aff001', 'personalTraining', '11:00'],
    ['5b21c0e3', '10ca7101', '57aff001', 'personalTraining', '12:00'],
    ['5b21c0e4', '10ca7103', '57aff004', 'physiotherapy', '12:00'],
    ['5b21c0e5', '10ca7104', '57aff005', 'dietetics', '13:00'],
    ['5b21c0e6', '10ca7105', '57aff003', 'personalTraining', '14:00'],
    ['5b21c0e7', '10ca7106', '57aff004', 'physiotherapy', '15:00'],
    ['5b21c0e8', '10ca7106', '57aff005', 'dietetics', '16:00'],
    ['5b21c0e9', '10ca7102', '57aff003', 'personalTraining', '17:00'],
  ].map(
    ([id, location, staff, goal, time]) => ({ id, location, staff, goal, date: day, time }) as Slot,
  ),
};
