import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { attempt } from '@/core/attempt';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { isOnItsWay } from '@/core/loading/useLoaded';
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

/** So many pages are read anew when somebody comes back; what lies deeper hardly changes. */
const LIVELY_PAGES = 5;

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

  // An answer with new posts is dropped if the whole list was asked for since.
  const lastRequest = useRef(0);
  const lookingForNew = useRef<number>(undefined);
  const refresh = () => {
    if (list.status === 'refreshing') return;
    lastRequest.current += 1;
    toTop();
    return list.refresh();
  };

  const keepUpFeed = async () => {
    const first = list.items[0];
    if (!first || list.status !== 'loaded') return;
    lastRequest.current += 1;
    const request = lastRequest.current;
    lookingForNew.current = request;
    const answered = await keepUpFeedAPI(keyOf(first), type).catch((failure) => {
      checkAuthError(failure);
      return [];
    });
    if (request !== lastRequest.current) return;
    lookingForNew.current = undefined;
    if (answered.length === 0) return;
    changeItems((posts) => {
      const added = appendNew(posts, answered, keyOf).slice(posts.length);
      return [...added, ...posts];
    });
    setNewPosts(answered.length);
  };

  const lookForNew = () => {
    if (profileKey) return;
    // New posts are asked for by the first one in the list. An empty list has none, so it is loaded anew.
    if (list.status === 'loaded' && list.items.length === 0) void list.refresh();
    else void keepUpFeed();
  };
  useOnReturn(lookForNew);
  /** Brings the posts that are there up to date, and moves nothing. */
  const readAnew = async () => {
    const outdated = new Map(list.items.map((post) => [keyOf(post), post]));
    for (let page = 1; outdated.size > 0 && page <= LIVELY_PAGES; page += 1) {
      const { items, hasMore } = await getPostsAPI(path, page);
      const read = new Map(items.map((post) => [keyOf(post), post]));
      // One that was changed meanwhile is another record.
      const isOutdated = (post: PostRecord) => outdated.get(keyOf(post)) === post;
      changeItems((posts) =>
        posts.map((post) => (isOutdated(post) && read.get(keyOf(post))) || post),
      );
      read.forEach((_, key) => outdated.delete(key));
      if (!hasMore) return;
    }
  };
  useOnNewVisit(() => attempt(readAnew)); // others have gone on liking and commenting
  faceNews.useNews(() => void attempt(readAnew)); // the user's own posts show it
  // A list that is still loading may lack a post that was published meanwhile.
  const looksOnceLoaded = useRef(false);
  postNews.useNews((news) => {
    changeItems((posts) => applyUpdate(posts, news));
    if (!news.isNew) return;
    if (isOnItsWay(list.status)) looksOnceLoaded.current = true;
    else lookForNew();
  });
  const lookAgain = useEffectEvent(() => {
    if (looksOnceLoaded.current) lookForNew();
    looksOnceLoaded.current = false;
  });
  useEffect(() => {
    if (list.status === 'loaded') lookAgain();
  }, [list.status]);

  follows.useNews(({ profileKey: key, my_buddy: isFollowed }) => {
    if (type !== 'buddys') return;
    if (isFollowed) void list.reload();
    else changeItems((posts) => posts.filter(({ poster }) => poster.public_key !== key));
  });

  const isFocused = useIsFocused();
  const areNewPosts = useAppSelector(hasNewPosts);
  const catchUp = useEffectEvent(() => {
    if (lookingForNew.current !== lastRequest.current) lookForNew();
  });
  useEffect(() => {
    if (isFocused && areNewPosts) catchUp();
  }, [isFocused, areNewPosts]);
  useEffect(
    () => () => {
      lastRequest.current += 1;
      setNewPosts(0);
    },
    [path],
  );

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
