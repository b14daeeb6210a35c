/*
 * Checks that an open log reloads by itself when the answer to an unrelated request carries a new
 * training sync number. The signed-in user starts with number 1 and sees the old plan; a later
 * answer says 2, and the new plan must appear without any press.
 */
import { act, screen } from '@testing-library/react-native';
import { API } from '@/core/api/client';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { answer } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import BrowseScreen from './BrowseScreen';

const LOG = 'training/diary/v2/data';
const plan = (title: string) => ({ templates: [{ id: 3, title, type: 'plan', items: [] }] });

test('once the trainer has changed the plan, the open log shows the new one', async () => {
  store.dispatch(signedOut());
  const packages = { training: { syncObject: '1' } };
  const services = [{ service_key: 'plan', service: { packages } }];
  store.dispatch(setAuthState({ ...authDefaults, token: 'token', services }));
  answer(LOG, plan('Stary plan'));
  openScreens({ TrainingLog23: BrowseScreen });
  await settle(20);
  expect(screen.getByText('Stary plan')).toBeTruthy();

  // The new plan has to be in place before the steps request: its header sets off the reload,
  // which would otherwise read the old plan again.
  answer(LOG, plan('Nowy plan'));
  answer('user/profile', { User: { personal: {}, profile: {}, studio: {} } });
  answer('/steps', {}, { headers: { 'x-sync-user-training': '2' } });
  await act(() => API.get('/steps'));
  await settle(20);
  expect(screen.getByText('Nowy plan')).toBeTruthy();
});
