import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PostStart } from './CommunityState';
import { likersOf } from './interests';

/**
 * Reads the table of posts. Each begins with "3 18:42 | login | 17 | photo, photo": three days ago
 * (or "25 min", "3 h"), its author, its likes and what hangs on it. Then comes the text, then a line
 * with ">" for every comment.
 *
 * None has 12 to 15 likes: the app chooses its word by the last digit, and "12 osoby" reads wrong.
 */
export function readPosts(): (PostStart & { author: string })[] {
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
