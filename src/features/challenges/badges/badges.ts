/*
 * Holds the table of known badges and joins it with the grants that came from the service. For the
 * signed-in user the whole table is kept and each badge gets its grant date or none; for somebody
 * else the list of grants leads and only those badges come back. In both cases the texts come from
 * the table and the date from the grant, matched by `type`. The user's lists are memoised
 * selectors, the second built on the first.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';

/** A badge that the service grants. Its type names its picture too. */
export type BadgeEntry = {
  /**
   * Also the key for the grants and for the tiles in a grid, so it has to be unique in the table.
   */
  type: string;
  /**
   * May have a space at its start, as one title below does; the card and the tiles trim it before
   * use.
   */
  title: string;
  slogan_male: string;
  /**
   * Both forms are always filled in, even where they are the same, so the views pick one by gender
   * without a fallback.
   */
  slogan_female: string;
  /** How the badge is earned; may be empty. */
  info: string;
  /** When it was granted; missing or empty while it isn't. */
  received_at?: string;
};

/**
 * Only what differs from user to user; the texts are joined in from the table.
 */
export type GrantedBadge = { type: string; received_at: string };

/** Every badge the app knows, in the order of all its lists. */
export const badges: readonly BadgeEntry[] = [
  {
    type: 'badge_measurements',
    title: 'Maniak pomiarowy',
    slogan_male: 'Gratulacje! Dzięki dokonywaniu pomiarów dokładnie kontrolujesz swoje postępy!',
    slogan_female: 'Gratulacje! Dzięki dokonywaniu pomiarów dokładnie kontrolujesz swoje postępy!',
    info: 'Minimum 3 aktualizacje pomiarów ciała w ciągu 30 dni.',
  },
  {
    type: 'badge_statistics',
    title: 'Statystyk',
    slogan_male: 'Sumienność to pierwszy krok do sukcesu!',
    slogan_female: 'Sumienność to pierwszy krok do sukcesu!',
    info: 'Minimum 7 aktualizacji pomiarów ciała.',
  },
  {
    type: 'badge_master',
    title: 'Magister',
    slogan_male: 'Chłoniesz wiedzę jak gąbka! Świetnie!',
    slogan_female: 'Chłoniesz wiedzę jak gąbka! Świetnie!',
    info: 'Przeczytanie minimum 5 artykułów w ciągu 30 dni.',
  },
  {
    type: 'badge_veteran',
    title: 'Weteran',
    slogan_male: 'Dziękujemy, że jesteś z nami tak długo!',
    slogan_female: 'Dziękujemy, że jesteś z nami tak długo!',
    info: 'Za bycie z nami od co najmniej 6 miesięcy.',
  },
  {
    type: 'badge_collector',
    title: 'Kolekcjoner',
    slogan_male: 'Zdobyłeś kolejne osiągnięcie! Oby tak dalej.',
    slogan_female: 'Zdobyłaś kolejne osiągnięcie! Oby tak dalej.',
    info: '',
  },
  {
    type: 'badge_master_challenges',
    title: 'Mistrz wyzwań',
    slogan_male: 'Gratulacje! Masz już ukończone 2 wyzwania!',
    slogan_female: 'Gratulacje! Masz już ukończone 2 wyzwania!',
    info: 'Ukończenie minimum 2 wyzwań.',
  },
  {
    type: 'badge_master_motivations',
    title: 'Mistrz motywacji',
    slogan_male: 'Gratulacje! Zostałeś mistrzem motywacji!',
    slogan_female: 'Gratulacje! Zostałaś mistrzem motywacji!',
    info: 'Polubienie minimum 10 motywatorów.',
  },
  {
    type: 'badge_shopaholic',
    title: 'Zakupoholik',
    slogan_male: 'Już nigdy nie zapomnisz żadnego produktu na zakupach!',
    slogan_female: 'Już nigdy nie zapomnisz żadnego produktu na zakupach!',
    info: 'Utworzenie minimum 3 list zakupowych.',
  },
  {
    type: 'badge_master_exchange',
    title: 'Mistrz roszady',
    slogan_male: 'Wymieniasz produkty i zachowujesz balans!',
    slogan_female: 'Wymieniasz produkty i zachowujesz balans!',
    info: 'sprawdzenie produktów w wymiennikach diety minimum 10 razy',
  },
  {
    type: 'badge_tv_geek',
    title: 'TV Maniak',
    slogan_male: 'Inspiracja i pomysły - wykorzystaj to!',
    slogan_female: 'Inspiracja i pomysły - wykorzystaj to!',
    info: 'uruchomienie minimum 10 razy video',
  },
  {
    type: 'badge_watchmaker',
    title: 'Jak w zegarku',
    slogan_male: 'Znakomicie wykorzystujesz funkcje powiadomień!',
    slogan_female: 'Znakomicie wykorzystujesz funkcje powiadomień!',
    info: 'co najmniej jedno aktywne powiadomienie przez minimum 10 dni',
  },
  {
    type: 'badge_personalizer',
    title: ' Mistrz personalizacji',
    slogan_male: 'Brawo! Dodałeś swoją miniaturkę!',
    slogan_female: 'Brawo! Dodałaś swoją miniaturkę!',
    info: 'Dodanie zdjęcia profilowego',
  },
  {
    type: 'badge_walk',
    title: 'Spacerem przez Świat',
    slogan_male: 'Gratulacje! Przez ostatnie 7 dni codziennie robiłeś 10 tysięcy kroków!',
    slogan_female: 'Gratulacje! Przez ostatnie 7 dni codziennie robiłaś 10 tysięcy kroków!',
    info: '',
  },
  {
    type: 'badge_analyst',
    title: 'Analityk',
    slogan_male: 'Analiza i obserwacja - kierunek sukces!',
    slogan_female: 'Analiza i obserwacja - kierunek sukces!',
    info: '2 aktualizacje pomiarów, 3 aktualizacje informacji o nawodnieniu, skorzystanie z dziennika dietetycznego i dziennika treningowego.',
  },
];

/** An empty record for a type that the app doesn't know. */
export const getBadgeByType = (type: unknown): Partial<BadgeEntry> =>
  badges.find((badge) => badge.type === type) ?? {};

/**
 * Goes through the table and not the grants, so the result always has the table's length and
 * order, and grants of unknown types drop out. `findLast` makes the last grant win: with
 * `badge_walk` listed twice, the date of the second is used. Without a grant `received_at` is
 * undefined, which the views take as locked.
 */
const withGrants = (granted: readonly GrantedBadge[]): BadgeEntry[] =>
  badges.map((badge) => ({
    ...badge,
    received_at: granted.findLast(({ type }) => type === badge.type)?.received_at,
  }));

/**
 * Must give an array, as `findLast` is called on it; the cast tells the compiler its shape but
 * checks nothing at run time.
 */
const grantedToUser = ({ auth }: RootState) => auth.badges as GrantedBadge[];

/**
 * Recomputed when `auth.badges` becomes another array; until then callers get the same result
 * object, so a component that selects it sees no change. Changing that array in place would go
 * unnoticed.
 */
const inTableOrder = createSelector([grantedToUser], withGrants);

/**
 * Two filters keep the table's order within each half: if just the first and the fourth badge are
 * granted, the result runs 1, 4, 2, 3, 5 and on. An empty date counts as not granted, like a
 * missing one, so each badge lands in exactly one half.
 */
const withGrantedFirst = createSelector([inTableOrder], (all) => [
  ...all.filter(({ received_at }) => received_at),
  ...all.filter(({ received_at }) => !received_at),
]);

/** All badges, with what the signed-in user has of them. */
export const getUserBadges = (state: RootState, grantedFirst = true): BadgeEntry[] =>
  grantedFirst ? withGrantedFirst(state) : inTableOrder(state);

/** The badges of somebody else, in the order in which the service lists them. */
export const getGrantedBadges = (granted: readonly GrantedBadge[]): BadgeEntry[] =>
  granted.flatMap(({ type, received_at }) => {
    // A type the app doesn't know yields an empty array, which `flatMap` drops, so a badge newer
    // than the app leaves no gap. A type listed twice stays twice, unlike in the user's own list.
    const badge = badges.find((known) => known.type === type);
    return badge ? { ...badge, received_at } : [];
  });
