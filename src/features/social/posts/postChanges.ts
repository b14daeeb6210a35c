import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { notifyFailure } from '@/components/alerts/notifyFailure';
import { showSocialSuccess } from '@/components/alerts/themedToasts';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { sendChange } from '@/core/api/sendChange';
import { checkAuthError } from '@/core/errors/checkAuthError';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { forgetPictures } from '@/platform/forgetPictures';
import { flipShown } from '../flipShown';
import type { PostRecord } from '../records';
import { deletePostAPI, getPostAPI, toggleLikeAPI } from '../requests';
import { setUpdated, type PostUpdate } from '../store';

/**
 * What is done to a post in one place shows in all others: each change is told to the store, and every
 * open list and screen takes it from there.
 */

/** Hears of every change, also of two that come before anything is drawn. Earlier ones don't count. */
export function usePostUpdates(take: (updates: readonly PostUpdate[]) => void): void {
  const store = useStore<RootState>();
  const tell = useEffectEvent(take);
  useEffect(() => {
    let last = store.getState().social.updatedPosts;
    return store.subscribe(() => {
      const { updatedPosts } = store.getState().social;
      if (updatedPosts === last) return;
      last = updatedPosts;
      tell(updatedPosts);
    });
  }, [store]);
}

/** The posts after the changes; those that none of them concerns stay the very same records. */
export function applyUpdates(
  posts: readonly PostRecord[],
  updates: readonly PostUpdate[],
): PostRecord[] {
  return updates.reduce<PostRecord[]>(
    (list, { id, data }) =>
      data
        ? list.map((post) => (post.post_public_key === id ? { ...post, ...data } : post))
        : list.filter((post) => post.post_public_key !== id),
    [...posts],
  );
}

const NOT_FOUND = 404;

export const isGone = (failure: unknown): boolean =>
  Number((failure as ApiErrorBody | undefined)?.errno) === NOT_FOUND;

/** For what is removed again after an answer got lost: the service no longer knows it. */
export function ignoreGone(failure: unknown): void {
  if (!isGone(failure)) throw failure;
}

/** Says that the author has removed the post meanwhile, and takes it from every list and screen. */
export const dropIfGone =
  (key: string, failure: unknown): AppThunk<void> =>
  (dispatch) => {
    if (!isGone(failure)) return;
    notifyFailure(failure, 'Tego wpisu już nie ma.');
    dispatch(setUpdated([{ id: key, data: null }]));
  };

/** A press on the heart. Any other failure shows by the heart, which stays as it was. */
export const likePost =
  ({ post_public_key: key, i_liked: isLiked }: PostRecord): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const tell = (data: Partial<PostRecord>) => dispatch(setUpdated([{ id: key, data }]));
    await flipShown(`like of post ${key}`, isLiked, {
      send: async () => {
        const { liked, likes, like_info } = await toggleLikeAPI(key);
        if (liked) {
          showSocialSuccess({ title: 'Lubisz ten wpis!', componentProps: { type: 'like' } });
        }
        tell({ i_liked: liked, post_likes: likes, like_info });
        return liked;
      },
      read: async () => {
        const { post } = await getPostAPI(key);
        tell(post);
        return post.i_liked;
      },
    }).catch((failure) => {
      checkAuthError(failure);
      dispatch(dropIfGone(key, failure));
    });
  };

export const deletePost =
  (key: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await sendChange<unknown>({
      send: () => deletePostAPI(key).catch(ignoreGone),
      find: () =>
        getPostAPI(key).then(
          () => undefined,
          (failure) => isGone(failure) || undefined,
        ),
    });
    void forgetPictures();
    showSocialSuccess({ title: 'Wpis usunięty', componentProps: { type: 'post' } });
    dispatch(setUpdated([{ id: key, data: null }]));
  };
