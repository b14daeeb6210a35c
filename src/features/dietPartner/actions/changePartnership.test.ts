import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { profileChanges } from '@/features/account/profileChanges';
import { setAuthState } from '@/features/account/store';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { dietPlanLoadData } from '@/features/diet/store';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import {
  acceptInvitation,
  cancelInvitation,
  invitePartner,
  leavePartner,
  rejectInvitation,
} from './changePartnership';
import { getStatus } from './getStatus';
import { signedOut } from '@/core/store/rootReducer';

const EMPTY = { state: 'invite', targetEmail: '', sourceEmail: '' };
const ACTIVE = { state: 'active', targetEmail: 'jan@example.com', sourceEmail: '' };

const settle = () => new Promise((resolve) => setTimeout(resolve, 10));
const status = () => store.getState().dietPartner;
const isPlanLoaded = () => store.getState().diet.dietPlan.loaded;

beforeEach(() => {
  store.dispatch(setAuthState({ token: 'token' }));
  store.dispatch(signedOut());
  store.dispatch(dietPlanLoadData({}));
  profileChanges.noteProfile();
});

test.each([
  ['accept', acceptInvitation, 'invitation/accept'],
  ['leave', leavePartner, 'leave'],
])(
  '%s: the plan is dropped and the profile asked for, whatever becomes of that',
  async (_, act, path) => {
    loseConnection(`user/partnership/${path}`);
    await expect(store.dispatch(act())).rejects.toBe(CONNECTION_MESSAGE);
    expect(status()).toMatchObject(EMPTY);
    expect(isPlanLoaded()).toBe(true);
    expect(requestsTo('/user/profile')).toEqual([]);

    answer(`user/partnership/${path}`, ACTIVE);
    loseConnection('/user/profile');
    await store.dispatch(act());
    expect(status()).toMatchObject(ACTIVE);
    expect(isPlanLoaded()).toBe(false);
    await settle();
    expect(requestsTo('/user/profile')).not.toEqual([]);
  },
);

test('a profile that got lost after the invitation was accepted follows the next answer', async () => {
  store.dispatch(setAuthState({ partnership: false }));
  answer('user/partnership/invitation/accept', ACTIVE);
  loseConnection('/user/profile');
  await store.dispatch(acceptInvitation());
  await settle();
  expect(store.getState().auth.partnership).toBe(false);

  answer('/user/profile', {
    User: { partnership: true, personal: {}, profile: {}, studio: {} },
  });
  answer('/plan/diet/extended', {});
  await store.dispatch(getDietPlan());
  await settle();
  expect(store.getState().auth.partnership).toBe(true);
  await store.dispatch(getDietPlan(true));
  await settle();
  expect(requestsTo('/user/profile')).toHaveLength(2);
});

test('invitations change the status and leave the plan alone', async () => {
  answer('user/partnership/invite', { state: 'pending', targetEmail: 'jan@example.com' });
  await store.dispatch(invitePartner('jan@example.com'));
  expect(status()).toMatchObject({
    state: 'pending',
    targetEmail: 'jan@example.com',
    sourceEmail: '',
  });
  expect(requestsTo('user/partnership/invite')[0]?.data).toEqual({ email: 'jan@example.com' });

  answer('user/partnership/invitation/cancel', { ...EMPTY, sourceEmail: 'ola@example.com' });
  await store.dispatch(cancelInvitation());
  expect(status().sourceEmail).toBe('ola@example.com');

  answer('user/partnership/invitation/reject', EMPTY);
  await store.dispatch(rejectInvitation());
  expect(status()).toMatchObject(EMPTY);
  expect(isPlanLoaded()).toBe(true);
});

test('a failed look at the status keeps what is known', async () => {
  answer('user/partnership/status', { ...ACTIVE, since: '2026-01-01' });
  await store.dispatch(getStatus());
  loseConnection('user/partnership/status');
  await store.dispatch(getStatus());
  expect(status()).toMatchObject(ACTIVE);
  store.dispatch(signedOut());
  expect(status()).toMatchObject(EMPTY);
});
