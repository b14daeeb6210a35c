/*
 * Loads a post with its first page of comments and offers the calls that change them. Changes are
 * mostly not written to the hook's own state but told as news, to which each mounted copy of the
 * hook listens and applies what concerns its id, so two screens with the same post stay alike.
 * Sending goes through helpers that receive both a way to send and a way to find out what became
 * of it. Callbacks that finish late read the state through a ref, and the last read is kept
 * outside the hook.
 */
import { useEffect, useRef } from 'react';
import { notifyFailure } from '@/components/alerts/notifyFailure';
import { showSocialSuccess } from '@/components/alerts/themedToasts';
import { isNotFound } from '@/core/api/client';
import { isSameText } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { createNews } from '@/core/loading/createNews';
import { useLoaded } from '@/core/loading/useLoaded';
import { appendNew } from '@/core/loading/usePages';
import { faceNews } from '@/features/account/faceNews';
import { flipShown } from '../flipShown';
import { dropIfGone, ignoreGone, postNews } from '../posts/postChanges';
import type { CommentRecord, Page, PostRecord } from '../records';
import {
  deleteCommentAPI,
  getCommentsAPI,
  getPostAPI,
  publishCommentAPI,
  toggleLikeCommentAPI,
} from '../requests';

const keyOf = (comment: CommentRecord) => comment.comment_public_key;

/**
 * Two copies of the post start as the same object; news changes the first and leaves the other as
 * it was read.
 */
type Shown = {
  post: PostRecord;
  /** The post as the service told it last, without what was changed since. */
  read: PostRecord;
  comments: CommentRecord[];
  page: number;
  hasMore: boolean;
};

/**
 * Keeps the number of the page just loaded, so that the next request can ask for page + 1.
 */
const shownPage = ({ items, hasMore }: Page<CommentRecord>, page: number) => ({
  comments: items,
  page,
  hasMore,
});

const showDone = (title: string) =>
  showSocialSuccess({ title, componentProps: { type: 'comment' } });

/** The same post may be open twice, and its comments arrive when their author has left and come back. */
const commentNews = createNews<{
  post: string;
  /**
   * A function instead of a finished list, since each open copy may have loaded a different number
   * of pages and must change its own.
   */
  change: (comments: CommentRecord[]) => CommentRecord[];
}>();

/** The post that was read last, with its newest comments. */
let lastRead: { id: string; comments: CommentRecord[] } | undefined;

/**
 * Asks for one page after another, from the first, until the key turns up or hasMore is false;
 * then the answer is undefined. A comment on page 3 costs three requests, and a failing request
 * ends the search with its error.
 */
async function findComment(postKey: string, key: string): Promise<CommentRecord | undefined> {
  for (let page = 1; ; page += 1) {
    const { items, hasMore } = await getCommentsAPI(postKey, page);
    const found = items.find((comment) => keyOf(comment) === key);
    if (found || !hasMore) return found;
  }
}

/** One post with its comments, the newest first. What changes here shows in every open list. */
export function usePost(id: string, onGone: () => void) {
  const { data, change, extend, ...loading } = useLoaded<Shown>(
    async () => {
      // A post that is gone is reported first, then the failure is thrown on, so that the loader
      // still treats the read as failed.
      const { post, comments } = await getPostAPI(id).catch((failure) => {
        dropIfGone(id, failure);
        throw failure;
      });
      // Stays when the screen is left, so that addComment can later ask whether the last read of
      // this post already had the comment.
      lastRead = { id, comments: comments.items };
      return { post, read: post, ...shownPage(comments, 1) };
    },
    { of: id, onFailure: checkAuthError, eachVisit: true },
  );

  // Callbacks that wait for an answer would otherwise see the data of the render they were made
  // in. The ref follows after each render that changed it.
  const shown = useRef(data);
  useEffect(() => {
    shown.current = data;
  }, [data]);
  // A change tells of itself alone: what the lists have of the rest may be newer.
  const read = data?.read;
  // Runs when a new read arrives. Changes made by news keep the same read object, so they don't
  // send the whole post out again.
  useEffect(() => {
    if (read) postNews.tell({ id: read.post_public_key, data: read });
  }, [read]);

  faceNews.useNews(() => void loading.reloadQuietly()); // the user's own comments show it
  postNews.useNews((news) => {
    // The second condition skips the news this copy has just told about its own read. Null means
    // the post is gone; anything else is a set of fields laid over the post, with read left alone.
    if (news.id !== id || news.data === read) return;
    if (news.data === null) return onGone();
    change((held) => ({ ...held, post: { ...held.post, ...news.data } }));
  });

  /** Reaches the lists also when the screen was left before the service had answered. */
  const countComments = (by: 1 | -1, total?: number) => {
    // A missing total, or one of 0, falls back to counting from what is shown: 7 and one added
    // make 8. Taking one from 0 stays at 0.
    const before = shown.current?.post.post_comments ?? 0;
    const post_comments = total || Math.max(0, before + by);
    postNews.tell({ id, data: { post_comments } });
  };

  // Told as news instead of applied here, because this hook listens to it too and would otherwise
  // make the change twice.
  const changeComments = (update: (comments: CommentRecord[]) => CommentRecord[]) =>
    commentNews.tell({ post: id, change: update });
  commentNews.useNews((news) => {
    if (news.post !== id) return;
    change((held) => ({ ...held, comments: news.change(held.comments) }));
  });

  // Lays the given fields over the comment with this key; a list without it keeps its comments as
  // they are.
  const changeComment = (key: string, fields: Partial<CommentRecord>) =>
    changeComments((comments) =>
      comments.map((comment) => (keyOf(comment) === key ? { ...comment, ...fields } : comment)),
    );

  const dropComment = (key: string) => {
    // The count goes down only for a comment that is still shown, so a second call for one already
    // dropped doesn't subtract again.
    if (!shown.current?.comments.some((comment) => keyOf(comment) === key)) return;
    changeComments((comments) => comments.filter((comment) => keyOf(comment) !== key));
    countComments(-1);
  };

  const toggleLikeComment = (comment: CommentRecord) => {
    const key = keyOf(comment);
    // Finds the like as the service has it and refreshes the whole comment on the way. A comment
    // that isn't found counts as not liked.
    const read = async () => {
      const found = await findComment(id, key);
      if (found) changeComment(key, found);
      return Boolean(found?.i_liked);
    };
    return flipShown(`like of comment ${key}`, comment.i_liked, {
      send: async () => {
        const liked = await toggleLikeCommentAPI(key);
        // An answer without a record doesn't tell the new state, so it is looked up instead.
        if (!liked) return read();
        if (liked.i_liked) showDone('Komentarz polubiony!');
        changeComment(key, liked);
        return liked.i_liked;
      },
      read,
    }).catch((failure) => {
      // A missing comment gets a message and leaves the list; other failures go to the common
      // check.
      if (!isNotFound(failure)) return checkAuthError(failure);
      notifyFailure(failure, 'Tego komentarza już nie ma.');
      dropComment(key);
    });
  };

  // The null news makes the open screens of this post close. The failure is thrown on, so the
  // sender doesn't take it for a success.
  const closeIfGone = (failure: unknown): never => {
    if (isNotFound(failure)) postNews.tell({ id, data: null });
    throw failure;
  };

  const addComment = async (text: string, key: string) => {
    // Recognises the comment just sent when its key isn't known: the user may edit it, it is new
    // by the helper's test, and its text is the same.
    const isIt = (isNew: (comment: { id: string }) => boolean) => (found: CommentRecord) =>
      found.can.edit && isNew({ id: keyOf(found) }) && isSameText(found.comment_text, text);
    // The search for an earlier attempt reads the post again and looks among the comments that
    // come with it. It brings the service's count along, so that an attempt found this way is
    // counted like one just answered.
    const { comment, post_comments: total } = await sendOnce(key, {
      held: () => data?.comments.map(keyOf) ?? [],
      send: () => publishCommentAPI(id, text).catch(closeIfGone),
      find: async (isNew) => {
        const answer = await getPostAPI(id);
        const own = answer.comments.items.find(isIt(isNew));
        return own && { comment: own, post_comments: answer.post.post_comments };
      },
      isShown: (isNew) => lastRead?.id === id && lastRead.comments.some(isIt(isNew)),
      change: {
        values: text.trim(),
        // Removes the comment with the old text, unless the user sees it above the field by now.
        takeBack: async ({ comment: made }) => {
          // The assertion holds because this test is called only after made was found to be set.
          const isSeen = (other: CommentRecord) => keyOf(other) === keyOf(made!);
          if (made && !shown.current?.comments.some(isSeen)) await removeComment(keyOf(made));
        },
      },
    });
    showDone('Komentarz dodany!');
    countComments(1, total);
    // Without the comment in the answer there is nothing to insert, so the post is read again.
    // Otherwise the new one is put before those held, as the newest come first.
    if (!comment) return loading.reload();
    changeComments((comments) => appendNew([comment], comments, keyOf));
  };

  const editComment = async (text: string, key: string) => {
    const send = () => publishCommentAPI(id, text, key);
    // Sent once more it reads the same.
    const { comment } = await sendChange({ send, find: send, isRefusalFinal: true }).catch(
      (failure) => {
        // An edit of a missing comment removes it from the list, and the failure still reaches the
        // caller.
        if (isNotFound(failure)) dropComment(key);
        throw failure;
      },
    );
    showDone('Komentarz został zmieniony');
    if (comment) changeComment(key, comment);
    else await loading.reload();
  };

  // Being gone already is let pass as the wanted result. To check an uncertain removal, the pages
  // are searched: a comment still there gives undefined, a missing one gives a value.
  const removeComment = (key: string) =>
    sendChange<unknown>({
      send: () => deleteCommentAPI(key).catch(ignoreGone),
      find: async () => ((await findComment(id, key)) ? undefined : 'gone'),
    });

  const deleteComment = async (key: string) => {
    // The list changes after the removal has succeeded; if it fails, the comment and the count
    // stay.
    await removeComment(key);
    showDone('Komentarz usunięty');
    dropComment(key);
  };

  return {
    ...loading,
    data,
    loadMoreComments: async () => {
      if (!data?.hasMore) return;
      await extend(async ({ page }) => {
        const next = shownPage(await getCommentsAPI(id, page + 1), page + 1);
        // The merge takes the list as it is when the page arrives, not as it was when asked for,
        // so comments added meanwhile are kept. From page 1 it loads page 2, puts its comments
        // after those held, and stores 2 with the new hasMore.
        return (held) => ({
          ...held,
          ...next,
          comments: appendNew(held.comments, next.comments, keyOf),
        });
      });
    },
    toggleLikeComment,
    addComment,
    editComment,
    deleteComment,
  };
}

export type PostData = ReturnType<typeof usePost>;
