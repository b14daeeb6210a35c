import { asFlag, asList, asNumber } from '@/core/api/asSent';
import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { ArticleSummary } from '@/features/articles/records';
import { wholeArticles } from '@/features/articles/wholeArticles';
import type {
  CommentRecord,
  LikeInfoRow,
  Page,
  PostRecord,
  ProfileRecord,
  ProfileRow,
  SocialProfileSettings,
} from './records';
import {
  wholeComments,
  wholePage,
  wholePeople,
  wholePost,
  wholePosts,
  wholeProfile,
  type SentPage,
  type SentProfile,
} from './wholeRecords';

/**
 * A public key as one part of a path. Keys also come with push messages: one that is missing, or that
 * an address would read as "one level up", sends nothing.
 */
function keyIn(key: string | null | undefined): string {
  if (!key || /^\.+$/.test(key)) throw new Error('No public key');
  return segment(key);
}

const postPath = (key: string) => `social/post/${keyIn(key)}`;
const commentPath = (key: string) => `social/post/comment/${keyIn(key)}`;

// The member's own profile

type SettingsAnswer = { social?: SocialProfileSettings | null };

/** Joins the community, with the switches of the notifications among the fields. */
export const registerSocialAPI = (fields: object) =>
  post<SettingsAnswer>('/social/profile/register', fields);

export const updateSocialAPI = (fields: SocialProfileSettings) =>
  post<SettingsAnswer>('/social/profile', fields);

// Posts

export const feedTypes = ['feed', 'popular', 'buddys', 'favorites'] as const;
export type FeedType = (typeof feedTypes)[number];

/** Where a list of posts lies, but for the page: the whole community's, or one member's. */
export function postsPath(type: FeedType, profileKey?: string): string {
  const owner = profileKey ? `${keyIn(profileKey)}/` : '';
  return `social/${owner}posts/feed/${type === 'feed' ? '' : `${type}/`}`;
}

type FeedAnswer = { feed?: SentPage<PostRecord> };

export const getPostsAPI = async (path: string, page = 1): Promise<Page<PostRecord>> =>
  wholePage((await get<FeedAnswer>(`${path}${page}`)).feed, wholePosts);

/** What was posted since the post that stands first in the list. */
export async function keepUpFeedAPI(firstPostKey: string, type: FeedType): Promise<PostRecord[]> {
  const path = `social/posts/feed/keepup/${keyIn(firstPostKey)}`;
  return wholePosts((await ask<FeedAnswer>(path, { type })).feed?.items);
}

/** One post with the newest of its comments. */
export async function getPostAPI(key: string) {
  const sent = await get<{ post?: Partial<PostRecord>; comments?: SentPage<CommentRecord> }>(
    postPath(key),
  );
  if (!Object.keys(sent.post ?? {}).length) throw new Error('An answer without its post');
  return {
    post: wholePost({ post_public_key: key, ...sent.post }),
    comments: wholePage(sent.comments, wholeComments),
  };
}

export type LikeAnswer = { liked: boolean; likes: number; like_info: LikeInfoRow[] };

export async function toggleLikeAPI(key: string): Promise<LikeAnswer> {
  const { liked, likes, like_info } = await post<Partial<LikeAnswer>>(
    `${postPath(key)}/like/toggle`,
  );
  if (liked !== undefined && asNumber(likes) !== undefined) {
    return { liked: asFlag(liked), likes: asNumber(likes, 0), like_info: asList(like_info) };
  }
  // It is flipped, but nobody knows how it stands now.
  const { post: now } = await getPostAPI(key);
  return { liked: now.i_liked, likes: now.post_likes, like_info: now.like_info };
}

/** Begins a post, which nobody sees before it is published, or changes the text of one. */
export const createPostAPI = async (fields: { post_public_key: string | null; text: string }) =>
  post<{ post?: PostRecord }>(
    fields.post_public_key
      ? `${postPath(fields.post_public_key)}/text/update`
      : 'social/post/create',
    fields,
  );

export const publishPostAPI = async (key: string) => post(`${postPath(key)}/publish`);

export const deletePostAPI = async (key: string) => remove(postPath(key));

export const removeMediaFromPostAPI = async (mediaKey: string) =>
  remove(`social/post/media/${keyIn(mediaKey)}`);

// Comments

export async function getCommentsAPI(postKey: string, page = 1): Promise<Page<CommentRecord>> {
  const { comments } = await get<{ comments?: SentPage<CommentRecord> }>(
    `${postPath(postKey)}/comments/${page}`,
  );
  return wholePage(comments, wholeComments);
}

/** Adds a comment to the post, or changes the one of `commentKey`. The answer may lack the comment. */
export async function publishCommentAPI(
  postKey: string,
  text: string,
  commentKey: string | null = null,
): Promise<{ comment?: CommentRecord; post_comments?: number }> {
  const { comment, post_comments } = await post<{
    comment?: Partial<CommentRecord>;
    post_comments?: unknown;
  }>(commentKey ? commentPath(commentKey) : `${postPath(postKey)}/comment`, { text });
  return {
    comment: comment && wholeComments([comment])[0],
    post_comments: asNumber(post_comments),
  };
}

export const deleteCommentAPI = async (key: string) => remove(commentPath(key));

/** Nothing when the answer doesn't tell how it stands now. */
export async function toggleLikeCommentAPI(
  key: string,
): Promise<Pick<CommentRecord, 'i_liked' | 'comment_likes'> | undefined> {
  const { liked, likes } = await post<{ liked?: unknown; likes?: unknown }>(
    `${commentPath(key)}/like/toggle`,
  );
  const comment_likes = asNumber(likes);
  if (liked === undefined || comment_likes === undefined) return undefined;
  return { i_liked: asFlag(liked), comment_likes };
}

// People

/** Without a key the signed-in member's own profile. */
export const getProfileAPI = async (key?: string): Promise<ProfileRecord> =>
  wholeProfile(
    await get<SentProfile>(key ? `social/profile/${keyIn(key)}` : 'social/profile'),
    key,
  );

/** Who follows whom, of the other profile, after a press on "Obserwuj". */
export type FollowAnswer = Pick<ProfileRecord['social'], 'my_buddy'> & {
  buddy_count?: number;
  buddy_watching_me_count?: number;
};

export async function toggleFollowingAPI(profileKey: string): Promise<FollowAnswer> {
  const { my_buddy, buddy_count, buddy_watching_me_count } = await post<Partial<FollowAnswer>>(
    `social/profile/buddy/${keyIn(profileKey)}/toggle`,
  );
  if (my_buddy === undefined) return (await getProfileAPI(profileKey)).social;
  return {
    my_buddy: asFlag(my_buddy),
    buddy_count: asNumber(buddy_count),
    buddy_watching_me_count: asNumber(buddy_watching_me_count),
  };
}

/** Who likes a post, whom a profile follows ("buddy"), or who follows it. */
export const peoplePath = (
  resource: 'post' | 'profile',
  key: string,
  mode: 'like' | 'buddy' | 'buddy/watching',
): string => `social/${resource}/${keyIn(key)}/${mode}/profiles/`;

export const getProfilesAPI = async (path: string, page = 1): Promise<Page<ProfileRow>> =>
  wholePage(
    (await get<{ profiles?: SentPage<ProfileRow> }>(`${path}${page}`)).profiles,
    wholePeople,
  );

export async function getFavoriteArticlesAPI(key: string, page = 1): Promise<Page<ArticleSummary>> {
  const { articles } = await get<{ articles?: SentPage<ArticleSummary> }>(
    `social/profile/${keyIn(key)}/favorite/articles/${page}`,
  );
  return wholePage(articles, wholeArticles);
}

export async function searchSocialAPI(q: string, signal?: AbortSignal) {
  const { result } = await ask<{
    result?: { people?: Partial<ProfileRow>[]; posts?: Partial<PostRecord>[] };
  }>('/social/search', { q }, { signal });
  return { people: wholePeople(result?.people), posts: wholePosts(result?.posts) };
}

export type ContactMatch = {
  /** The id that was sent with the number. */
  reference: string | number;
  my_buddy: boolean;
  profile: ProfileRow;
};

export async function searchContactsAPI(
  phones: { id: string; number: string }[],
): Promise<ContactMatch[]> {
  const { result } = await ask<{ result?: ContactMatch[] }>('social/search/phones', { phones });
  return asList(result).flatMap(({ reference, my_buddy, profile }) =>
    wholePeople([profile]).map((person) => ({
      reference,
      my_buddy: asFlag(my_buddy),
      profile: person,
    })),
  );
}

// Reports

const reportPaths: Record<string, (key: string) => string> = {
  post: postPath,
  comment: commentPath,
  profile: (key) => `social/profile/${keyIn(key)}`,
};

/** `reason` is the number of one of the reasons that the report screen offers. */
export async function raportAPI(
  key: string,
  type: string,
  { reason, description }: { reason: number; description: string },
) {
  if (!Object.hasOwn(reportPaths, type)) throw 'brak źródła'; // shown as it stands
  return post(`${reportPaths[type]!(key)}/report`, { reason, explained: description });
}
