import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AccountDescription } from '../../core/AccountDescription';
import type { CommunityStart, PostStart } from './CommunityState';
import { type DemoMember, readMembers } from './readMembers';

const posts = readPosts();

/** The members whom nobody signs in as; more of them are among the demo's people. */
export const demoMembers: (AccountDescription & { password: string })[] = readMembers().map(
  ({ circles, ...member }) => ({ ...member, state: { social: demoStart(member.login, circles) } }),
);

/** What a person of the demo has written so far, and whom they follow. */
export function demoStart(login: string, circles: string[]): CommunityStart {
  const followed = readMembers().filter(
    (other) => other.login !== login && sharesCircle(other, circles) && chance(login, other) < 0.6,
  );
  return {
    demoFollows: followed.map((other) => other.login),
    demoPosts: posts.filter(({ author }) => author === login),
  };
}

/**
 * Reads the table of posts. Each begins with "3 18:42 | login | 12 | photo, photo": three days ago
 * (or "25 min", "3 h"), its author, its likes and what hangs on it. Then comes the text, then a line
 * with ">" for every comment.
 */
function readPosts(): (PostStart & { author: string })[] {
  const text = readFileSync(join(__dirname, 'tables/posts.txt'), 'utf8');
  return text.split(/\n+(?=\d+ \S+ \| )/).map((entry) => {
    const [head = '', ...lines] = entry.trim().split('\n');
    const [time = '', author = '', likes, media = ''] = head.split('|').map((cell) => cell.trim());
    const comments = lines.filter((line) => line.startsWith('> '));
    return {
      ...readTime(time),
      author,
      text: lines
        .filter((line) => !comments.includes(line))
        .join('\n')
        .trim(),
      media: media.split(', ').filter(Boolean),
      likes: likersOf(author, head, Number(likes)),
      comments: comments.map((line) => {
        const [, by = '', said = ''] = /^> (\S+): (.*)$/.exec(line) ?? [];
        return { by, text: said, likes: by === author ? [] : likersOf(by, said, said.length % 4) };
      }),
    };
  });
}

function readTime(text: string): Pick<PostStart, 'age' | 'time'> {
  const [amount, unit = ''] = text.split(' ');
  if (unit === 'min') return { age: Number(amount) / 24 / 60 };
  return unit === 'h' ? { age: Number(amount) / 24 } : { age: Number(amount), time: unit };
}

/** So many members, those with the author's interests first. */
function likersOf(author: string, what: string, count: number): string[] {
  const members = readMembers();
  const circles = members.find(({ login }) => login === author)?.circles ?? [];
  return members
    .filter(({ login }) => login !== author)
    .map((member) => ({
      login: member.login,
      distance: chance(what, member) + (sharesCircle(member, circles) ? 0 : 0.5),
    }))
    .sort((one, other) => one.distance - other.distance)
    .slice(0, count)
    .map(({ login }) => login);
}

function sharesCircle(member: DemoMember, circles: string[]): boolean {
  return member.circles.some((circle) => circles.includes(circle));
}

/** From 0 to 1, always the same for the same two. */
function chance(what: string, { login }: DemoMember): number {
  let hash = 7;
  for (const letter of `${login} ${what}`) hash = (hash * 31 + letter.charCodeAt(0)) % 1_000_003;
  return ((hash * 7919) % 1_000_003) / 1_000_003;
}
