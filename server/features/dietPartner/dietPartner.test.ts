/** @jest-environment node */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

/**
 * The default plan gives the account a running diet, which both sides of an invitation need; pass
 * {} for somebody without one.
 */
async function person(description: object = { plan: {} }) {
  const account = await service.control.account(description);
  const api = apiOf(service.url, account.token);
  return {
    ...account,
    ask: async (what: string) => (await api(`GET /user/partnership/${what}`)).body,
    invite: async (email: string) => (await api('POST /user/partnership/invite', { email })).body,
    profile: () => api('GET /user/profile'),
  };
}

const alone = { state: 'invite', targetEmail: '', sourceEmail: '' };

test('two accounts become partners and part again, and both apps hear of it', async () => {
  const [ola, jan] = [await person(), await person()];
  // This header has to change for the inviter once the invitation is accepted, as that is how the
  // other app learns of it.
  const syncOf = async ({ profile }: typeof ola) =>
    (await profile()).headers.get('x-sync-user-diet');
  expect(await ola.ask('status')).toEqual(alone);
  // Capitals in the address don't matter: the answer carries the account's own spelling.
  const sent = await ola.invite(jan.email.toUpperCase());
  expect(sent).toEqual({ state: 'pending', targetEmail: jan.email, sourceEmail: '' });
  expect(await jan.ask('status')).toEqual({ ...alone, sourceEmail: ola.email });

  const before = await syncOf(ola);
  const linked = { state: 'active', targetEmail: ola.email, sourceEmail: '' };
  expect(await jan.ask('invitation/accept')).toEqual(linked);
  expect(await ola.ask('status')).toEqual({ ...linked, targetEmail: jan.email });
  expect((await ola.profile()).body.User.partnership).toBe(true);
  expect(await syncOf(ola)).not.toBe(before);

  expect(await ola.ask('leave')).toEqual(alone);
  expect(await jan.ask('status')).toEqual(alone);
  expect((await jan.profile()).body.User.partnership).toBe(false);
});

test('invitations wait in line, and an answer means the one that was shown', async () => {
  const [ola, jan, ewa, me] = [await person(), await person(), await person(), await person()];
  // Awaited one by one, because the order of arrival decides who is shown first.
  for (const friend of [ola, jan, ewa]) await friend.invite(me.email);
  expect((await me.ask('status')).sourceEmail).toBe(ola.email);

  // The status above showed this invitation, so the answer still refers to it after it is
  // withdrawn. Accepting must fail rather than link the next in line, whom the app hasn't seen
  // yet; asking for the status again moves on to that one.
  await ola.ask('invitation/cancel');
  expect((await me.ask('invitation/accept')).errno).toBeTruthy();
  expect((await me.ask('status')).sourceEmail).toBe(jan.email);
  expect((await me.ask('invitation/reject')).sourceEmail).toBe(ewa.email);
  expect(await jan.ask('status')).toEqual(alone);
  expect(await me.ask('invitation/accept')).toMatchObject({ targetEmail: ewa.email });
});

test('tells who can’t be invited', async () => {
  const [me, single, couple] = [await person(), await person({}), await person()];
  await person({ plan: {}, partner: couple.login });
  // In turn: one's own address, an account without a diet, one that has a partner already, an
  // unknown address and a text that is no address.
  for (const email of [me.email, single.email, couple.email, 'nikt@example.com', 'ktos']) {
    // The address is compared along with the errno, so a failure tells which one was let through.
    expect([email, (await me.invite(email)).errno]).toEqual([email, expect.any(Number)]);
  }
  expect((await single.invite(me.email)).errno).toBeTruthy();
  expect(await me.ask('status')).toEqual(alone);
});
