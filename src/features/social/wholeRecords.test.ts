/*
 * Gives the request functions answers with gaps, nulls and figures sent as texts, and checks that
 * they hand on whole records. The table covers reading: each row goes through a request function,
 * so the path and the repair are tested together. The last test covers the two toggles, which need
 * a second request when the first answer says too little.
 */
import { answer } from '@/testing/answerRequests';
import {
  getCommentsAPI,
  getPostsAPI,
  getProfileAPI,
  getProfilesAPI,
  searchSocialAPI,
  toggleFollowingAPI,
  toggleLikeAPI,
} from './requests';

/**
 * What a post gets for the fields it came without; its poster and rights are checked in the rows
 * themselves.
 */
const NO_POST = { post_text: '', post_likes: 0, i_liked: false, media: [], like_info: [] };
const NO_COUNTS = { buddy_count: 0, buddy_watching_me_count: 0, post_count: 0, badges: [] };

// A row holds the path, the body sent, the request and the part of the result that matters. Fields
// that aren't listed go unchecked, but a list has to match in length: that is how a row proves
// that a post without its key, or a photo without its address, was dropped.
test.each<[string, object, () => Promise<unknown>, object]>([
  ['f/1', { feed: null }, () => getPostsAPI('f/'), { items: [], hasMore: false }],
  ['f/1', { feed: { items: {}, more: '0' } }, () => getPostsAPI('f/'), { items: [] }],
  [
    'f/1',
    {
      feed: {
        items: [
          { post_text: 'bez klucza' },
          {
            post_public_key: 'a',
            post_text: null,
            i_liked: '0',
            media: [{ media_public_key: 'm' }],
            poster: null,
          },
          { post_public_key: 'b', post_likes: '12', i_liked: 1, can: { edit: 1 } },
        ],
        more: 1,
      },
    },
    () => getPostsAPI('f/'),
    {
      items: [
        { ...NO_POST, poster: {} },
        { post_likes: 12, i_liked: true, can: { edit: true, remove: false } },
      ],
      hasMore: true,
    },
  ],
  [
    'social/post/a/comments/1',
    { comments: { items: [{ comment_public_key: 'c', comment_edited: '1' }, null] } },
    () => getCommentsAPI('a'),
    { items: [{ comment_text: '', comment_edited: 1, comment_likes: 0, comment_poster: {} }] },
  ],
  [
    'p/1',
    { profiles: { items: [{ public_key: 'x' }, { login: 'ola', age: '31', my_buddy: '1' }] } },
    () => getProfilesAPI('p/'),
    { items: [{ login: 'ola', age: 31, my_buddy: true, me: false }] },
  ],
  [
    '/social/search',
    { result: { people: null } },
    () => searchSocialAPI('a'),
    { people: [], posts: [] },
  ],
  [
    'social/profile/ola',
    { profile: { login: 'ola', name: null }, social: null, challenges: null },
    () => getProfileAPI('ola'),
    {
      profile: { login: 'ola', perm: { badges: 0 } },
      social: { profile_public_key: 'ola', me: false, ...NO_COUNTS },
      challenges: { active: [], finished: 0, failed: 0 },
    },
  ],
  [
    'social/profile',
    {
      profile: { login: 'ja' },
      social: { profile_public_key: 'ja', buddy_count: '3' },
      challenges: { active: [{ id: 1, days: '7' }, { id: 2 }], lastFinished: {} },
    },
    () => getProfileAPI(),
    {
      social: { me: true, buddy_count: 3 },
      challenges: { active: [{ id: 1, days: 7, end_date: '' }], lastFinished: undefined },
    },
  ],
])('%s answers %j', async (path, sent, request, whole) => {
  answer(path, sent);
  expect(await request()).toMatchObject(whole);
});

test('a heart or a follow whose answer doesn’t tell how it stands now is read anew', async () => {
  // A null `liked` tells nothing, so the post itself is read: its `i_liked` and `post_likes`
  // become `liked` and `likes`.
  answer('social/post/a/like/toggle', { liked: null });
  answer('social/post/a', { post: { i_liked: true, post_likes: 4 } });
  expect(await toggleLikeAPI('a')).toEqual({ liked: true, likes: 4, like_info: [] });
  // The same with an empty answer: the profile is read, and its 1 becomes true.
  answer('social/profile/buddy/ola/toggle', {});
  answer('social/profile/ola', { profile: { login: 'ola' }, social: { my_buddy: 1 } });
  expect(await toggleFollowingAPI('ola')).toMatchObject({ my_buddy: true });
});
