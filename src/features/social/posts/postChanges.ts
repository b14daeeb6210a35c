import { notifyFailure } from '@/components/alerts/notifyFailure';
import { showSocialSuccess } from '@/components/alerts/themedToasts';
import { isNotFound } from '@/core/api/client';
import { sendChange } from '@/core/api/sendChange';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { forgetRemovedPictures } from '@/core/forgetRemovedPictures';
import { createNews } from '@/core/loading/createNews';
import { flipShown } from '../flipShown';
import type { PostRecord } from '../records';
import { deletePostAPI, getPostAPI, toggleLikeAPI } from '../requests';

/** What changed of a post; null when it is gone. `isNew`: its author is back at the feed already. */
type PostUpdate = { id: string; data: Partial<PostRecord> | null; isNew?: boolean };

/** What is done to a post in one place shows in every open list and screen. */
export const postNews = createNews<PostUpdate>();

/** The posts after the change; those that it doesn't concern stay the very same records. */
export const applyUpdate = (posts: PostRecord[], { id, data }: PostUpdate): PostRecord[] =>
  data
    ? posts.map((post) => (post.post_public_key === id ? { ...post, ...data } : post))
    : posts.filter((post) => post.post_public_key !== id);

/** For what is removed again after an answer got lost: the service no longer knows it. */
export function ignoreGone(failure: unknown): void {
  if (!isNotFound(failure)) throw failure;
}

/** Says that the author has removed the post meanwhile, and takes it from every list and screen. */
export function dropIfGone(key: string, failure: unknown): void {
  if (!isNotFound(failure)) return;
  notifyFailure(failure, 'Tego wpisu już nie ma.');
  postNews.tell({ id: key, data: null });
}

/** A press on the heart. Any other failure shows by the heart, which stays as it was. */
export async function likePost({ post_public_key: key, i_liked: isLiked }: PostRecord) {
  const tell = (data: Partial<PostRecord>) => postNews.tell({ id: key, data });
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
    dropIfGone(key, failure);
  });
}

export async function deletePost({ post_public_key: key, media }: PostRecord): Promise<void> {
  await sendChange<unknown>({
    send: () => deletePostAPI(key).catch(ignoreGone),
    find: () =>
      getPostAPI(key).then(
        () => undefined,
        (failure) => isNotFound(failure) || undefined,
      ),
  });
  void forgetRemovedPictures(
    ...media.flatMap(({ media_url, media_thumb_url }) => [media_url, media_thumb_url]),
  );
  showSocialSuccess({ title: 'Wpis usunięty', componentProps: { type: 'post' } });
  postNews.tell({ id: key, data: null });
}
