/*
 * Derives the look of a member from their place in the list, their gender and their birthday, so
 * that avatar and photos agree without a stored look.
 */
import { readMembers } from '../../../server/features/social/readMembers';
import type { Look } from './person';

const hairs = ['#3d2a20', '#7a4a2b', '#c9a14a', '#a3532a', '#2b2024', '#b98a5a'];
const tops = ['#2f7de1', '#f26d5b', '#2e9b6b', '#8452c9', '#e8a91c', '#3fb0a8', '#d8343c'];
const GREY = '#b4b0b8';

/** How a member looks, on their avatar and in their photos. */
export function lookOf(login: string): Required<Omit<Look, 'bottom'>> {
  // An unknown login gives -1. The `+ 5` and `+ 3` below lift that to 0, the first colour, instead
  // of a negative index.
  const index = readMembers().findIndex((member) => member.login === login);
  const { gender = login === 'marek' ? 'male' : 'female', birthday = '1990' } =
    readMembers()[index]?.user ?? {};
  // Birthdays are compared as text, so the year must come first: `1967-12-31` is below `1968` and
  // gives grey hair. Steps of 5 in six hairs and 3 in seven tops go through all colours before one
  // repeats.
  return {
    person: gender === 'male' ? 'male' : 'female',
    hair: birthday < '1968' ? GREY : hairs[(index * 5 + 5) % hairs.length]!,
    top: tops[(index * 3 + 3) % tops.length]!,
  };
}
