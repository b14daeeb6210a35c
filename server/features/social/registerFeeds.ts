/*
 * Serves lists of published posts: by type, by one author, or just those newer than a post the
 * reader already has. A type picks a function that builds the whole list for the reader, and
 * pageOf then cuts out the page asked for. The posts are described by a CommunityView made for the
 * call.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { Community, Published } from './Community';
import { CommunityView, pageOf } from './CommunityView';

/**
 * Fourteen days in milliseconds, the unit that now() and publishedAt must share. A post with 3
 * likes and 2 comments has warmth 3 + 2 * 2 = 7 when new, 3.5 after 14 days and 1.75 after 28.
 */
const HALF_LIFE = 14 * 24 * 60 * 60 * 1000;

/** The lists of posts, and what is new in them. */
export function registerFeeds({ api }: DemoService, community: Community): void {
  /** Talk counts more than a like, and all of it fades with time. */
  const warmth = ({ post }: Published) =>
    (community.present(post.likes).length + 2 * community.comments(post).length) *
    0.5 ** ((community.now() - post.publishedAt!) / HALF_LIFE);

  // The names are what the path and the keepup body give as type, so a new entry can be asked for
  // at once.
  const feeds: Record<string, (reader: Account) => Published[]> = {
    feed: () => community.published(),
    // Warmth is worked out once for each post before sorting, so one post keeps one value through
    // all comparisons.
    popular: () =>
      community
        .published()
        .map((published) => ({ ...published, warmth: warmth(published) }))
        .sort((one, other) => other.warmth - one.warmth),
    // Authors are compared as account objects, not by key, which is why the followed keys go
    // through present first.
    buddys: (reader) => {
      const followed = community.present(community.stateOf(reader).follows);
      return community.published().filter(({ author }) => followed.includes(author));
    },
    favorites: (reader) => {
      const key = community.keyOf(reader);
      return community.published().filter(({ post }) => post.likes.includes(key));
    },
  };
  // Only the table's own names count: "toString" ends as not found instead of calling an inherited
  // function.
  const feedOf = (type: string, reader: Account) =>
    Object.hasOwn(feeds, type)
      ? feeds[type]!(reader)
      : fail(errorCodes.notFound, 'Nie ma takiej listy wpisów.');

  // The first path has no type, so the parameter is empty and "feed" takes its place.
  for (const path of ['/social/posts/feed/:page{\\d+}', '/social/posts/feed/:type/:page{\\d+}']) {
    api.get(path, (call) => {
      const view = new CommunityView(community, call);
      const posts = feedOf(call.param('type') || 'feed', call.account);
      return { feed: pageOf(posts, call.param('page'), (published) => view.post(published)) };
    });
  }

  api.get('/social/:key/posts/feed/:page{\\d+}', (call) => {
    const member = community.member(call.param('key'));
    const view = new CommunityView(community, call);
    const posts = community.published().filter(({ author }) => author === member);
    return { feed: pageOf(posts, call.param('page'), (published) => view.post(published)) };
  });

  api.post('/social/posts/feed/keepup/:key', async (call) => {
    const { type } = await call.read(v.object({ type: v.optional(v.string(), 'feed') }));
    const view = new CommunityView(community, call);
    // Only tells which posts are newer; the order comes from the feed being filtered, and the
    // answer isn't cut into pages.
    const newer = community.newerThan(call.param('key'));
    // What is newer has no place at the top of the popular ones.
    const posts =
      type === 'popular' ? [] : feedOf(type, call.account).filter(({ post }) => newer.has(post));
    return { feed: { items: posts.map((published) => view.post(published)) } };
  });
}
