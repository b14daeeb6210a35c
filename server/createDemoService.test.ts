/*
 * Tests the assembled service from outside, by HTTP calls to one running instance that all tests
 * share. It is started with the control entry open and a small web app in a temporary folder.
 * Rules set through the control entry wait for the next matching call, so calls inside a test have
 * to stay in their order. The request log is shared as well, which is why the test that reads it
 * empties it first.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createDemoService } from './createDemoService';
import { type RunningDemoService, startDemoService } from './listen';
import { apiOf } from './testing/apiOf';

const webRoot = mkdtempSync(join(tmpdir(), 'web-app-'));
/**
 * A dash, 32 hex digits and an extension: the web app's handler takes this for a hashed name and
 * lets browsers keep it for good.
 */
const script = 'entry-0123456789abcdef0123456789abcdef.js';
let service: RunningDemoService;

beforeAll(async () => {
  writeFileSync(join(webRoot, 'index.html'), '<title>Tervanta</title>');
  // 15 characters 200 times make 3000 bytes, above the 1024 from which Hono compresses by default.
  // A one-line script would come without gzip.
  writeFileSync(join(webRoot, script), 'console.log(1);'.repeat(200));
  service = await startDemoService({ control: true, webRoot });
});
afterAll(async () => {
  await service.close();
  rmSync(webRoot, { recursive: true });
});

test('every answer carries the sync values of the profile it would send', async () => {
  // The two sync values differ, so headers that were mixed up would show.
  const { token } = await service.control.account({
    plan: { packages: { diet: { syncObject: 'd7' }, training: { syncObject: 't9' } } },
    user: { newMessage: true },
  });
  const api = apiOf(service.url, token);
  await service.control.refuseNext('POST /user/event', { errno: 42, error: null });
  // An ordinary answer, a refused one, an address without a route and a sign-out. The sign-out
  // comes last because it ends the token the other calls need; its own answer still has to carry
  // the headers.
  const calls = [
    'GET /user/profile',
    'POST /user/event',
    'POST /nothing-here',
    'POST /user/logout',
  ];
  for (const call of calls) {
    const { headers } = await api(call);
    // The call is part of the comparison, so a failure names the one that went wrong.
    expect([
      call,
      headers.get('x-sync-user-diet'),
      headers.get('x-sync-user-training'),
      headers.get('x-user-new-message'),
    ]).toEqual([call, 'd7', 't9', '1']);
  }
});

test('survives nonsense and takes a doubled "/" for one', async () => {
  const open = apiOf(service.url);
  // Broken JSON, JSON that isn't an object, an empty body and fields of the wrong type must all
  // end in an error answer with an errno.
  for (const body of ['{"login":', '[]', 'null', '"text"', '', '{"login":5,"password":{}}']) {
    expect((await open('POST /user/login', body)).body.errno).toBeTruthy();
  }
  // 1006 is the answer to an unknown login, so the call did reach the sign-in; a missed route
  // would give 404.
  expect((await open('POST //user/login', { login: 'nikt', password: 'x' })).body.errno).toBe(1006);
  expect(await open('GET /nothing-here')).toMatchObject({ status: 404, body: { errno: 404 } });
});

test('a browser on another address may call it and read its headers', async () => {
  const preflight = await fetch(`${service.url}/api/v1/user/profile`, {
    method: 'OPTIONS',
    headers: {
      Origin: 'http://localhost:8081',
      'Access-Control-Request-Method': 'GET',
      'Access-Control-Request-Headers': 'authorization,x-vendor-id',
    },
  });
  // The preflight names the headers in lower case; what comes back is the service's own list, in
  // its own spelling and order.
  expect(preflight.headers.get('access-control-allow-headers')).toMatch(/Authorization.*X-Vendor/);
  const { headers } = await apiOf(service.url)('GET /user/profile');
  for (const name of ['diet', 'training'].map((part) => `x-sync-user-${part}`)) {
    expect(headers.get('access-control-expose-headers')).toContain(name);
  }
  expect(headers.get('access-control-expose-headers')).toMatch('x-social-keep-up');
});

test('tests can refuse, delay, hold and drop the next call', async () => {
  const { control } = service;
  const { token } = await control.account({ user: { personal: { name: 'Ewa' } } });
  const api = apiOf(service.url, token);
  const nameNow = async () => (await api('GET /user/profile')).body.User.personal.name;

  // The slash before the path can be left out, and so can the method, as in the pattern with a
  // star below.
  await control.refuseNext('GET user/profile', { errno: 6401, error: 'x' }, { status: 401 });
  expect(await api('GET /user/profile')).toMatchObject({ status: 401, body: { errno: 6401 } });
  // The refusal was used up by one call.
  expect(await nameNow()).toBe('Ewa');

  await control.dropNext('user/profile*');
  await expect(api('GET /user/profile')).rejects.toThrow();

  // A held answer is as old as its call.
  const held = await control.holdNext('GET /user/profile');
  // Not awaited yet: the call has to be under way while the name changes.
  const late = nameNow();
  // Had the answer come through, the race would give a name instead of 'slept'.
  await expect(Promise.race([late, sleep(50)])).resolves.toBe('slept');
  await api('POST /user/profile/questionnaire', { name: 'Iza' });
  await held.release();
  expect(await late).toBe('Ewa');

  await control.delayNext('GET /user/profile', 60);
  const before = performance.now();
  expect(await nameNow()).toBe('Iza');
  // Five milliseconds less than the delay, as timers and clocks don't agree exactly.
  expect(performance.now() - before).toBeGreaterThan(55);
});

test('tests can ask for answers with holes', async () => {
  const { control } = service;
  const { token } = await control.account({ user: { personal: { name: 'Ewa', surname: '' } } });
  const api = apiOf(service.url, token);

  // Two times, for the two different calls that follow.
  await control.holesInNext('GET *', { of: 'all', times: 2 });
  expect((await api('GET /user/profile')).body).toEqual({ User: null });
  expect((await api('GET /shopping/lists')).body).toMatchObject({ items: null });
  // Without options the name stays and the empty surname becomes null.
  await control.holesInNext('GET /user/profile');
  expect((await api('GET /user/profile')).body.User).toMatchObject({
    personal: { name: 'Ewa', surname: null },
    profile: { badges: null },
  });
});

test('shows what the app has sent, and forgets it when asked', async () => {
  await service.control.clearRequests();
  // The token belongs to nobody, yet the call is logged. The log keeps the path without base and
  // query.
  await apiOf(service.url, 'abc')('POST /user/event?a=1', { event_name: 'video' });
  expect(await service.control.requests('POST /user/event')).toMatchObject([
    { path: '/user/event', query: { a: '1' }, body: { event_name: 'video' } },
  ]);
  expect((await service.control.requests())[0]?.headers.authorization).toBe('Bearer abc');
  await service.control.clearRequests();
  expect(await service.control.requests()).toEqual([]);
});

test('is closed to steering unless asked for, and keeps services apart', async () => {
  // Called in the process, without a port. No options means no control entry.
  const closed = createDemoService();
  expect((await closed.request('/control/requests')).status).toBe(404);
  await service.control.account({ login: 'tylko-tu', password: 'sekret1' });
  const elsewhere = await closed.request('/api/v1/user/login', {
    method: 'POST',
    body: JSON.stringify({ login: 'tylko-tu', password: 'sekret1' }),
  });
  expect(await elsewhere.json()).toMatchObject({ errno: 1006 });
});

test('serves the built web app, its screens and the plain pages of the site', async () => {
  const get = (path: string) => fetch(`${service.url}${path}`);
  for (const path of ['/', '/TabMore/ustawienia']) {
    expect(await (await get(path)).text()).toBe('<title>Tervanta</title>');
  }
  // Node's fetch offers gzip by itself and unpacks the body, but leaves the header to be read.
  const { headers } = await get(`/${script}`);
  expect(headers.get('content-encoding')).toBe('gzip');
  expect(headers.get('cache-control')).toContain('immutable');
  // A path with an extension is no screen, so a missing file doesn't get the start page; nor does
  // anything under "/api".
  expect((await get('/missing.js')).status).toBe(404);
  expect((await get('/api/v1/missing')).status).toBe(404);
  // These routes are registered before the web app, whose start page has no heading and would
  // otherwise answer here.
  for (const path of ['/regulamin', '/polityka-prywatnosci', '/kontakt']) {
    expect(await (await get(path)).text()).toContain('<h1>');
  }
});

/**
 * Resolves to a word, so that a race tells who won. It may stand last, since the tests run only
 * after the whole module has been read.
 */
const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms, 'slept'));
