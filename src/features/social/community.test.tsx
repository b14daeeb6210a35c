/*
 * Plays out what a member does on the social screens and checks what comes of it on the screen, in
 * the requests sent and in the store. A test lays down answers by request path, opens the screens,
 * presses and writes, and then looks at the result. An answer laid down later for the same path
 * takes over from the earlier one, so the order of answers, actions and waits is part of what is
 * tested. Held answers and lost connections open the gaps in which a member leaves, comes back or
 * changes something else. Screens learn of each other's changes through postNews and follows,
 * which some tests also tell directly, to play a change made elsewhere.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, RefreshControl, Switch } from 'react-native';
import { owner } from '@/core/api/owner';
import { signInNumber } from '@/core/api/signInNumber';
import { goBack, navigate, push } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { getProfile } from '@/features/account/actions/getProfile';
import { updateProfileAvatar } from '@/features/account/actions/updateProfile';
import { setAuthState } from '@/features/account/store';
import { films } from '@/platform/films';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { stackOf } from '@/testing/stackOf';
import BrowseScreen from './browse/BrowseScreen';
import CreateScreen from './editor/CreateScreen';
import { checkFeed, setFeed } from './feedMarker';
import { follows } from './people/follow';
import ProfilesScreen from './people/ProfilesScreen';
import PostScreen from './post/PostScreen';
import ProfileScreen from './profile/ProfileScreen';
import RegisterScreen from './register/RegisterScreen';
import SearchScreen from './search/SearchScreen';
import SettingsScreen from './settings/SettingsScreen';
import { postNews } from './posts/postChanges';

/**
 * Alerts are recorded instead of shown. A test that has to answer a question takes the button's
 * onPress from the recorded call.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
// The spy is made once for the whole file, so its calls have to be cleared here or the counts of
// alerts would add up from test to test. mockClear leaves the empty implementation in place.
// Signing in comes last, after what the sign-out does.
beforeEach(() => {
  showAlert.mockClear();
  owner.signOut(); // what the last test has left unsettled
  store.dispatch(setAuthState({ token: 'T', userEmail: 'ola@example.com' }));
});

/**
 * The fields are spread last, so they win over the defaults. The spread is shallow: a poster given
 * here replaces the whole default poster, so one with only a name has neither public_key nor
 * login. The text carries the key, which is how the tests tell the posts apart.
 */
const post = (key: string, fields = {}) => ({
  post_public_key: key,
  post_text: `Wpis ${key}`,
  post_likes: 0,
  post_comments: 0,
  post_publish_date: '2024-01-01 10:00:00',
  poster: { public_key: 'ola', name: 'Ola', login: 'ola' },
  media: [],
  ...fields,
});
/**
 * Called without keys it gives an empty first page, which is how tests say that there is nothing,
 * or nothing newer.
 */
const feed = (...keys: string[]) => ({ feed: { items: keys.map((key) => post(key)), page: 1 } });
/**
 * getByRole throws when no button or more than one matches, so a press also proves that the button
 * is there exactly once. Where several share a name, the tests pick one themselves.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Gives the posts in the order in which they are rendered, and an empty array when there are none.
 * The space in the pattern matters: it leaves out labels such as "Wpisy: ".
 */
const texts = () => screen.queryAllByText(/^Wpis /).map((text) => text.props.children);

/**
 * The browse screen stands first because the tests expect the feed right after opening; the others
 * are pushed on top of it.
 */
const screens = {
  SocialBrowse: BrowseScreen,
  SocialPost: PostScreen,
  v23SocialCreate: CreateScreen,
  SocialProfile: ProfileScreen,
};

describe('the feed', () => {
  test('a failed first page says so and is asked for again', async () => {
    loseConnection('social/posts/feed/1');
    openScreens(screens);
    const again = await screen.findByText('Spróbuj ponownie');
    // The failure is told in the place of the list, with a button to try again, so an alert on top
    // of it would be one too many.
    expect(showAlert).not.toHaveBeenCalled();
    answer('social/posts/feed/1', feed('a'));
    fireEvent.press(again);
    expect(await screen.findByText('Wpis a')).toBeOnTheScreen();
  });

  test('takes over what changes elsewhere, also two changes at once, but no earlier ones', async () => {
    // Told before any screen is open, this removal must not be kept for later: the feed that is
    // read afterwards does contain a, and shows it. Data of null means that the post is gone.
    postNews.tell({ id: 'a', data: null });
    answer('social/posts/feed/1', feed('a', 'b', 'c'));
    openScreens(screens);
    await screen.findByText('Wpis a');
    // Both changes fall into one act, so they may be worked off in one render. If the second
    // started from the list as it was before the first, one of them would be lost. From a, b, c
    // the new text of a and the removal of b have to leave two posts.
    act(() => {
      postNews.tell({ id: 'a', data: { post_text: 'Wpis zmieniony' } });
      postNews.tell({ id: 'b', data: null });
    });
    expect(texts()).toEqual(['Wpis zmieniony', 'Wpis c']);
  });

  test('what was posted meanwhile comes on top, and once, though all is read anew first', async () => {
    answer('social/posts/feed/1', feed('a'));
    // The last part of the keepup path is the key of the topmost post shown, here a. The answer
    // repeats a on purpose: it must not show twice.
    answer('social/posts/feed/keepup/a', feed('new', 'a'));
    answer('social/post/a', { post: post('a'), comments: {} });
    openScreens(screens);
    await screen.findByText('Wpis a');
    // Leaving for another screen and coming back is what makes the feed ask for newer posts. The
    // waits let the pushed screen load, and then the keepup answer arrive, before anything is
    // checked.
    const lookAgain = async () => {
      act(() => push('SocialPost', { id: 'a' }));
      await settle();
      act(() => navigationRef.goBack());
      await settle();
    };
    await lookAgain();
    expect(texts()).toEqual(['Wpis new', 'Wpis a']);

    // By now new is on top, so the next question goes to keepup/new. Its answer is held while
    // pulling down reads page one anew, which already brings newer. When the held answer then
    // delivers newer a second time, it must not be added again.
    answer('social/posts/feed/keepup/new', feed('newer'));
    answer('social/posts/feed/1', feed('newer', 'new', 'a'));
    const release = holdAnswers('social/posts/feed/keepup/new');
    await lookAgain();
    // The handler is called through its prop, and its result goes back to act, which waits for it
    // if it is a promise.
    await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    await settle();
    release();
    await settle();
    expect(texts()).toEqual(['Wpis newer', 'Wpis new', 'Wpis a']);
  });

  test('a newer feed that the service tells of comes on top, and the rest stays', async () => {
    store.dispatch(setAuthState({ social: {} }));
    // The marker is set to 1 before the feed opens, so that the 2 told below differs from it and
    // counts as news.
    await store.dispatch(setFeed('1'));
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/keepup/a', feed('new'));
    openScreens(screens);
    await screen.findByText('Wpis a');
    await act(() => store.dispatch(checkFeed('2')));
    expect(await screen.findByText('Wpis new')).toBeOnTheScreen();
    // Still the one request from opening: the newer posts came by the keepup path, and the list
    // beneath was not read again.
    expect(requestsTo('social/posts/feed/1')).toHaveLength(1);
  });

  test('the next morning the posts that are there show how they are liked now, and stay in their places', async () => {
    stayOn('2027-01-04');
    answer('social/posts/feed/1', feed('a', 'b'));
    openScreens(screens);
    await settle();
    answer('social/posts/feed/keepup/a', feed('new'));
    // Page one as it stands the next morning. It only refreshes posts that are already shown: a
    // goes from 0 to 7 comments, while night, which is not in the list, stays out of it. What is
    // new comes by the keepup answer instead.
    const now = [post('night'), post('a', { post_comments: 7 }), post('b', { post_comments: 5 })];
    answer('social/posts/feed/1', { feed: { items: now, page: 1 } });
    const release = holdAnswers('social/posts/feed/1');
    await lookAgainOn('2027-01-05');
    // The count of 6 is told while the answer with 5 is still held. The answer arrives later but
    // is older, so b has to keep the 6.
    act(() => postNews.tell({ id: 'b', data: { post_comments: 6 } })); // newer than the answer
    release();
    await settle();
    expect(texts()).toEqual(['Wpis new', 'Wpis a', 'Wpis b']);
    for (const count of [7, 6]) {
      expect(screen.getByRole('button', { name: `Komentarze: ${count}` })).toBeOnTheScreen();
    }
  });

  test('one’s own first post shows in a feed that was empty', async () => {
    answer('social/posts/feed/1', feed());
    openScreens(screens);
    await settle();
    // An empty feed has no topmost key to ask keepup with, so the return has to read page one
    // again. That is why no keepup answer is laid down here.
    answer('social/posts/feed/1', feed('first'));
    act(() => push('SocialProfile'));
    await settle();
    act(() => navigationRef.goBack());
    expect(await screen.findByText('Wpis first')).toBeOnTheScreen();
  });

  test('a post that is published while the feed first loads shows by itself', async () => {
    answer('social/posts/feed/1', feed('a'));
    const release = holdAnswers('social/posts/feed/1');
    openScreens(screens);
    await settle();
    answer('social/posts/feed/1', feed('late', 'a'));
    // The news comes while page one is still held and the list has no post yet, so there is no key
    // to ask for newer ones with. The feed has to remember the news and get the post through page
    // one.
    act(() => postNews.tell({ id: 'late', data: {}, isNew: true }));
    release();
    expect(await screen.findByText('Wpis late')).toBeOnTheScreen();
  });

  test('a post that is published while more are loaded comes on top of those that are there', async () => {
    // Pages 1 and 2 say that there is more, page 3 that there is not.
    const pageOf = (key: string, page: number) => ({
      feed: { items: [post(key)], page, more: page < 3 },
    });
    answer('social/posts/feed/1', pageOf('a', 1));
    answer('social/posts/feed/2', pageOf('b', 2));
    answer('social/posts/feed/3', pageOf('c', 3));
    answer('social/posts/feed/keepup/a', feed('late'));
    openScreens(screens);
    await screen.findByText('Wpis a');
    // The void keeps the handler's result from act. If act were given a promise, it would have to
    // be awaited, and the steps here need the request to start without waiting for its end.
    const toEnd = () => act(() => void screen.UNSAFE_getByType(FlatList).props.onEndReached());
    toEnd();
    await settle();
    // Page 3 is under way when the news arrives, so two changes to the list overlap: late has to
    // go above a, and c still has to be added after b. Neither may push the other out.
    const release = holdAnswers('social/posts/feed/3');
    toEnd();
    act(() => postNews.tell({ id: 'late', data: {}, isNew: true }));
    await settle();
    release();
    await settle();
    expect(texts()).toEqual(['Wpis late', 'Wpis a', 'Wpis b', 'Wpis c']);
  });

  test('new posts of one feed are no news in another', async () => {
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/keepup/a', feed('new'));
    answer('social/posts/feed/popular/1', feed('p'));
    openScreens(screens);
    await screen.findByText('Wpis a');
    // The question for newer posts belongs to the first feed. It is held until the member has
    // switched to the popular one, so its answer arrives when another list is on the screen.
    const release = holdAnswers('social/posts/feed/keepup/a');
    act(() => postNews.tell({ id: 'new', data: {}, isNew: true }));
    press(/^Wpisy: /);
    fireEvent.press(screen.getByText('Popularne'));
    await screen.findByText('Wpis p');
    // The list reads all three measures from a scroll event. At 1000 of 5000, with 800 visible,
    // the member is well away from both the top and the end.
    const scroll = (y: number) =>
      fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
        nativeEvent: {
          contentOffset: { y },
          contentSize: { height: 5000, width: 400 },
          layoutMeasurement: { height: 800, width: 400 },
        },
      });
    scroll(1000);
    release();
    await settle();
    expect(texts()).toEqual(['Wpis p']);
    // The pattern covers the Polish forms for one, a few and many new posts, such as "nowy wpis",
    // "nowe wpisy" and "nowych wpisów". The held answer must lead to no such notice here, just as
    // it adds no post.
    expect(screen.queryByText(/now(y|e|ych) wpis/i)).toBeNull();
  });

  test('a post that is published after its author went back shows by itself', async () => {
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/keepup/a', feed());
    answer('social/post/create', { post: post('late') });
    answer('social/post/late/publish', {});
    openScreens(screens);
    await screen.findByText('Wpis a');
    act(() => push('v23SocialCreate'));
    fireEvent.changeText(await screen.findByLabelText('Treść wpisu'), 'Wpis late');
    // Creating goes through and only publishing is held, so the author leaves while the post
    // exists but is not yet public.
    const release = holdAnswers('social/post/late/publish');
    press('Opublikuj');
    await settle();
    expect(screen.getByLabelText('Treść wpisu')).toHaveProp('editable', false);
    act(() => navigationRef.goBack());
    await settle();
    // The feed has already asked on the return and been told that there is nothing newer. Only a
    // question asked after this line can bring late, so the end of publishing itself has to cause
    // one.
    answer('social/posts/feed/keepup/a', feed('late'));
    release();
    expect(await screen.findByText('Wpis late')).toBeOnTheScreen();
  });

  // The same steps with two endings. Arrived, the comment is shown, the field is empty and the
  // count is 1. Refused, the text stays in the field for another try, no comment is shown and the
  // count stays 0.
  test.each([
    ['arrives', { comment: { comment_public_key: '1', comment_text: 'Brawo!' }, post_comments: 1 }],
    ['is refused', { errno: 403, error: 'Nie teraz.' }],
  ])('a comment whose author has left and come back before it %s', async (_, outcome) => {
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/keepup/a', feed());
    answer('social/post/a', { post: post('a'), comments: {} });
    answer('social/post/a/comment', outcome);
    openScreens(screens);
    await screen.findByText('Wpis a');
    act(() => push('SocialPost', { id: 'a' }));
    fireEvent.changeText(await screen.findByLabelText('Dodaj komentarz'), 'Brawo!');
    const release = holdAnswers('social/post/a/comment');
    press('Wyślij komentarz');
    await settle();
    act(() => navigationRef.goBack());
    await settle();
    // This is a newly opened post screen, not the one that sent the comment. Its field is locked
    // all the same, so what is being sent has to be known outside the screen.
    act(() => push('SocialPost', { id: 'a' }));
    const field = await screen.findByLabelText('Dodaj komentarz');
    expect(field).toHaveProp('editable', false);
    release();
    await waitFor(() => expect(field).toHaveProp('editable', true));
    const isThere = 'comment' in outcome;
    expect(field).toHaveProp('value', isThere ? '' : 'Brawo!');
    // queryByText looks at texts, not at what stands in an input, so the words kept in the field
    // after a refusal don't count as a comment.
    expect(screen.queryByText('Brawo!') !== null).toBe(isThere);
    act(() => navigationRef.goBack());
    const count = isThere ? 'Komentarze: 1' : 'Komentarze: 0';
    expect(await screen.findByRole('button', { name: count })).toBeOnTheScreen();
  });

  test('hears of one’s own new photo, but not of its address, and of who is followed no longer', async () => {
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/buddys/1', feed('b'));
    openScreens(screens);
    await screen.findByText('Wpis a');
    // Reading the profile brings another address for the photo, but that alone must not make the
    // feed load again: the count of requests stays at one.
    const profile = { user_avatar: 'ola.webp?signed=2' };
    const account = { User: { profile, personal: {}, studio: {}, social: {} } };
    answer('/user/profile', account);
    await act(() => store.dispatch(getProfile()));
    expect(requestsTo('social/posts/feed/1')).toHaveLength(1);
    // The changed name is only a sign to look for. It can show up only if page one is read again
    // after the photo has been updated.
    answer('social/posts/feed/1', {
      feed: { items: [post('a', { poster: { name: 'Ola Maj' } })], page: 1 },
    });
    answer('/user/profile/avatar', account);
    await act(() => store.dispatch(updateProfileAvatar({ image: 'data:' })));
    expect(await screen.findByText('Ola Maj')).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('button', { name: /^Wpisy: / }));
    fireEvent.press(await screen.findByRole('menuitem', { name: 'Od obserwowanych' }));
    await screen.findByText('Wpis b');
    // Post b has the default poster, whose key is ola, so it leaves the feed of followed people as
    // soon as it is told that ola is followed no longer.
    act(() => follows.tell({ profileKey: 'ola', my_buddy: false }));
    expect(texts()).toEqual([]);
  });

  test('a post that its author has removed closes and leaves the list', async () => {
    answer('social/posts/feed/1', feed('a', 'b'));
    // The keepup answer is empty and says nothing of removed posts, so a can only leave the list
    // because the post screen passes on what the 404 means.
    answer('social/posts/feed/keepup/a', feed());
    answer('social/post/a', { errno: 404, error: 'Tego wpisu już nie ma.' });
    openScreens(screens);
    await screen.findByText('Wpis a');
    act(() => push('SocialPost', { id: 'a' }));
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SocialBrowse'));
    expect(texts()).toEqual(['Wpis b']);
  });
});

describe('a post', () => {
  const comment = (key: string, fields = {}) => ({
    comment_public_key: key,
    comment_text: `Komentarz ${key}`,
    comment_poster: { public_key: 'jan', login: 'jan' },
    ...fields,
  });
  // The post's own count is taken from the comments given, so that both agree at the start.
  const open = async (...comments: object[]) => {
    answer('social/post/a', {
      post: post('a', { post_comments: comments.length }),
      comments: { items: comments, page: 1, more: false },
    });
    openScreens({ SocialPost: PostScreen }, { id: 'a' });
    await screen.findByText('Wpis a');
  };
  const field = () => screen.getByLabelText('Dodaj komentarz');
  const write = (text: string) => {
    fireEvent.changeText(field(), text);
    press('Wyślij komentarz');
  };

  test('no card and no form stand there before it has loaded', async () => {
    loseConnection('social/post/a');
    openScreens({ SocialPost: PostScreen }, { id: 'a' });
    expect(await screen.findByText('Spróbuj ponownie')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Dodaj komentarz')).toBeNull();
  });

  test('a comment counts one more when the service tells no number, in the lists too', async () => {
    await open(comment('1'));
    // The spy still calls through, so the news keeps working. It is set after the post has loaded,
    // and so records only what the comment causes.
    const tell = jest.spyOn(postNews, 'tell');
    // The answer carries no post_comments, so the new count has to be worked out from the one
    // shown: 1 and 1 make 2. The news holds just that field, so that the lists keep the rest of
    // the post as they have it.
    answer('social/post/a/comment', { comment: comment('2') });
    write('Brawo!');
    expect(await screen.findByText('Komentarz 2')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Komentarze: 2' })).toBeOnTheScreen();
    expect(tell.mock.calls).toEqual([[{ id: 'a', data: { post_comments: 2 } }]]);
    expect(field()).toHaveProp('value', '');
  });

  test('a comment is changed where it stands, and only there', async () => {
    const mine = comment('2', { can: { edit: true, remove: true } });
    await open(comment('1'), mine, comment('3'));
    // Index 1 is the second of the three comments, the one that may be edited.
    fireEvent.press(screen.getAllByRole('button', { name: 'Opcje komentarza' })[1]!);
    fireEvent.press(await screen.findByRole('button', { name: 'Edytuj komentarz' }));
    // Editing uses the same field and button as a new comment. Only the mode tells them apart,
    // which is why the test also checks that nothing went to the path for new comments.
    await waitFor(() => expect(field()).toHaveProp('value', 'Komentarz 2'));
    answer('social/post/comment/2', {
      comment: { ...mine, comment_text: 'Komentarz poprawiony', comment_edited: 1 },
    });
    write('Komentarz poprawiony');
    await waitFor(() => expect(field()).toHaveProp('value', ''));
    // The pattern ends in a space, so the button "Komentarze: 3" is not taken for a comment. The
    // order shows that the changed one kept its place.
    expect(screen.getAllByText(/^Komentarz /).map(({ props }) => props.children)).toEqual([
      'Komentarz 1',
      'Komentarz poprawiony',
      'Komentarz 3',
    ]);
    expect(screen.getByRole('button', { name: 'Komentarze: 3' })).toBeOnTheScreen();
    expect(requestsTo('social/post/a/comment')).toHaveLength(0);
  });

  test('a failed answer to a comment keeps text and mode; one that got lost is not sent twice', async () => {
    await open(comment('1'));
    press('Odpowiedz');
    expect(field()).toHaveProp('value', '@jan: ');
    loseConnection('social/post/a/comment');
    write('@jan: racja '); // keyboards end a word with a space, which the service doesn't keep
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
    expect(field()).toHaveProp('value', '@jan: racja ');
    expect(screen.getByText('Odpowiadasz na komentarz użytkownika jan')).toBeOnTheScreen();

    // The comment did arrive, although its answer was lost. It stands here without the space at
    // the end that the field still holds, so the two texts can only be recognised as the same if
    // that space is left out of the comparison.
    const mine = comment('2', { comment_text: '@jan: racja', can: { edit: true, remove: true } });
    answer('social/post/a', {
      post: post('a', { post_comments: 2 }),
      comments: { items: [mine, comment('1')] },
    });
    // This press has to look at the post first. It finds the comment there, clears the field and
    // sends nothing, so the count of requests stays at the one whose answer was lost.
    press('Wyślij komentarz');
    await waitFor(() => expect(field()).toHaveProp('value', ''));
    expect(requestsTo('social/post/a/comment')).toHaveLength(1);
    expect(screen.getByText('@jan: racja')).toBeOnTheScreen();
  });

  // Both cases lose the answer to "Brawo" and then send other words. If a refresh has shown the
  // first comment, the new words are a second comment. If not, they are a correction, and comment
  // 2 is removed so that the old wording doesn't stay beside the new.
  test.each([
    ['seen in the list stays, and another one is written', true],
    ['not seen there is taken back when it is corrected', false],
  ])('a comment whose answer got lost and that was %s', async (_, isSeen) => {
    await open(comment('1'));
    loseConnection('social/post/a/comment');
    write('Brawo');
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
    const mine = comment('2', { comment_text: 'Brawo', can: { edit: true, remove: true } });
    answer('social/post/a', { post: post('a'), comments: { items: [mine, comment('1')] } });
    if (isSeen) await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    answer('social/post/comment/2', {});
    answer('social/post/a/comment', { comment: comment('3') });
    write('Skąd ten przepis?');
    expect(await screen.findByText('Komentarz 3')).toBeOnTheScreen();
    // One request to the comment's own path is its removal. The other count is 2 in both cases:
    // the one that got lost and the new one.
    expect(requestsTo('social/post/comment/2')).toHaveLength(isSeen ? 0 : 1);
    expect(requestsTo('social/post/a/comment')).toHaveLength(2);
  });

  test('who comments on a post that its author has removed learns of it, and it closes', async () => {
    answer('social/posts/feed/1', feed('a', 'b'));
    // The path names b, not a: the removed post has to be out of the list before the feed asks for
    // newer ones on the return.
    answer('social/posts/feed/keepup/b', feed());
    answer('social/post/a', { post: post('a'), comments: {} });
    openScreens(screens);
    await screen.findByText('Wpis a');
    act(() => push('SocialPost', { id: 'a' }));
    await screen.findByLabelText('Dodaj komentarz');
    answer('social/post/a/comment', { errno: 404, error: 'Tego wpisu już nie ma.' });
    write('Brawo!');
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SocialBrowse'));
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(texts()).toEqual(['Wpis b']);
  });

  test('an answer that is given up stays away, also one that may have arrived', async () => {
    await open(comment('1'));
    press('Odpowiedz');
    loseConnection('social/post/a/comment');
    write('@jan: racja');
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
    press('Anuluj');
    expect(field()).toHaveProp('value', '');
    // Opening the screen afresh shows that the words were dropped for good, and not merely cleared
    // from the field while still kept as a draft.
    screen.unmount();
    await open(comment('1'));
    expect(field()).toHaveProp('value', '');
  });
});

test('a post stays until the service has removed it, and goes also when it had removed it before', async () => {
  const mine = { items: [post('a', { can: { remove: 1 } }), post('b', { can: { remove: 1 } })] };
  answer('social/posts/feed/1', { feed: mine });
  openScreens(screens);
  await screen.findByText('Wpis a');
  // The calls are cleared first, so that the wait below sees the question of this round and not an
  // alert from the one before.
  const remove = async () => {
    showAlert.mockClear();
    const menus = await screen.findAllByRole('button', { name: 'Opcje wpisu' });
    fireEvent.press(menus[0]!);
    fireEvent.press(await screen.findByRole('button', { name: 'Usuń wpis' }));
    await waitFor(() => expect(showAlert).toHaveBeenCalled());
    // The third argument of showAlert is the list of buttons, and the second of them confirms.
    // Nothing is removed until its onPress runs.
    await act(async () => showAlert.mock.lastCall![2]![1]!.onPress!());
    await settle();
  };
  loseConnection('social/post/a');
  await remove();
  expect(texts()).toEqual(['Wpis a', 'Wpis b']);
  // A 404 to the removal means that the post is gone already, so it leaves the list as after a
  // success. A lost connection proves nothing, so there the post stayed.
  answer('social/post/a', { errno: 404 });
  await remove();
  await waitFor(() => expect(texts()).toEqual(['Wpis b']));
});

describe('the editor', () => {
  const open = (params?: object) => openScreens({ v23SocialCreate: CreateScreen }, params);
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Treść wpisu'), text);

  test('goes on with the post it has begun', async () => {
    open();
    press('Opublikuj');
    await settle();
    expect(requestsTo()).toHaveLength(0); // there is nothing in it

    write('Dzień dobry');
    answer('social/post/create', { post: post('a') });
    loseConnection('social/post/a/publish');
    press('Opublikuj');
    await settle();
    answer('social/post/a/text/update', {});
    answer('social/post/a/publish', {});
    press('Opublikuj');
    await settle();
    // The first try leaves a post with a key behind. The second press has to go on with that key,
    // bringing the text up to date and publishing, because creating again would leave two posts.
    expect(requestsTo().map(({ path }) => path)).toEqual([
      'social/post/create',
      'social/post/a/publish',
      'social/posts/feed/1', // is it there all the same?
      'social/post/a/text/update',
      'social/post/a/publish',
    ]);
  });

  // The row gives what happens while the film is being made smaller, and how many uploads and
  // publications may follow: one if the member is still there, none once the sign-in has ended.
  test.each([
    ['sends a film only once that is made smaller', () => undefined, 1],
    ['never sends it for somebody else', signInNumber.endSignIn, 0],
  ])('%s', async (_, meanwhile, times) => {
    const film = { uri: 'file:///film.mov', type: 'video/quicktime', duration: 20, width: 1080 };
    // Replaced by the promise's own resolve when the film is made smaller for the second time, so
    // that the test decides when that ends.
    let giveSmaller = (_uri: string) => {};
    jest.spyOn(films, 'choose').mockResolvedValueOnce(film);
    jest
      .spyOn(films, 'compress')
      .mockRejectedValueOnce(new Error('no room'))
      .mockReturnValueOnce(new Promise((resolve) => (giveSmaller = resolve)));
    open();
    press(/^\+ Film/);
    fireEvent.press(await screen.findByText('Wybierz z galerii'));
    await screen.findByRole('button', { name: 'Usuń film' });
    answer('social/post/create', { post: post('a') });
    const media = { media_public_key: 'v', media_url: '/v.mp4', media_thumb_url: '/v.jpeg' };
    answer('social/post/a/upload/media/video', { media });
    answer('social/post/a/publish', {});
    press('Opublikuj');
    await settle();
    // The post exists, but neither upload nor publication has begun, since both depend on the
    // smaller film.
    expect(requestsTo().map(({ path }) => path)).toEqual(['social/post/create']);
    meanwhile();
    giveSmaller('file:///smaller.mp4');
    await settle(20);
    expect(requestsTo('social/post/a/upload/media/video')).toHaveLength(times);
    expect(requestsTo('social/post/a/publish')).toHaveLength(times);
  });

  test('publishes nothing while the phone still fetches its film', async () => {
    // Calling give with null plays a member who has chosen no film after all.
    let give = (_film: null) => {};
    jest.spyOn(films, 'choose').mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
    open();
    write('Dzień dobry');
    press(/^\+ Film/);
    fireEvent.press(await screen.findByText('Wybierz z galerii'));
    expect(await screen.findByRole('button', { name: 'Film' })).toBeBusy();
    answer('social/post/create', { post: post('a') });
    answer('social/post/a/text/update', {});
    answer('social/post/a/publish', {});
    press('Opublikuj');
    await settle();
    // Only publishing is counted. Going out without the film would make public a post that its
    // author thinks has one. Once it is settled that there is none, the next press publishes.
    expect(requestsTo('social/post/a/publish')).toHaveLength(0);
    await act(async () => give(null));
    press('Opublikuj');
    await settle();
    expect(requestsTo('social/post/a/publish')).toHaveLength(1);
  });

  test('knows by the feed that a post is there whose answer got lost', async () => {
    // The browse screen is empty here and reads no feed, so it has to be the editor that asks for
    // page one and finds the key a in it. It then closes as after a success.
    openScreens({ SocialBrowse: null, v23SocialCreate: CreateScreen });
    act(() => push('v23SocialCreate'));
    await screen.findByLabelText('Treść wpisu');
    write('Dzień dobry');
    answer('social/post/create', { post: post('a') });
    loseConnection('social/post/a/publish');
    answer('social/posts/feed/1', feed('a'));
    press('Opublikuj');
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SocialBrowse'));
  });

  test('begins with what couldn’t be sent after its author had gone back', async () => {
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/keepup/a', feed());
    openScreens(screens);
    await screen.findByText('Wpis a');
    act(() => push('v23SocialCreate'));
    await screen.findByLabelText('Treść wpisu');
    write('Dzień dobry');
    loseConnection('social/post/create');
    // The loss becomes known only after the editor has closed, so the text has to be kept
    // somewhere that outlives the screen.
    const release = holdAnswers('social/post/create');
    press('Opublikuj');
    await settle();
    act(() => navigationRef.goBack());
    await settle();
    release();
    await settle();
    act(() => push('v23SocialCreate'));
    expect(await screen.findByLabelText('Treść wpisu')).toHaveProp('value', 'Dzień dobry');
  });

  test('keeps a post that couldn’t be published until a list shows it', async () => {
    answer('social/posts/feed/1', feed('a'));
    answer('social/posts/feed/keepup/a', feed());
    openScreens(screens);
    await screen.findByText('Wpis a');
    // Going back passes through the list, which asks for newer posts each time. What keepup/a
    // answers at that moment decides whether the editor opens with the kept text.
    const reopen = async () => {
      act(() => navigationRef.goBack());
      await settle();
      act(() => push('v23SocialCreate'));
      return screen.findByLabelText('Treść wpisu');
    };
    act(() => push('v23SocialCreate'));
    await screen.findByLabelText('Treść wpisu');
    write('Dzień dobry');
    answer('social/post/create', { post: post('metro') });
    loseConnection('social/post/metro/publish');
    press('Opublikuj');
    await settle();
    expect(await reopen()).toHaveProp('value', 'Dzień dobry');
    // Now the list shows metro, the key that creating gave. The post was published after all, so
    // the kept text has to go, or the author would send it twice.
    answer('social/posts/feed/keepup/a', feed('metro'));
    expect(await reopen()).toHaveProp('value', '');
  });

  test('asks before something else takes the place of a half-written post, but not who goes back', async () => {
    openScreens({ App: stackOf({ Main: null }), v23SocialCreate: CreateScreen });
    // The alert is only recorded and never answered, so in the first round the editor stays open
    // with its text. In the second, goBack leaves it without a question and reaches Main.
    for (const [leave, questions] of [
      [() => navigate('Main'), 1],
      [goBack, 0],
    ] as const) {
      showAlert.mockClear();
      act(() => navigate('v23SocialCreate'));
      await screen.findByLabelText('Treść wpisu');
      write('Dzień dobry');
      act(leave);
      expect(showAlert).toHaveBeenCalledTimes(questions);
      expect(navigationRef.getCurrentRoute()?.name).toBe(questions ? 'v23SocialCreate' : 'Main');
    }
  });

  test('follows a post that is changed on a screen above', async () => {
    answer('social/post/a', { post: post('a'), comments: {} });
    open({ id: 'a' });
    const field = await screen.findByLabelText('Treść wpisu');
    // The text in the field has not been touched since loading, so it may be replaced by the one
    // told from elsewhere.
    act(() => postNews.tell({ id: 'a', data: { post_text: 'Wpis zmieniony' } }));
    expect(field).toHaveProp('value', 'Wpis zmieniony');
  });

  test('without the new post’s key it sends no more', async () => {
    open();
    write('Dzień dobry');
    // The answer names no post, so there is no key from which the path for publishing could be
    // made. The single request is the creation.
    answer('social/post/create', {});
    press('Opublikuj');
    await settle();
    expect(requestsTo()).toHaveLength(1);
  });
});

test('a profile that failed to load shows nobody, and no menu', async () => {
  loseConnection('social/profile/ola');
  openScreens({ SocialProfile: ProfileScreen }, { id: 'ola' });
  expect(await screen.findByText('Spróbuj ponownie')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Więcej opcji')).toBeNull();
  expect(screen.queryByRole('tab')).toBeNull();
});

test('the profile of somebody who has left the community closes', async () => {
  answer('social/posts/feed/1', feed('a'));
  answer('social/posts/feed/keepup/a', feed());
  // A 404 says that the profile is gone, so the screen closes. After a lost connection, as in the
  // test above, it stays open and offers another try.
  answer('social/profile/ola', { errno: 404, error: 'Nie ma takiego profilu.' });
  openScreens(screens);
  await screen.findByText('Wpis a');
  act(() => push('SocialProfile', { id: 'ola' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SocialBrowse'));
});

test('a search and a profile’s count of posts hear of what is done to a post', async () => {
  const jan = (post_count: number) => ({
    profile: { login: 'jan' },
    social: { profile_public_key: 'jan', me: 1, post_count },
  });
  answer('social/profile', jan(2));
  answer('social/jan/posts/feed/1', feed('a', 'b'));
  answer('/social/search', { result: { posts: [post('a'), post('b')] } });
  openScreens({ SocialSearch: SearchScreen, SocialProfile: ProfileScreen });
  fireEvent.changeText(screen.getByPlaceholderText('Szukaj...'), 'wpis');
  await screen.findByText('Wpis b');
  act(() => push('SocialProfile'));
  await screen.findByRole('button', { name: '2 wpisy' });

  // Laid down before the news, so that a reading caused by it already finds one post instead of
  // two.
  answer('social/profile', jan(1));
  // The search lies beneath the profile and is covered while this is told. It has to have followed
  // both changes by the time it shows again.
  act(() => {
    postNews.tell({ id: 'a', data: { post_text: 'Wpis zmieniony' } });
    postNews.tell({ id: 'b', data: null });
  });
  expect(await screen.findByRole('button', { name: '1 wpis' })).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  await settle();
  expect(texts()).toEqual(['Wpis zmieniony']);
});

test('an article that loses its heart leaves one’s own profile', async () => {
  const articles = 'social/profile/jan/favorite/articles/1';
  answer('social/profile', {
    profile: { login: 'jan', perm: { favorite_articles: 1 } },
    social: { profile_public_key: 'jan', me: 1 },
  });
  answer('social/jan/posts/feed/1', feed());
  answer(articles, { articles: { items: [{ id: 5, title: 'Zupy' }] } });
  // The 5 is the id of the article in the list, so it counts as a favourite until the store is
  // emptied below.
  store.dispatch(setAuthState({ favoriteArticles: [5] }));
  openScreens({ SocialProfile: ProfileScreen });
  fireEvent.press(await screen.findByRole('tab', { name: /^Ulubione/ }));
  await screen.findByText('Zupy');
  answer(articles, { articles: { items: [] } });
  act(() => void store.dispatch(setAuthState({ favoriteArticles: [] })));
  expect(await screen.findByText('Brak artykułów')).toBeOnTheScreen();
});

test('one’s own profile is read anew after a look at the settings', async () => {
  const own = (address_city: string | null) => ({
    profile: { login: 'jan', address_city },
    social: { profile_public_key: 'jan', me: 1 },
  });
  answer('social/profile', own('Sopot'));
  answer('social/jan/posts/feed/1', feed());
  openScreens({ SocialProfile: ProfileScreen, SocialSettings: null });
  await screen.findAllByText('Sopot');
  await act(async () => push('SocialSettings'));
  // The city is taken away only after the profile has been covered, so its disappearance proves a
  // reading on the return. The settings screen is empty here: coming back from it is enough.
  answer('social/profile', own(null));
  await act(async () => goBack());
  await waitFor(() => expect(screen.queryByText('Sopot')).not.toBeOnTheScreen());
});

test('a profile’s last tab may go while it is open', async () => {
  const ola = (favorite_articles: number) => ({
    profile: { login: 'ola', perm: { favorite_articles } },
    social: { profile_public_key: 'ola', me: 1 },
  });
  answer('social/profile', ola(1));
  answer('social/ola/posts/feed/1', feed());
  answer('social/profile/ola/favorite/articles/1', { articles: { items: [] } });
  openScreens({ SocialProfile: ProfileScreen, SocialSettings: null });
  fireEvent.press(await screen.findByRole('tab', { name: 'Ulubione art.' }));
  await act(async () => push('SocialSettings'));
  // The tab that is open disappears with this answer. The choice then has to fall on a tab that
  // exists instead of pointing past the end of the row.
  answer('social/profile', ola(0));
  await act(async () => goBack());
  await waitFor(() =>
    expect(screen.queryByRole('tab', { name: 'Ulubione art.' })).not.toBeOnTheScreen(),
  );
  expect(screen.getByRole('tab', { name: 'Informacje' })).toBeSelected();
});

test('who is followed on the profile is followed in the list beneath it', async () => {
  const ola = { public_key: 'ola', login: 'ola', my_buddy: false };
  answer('social/profile/jan/buddy/profiles/1', { profiles: { items: [ola] } });
  answer('social/profile/ola', {
    profile: { login: 'ola' },
    social: { profile_public_key: 'ola', me: false, my_buddy: false },
  });
  answer('social/ola/posts/feed/1', feed());
  answer('social/profile/buddy/ola/toggle', { my_buddy: true, buddy_watching_me_count: 1 });
  openScreens(
    { SocialProfiles: ProfilesScreen, SocialProfile: ProfileScreen },
    { title: 'Obserwuje profile', resource: 'profile', id: 'jan', mode: 'buddy' },
  );
  fireEvent.press(await screen.findByRole('button', { name: 'ola' }));
  await screen.findByRole('tab', { name: 'Wpisy' });
  press('Obserwuj');
  expect(await screen.findByRole('button', { name: '1 Obserwujący' })).toBeOnTheScreen();
  // The answer for the list still says my_buddy: false, so reading it again would not help. The
  // button can only change because the list hears what was done on the profile.
  act(() => navigationRef.goBack());
  expect(await screen.findByRole('button', { name: 'Obserwujesz' })).toBeOnTheScreen();
});

describe('the member’s own settings', () => {
  const profile = {
    User: { social: { perm_login: 1, perm_age: 1 }, personal: {}, profile: {}, studio: {} },
  };

  test('joining saves the notifications first, and a retry does both again', async () => {
    store.dispatch(setAuthState({ social: null }));
    openScreens({ SocialRegister: RegisterScreen });
    press('Dołącz teraz!');
    for (let step = 1; step < 4; step += 1) {
      // Earlier steps may still be in the tree with buttons of the same name, so the last one is
      // taken. Three presses lead to the step with the button for joining.
      fireEvent.press(screen.getAllByRole('button', { name: 'Dalej' }).at(-1)!);
      await settle();
    }
    answer('/notifications', {});
    loseConnection('/social/profile/register');
    // After the lost answer the profile still has no social part, so joining didn't happen and the
    // member is told so. Had it been there, a retry would not have been needed.
    answer('/user/profile', { User: { social: null } });
    press('Potwiedź i dołącz');
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
    answer('/social/profile/register', { social: { perm_login: 1 } });
    press('Potwiedź i dołącz');
    await waitFor(() => expect(store.getState().auth.social).toEqual({ perm_login: 1 }));
    // Reading the profile in between is left out by its method, so that only what was saved is
    // compared. The notifications come before joining in both tries.
    const sent = requestsTo().filter(({ method }) => method === 'POST');
    expect(sent.map(({ path }) => path)).toEqual([
      '/notifications',
      '/social/profile/register',
      '/notifications',
      '/social/profile/register',
    ]);
    expect(Object.keys(sent[1]!.data as object)).toHaveLength(22);
  });

  test('each switch tells of its own field', () => {
    // The order is that of the switches on the screen. "Imię i nazwisko" stands here twice, for
    // perm_name and perm_search_name, so the label alone doesn't tell which field a switch belongs
    // to.
    const inOrder = [
      ['perm_login', 'Twój login *'],
      ['perm_avatar', 'Avatar'],
      ['perm_name', 'Imię i nazwisko'],
      ['perm_address_city', 'Miasto widoczne dla innych'],
      ['perm_age', 'Wiek'],
      ['perm_gender', 'Płeć'],
      ['perm_weight', 'Waga'],
      ['perm_badges', 'Zdobyte odznaki'],
      ['perm_challenges', 'Wyzwania'],
      ['perm_favorite_articles', 'Ulubione artykuły'],
      ['perm_search_name', 'Imię i nazwisko'],
      ['perm_search_phone', 'Numer telefonu'],
      ['perm_search_email', 'Adres e-mail'],
      ['perm_search_address_city', 'Miasto'],
    ] as const;
    inOrder.forEach(([field, label], index) => {
      store.dispatch(setAuthState({ social: { [field]: 1 } }));
      openScreens({ SocialSettings: SettingsScreen });
      const switches = screen.UNSAFE_getAllByType(Switch);
      expect(switches[index]!.props.accessibilityLabel).toBe(label);
      const on = switches.flatMap(({ props }, position) => (props.value ? position : []));
      // The first switch is on in each round, whatever the field. For perm_age at index 4 the
      // switches that are on are 0 and 4; for perm_login the set folds 0 and 0 into one.
      expect(on).toEqual([...new Set([0, index])]);
      // Without this the next round would find the switches of this one too.
      screen.unmount();
    });
  });

  test('settings whose answer got lost are sent once more', async () => {
    store.dispatch(setAuthState({ token: 'T', social: { perm_login: 1 } }));
    loseConnection('/social/profile');
    const release = holdAnswers('/social/profile');
    openScreens({ Main: null, SocialSettings: SettingsScreen });
    act(() => push('SocialSettings'));
    fireEvent(await screen.findByLabelText('Wiek'), 'valueChange', true);
    press('Zapisz zmiany');
    await settle();
    // The good answer is laid down while the first, lost one is still held. The second sending
    // gets it, so the screen closes and the member sees no alert.
    answer('/social/profile', { social: { perm_login: 1, perm_age: 1 } });
    release();
    await waitFor(() => expect(screen.queryByText('Zapisz zmiany')).not.toBeOnTheScreen());
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('an answer that doesn’t tell them has the profile read', async () => {
    store.dispatch(setAuthState({ token: 'T', social: { perm_login: 1 } }));
    // The answer succeeds but has no social part, so the store can't be filled from it. The values
    // expected below include perm_age, which only the profile's answer carries.
    answer('/social/profile', {});
    answer('/user/profile', profile);
    openScreens({ SocialSettings: SettingsScreen });
    press('Zapisz zmiany');
    await waitFor(() => expect(store.getState().auth.social).toEqual(profile.User.social));
  });
});
