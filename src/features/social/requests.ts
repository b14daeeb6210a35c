import { ask, get, post, remove, segment } from '@/core/api/requests';
import type {
  ArticleRow,
  CommentRecord,
  Flag,
  LikeInfoRow,
  PagedItems,
  PostRecord,
  ProfileRecord,
  ProfileRow,
  SocialProfileSettings,
} from './records';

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

export const getPostsAPI = (path: string, page = 1) =>
  get<{ feed: PagedItems<PostRecord> }>(`${path}${page}`);

/** What was posted since the post that stands first in the list. */
export const keepUpFeedAPI = async (firstPostKey: string, type: FeedType) =>
  ask<{ feed?: PagedItems<PostRecord> }>(`social/posts/feed/keepup/${keyIn(firstPostKey)}`, {
    type,
  });

/** What a whole post lacks it has no more; laid over an older one, a removed photo would stay. */
const EMPTY_POST = { post_text: '', media: [], like_info: [] } satisfies Partial<PostRecord>;

/** One post with the newest of its comments. */
export const getPostAPI = async (key: string) => {
  const { post: sent, ...answer } = await get<{
    post?: PostRecord;
    comments?: PagedItems<CommentRecord>;
  }>(postPath(key));
  return { ...answer, post: sent && { ...EMPTY_POST, ...sent } };
};

export type LikeAnswer = { liked: Flag; likes: number; like_info?: LikeInfoRow[] | null };

export const toggleLikeAPI = async (key: string) =>
  post<LikeAnswer>(`${postPath(key)}/like/toggle`);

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

export const getCommentsAPI = async (postKey: string, page = 1) =>
  get<{ comments?: PagedItems<CommentRecord> }>(`${postPath(postKey)}/comments/${page}`);

/** Adds a comment to the post, or changes the one of `commentKey`. */
export const publishCommentAPI = async (
  postKey: string,
  text: string,
  commentKey: string | null = null,
) =>
  post<{ comment: CommentRecord; post_comments?: number }>(
    commentKey ? commentPath(commentKey) : `${postPath(postKey)}/comment`,
    { text },
  );

export const deleteCommentAPI = async (key: string) => remove(commentPath(key));

export const toggleLikeCommentAPI = async (key: string) =>
  post<{ liked: Flag; likes: number }>(`${commentPath(key)}/like/toggle`);

// People

/** Without a key the signed-in member's own profile. */
export const getProfileAPI = async (key?: string | null) =>
  get<ProfileRecord>(key ? `social/profile/${keyIn(key)}` : 'social/profile');

export type FollowAnswer = {
  my_buddy: Flag;
  /** The other profile's numbers afterwards. */
  buddy_count?: number;
  buddy_watching_me_count?: number;
};

export const toggleFollowingAPI = async (profileKey: string) =>
  post<FollowAnswer>(`social/profile/buddy/${keyIn(profileKey)}/toggle`);

/** Who likes a post, whom a profile follows ("buddy"), or who follows it. */
export const peoplePath = (
  resource: 'post' | 'profile',
  key: string,
  mode: 'like' | 'buddy' | 'buddy/watching',
): string => `social/${resource}/${keyIn(key)}/${mode}/profiles/`;

export const getProfilesAPI = (path: string, page = 1) =>
  get<{ profiles: PagedItems<ProfileRow> }>(`${path}${page}`);

export const getFavoriteArticlesAPI = async (profileKey: string, page = 1) =>
  get<{ articles: PagedItems<ArticleRow> }>(
    `social/profile/${keyIn(profileKey)}/favorite/articles/${page}`,
  );

export type SearchAnswer = { result?: { people?: ProfileRow[]; posts?: PostRecord[] } };

export const searchSocialAPI = (q: string, signal?: AbortSignal) =>
  ask<SearchAnswer>('/social/search', { q }, { signal });

export type ContactMatch = {
  /** The id that was sent with the number. */
  reference: string | number;
  my_buddy?: Flag;
  profile: ProfileRow;
};

export const searchContactsAPI = (phones: { id: string; number: string }[]) =>
  ask<{ result?: ContactMatch[] }>('social/search/phones', { phones });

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
