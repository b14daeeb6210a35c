import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { attempt } from '@/core/attempt';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useOnNewVisit } from '@/core/loading/useOnNewVisit';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { appendNew, usePages } from '@/core/loading/usePages';
import { useAppSelector } from '@/core/store/useAppSelector';
import { faceNews } from '@/features/account/faceNews';
import { hasNewPosts } from '../feedMarker';
import { follows } from '../people/follow';
import type { PostRecord } from '../records';
import { getPostsAPI, keepUpFeedAPI, postsPath, type FeedType } from '../requests';
import { applyUpdate, postNews } from './postChanges';

const keyOf = (post: PostRecord) => post.post_public_key;

/** The keys of all posts that any list has held. */
const listed = new Set<string>();
export const wasListed = (key: string): boolean => listed.has(key);

/**
 * The posts of a feed, or of one profile. In a feed new posts come on top whenever somebody looks, and when the
 * service tells of a newer feed.
 */
export function usePosts(type: FeedType, profileKey: string | undefined, toTop: () => void) {
  const path = postsPath(type, profileKey);
  const { changeItems, ...list } = usePages((page) => getPostsAPI(path, page), {
    of: path,
    onFailure: checkAuthError,
    idOf: keyOf,
  });
  useEffect(() => list.items.forEach((post) => listed.add(keyOf(post))), [list.items]);
  const [newPosts, setNewPosts] = useState(0);

  const refresh = () => {
    if (list.status === 'refreshing') return;
    toTop();
    return list.refresh();
  };

  const isThere = list.status === 'loaded' || list.status === 'loadingMore';
  /** How many answers with new posts are on their way. */
  const looks = useRef(0);
  /** New posts are asked for by the first one in the list. An empty list has none, so it is loaded anew. */
  const lookForNew = async () => {
    if (profileKey || !isThere) return;
    const first = list.items[0];
    if (!first) return list.refresh();
    looks.current += 1;
    const answered = await keepUpFeedAPI(keyOf(first), type).catch((failure) => {
      checkAuthError(failure);
      return [];
    });
    looks.current -= 1;
    // Not called once another feed is on screen.
    changeItems((posts) => {
      const added = appendNew(posts, answered, keyOf).slice(posts.length);
      if (added.length > 0) setNewPosts(added.length);
      return [...added, ...posts];
    });
  };
  useOnReturn(() => void lookForNew());

  /** Brings the newest posts up to date, and moves nothing. */
  const readAnew = async () => {
    const before = new Set(list.items);
    if (before.size === 0) return;
    const { items } = await getPostsAPI(path, 1);
    const read = new Map(items.map((post) => [keyOf(post), post]));
    // One that was changed meanwhile is another record.
    changeItems((posts) =>
      posts.map((post) => (before.has(post) && read.get(keyOf(post))) || post),
    );
  };
  useOnNewVisit(() => attempt(readAnew)); // others have gone on liking and commenting
  faceNews.useNews(() => void attempt(readAnew)); // the user's own posts show it

  postNews.useNews((news) => {
    changeItems((posts) => applyUpdate(posts, news));
    if (!news.isNew || profileKey) return;
    // A list that is still loading may lack a post that was published meanwhile.
    if (isThere) void lookForNew();
    else void list.reload();
  });

  follows.useNews(({ profileKey: key, my_buddy: isFollowed }) => {
    if (type !== 'buddys') return;
    if (isFollowed) void list.reload();
    else changeItems((posts) => posts.filter(({ poster }) => poster.public_key !== key));
  });

  const isFocused = useIsFocused();
  const areNewPosts = useAppSelector(hasNewPosts);
  const catchUp = useEffectEvent(() => {
    if (looks.current === 0) void lookForNew();
  });
  useEffect(() => {
    if (isFocused && areNewPosts) catchUp();
  }, [isFocused, areNewPosts]);

  // Another feed takes the place of the one on screen when it has come.
  const [last, setLast] = useState(list.items);
  if (list.isKnown && list.items !== last) setLast(list.items);
  const isChanging = !list.isKnown && list.status !== 'error' && last.length > 0;

  return {
    ...list,
    items: isChanging ? last : list.items,
    isChanging,
    refresh,
    newPosts,
    resetNewPosts: () => setNewPosts(0),
  };
}
