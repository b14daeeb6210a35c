/*
 * Checks the community's requests, likes, new-post marker and mute setting against prepared
 * answers instead of a real service. The tests use the app's real store and key-value storage, so
 * each sets up the state it depends on before it checks anything.
 */
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { getSocialMuted, init, toggleMuted } from './deviceState';
import { hasNewPosts, setFeed } from './feedMarker';
import { likePost, postNews } from './posts/postChanges';
import { getPostAPI, postsPath, publishCommentAPI, raportAPI } from './requests';
import { setSocialState } from './store';
import { wholePost } from './wholeRecords';

test('a key is one part of a path, and without one nothing is sent', async () => {
  // The slash and the question mark must arrive encoded, or the key would add a path segment and
  // begin a query.
  answer('social/post/a%2Fb%3F', { post: { post_text: '' } });
  await getPostAPI('a/b?');
  expect(postsPath('buddys', 'x y')).toBe('social/x%20y/posts/feed/buddys/');
  // Encoding leaves ".." as it is, so such a key has to be refused outright.
  for (const key of ['', '..', undefined]) {
    await expect(getPostAPI(key as string)).rejects.toBeTruthy();
  }
  // The rejection is the bare string, not an Error, so toBe compares it directly.
  await expect(raportAPI('k', 'article', { reason: 0, description: '' })).rejects.toBe(
    'brak źródła',
  );
  // The one request is the first getPostAPI; the refused calls added none.
  expect(requestsTo()).toHaveLength(1);

  answer('social/post/comment/c1', {});
  // The third argument makes this an edit: the request goes to the comment's own path and carries
  // only the text.
  await publishCommentAPI('p1', 'Nowa treść', 'c1');
  expect(requestsTo('social/post/comment/c1')[0]?.data).toEqual({ text: 'Nowa treść' });
});

describe('hearts', () => {
  const post = wholePost({ post_public_key: 'p1' });
  const press = () => likePost(post);
  const tell = jest.spyOn(postNews, 'tell');
  const toggles = () => requestsTo('social/post/p1/like/toggle').length;

  test('two fast presses like once', async () => {
    answer('social/post/p1/like/toggle', { liked: true, likes: 3 });
    // The answer is held back so that the second press surely falls while the first is still
    // waiting. Without this the first could finish early and the test would prove nothing about
    // fast presses.
    const release = holdAnswers('social/post/p1/like/toggle');
    const both = [press(), press()];
    await settle();
    release();
    await Promise.all(both);
    expect(toggles()).toBe(1);
    expect(tell).toHaveBeenLastCalledWith({
      id: 'p1',
      data: { i_liked: true, post_likes: 3, like_info: [] },
    });
  });

  test('after a lost answer the post is read before it is liked again', async () => {
    loseConnection('social/post/p1/like/toggle');
    await press();
    // The service did record the like although its answer was lost. The second press reads this
    // and tells it on, so the toggle count stays 1; another toggle would have taken the like back.
    answer('social/post/p1', { post: { ...post, i_liked: true } });
    await press(); // the heart still stands empty
    expect(toggles()).toBe(1);
    expect(tell.mock.lastCall?.[0].data).toMatchObject({ i_liked: true });
  });
});

test('the dot waits until the service has named a newest post; an empty marker leaves no key', async () => {
  store.dispatch(setAuthState({ social: {} }));
  await keyValueStore.setText('@socialLastFeed', 'A');
  // Loads the stored marker "A". There is no dot until currentFeed is "B", which differs from it,
  // and setFeed('B') makes the two equal again.
  await store.dispatch(init());
  const isThere = () => hasNewPosts(store.getState());
  expect(isThere()).toBe(false);
  store.dispatch(setSocialState({ currentFeed: 'B' }));
  expect(isThere()).toBe(true);
  await store.dispatch(setFeed('B'));
  expect(isThere()).toBe(false);
  await store.dispatch(setFeed(''));
  expect(await keyValueStore.getText('@socialLastFeed')).toBeNull();
});

test('films are silent until somebody wants to hear them, also after a restart', async () => {
  const isMuted = () => getSocialMuted(store.getState());
  await store.dispatch(init());
  expect(isMuted()).toBe(true);
  await store.dispatch(toggleMuted());
  // A second init stands for the restart: it has to bring back the stored choice, not the silent
  // default.
  await store.dispatch(init());
  expect(isMuted()).toBe(false);
  await store.dispatch(toggleMuted());
  expect(isMuted()).toBe(true);
});
