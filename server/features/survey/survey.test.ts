/*
 * Takes the satisfaction survey from invitation to thanks against a running demo service. The
 * account starts with `serviceSatisfaction` true, the form is fetched and posted at the address
 * the access call returns, and then the profile, the access call, a second post and the control
 * state must all show the survey as done.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('the last step of the survey has an address of its own and ends the invitation', async () => {
  const { token, login } = await service.control.account({ user: { serviceSatisfaction: true } });
  const api = apiOf(service.url, token);
  const { status, webview_uri } = (await api('GET /user/service-satisfaction/access')).body;
  expect(status).toBe('ok');
  expect(await (await fetch(webview_uri)).text()).toContain('Wyślij ocenę');

  const answer = {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'rating=5&comment=Super',
  };
  const last = await fetch(webview_uri, answer);
  // `fetch` follows redirects, so `last.url` is where the post ended up, not `webview_uri`.
  expect([last.status, last.url]).toEqual([200, expect.stringContaining('dziekujemy')]);
  expect((await api('GET /user/profile')).body.User.serviceSatisfaction).toBe(false);
  expect((await api('GET /user/service-satisfaction/access')).body.status).toBe(
    'no_need_at_this_time',
  );
  expect((await fetch(webview_uri, answer)).status).toBe(404);
  // A form body carries text only, so the rating is kept as '5', not 5.
  expect((await service.control.state(login)).state.survey).toMatchObject({
    answers: [{ rating: '5', comment: 'Super' }],
  });
});
