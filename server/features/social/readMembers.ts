/*
 * Builds the demo's members from a text table whose rows hold cells parted by "|", and keeps the
 * result for later calls. Challenges, badges, favourites and phone numbers are worked out from the
 * row's position, so moving a row changes them, while passwords are random and new in each
 * process. The words in the column of hidden things become settings through settingsOf, which
 * other code can call too.
 */
import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AccountDescription } from '../../core/AccountDescription';
import { allArticles } from '../articles/readArticles';
import type { DemoChallenge } from '../challenges/ChallengesState';
import type { MemberSettings } from './MemberSettings';

export interface DemoMember extends AccountDescription {
  login: string;
  password: string;
  /** What the person is interested in. */
  circles: string[];
}

/**
 * The base that settingsOf copies. perm_login can't be anything but true, since the schema accepts
 * no other value.
 */
const everythingShown: MemberSettings = {
  perm_login: true,
  perm_name: true,
  perm_avatar: true,
  perm_address_city: true,
  perm_age: true,
  perm_gender: true,
  perm_badges: true,
  perm_challenges: true,
  perm_weight: true,
  perm_favorite_articles: true,
  address_city: null,
  perm_search_name: true,
  perm_search_email: true,
  perm_search_phone: true,
  perm_search_address_city: true,
};

/** What a member shows who hides only these things; what is hidden finds nobody either. */
export function settingsOf(city: string, hidden: string[] = []): MemberSettings {
  // A copy, because hide writes into it and the base is shared by all members.
  const settings = { ...everythingShown, address_city: city };
  const hide = (field: string) => Object.assign(settings, { [field]: false });
  for (const thing of hidden) {
    // "name" clears both perm_name and perm_search_name, while "age" has no second field, so found
    // stays undefined. An unknown word stops the reading instead of leaving something shown that
    // the row meant to hide.
    const [seen, found] = HIDES[thing] ?? [];
    if (!seen) throw new Error(`Nobody can hide "${thing}".`);
    hide(seen);
    if (found) hide(found);
  }
  return settings;
}

/**
 * The order within a pair matters: first the field for what is seen, then, if there is one, the
 * field for being found by it.
 */
const HIDES: Record<string, (keyof MemberSettings)[]> = {
  name: ['perm_name', 'perm_search_name'],
  city: ['perm_address_city', 'perm_search_address_city'],
  avatar: ['perm_avatar'],
  age: ['perm_age'],
  gender: ['perm_gender'],
  weight: ['perm_weight'],
  badges: ['perm_badges'],
  challenges: ['perm_challenges'],
  articles: ['perm_favorite_articles'],
};

/**
 * Filled by the first call of readMembers. Later calls get the same objects, so the random
 * passwords agree wherever they are used, and a change made by one caller is seen by the others.
 */
let members: DemoMember[] | undefined;

/** The table of members; the phone number ends with the row. */
export function readMembers(): DemoMember[] {
  members ??= readFileSync(join(__dirname, 'tables/members.txt'), 'utf8')
    .trim()
    .split('\n')
    .slice(1)
    .map((row, index) => {
      // Cells are taken by their position, so the order of the table's columns is fixed.
      const [login = '', name = '', sex, birthday, weight, city = '', circles, hides, badges] = row
        .split('|')
        .map((cell) => cell.trim());
      const [firstName, surname] = name.split(' ');
      return {
        login,
        email: `${login}@example.com`,
        password: randomBytes(9).toString('hex'),
        circles: words(circles),
        state: { challenges: { demo: challengesOf(index, words(circles)) } },
        user: {
          gender: sex === 'f' ? 'female' : 'male',
          birthday,
          weight,
          social: settingsOf(city, words(hides)),
          personal: {
            name: firstName,
            surname,
            phone: `+48 500 100 ${String(index + 1).padStart(3, '0')}`,
          },
          profile: {
            user_avatar: `/media/social/avatars/${login}.webp`,
            favoriteArticles: allArticles()
              .map(({ id }) => id)
              .filter((_, place) => (place * 5 + index) % 7 < 2),
            badges: words(badges).map((badge, place) => ({
              type: `badge_${badge}`,
              received_at: `2025-0${((index + place * 3) % 8) + 1}-1${index % 9} 1${place}:20:00`,
            })),
          },
        },
      };
    });
  return members;
}

/** Most have tried something, and those who want to lose weight the most. */
function challengesOf(row: number, circles: string[]): DemoChallenge[] {
  // Row 5 without the weight circle has tried 5 % 3 = 2: first no_choclate with 7 days and
  // begunAgo 2 * 34 - 20 - 5 = 43, then no_junk_food with 30 days and begunAgo 9. The last one
  // gets a begunAgo from 3 to 14, and heldOut is set only on earlier ones.
  const sweets = ['no_sweets', 'no_choclate', 'no_junk_food', 'no_pizzas'];
  const tried = circles.includes('chudnięcie') ? 4 : row % 3;
  return Array.from({ length: tried }, (_, turn) => ({
    challenge: sweets[(row + turn * turn) % sweets.length]!,
    days: turn === tried - 1 ? 30 : 7,
    begunAgo: (tried - turn) * 34 - 20 - (row % 12),
    ...((row + turn) % 5 === 2 && turn < tried - 1 && { heldOut: 4 }),
  }));
}

/**
 * Splitting an empty cell gives one empty string; the filter drops it, so an empty or absent cell
 * becomes an empty list.
 */
const words = (cell = '') => cell.split(' ').filter(Boolean);
