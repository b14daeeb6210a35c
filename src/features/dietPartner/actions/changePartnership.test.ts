/*
 * Runs the partnership thunks against the real store, with the answers of the service set per
 * path. Covered are the status that ends up in the store, whether the diet plan and the profile
 * survive, and what remains after a refusal or a lost connection. The store is shared by all
 * tests, so each one starts from the state that beforeEach prepares.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { setAuthState, setProfileState } from '@/features/account/store';
import { dietPlanLoadData } from '@/features/diet/store';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import {
  acceptInvitation,
  cancelInvitation,
  invitePartner,
  leavePartner,
  rejectInvitation,
} from './changePartnership';
import { dietPartnerSetState } from '../store';
import { getStatus } from './getStatus';
import { signedOut } from '@/core/store/rootReducer';

const EMPTY = { state: 'invite', targetEmail: '', sourceEmail: '' };
const ACTIVE = { state: 'active', targetEmail: 'jan@example.com', sourceEmail: '' };

const status = () => store.getState().dietPartner;
const isPlanLoaded = () => store.getState().diet.dietPlan.loaded;

// signedOut empties the partnership that an earlier test left behind. The plan and the profile are
// marked as loaded after it, so that a later false can only come from the action under test.
beforeEach(() => {
  store.dispatch(setAuthState({ token: 'token' }));
  store.dispatch(signedOut());
  store.dispatch(dietPlanLoadData({}));
  store.dispatch(setProfileState({ loaded: true }));
});

test.each([
  ['accept', acceptInvitation, 'invitation/accept'],
  ['leave', leavePartner, 'leave'],
])('%s: the plan is dropped, and the profile outdated', async (_, act, path) => {
  // First the failure: the thunk must reject, with the status and the plan as they were.
  loseConnection(`user/partnership/${path}`);
  await expect(store.dispatch(act())).rejects.toBe(CONNECTION_MESSAGE);
  expect(status()).toMatchObject(EMPTY);
  expect(isPlanLoaded()).toBe(true);

  answer(`user/partnership/${path}`, ACTIVE);
  // The failed try may already have outdated the profile. Setting it to loaded again makes the
  // last expectation speak for the successful try alone.
  store.dispatch(setProfileState({ loaded: true }));
  await store.dispatch(act());
  expect(status()).toMatchObject(ACTIVE);
  expect(isPlanLoaded()).toBe(false);
  expect(store.getState().profile.loaded).toBe(false);
});

test('invitations change the status and leave the plan alone', async () => {
  // The answer has no sourceEmail, yet an empty string is expected below, because the request
  // layer fills in what is left out.
  answer('user/partnership/invite', { state: 'pending', targetEmail: 'jan@example.com' });
  await store.dispatch(invitePartner('jan@example.com'));
  expect(status()).toMatchObject({
    state: 'pending',
    targetEmail: 'jan@example.com',
    sourceEmail: '',
  });
  expect(requestsTo('user/partnership/invite')[0]?.data).toEqual({ email: 'jan@example.com' });

  // Taking back one's own invitation must not hide one that somebody else has sent.
  answer('user/partnership/invitation/cancel', { ...EMPTY, sourceEmail: 'ola@example.com' });
  await store.dispatch(cancelInvitation());
  expect(status().sourceEmail).toBe('ola@example.com');

  answer('user/partnership/invitation/reject', EMPTY);
  await store.dispatch(rejectInvitation());
  expect(status()).toMatchObject(EMPTY);
  expect(isPlanLoaded()).toBe(true);
});

test('an invitation that the partner has withdrawn goes once it is accepted in vain', async () => {
  store.dispatch(dietPartnerSetState({ state: 'invite', sourceEmail: 'ola@example.com' }));
  // The service refuses, and the status asked for afterwards no longer has the invitation. The
  // caller still gets the refusal, while the store already shows the newer standing.
  answer('user/partnership/invitation/accept', { errno: 1, error: 'Nieaktualne.' });
  answer('user/partnership/status', EMPTY);
  await expect(store.dispatch(acceptInvitation())).rejects.toMatchObject({ errno: 1 });
  expect(status()).toMatchObject(EMPTY);
});

test('a failed look at the status keeps what is known', async () => {
  answer('user/partnership/status', { ...ACTIVE, since: '2026-01-01' });
  await store.dispatch(getStatus());
  // The second look is awaited without expecting a rejection: getStatus has to resolve even now,
  // and the linked status has to stay.
  loseConnection('user/partnership/status');
  await store.dispatch(getStatus());
  expect(status()).toMatchObject(ACTIVE);
  store.dispatch(signedOut());
  expect(status()).toMatchObject(EMPTY);
});
