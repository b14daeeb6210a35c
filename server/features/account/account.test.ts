/*
 * Tests accounts over HTTP, from sign-up and sign-in to recovery and closing, against one service
 * that all tests share. People are made through the control entry, which also shows what no answer
 * tells, such as a recovery code or a push address. Calls go out either without a token or with
 * the token of one person. Since the service is shared, e-mail addresses and logins taken in one
 * test stay taken, and a test that moves the clock has to put it back.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
/**
 * Calls without a token, as from a phone where nobody is signed in.
 */
let open: ReturnType<typeof apiOf>;

beforeAll(async () => {
  service = await startDemoService({ control: true });
  open = apiOf(service.url);
});
afterAll(() => service.close());

/**
 * Makes an account without the sign-up and gives its login, e-mail, password and token, with a
 * caller that uses this token. What the description leaves out is filled in by the service.
 */
async function person(description = {}) {
  const account = await service.control.account(description);
  return { ...account, api: apiOf(service.url, account.token) };
}

/**
 * Each sign-in gives a token of its own. It also sets the push address to 'push-1', which a test
 * below looks up.
 */
const signIn = (login: string, password: string) =>
  open('POST /user/login', { login, password, firebaseId: 'push-1', deviceId: 'd', os: 'android' });

test('signs people in by login or e-mail and tells what is wrong otherwise', async () => {
  const { login, email, password } = await person({ login: 'Basia-1' });
  // The third spelling shows that upper and lower case don't matter in a login.
  for (const name of [login, email, 'BASIA-1']) {
    const { body } = await signIn(name, password);
    expect(body).toMatchObject({ status: 'ok', User: { user_display: 'Basia-1' } });
    const profile = await apiOf(service.url, body.Auth.access_token)('GET /user/profile');
    // The sign-in already brings the same profile that the new token loads.
    expect(profile.body.User).toEqual(body.User);
  }
  expect((await service.control.state(login)).state.account).toMatchObject({ pushId: 'push-1' });

  // The codes tell the cases apart: 1002 for a wrong password of a known person, 1006 for a login
  // nobody has, an empty one included, and 6401 for a call with no token or an unknown one.
  expect((await signIn(login, 'inne-haslo')).body.errno).toBe(1002);
  expect((await signIn('nikt-taki', password)).body.errno).toBe(1006);
  expect((await signIn('', password)).body.errno).toBe(1006);
  expect((await open('GET /user/profile')).body.errno).toBe(6401);
  expect((await apiOf(service.url, 'zmyslony')('GET /user/profile')).body.errno).toBe(6401);
});

test('a sign-in ends with the sign-out, and with it the push messages', async () => {
  const { api, login } = await person();
  // Takes the place of the address given before, so that the null after the sign-out can't be
  // there from the start.
  await api('POST /user/profile/firebase', { firebaseId: 'push-2' });
  expect((await service.control.state(login)).state.account).toMatchObject({ pushId: 'push-2' });
  await api('POST /user/logout');
  expect((await api('GET /user/profile')).body.errno).toBe(6401);
  expect((await service.control.state(login)).state.account).toMatchObject({ pushId: null });
});

test('a newcomer signs up once per e-mail address and completes the profile', async () => {
  const form = { newAccount: true, name: 'Łucja', email: 'lucja@example.com', password: 'sekret1' };
  const { body } = await open('POST /user/register', { ...form, firebaseId: null });
  expect(body.User).toMatchObject({ email: form.email, profile: { user_complete: 0 } });
  // The form asks for no login; the service makes one from the part of the address before the "@".
  expect(body.User.user_display).toMatch(/^lucja/);
  expect((await open('POST /user/register', form)).body.errno).toBe(1005);
  // An invalid field gives an object with a message by field name, here for the e-mail.
  expect((await open('POST /user/register', { ...form, email: 'lucja' })).body).toMatchObject({
    error: { email: 'Niepoprawny adres e-mail' },
  });

  const api = apiOf(service.url, body.Auth.access_token);
  // Sent in two steps: the second call leaves out birthday and weight, which must still be there
  // at the end. The profile counts as complete once the last step says so.
  await api('POST /user/profile/questionnaire', { birthday: '1999-12-31', weight: '61.5' });
  const last = await api('POST /user/profile/questionnaire', { activity: '0', complete: 1 });
  expect(last.body.User).toMatchObject({
    birthday: '1999-12-31',
    weight: '61.5',
    personal: { name: 'Łucja' },
    profile: { user_activity: '0', user_complete: 1 },
  });
});

test('keeps consents, phone, studio terms and avatar, and changes the login once', async () => {
  const { api, login } = await person();
  await api('POST /user/profile/marketing', { email: true, phone: false });
  await api('POST /user/profile/phone', { phone: '+48 123 456 789' });
  await api('POST /user/profile/settings', { studio_terms: true });
  // The part after the comma is "hej" in base64, so the stored picture can be checked as text.
  const avatar = await api('POST /user/profile/avatar', { image: 'data:image/png;base64,aGVq' });
  const picture = await fetch(avatar.body.User.profile.user_avatar);
  expect([picture.headers.get('content-type'), await picture.text()]).toEqual(['image/png', 'hej']);
  // An empty image takes the avatar away, and its old address stops working.
  await api('POST /user/profile/avatar', { image: '' });
  expect((await fetch(avatar.body.User.profile.user_avatar)).status).toBe(404);

  // A login that is taken is refused without using up the one change, as the next call shows.
  // After that even the way back to the old login is closed.
  expect((await api('POST /user/profile/login', { login: 'aniak' })).body.error).toMatch('zajęty');
  await api('POST /user/profile/login', { login: 'nowy-login' });
  expect((await api('POST /user/profile/login', { login })).body.error).toMatch('Wykorzystano');
  expect((await api('GET /user/profile')).body.User).toMatchObject({
    user_display: 'nowy-login',
    can_change_login: 0,
    marketingEmail: true,
    marketingPhone: false,
    personal: { phone: '+48 123 456 789' },
    studio: { studio_terms: true, studio_no_objections: false },
  });
});

test('changes the password only for those who know the old one, and signs other phones out', async () => {
  const { api, login, password } = await person();
  const change = (old_password: string) =>
    api('POST /user/profile/password', { password: 'nowe-haslo', old_password });
  expect((await change('zgaduje')).body.errno).toBeTruthy();
  // Signed in before the change, to have a second token that the change must end.
  const other = (await signIn(login, password)).body;
  expect(other.status).toBe('ok');
  await change(password);
  expect((await signIn(login, password)).body.errno).toBe(1002);
  expect((await signIn(login, 'nowe-haslo')).body.status).toBe('ok');
  // The token that made the change stays valid; only the other phone is signed out.
  expect((await api('GET /user/profile')).body.User.user_display).toBe(login);
  const otherPhone = apiOf(service.url, other.Auth.access_token);
  expect((await otherPhone('GET /user/profile')).body.errno).toBe(6401);
});

test('a recovery code works once, and the next one takes five minutes', async () => {
  // Stored with country code and spaces, but asked for below as nine bare digits: both must lead
  // to the same person.
  const { login } = await person({ user: { personal: { phone: '+48 611 222 333' } } });
  const askForCode = () => open('POST /user/recovery/init', { phone: '611222333', deviceId: 'd' });
  const reset = (smsToken: string, password: string) =>
    open('POST /user/recovery', { phone: '611222333', smsToken, password, deviceId: 'd' });
  // No message really arrives here, so the code is read from the service's state.
  const sentCode = async () =>
    (await service.control.state(login)).state.account.recoveryCode.code as string;

  expect((await askForCode()).body).toEqual({ status: 'sms_send', sms_num: 1 });
  const code = await sentCode();
  expect((await askForCode()).body.status).not.toBe('sms_send');
  // The guess must never be right by chance: should the code be eight zeros, '1' is typed instead.
  expect(
    (await reset(code === '00000000' ? '1' : '00000000', 'zgadniete')).body.errno,
  ).toBeTruthy();
  // This works although a wrong code was typed before; a single miss doesn't spoil the code.
  expect((await reset(code, 'odzyskane')).body.errno).toBeUndefined();
  expect((await reset(code, 'drugi-raz')).body.errno).toBeTruthy();
  expect((await signIn(login, 'odzyskane')).body.status).toBe('ok');

  // Counts from the real time, not from the last setting: 5 and then 5 + 15 put the clock 20
  // minutes ahead, not 25. The extra second carries it past the limit.
  const minutesLater = (minutes: number) =>
    service.control.setClock(new Date(Date.now() + minutes * 60_000 + 1000));
  await minutesLater(5);
  expect((await askForCode()).body).toEqual({ status: 'sms_send', sms_num: 2 });

  // It ends after a quarter of an hour, and after a few wrong ones typed in its place.
  const second = await sentCode();
  // Fifteen minutes after the second code was sent, which is also long enough to ask for a third.
  await minutesLater(5 + 15);
  expect((await reset(second, 'za-pozno')).body.error).toBe('Błędny kod autoryzacyjny.');
  await askForCode();
  const third = await sentCode();
  // After five misses the right code no longer works, and the answer is the same as for one that
  // came too late.
  for (let miss = 0; miss < 5; miss += 1) await reset('zgaduje', 'zgadniete');
  expect((await reset(third, 'zgadniete')).body.error).toBe('Błędny kod autoryzacyjny.');
  // The password from the one successful reset still holds, so none of the refused ones changed
  // anything.
  expect((await signIn(login, 'odzyskane')).body.status).toBe('ok');
  // Back to the real time, for the tests that follow.
  await service.control.setClock(null);
});

test('ties a bought service to a new or a known account, once', async () => {
  const buy = () => person({ signInStatus: 'service_register_required', services: ['movara'] });
  // Two buyers not yet tied to an account, one for each way of doing it, and a friend who has a
  // plan.
  const [first, second, friend] = [await buy(), await buy(), await person({ plan: {} })];
  // The password is right, but there is only a status: no profile and no token until the service
  // is tied.
  expect((await signIn(first.login, first.password)).body).toEqual({
    status: 'service_register_required',
  });

  const asNewAccount = (register_email: string) =>
    open('POST /user/register/service', {
      service_login: first.login,
      service_password: first.password,
      register_name: 'Iga',
      register_email,
      register_password: 'sekret1',
      register_os: 'ios',
    });
  // The refusal for a taken e-mail leaves the service free, so the next try can succeed.
  expect((await asNewAccount(friend.email)).body.errno).toBe(1005);
  expect((await asNewAccount('iga@example.com')).body.User.services).toMatchObject([
    { service_key: 'movara' },
  ]);
  // The e-mail is new, but the service has an owner by now. Its own login then only says that it
  // is registered.
  expect((await asNewAccount('iga2@example.com')).body.errno).toBeTruthy();
  expect((await signIn(first.login, first.password)).body).toEqual({
    status: 'service_registered_login',
  });

  // Needs both pairs: the service's login and password and those of the known account.
  const connected = await open('POST /user/login/service', {
    service_login: second.login,
    service_password: second.password,
    email: friend.email,
    password: friend.password,
  });
  // The bought service is added behind the plan and doesn't replace it.
  expect(connected.body.User.services.map((entry: any) => entry.service_key)).toEqual([
    'plan',
    'movara',
  ]);
});

test('a closed account is gone for its owner and partner, its reasons are kept', async () => {
  const partner = await person();
  const leaving = await person({
    partner: partner.login,
    state: { gallery: { demoPhotos: 'anna' } },
  });
  // Read from the partner's side, since the one who leaves can't load a profile afterwards.
  const isPartnered = async () => (await partner.api('GET /user/profile')).body.User.partnership;
  expect(await isPartnered()).toBe(true);

  const close = (password: string) =>
    leaving.api('POST /user/close', { reasons: ['too-many-mails'], description: '', password });
  // A wrong password must change nothing, so the partnership is checked again.
  expect((await close('zgaduje')).body.errno).toBeTruthy();
  expect(await isPartnered()).toBe(true);
  // The photo's address is taken while the account can still list its gallery. It is fetched
  // without a token, so the 404 later comes from the photo being gone and not from the ended
  // sign-in.
  const [photo] = (await leaving.api('GET /user/gallery/list')).body.images;
  expect((await fetch(photo.image.url)).status).toBe(200);
  await close(leaving.password);
  expect((await fetch(photo.image.url)).status).toBe(404);

  expect((await leaving.api('GET /user/profile')).body.errno).toBe(6401);
  // 1006 and not 1002: to the sign-in this login no longer exists.
  expect((await signIn(leaving.login, leaving.password)).body.errno).toBe(1006);
  expect(await isPartnered()).toBe(false);
  // The control entry still finds the account by its login, marked as closed and with the reasons
  // given.
  expect(await service.control.state(leaving.login)).toMatchObject({
    closed: true,
    state: { account: { closing: { reasons: ['too-many-mails'] } } },
  });
});
