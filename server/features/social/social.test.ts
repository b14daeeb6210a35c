/*
 * Tests the community from outside, through HTTP calls to a running service. One service is
 * started for the file and set back before each test; person makes an account and gives a caller
 * that carries its token, and publish and texts shorten the usual steps. The last test starts a
 * second service without control, to look at the community that a visitor finds there.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';
import { settingsOf } from './readMembers';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
// The tests expect exact lists and use the logins ola and jan again and again, so nothing may be
// left from the test before.
beforeEach(() => service.control.startAnew());
afterAll(() => service.close());

/**
 * Everybody gets the same surname and city, so a search for either finds all but those who hide
 * it. `hides` names the settings that others may not see.
 */
const person = async (login: string, hides: string[] = [], phone = '') => {
  const { token } = await service.control.account({
    login,
    user: {
      social: settingsOf('Łódź', hides),
      personal: { name: login, surname: 'Łąkowa', phone },
    },
  });
  return apiOf(service.url, token);
};

/**
 * Takes both steps, since create alone leaves a draft, and gives the key by which later calls name
 * the post.
 */
const publish = async (api: ReturnType<typeof apiOf>, text: string): Promise<string> => {
  const key = (await api('POST /social/post/create', { text })).body.post.post_public_key;
  await api(`POST /social/post/${key}/publish`);
  return key;
};

/**
 * The order of the feed is kept, so the expected lists check the order too.
 */
const texts = (answer: any) => answer.body.feed.items.map((post: any) => post.post_text);

test('a post is a draft until it is published', async () => {
  const [ola, jan] = [await person('ola'), await person('jan')];
  const { post } = (await ola('POST /social/post/create', { text: '' })).body;
  const key = post.post_public_key;
  expect((await ola(`POST /social/post/${key}/publish`)).body.errno).toBeTruthy(); // it is empty
  await ola(`POST /social/post/${key}/text/update`, { text: 'Dzień dobry' });
  // Up to here the post has its text but is still a draft, so another member gets an error and the
  // answer carries no marker header.
  expect((await jan(`GET /social/post/${key}`)).body.errno).toBeTruthy();
  expect((await jan('GET /social/posts/feed/1')).headers.get('x-social-keep-up')).toBeNull();

  await ola(`POST /social/post/${key}/publish`);
  const feed = await jan('GET /social/posts/feed/1');
  // Publishing makes this post the newest, and its key becomes the marker that comes with answers.
  expect(feed.headers.get('x-social-keep-up')).toBe(key);
  expect(feed.body.feed).toMatchObject({
    items: [{ post_text: 'Dzień dobry', can: { edit: false, remove: false } }],
    page: 1,
    more: false,
  });
  // Jan can read the post but neither remove nor change it, which is also what both flags under
  // `can` told him.
  expect((await jan(`DELETE /social/post/${key}`)).body.errno).toBeTruthy();
  expect(
    (await jan(`POST /social/post/${key}/text/update`, { text: 'x' })).body.errno,
  ).toBeTruthy();
});

test('feeds tell what is new since a post, also since a removed one', async () => {
  const [ola, jan] = [await person('ola'), await person('jan')];
  const first = await publish(ola, 'pierwszy');
  await publish(ola, 'drugi');
  await publish(jan, 'trzeci');
  // The post is removed after the others were published, so its key must still work as the point
  // from which newer posts are counted.
  await ola(`DELETE /social/post/${first}`);
  const keepUp = (type: string) => jan(`POST /social/posts/feed/keepup/${first}`, { type });
  expect(texts(await keepUp('feed'))).toEqual(['trzeci', 'drugi']);
  // Jan follows nobody yet, so this list is empty although there are newer posts.
  expect(texts(await keepUp('buddys'))).toEqual([]);

  const olasKey = (await ola('GET /social/profile')).body.social.profile_public_key;
  // The counts are those of ola's profile: she follows nobody, and jan now follows her.
  expect((await jan(`POST /social/profile/buddy/${olasKey}/toggle`)).body).toEqual({
    my_buddy: true,
    buddy_count: 0,
    buddy_watching_me_count: 1,
  });
  // Of the three posts only one is left: the first is removed, and the third is jan's own, not one
  // by somebody he follows.
  expect(texts(await keepUp('buddys'))).toEqual(['drugi']);
  expect(texts(await jan(`GET /social/${olasKey}/posts/feed/1`))).toEqual(['drugi']);
  // Plain objects inherit this name, so a lookup of the list by its type must not take it for a
  // list that exists.
  expect((await keepUp('__proto__')).body.error).toBe('Nie ma takiej listy wpisów.');
});

test('members show, and are found by, only what they allow', async () => {
  const jan = await person('jan');
  const ola = await person('ola', ['name', 'city', 'age', 'gender', 'avatar'], '+48 601 222 333');
  await person('ewa', [], '602 222 333');
  const search = async (q: string) =>
    (await jan('POST /social/search', { q })).body.result.people.map(({ login }: any) => login);
  // Letters without Polish marks and in lower case find the surname too. Ola has the same one but
  // hides it, so she is not among the results.
  expect(await search('lakowa')).toEqual(['jan', 'ewa']);
  expect(await search('łódź')).toEqual(['jan', 'ewa']);
  // A login cannot be kept from the search in this way: ola hides her name and is still found by
  // it, in capitals too.
  expect(await search('OL')).toEqual(['ola']);
  // Her number is held with a prefix and spaces, and the bare nine digits must still find it.
  expect(await search('601222333')).toEqual(['ola']);

  // Two ways to write numbers that members have, one number that nobody has, and one text without
  // any digit. The last must match nobody, not even jan, whose phone is empty, and its brackets
  // must not break the matching.
  const phones = ['0048601222333', '602-222-333', '700 000 000', '('.repeat(9)];
  const { result } = (
    await jan('POST /social/search/phones', {
      phones: phones.map((number, index) => ({ id: String(index), number })),
    })
  ).body;
  // toMatchObject also compares the length of an array, so the two numbers without a member must
  // give no entry at all. `reference` is the id sent with the number, here its index.
  expect(result).toMatchObject([
    { reference: '0', my_buddy: false, profile: { login: 'ola', name: null, age: null } },
    { reference: '1', profile: { login: 'ewa', name: 'ewa Łąkowa', address_city: 'Łódź' } },
  ]);
  const olas = (await jan(`GET /social/profile/${result[0].profile.public_key}`)).body.profile;
  expect(olas).toMatchObject({ name: null, gender: null, address_city: null, avatar: '' });
  // Hiding concerns others only: ola still sees her own name and city.
  expect((await ola('GET /social/profile')).body.profile).toMatchObject({
    name: 'ola Łąkowa',
    address_city: 'Łódź',
  });
});

test('likes name the reader first, comments the latest', async () => {
  const [ola, jan] = [await person('ola'), await person('jan')];
  const key = await publish(ola, 'Serniczek');
  await jan(`POST /social/post/${key}/like/toggle`);
  // Jan liked the post before ola, yet ola's own like comes first when she is the one who reads.
  expect((await ola(`POST /social/post/${key}/like/toggle`)).body).toMatchObject({
    liked: true,
    likes: 2,
    like_info: [{ me: true }, { me: false }],
  });
  // For jan the same two likes come the other way round, with his own in front.
  expect((await jan('GET /social/posts/feed/favorites/1')).body.feed.items).toMatchObject([
    { i_liked: true, like_info: [{ me: true, login: 'jan' }, { login: 'ola' }] },
  ]);

  const { comment } = (await jan(`POST /social/post/${key}/comment`, { text: 'Mniam' })).body;
  const path = `/social/post/comment/${comment.comment_public_key}`;
  // Only the one who wrote a comment may change it; that the post is ola's does not help her.
  expect((await ola(`POST ${path}`, { text: 'Fuj' })).body.errno).toBeTruthy();
  expect((await jan(`POST ${path}`, { text: 'Mniam!' })).body.comment.comment_edited).toBe(1);
  await ola(`POST /social/post/${key}/comment`, { text: 'Dzięki' });
  // The later comment comes first. Ola may remove her own, but not jan's, even under her post.
  expect((await ola(`GET /social/post/${key}`)).body.comments.items).toMatchObject([
    { comment_text: 'Dzięki', can: { remove: true } },
    { comment_text: 'Mniam!', can: { remove: false } },
  ]);
  expect((await jan(`DELETE ${path}`)).body).toEqual({ post_comments: 1 });
});

test('a film that was sent is served again, also in parts', async () => {
  const { token } = await service.control.account({ user: { social: settingsOf('Łódź') } });
  const api = apiOf(service.url, token);
  const { post } = (await api('POST /social/post/create', { text: '' })).body;
  // In latin1 each character becomes one byte, so the file headers below can be written as text.
  const upload = async (type: string, bytes: string) => {
    const form = new FormData();
    form.append('file', new Blob([Buffer.from(bytes, 'latin1')]), 'plik');
    const path = `/api/v1/social/post/${post.post_public_key}/upload/media/${type}`;
    const response = await fetch(service.url + path, {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}` },
      body: form,
    });
    return response.json();
  };
  // What is in the file decides, not the type in the address: a drawing with a script and the
  // start of a film are both refused as images.
  expect((await upload('image', '<svg onload="alert(1)">')).errno).toBeTruthy();
  expect((await upload('image', '\0\0\0\x18ftypisom')).errno).toBeTruthy();
  const { media } = await upload('video', '\0\0\0\x18ftypisom12345');
  expect(media).toMatchObject({ media_type: 'video', media_mime: 'video/mp4' });
  // The header takes twelve bytes, 0 to 11, so bytes 12 to 14 are the first three of "12345".
  const part = await fetch(media.media_url, { headers: { Range: 'bytes=12-14' } });
  expect([part.status, await part.text()]).toEqual([206, '123']);

  await api(`DELETE /social/post/media/${media.media_public_key}`);
  expect((await api(`GET /social/post/${post.post_public_key}`)).body.post.media).toEqual([]);
  // A second film, because a file has two ways to go: with its own removal, as above, or with the
  // whole post. Both addresses must answer 404 afterwards.
  const another = (await upload('video', '\0\0\0\x18ftypisom12345')).media;
  await api(`DELETE /social/post/${post.post_public_key}`);
  for (const { media_url } of [media, another]) expect((await fetch(media_url)).status).toBe(404);
});

test('whoever comes to the demo finds a community with all its pictures', async () => {
  const demo = await startDemoService();
  const signIn = await apiOf(demo.url)('POST /user/login', {
    login: 'aniak',
    password: 'truskawka7',
  });
  const api = apiOf(demo.url, signIn.body.Auth.access_token);
  // A set, since one avatar can come with many posts and needs to be asked for once.
  const addresses = new Set<string>();
  for (let page = 1, more = true; more; page++) {
    const { feed } = (await api(`GET /social/posts/feed/${page}`)).body;
    for (const { media, poster } of feed.items) {
      if (poster.avatar) addresses.add(poster.avatar);
      for (const item of media) addresses.add(item.media_url).add(item.media_thumb_url);
    }
    more = feed.more;
  }
  const missing: string[] = [];
  for (const address of addresses) {
    if (!(await fetch(address, { method: 'HEAD' })).ok) missing.push(address);
  }
  // Closed before the checks, so that a failed one does not leave this second service running.
  await demo.close();
  // Without this an empty community would pass, having no picture that could be missing.
  expect(addresses.size).toBeGreaterThan(0);
  expect(missing).toEqual([]);
});
