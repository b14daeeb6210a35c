import { readMembers } from './readMembers';

/** Everybody in the demo's community and what they are interested in. */
const people = [
  ...readMembers().map(({ login, circles }) => ({ login, circles })),
  { login: 'aniak', circles: ['chudnięcie', 'kuchnia'] },
  { login: 'marek', circles: ['siłownia', 'rower'] },
];

/** So many people who like something, those with its author's interests first. */
export const likersOf = (author: string, what: string, count: number): string[] =>
  othersThan(author)
    .map(({ login, isAlike }) => ({ login, distance: chance(login, what) + (isAlike ? 0 : 0.5) }))
    .sort((one, other) => one.distance - other.distance)
    .slice(0, count)
    .map(({ login }) => login);

/** Whom somebody follows: most of those with the same interests. */
export const followedBy = (follower: string): string[] =>
  othersThan(follower)
    .filter(({ login, isAlike }) => isAlike && chance(login, follower) < 0.6)
    .map(({ login }) => login);

function othersThan(somebody: string) {
  const own = people.find(({ login }) => login === somebody)?.circles ?? [];
  return people
    .filter(({ login }) => login !== somebody)
    .map(({ login, circles }) => ({
      login,
      isAlike: circles.some((circle) => own.includes(circle)),
    }));
}

/** From 0 to 1, always the same for the same two. */
function chance(login: string, what: string): number {
  let hash = 7;
  for (const letter of `${login} ${what}`) hash = (hash * 31 + letter.charCodeAt(0)) % 1_000_003;
  return ((hash * 7919) % 1_000_003) / 1_000_003;
}
