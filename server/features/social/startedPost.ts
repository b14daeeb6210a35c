/*
 * Turns the short notes of a starting post into a full Post. Its age and time of day are counted
 * back from `now`, its comments are spread over the hours after it, and logins become keys through
 * keyOfLogin. startedMedia makes file paths out of names.
 */
import { parse } from 'date-fns';
import type { Media, Post, PostStart } from './CommunityState';
import { newKey } from './newKey';

const DAY = 24 * 60 * 60 * 1000;

/** A post that was there before anybody came. */
export function startedPost(
  { text, age = 1, time, media = [], likes = [], comments = [] }: PostStart,
  now: number,
  keyOfLogin: (login: string) => string,
): Post {
  const sameTime = now - age * DAY;
  // parse takes the day from sameTime and only the hour from `time`; without `time` the post keeps
  // the present hour.
  const publishedAt = time ? parse(time, 'HH:mm', sameTime).getTime() : sameTime;
  // The talk lasts twelve hours at most, and for a younger post only until now.
  const talk = Math.min(now - publishedAt, DAY / 2);
  return {
    key: newKey(),
    text,
    media: media.map(startedMedia),
    createdAt: publishedAt,
    publishedAt,
    removed: false,
    likes: likes.map(keyOfLogin),
    comments: comments.map((comment, index) => ({
      key: newKey(),
      author: keyOfLogin(comment.by),
      text: comment.text,
      writtenAt: publishedAt + talk * ((index + 1) / (comments.length + 1)) ** 2,
      editedAt: null,
      likes: (comment.likes ?? []).map(keyOfLogin),
    })),
  };
}

function startedMedia(name: string): Media {
  // "film x" gives x.mp4 with the still x.webp; any other name is a photo, which is its own still.
  const film = /^film (.+)/.exec(name)?.[1];
  const still = film ? `/media/social/films/${film}.webp` : `/media/social/photos/${name}.webp`;
  return film
    ? {
        key: newKey(),
        type: 'video',
        mime: 'video/mp4',
        path: `/media/social/films/${film}.mp4`,
        still,
      }
    : { key: newKey(), type: 'image', mime: 'image/webp', path: still, still };
}
