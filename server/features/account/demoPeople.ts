/*
 * Describes the people the demo starts with, as one list of plain account descriptions. Each entry
 * pairs credentials with user fields and, where needed, a plan, services, a partner and state for
 * single features. The larger pieces of state, such as diary days, talks and shopping lists, come
 * from the demo data of their own features, picked by person. Entries range from long histories to
 * an account with little more than a first name, and the last is a bought service without an
 * account.
 */
import type { AccountDescription } from '../../core/AccountDescription';
import { demoChallenges } from '../challenges/demoChallenges';
import { demoTalks } from '../chat/demoTalks';
import { demoFortnights } from '../activities/demoActivities';
import { demoDays } from '../diary/demoDiary';
import { demoOwnFood } from '../diary/demoOwnFood';
import { demoLists } from '../shopping/demoLists';
import { demoStart } from '../social/demoCommunity';
import { settingsOf } from '../social/readMembers';

/**
 * Makes login, password and about compulsory for each person, while email, plan, partner, services
 * and state can be left out. Leaving the plan out differs from giving an empty one: the first
 * entry has an empty plan and is described as having diet and training under way, while no entry
 * without the field is described as having a plan. One package is taken away by name, as in the
 * child's entry: training has active and running set to false, and the diet goes on.
 */
interface DemoPerson extends AccountDescription {
  /**
   * Has to differ from the other logins here, since sign-in finds the account by it. Changing one
   * means changing its copies too: partner_tracking_cookie where the entry has one, the first
   * argument of demoStart, and the partner field that points to it. The second person's partner
   * holds the first person's login, and the first entry has no such field. These logins also fit
   * the pattern that a login change demands: the last has 9 characters, with a single hyphen
   * between letters.
   */
  login: string;
  /**
   * Written as people type it, and compared through password.matches at sign-in. The sign-in
   * schemas take any string, but a newly chosen password needs 6 to 64 characters, a range these
   * keep as well. In the last entry it belongs to the service: an ordinary sign-in with it answers
   * only the status service_register_required, and the two service routes accept it until the
   * service is handed to an account.
   */
  password: string;
  /**
   * Polish prose on what the entry is there to show. No type ties it to the data, so it has to
   * change together with the fields it sums up: 60 referrals in demoReferrals, three years of
   * orders in demoYears, and two years of training in demoWeeks, which is 104 because 2 times 52
   * weeks makes 104.
   */
  about: string;
}

/** Who lives in the demo from the start. */
export const demoPeople: DemoPerson[] = [
  {
    login: 'aniak',
    email: 'ania.kowalska@example.com',
    password: 'truskawka7',
    about:
      'dieta i trening w toku, klientka studia, partner: marek, 60 poleceń w programie partnerskim',
    plan: {},
    state: {
      partner: { demoReferrals: 60 },
      atlas: { isWomens: true },
      workoutLog: { demoWeeks: 14 },
      activities: { habits: { fortnight: demoFortnights.anna, weeks: 14 } },
      shopping: { demoLists: demoLists.anna },
      diary: { ...demoOwnFood, demoDays: demoDays.anna },
      social: demoStart('aniak', ['chudnięcie', 'kuchnia']),
      challenges: { demo: demoChallenges.anna },
      chat: { hasExpert: true, talk: demoTalks.anna },
      studio: { client: 'regular' },
    },
    services: ['play', 'movara'],
    user: {
      gender: 'female',
      birthday: '1991-04-17',
      weight: '67.5',
      height: '168',
      serviceSatisfaction: true,
      marketingEmail: '1',
      marketingPhone: '0',
      partner_active: 1,
      partner_tracking_cookie: 'aniak',
      social: settingsOf('Poznań', ['weight']),
      personal: {
        name: 'Anna',
        surname: 'Kowalska',
        phone: '+48 601 234 567',
        user_pin: '4821',
        address_street: 'ul. Lipowa 12/4',
        address_city: 'Poznań',
        address_region: 'wielkopolskie',
        address_postalcode: '60-101',
        bank_number: '47 9999 0001 0000 0601 2345 6700',
      },
      profile: {
        user_goal: 'lose_weight',
        user_activity: '2',
        user_complete: 1,
        favoriteExercises: [6020, 6001],
        favoriteMovaras: [207, 214],
        favoriteArticles: [501, 522, 553],
        favoriteMotivations: [723, 718],
        badges: [
          { type: 'badge_veteran', received_at: '2025-03-02 09:15:00' },
          { type: 'badge_measurements', received_at: '2025-04-11 18:40:00' },
          { type: 'badge_shopaholic', received_at: '2025-05-20 12:05:00' },
        ],
      },
      studio: { studio: true, studio_terms: true, studio_no_objections: true },
    },
  },
  {
    login: 'marek',
    email: 'marek.wisniewski@example.com',
    password: 'borowka77',
    about:
      'dieta i trening w toku, dwa lata w dzienniku treningowym, trzy lata zamówień, partner: aniak',
    state: {
      orders: { demoYears: 3 },
      workoutLog: { demoWeeks: 104 },
      activities: { habits: { fortnight: demoFortnights.marek, weeks: 26 } },
      shopping: { demoLists: demoLists.marek },
      diary: { demoDays: demoDays.marek },
      social: demoStart('marek', ['siłownia', 'rower']),
      challenges: { demo: demoChallenges.marek },
      chat: { hasExpert: true, talk: demoTalks.marek },
    },
    services: ['play'],
    plan: { packages: { diet: { syncObject: 'diet-m1' } } },
    partner: 'aniak',
    user: {
      gender: 'male',
      birthday: '1988-11-03',
      weight: '84',
      height: '183',
      partnerTotalBalance: 0,
      partner_tracking_cookie: 'marek',
      social: settingsOf('Poznań'),
      personal: {
        name: 'Marek',
        surname: 'Wiśniewski',
        phone: '+48 602 345 678',
        user_pin: '7310',
      },
      profile: {
        user_goal: 'build_muscle',
        user_activity: '3',
        user_complete: 1,
        favoriteExercises: [1941, 1864, 2034],
      },
    },
  },
  {
    login: 'piotr',
    email: 'piotr.zielinski@example.com',
    password: 'malina2024',
    about: 'bez żadnego planu i zamówienia, pierwszy raz w studiu',
    state: {
      diary: { demoDays: demoDays.piotr },
      studio: { client: 'new' },
      chat: { canPost: false, talk: demoTalks.piotr },
    },
    user: {
      gender: 'male',
      birthday: '1985-07-22',
      weight: '92',
      height: '179',
      partnerTotalBalance: 0,
      partner_tracking_cookie: 'piotr',
      personal: { name: 'Piotr', surname: 'Zieliński', phone: '+48 603 456 789', user_pin: '1956' },
      profile: { user_goal: 'build_mass', user_activity: '1', user_complete: 1 },
      studio: { studio: true },
    },
  },
  {
    login: 'wrona',
    email: 'tomasz.wrona@example.com',
    password: 'wisnia2025',
    about: 'trener w studiu',
    state: { studio: { staffId: 2 } },
    user: {
      gender: 'male',
      birthday: '1990-02-12',
      weight: '81',
      height: '182',
      partner_tracking_cookie: 'wrona',
      personal: { name: 'Tomasz', surname: 'Wrona', phone: '+48 604 567 890', user_pin: '2048' },
      profile: { user_goal: 'gain_strength', user_activity: '4', user_complete: 1 },
      studio: { studio: true, studio_terms: true, studio_no_objections: true, employee: true },
    },
  },
  {
    login: 'kinga',
    email: 'kinga.brzoza@example.com',
    password: 'morela99',
    about: 'kierowniczka studia',
    state: { studio: { staffId: 1 } },
    user: {
      gender: 'female',
      birthday: '1986-10-30',
      weight: '62',
      height: '171',
      partner_tracking_cookie: 'kinga',
      personal: { name: 'Kinga', surname: 'Brzoza', phone: '+48 605 678 901', user_pin: '6615' },
      profile: { user_goal: 'build_muscle', user_activity: '4', user_complete: 1 },
      studio: {
        studio: true,
        studio_terms: true,
        studio_no_objections: true,
        employee: true,
        manager: true,
      },
    },
  },
  {
    login: 'tomek',
    email: 'tomasz.lis@example.com',
    password: 'poziomka9',
    about: 'jedno nieopłacone zamówienie, jeszcze bez planu',
    state: { orders: { isUnpaid: true } },
    user: {
      gender: 'male',
      birthday: '1994-02-11',
      weight: '88',
      height: '181',
      partnerTotalBalance: 0,
      partner_tracking_cookie: 'tomek',
      personal: { name: 'Tomasz', surname: 'Lis', phone: '+48 604 567 890', user_pin: '6042' },
      profile: { user_goal: 'lose_weight', user_activity: '1', user_complete: 1 },
    },
  },
  {
    login: 'zosia',
    email: 'zosia.nowak@example.com',
    password: 'jagodka12',
    about: 'konto dziecka, dieta w toku',
    plan: { packages: { training: { active: false, running: false } } },
    state: { diary: { demoDays: demoDays.zosia } },
    user: {
      gender: 'female',
      birthday: '2015-09-09',
      weight: '38',
      height: '146',
      isKids: true,
      socialEnabled: false,
      can_change_login: 0,
      personal: { name: 'Zofia', surname: 'Nowak', user_pin: '3307' },
      profile: { user_goal: 'lose_weight', user_activity: '2', user_complete: 1 },
    },
  },
  {
    login: 'nowak',
    email: 'ola.wojcik@example.com',
    password: 'porzeczka1',
    about: 'nowe konto z niepełnym profilem',
    user: { personal: { name: 'Aleksandra' } },
  },
  {
    login: 'kurs-jogi',
    password: 'agrest555',
    about: 'usługa bez konta, do aktywacji przy logowaniu',
    signInStatus: 'service_register_required',
    user: {
      services: [{ service_key: 'movara', service_start: '2025-01-01', service_end: '2099-12-31' }],
    },
  },
];
