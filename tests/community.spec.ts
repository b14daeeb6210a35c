/*
 * Plays one member of the community in the browser while a second one acts through the service's
 * interface with a token of their own. This shows what others get to see, and lets posts arrive
 * while the app looks elsewhere. Answers are lost, delayed or held around the actions that could
 * easily happen twice, such as publishing, following and liking. The later tests start with an
 * account that has already joined, so the steps of joining are walked through in the first one
 * alone.
 */
import { readFileSync } from 'node:fs';
import type { Page, Route } from '@playwright/test';
import type { PostStart } from '../server/features/social/CommunityState';
import { settingsOf } from '../server/features/social/readMembers';
import { apiOf } from '../server/testing/apiOf';
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';
import { putAway } from './support/putAway';
import { restingTopOf } from './support/restingTopOf';

const PHOTO = 'server/features/social/photos/owsianka.webp';
/** As a phone records it: at its end it tells where it was shot. */
const FILM = {
  name: 'przysiady.mp4',
  mimeType: 'video/mp4',
  buffer: Buffer.concat([
    readFileSync('server/features/social/films/przysiady.mp4'),
    Buffer.from('\0\0\0\x26udta\0\0\0\x1e©xyz\0\x12\x15\xc7+52.2297+021.0122/', 'latin1'),
  ]),
};

/**
 * Matched by its beginning, so the tab is also found when something is added to its name.
 */
const openCommunity = (page: Page) => page.getByRole('tab', { name: /^Społeczność/ }).click();
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/** What was opened before is still there beneath. */
const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

/**
 * Here it serves for publishing, for taking off a photo and for following. In each case the
 * service has acted although the app hears nothing.
 */
const loseAnswer = async (route: Route) => {
  await route.fetch();
  await route.abort();
};

/** Somebody whom the account in the app may find. */
const member = (login: string, texts: string[] = []) => ({
  login,
  user: {
    social: settingsOf('Łódź'),
    personal: { name: 'Ola', surname: 'Maj', phone: '+48 601 222 333' },
  },
  state: { social: { demoPosts: texts.map((text, age): PostStart => ({ text, age: age + 1 })) } },
});

test('somebody joins, finds a friend, writes, and is seen as they wish', async ({
  page,
  signedIn,
  service,
}) => {
  const friend = await service.control.account(member('ola', ['Pierwszy bieg za mną']));
  // Requests sent with the friend's token show the service's view for another person, independent
  // of what the app in the browser displays.
  const asFriend = apiOf(service.url, friend.token);
  await signedIn({ login: 'jan' });
  await openCommunity(page);

  // Joins, with the city for all to see
  const city = page.getByRole('switch', { name: 'Miasto widoczne dla innych' });
  await button(page, 'Dołącz teraz!').click();
  await city.click();
  // The switch asks for the city to be shown, but none has been entered, so the next step stays
  // locked until the field is filled.
  await expect(button(page, 'Dalej')).toBeDisabled();
  await button(page, 'Zamknij').click();
  await button(page, 'Dołącz teraz!').click();
  await expect(city).not.toBeChecked(); // it begins anew
  await city.click();
  await page.getByRole('textbox', { name: 'Miasto' }).fill('Sopot');
  // Two quick taps must lead one step further and not two; otherwise the heading of the step
  // between would be missed.
  for (const heading of ['2. Określ', '3. Inni', '4. Chcę']) {
    await doubleTap(page, button(page, 'Dalej'));
    await expect(page.getByRole('heading', { name: heading })).toBeInViewport();
  }
  await button(page, 'Potwiedź i dołącz').click();
  await expect(page.getByText('Pierwszy bieg za mną')).toBeVisible();

  // Finds the friend among the contacts
  await button(page, 'Więcej opcji').click();
  await button(page, 'Znajdź znajomych').click();
  await button(page, 'Zezwól na dostęp').click();
  await expect(shown(page, 'Ola Maj')).toBeVisible();
  await button(page, 'Obserwuj').click();
  await expect(button(page, 'Obserwujesz')).toBeVisible();
  await page.goBack();

  // Posts a photo, then a film, on a line that is slow and once breaks
  const choose = async (add: RegExp, file: string | typeof FILM) => {
    await button(page, add).click();
    // The wait is started before the press and awaited after it, because the chooser may open at
    // once.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Wybierz z galerii').click();
    await (await chooser).setFiles(file);
  };
  await button(page, 'Dodaj wpis').click();
  await page.getByLabel('Treść wpisu').fill('Moje śniadanie');
  for (const count of [1, 2]) {
    await choose(/^\+ Zdjęcie/, PHOTO);
    await button(page, 'Wybierz').click();
    await expect(button(page, 'Usuń zdjęcie')).toHaveCount(count);
  }
  // With two photos in the list, the second of two quick taps could hit the one that moves up. One
  // photo must remain.
  await doubleTap(page, button(page, 'Usuń zdjęcie').first());
  await expect(button(page, 'Usuń zdjęcie')).toHaveCount(1);
  // Publishing takes two requests: creating the post is slowed by half a second, and the answer to
  // the publishing itself is lost. The post must still appear in the feed, and only once.
  await service.control.delayNext('POST /social/post/create', 500);
  await page.route('**/publish', loseAnswer, { times: 1 });
  await button(page, 'Opublikuj').click();
  const mine = page.getByRole('article', { name: /^Wpis: / }).filter({ hasText: 'Moje śniadanie' });
  await expect(mine.getByRole('img', { name: 'Zdjęcie' })).toBeVisible();
  await expect(mine).toHaveCount(1);

  await button(page, 'Dodaj wpis').click();
  await choose(/Film/, FILM);
  await button(page, 'Opublikuj').click();
  await expect(button(page, 'Zatrzymaj film')).toBeVisible();
  // Loads the film back from the address the page plays it from, to see what others would receive.
  // The coordinates must be gone although the length is unchanged, so they have to be overwritten
  // in place and not cut out.
  const address = await page.locator('video').first().getAttribute('src');
  const film = await (await page.request.get(address!)).body();
  expect(film).toHaveLength(FILM.buffer.length);
  expect(film.includes('52.2297')).toBe(false);

  // Edits the text, and takes the photo off
  await mine.getByRole('button', { name: 'Opcje wpisu' }).click();
  await button(page, 'Edytuj wpis').click();
  await page.route('**/social/post/media/**', loseAnswer, { times: 1 });
  await button(page, 'Usuń zdjęcie').click();
  await expect(button(page, 'Usuń zdjęcie')).toHaveCount(0);
  // The sentence has 13 characters with its space, so 150 of them make 1950. A post this long
  // pushes its comments far down, which the check of the scrolling below relies on.
  await page
    .getByLabel('Treść wpisu')
    .fill(`Moje drugie śniadanie. ${'Było pyszne. '.repeat(150)}`);
  await button(page, 'Opublikuj').click();
  await expect(page.getByText('Moje drugie śniadanie')).toBeVisible();

  // Answers a comment
  const { body } = await asFriend('GET /social/posts/feed/1');
  // The film was posted without text, so it is passed over. The key found here serves for the
  // friend's comment and again for reading the post later.
  const key = body.feed.items.find((post: any) => post.post_text).post_public_key;
  await asFriend(`POST /social/post/${key}/comment`, { text: 'Smacznego!' });
  await page.getByText('Moje drugie śniadanie').click();
  await button(page, 'Odpowiedz').click();
  // Goes to whatever has the focus, so the press on "Odpowiedz" must have put it into the field.
  // The name in front of the answer isn't typed here either; the app adds it.
  await page.keyboard.type('dzięki');
  await button(page, 'Wyślij komentarz').click();
  const answer = page.getByRole('article', { name: /^Komentarz: / }).getByText('@Ola Maj: dzięki');
  await expect(answer).toBeVisible();
  // The next answer begins where the comment stands now, beneath the one that was sent.
  await button(page, 'Odpowiedz').click();
  // A check made at once could pass before the list has moved and so prove nothing about where it
  // comes to rest.
  await page.waitForTimeout(1500); // the keyboard comes first, then the list moves
  await expect(page.getByText('Smacznego!')).toBeInViewport();
  await page.goBack();

  // Hides the city; the friend sees no more than that
  await button(page, 'Więcej opcji').click();
  await button(page, 'Ustawienia profilu').click();
  await city.click();
  await button(page, 'Zapisz zmiany').click();
  await expect(button(page, 'Zapisz zmiany')).toBeHidden();
  const post = (await asFriend(`GET /social/post/${key}`)).body;
  expect(post.comments.items.map((comment: any) => comment.comment_text)).toContain(
    '@Ola Maj: dzięki',
  );
  // Follows the author's key from the post to the profile, as another member would. The login
  // stays visible, while name, city and age come back as null.
  const seen = (await asFriend(`GET /social/profile/${post.post.poster.public_key}`)).body.profile;
  expect(seen).toMatchObject({ login: 'jan', name: null, address_city: null, age: null });

  // Reports a troll
  const theirs = page.getByRole('article', { name: 'Wpis: Ola Maj' });
  const report = async () => {
    await theirs.getByRole('button', { name: 'Opcje wpisu' }).click();
    await button(page, 'Zgłoś wpis').click();
  };
  await report();
  await page.getByLabel('Dodatkowe informacje').fill('Nie lubię jej');
  await page.goBack();
  await report(); // nothing remains of the one that wasn't sent
  await page.getByRole('switch', { name: 'Atakuje inne osoby' }).click();
  await expect(page.getByLabel('Dodatkowe informacje')).toHaveValue('');
  await button(page, 'Wyślij zgłoszenie').click();
  await expect(button(page, 'Wyślij zgłoszenie')).toBeHidden();
  // The pattern also fits the creation of posts, so the last request is the report. Its blank
  // explanation shows that the text from the abandoned report was not sent along.
  const sent = await service.control.requests('POST /social/post/*');
  expect(sent.at(-1)).toMatchObject({ body: { reason: 2, explained: '' } });
});

test('a profile’s header folds away, and every tab follows it', async ({
  page,
  signedIn,
  service,
}) => {
  const texts = Array.from({ length: 14 }, (_, index) => `Wpis numer ${index + 1}`);
  await service.control.account(member('ola', texts));
  // With social settings already in place the account counts as a member, and the feed opens
  // without the steps of joining.
  await signedIn({ login: 'jan', user: { social: settingsOf('Sopot') } });
  await openCommunity(page);
  await button(page, 'Profil: Ola Maj').first().click();

  const tab = (name: string) => page.getByRole('tab', { name });
  const follow = button(page, 'Obserwuj');
  // A toggle sent twice would cancel itself. After the lost answer the app must not simply repeat
  // it, and the count of one follower shows that the first request held.
  await page.route('**/toggle', loseAnswer, { times: 1 });
  await follow.click();
  await expect(button(page, 'Obserwujesz')).toBeVisible();
  await expect(button(page, '1 Obserwujący')).toBeInViewport();
  // Measures the bar by one of its tabs: the height at which it stands tells how far the header is
  // folded.
  const top = () => restingTopOf(tab('Wpisy'));
  const openTop = await top();

  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 900);
  await expect(button(page, '1 Obserwujący')).not.toBeInViewport();
  const foldedTop = await top();
  expect(foldedTop).toBeLessThan(openTop - 150);

  await tab('Informacje').click();
  await expect(page.getByText('O profilu')).toBeInViewport();
  // Switching tabs must not move the bar; a tab with a scroll position of its own could make the
  // header jump.
  expect(await top()).toBe(foldedTop);
  // The wheel scrolls over the bar's buttons as well, and brings the header back for all tabs.
  await page.mouse.wheel(0, -900);
  await expect.poll(top).toBe(openTop);
  await tab('Wpisy').click();
  await expect(shown(page, 'Wpis numer 1')).toBeInViewport();
  expect(await top()).toBe(openTop);
});

test('a heart pressed in the post shows in the feed, and a removed post is gone from it', async ({
  page,
  signedIn,
  service,
}) => {
  const texts = Array.from({ length: 12 }, (_, index) => `Wpis numer ${index + 1}`);
  await signedIn({ ...member('jan', texts) });
  await openCommunity(page);
  const card = page.getByRole('article').filter({ hasText: 'Wpis numer 2' });
  await page.getByText('Wpis numer 2', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Wpis' })).toBeVisible();
  // Keeps the first like on its way for 300 ms, so the second tap falls into the time when the app
  // has no answer yet.
  await service.control.delayNext('POST /social/post/*', 300);
  await button(page, 'Lubię to').dblclick(); // two fast taps like it once
  await expect(shown(page, 'Lubię to!')).toBeVisible();
  await page.goBack();
  // The feed beneath was loaded before the like, so its card has to learn of the change from the
  // open post.
  await expect(card.getByText('Lubię to!')).toBeVisible();

  await card.getByRole('button', { name: 'Opcje wpisu' }).click();
  await button(page, 'Usuń wpis').click();
  await page.getByText('Tak, kasuje!').click();
  await expect(page.getByText('Wpis usunięty')).toBeVisible();
  await expect(card).toHaveCount(0);
  // The two taps together sent a single request; a second one would show up in this count.
  expect(await service.control.requests('POST /social/post/*')).toHaveLength(1);
});

test('what is posted while one is away closes no film, and moves nothing that one reads', async ({
  page,
  signedIn,
  service,
}) => {
  // The app's timers follow this clock, so the waits below pass at once when the test moves it on.
  await page.clock.install();
  const texts = Array.from({ length: 14 }, (_, index) => `Wpis numer ${index + 1}`);
  const ola = member('ola', texts);
  // The other posts have ages from 1 upwards, so age 0 makes the film the newest, and its button
  // for the full screen is at hand when the feed opens.
  ola.state.social.demoPosts.push({ text: 'Przysiady', age: 0, media: ['film przysiady'] });
  const { token } = await service.control.account(ola);
  // The service takes a post in two steps, creating and publishing, so both are sent with the
  // friend's token.
  const post = async (text: string) => {
    const { body } = await apiOf(service.url, token)('POST /social/post/create', { text });
    await apiOf(service.url, token)(`POST /social/post/${body.post.post_public_key}/publish`);
  };
  await signedIn({ login: 'jan', user: { social: settingsOf('Sopot') } });
  await openCommunity(page);
  // The profile, read anew as well, tells of a newer feed before the feed's own answer is there.
  const comeBack = async () => {
    // The hold is placed before the app is put away, so the request made on return is sure to be
    // caught. Two seconds of the fake clock then pass before the feed gets its answer.
    const news = await service.control.holdNext('POST /social/posts/*');
    await putAway(page);
    await page.clock.runFor(2000);
    await news.release();
  };
  await button(page, 'Pełny ekran').click();
  for (const text of ['Nowy', 'Nowy drugi', 'Nowy trzeci']) await post(text);
  await comeBack();
  // Attached and not visible is asked for, because the film on the full screen lies over the feed.
  // The dialog must still be open although the list beneath has changed.
  await expect(page.getByText('Nowy', { exact: true })).toBeAttached();
  await expect(page.getByRole('dialog', { name: 'Film na pełnym ekranie' })).toBeVisible();

  await button(page, 'Zamknij').click();
  await page.clock.runFor(1000);
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 1500);
  await page.clock.runFor(1000);
  // Looks up position and size anew at each call. Comparing the two results notices a shift of a
  // single pixel.
  const place = () => shown(page, 'Wpis numer 5').boundingBox();
  const before = await place();
  await post('Nowszy');
  await comeBack();
  // Further down the feed the new post is announced by a button. Put in above without correction,
  // it would push down what is being read.
  await expect(button(page, '1 nowy wpis')).toBeVisible();
  expect(await place()).toEqual(before);
});
