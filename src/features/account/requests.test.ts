/*
 * Pins down what the account requests send: each row of the table pairs a call with its path and
 * the whole body expected there. A second test covers the two requests that swallow their
 * failures.
 */
import { deviceFacts } from '@/platform/deviceFacts';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import * as requests from './requests';

const service = { service_login: 'sl', service_password: 'sp' };
/**
 * One activation serves two paths. /user/register/service takes these names as they are, while
 * /user/login/service gets register_email and register_password as `email` and `password`.
 */
const activation = {
  ...service,
  register_name: 'Ewa',
  register_email: 'ewa@example.com',
  register_password: 'pass',
  firebaseId: null,
};
const device = { deviceId: 'device', os: 'android' };
const person = { newAccount: true, name: 'Ewa', email: 'ewa@example.com', password: 'pass' };

// The service names the same thing differently from one path to the next.
test.each([
  [
    () => requests.signInAPI({ login: 'ewa', password: 'pass', firebaseId: null }),
    '/user/login',
    { login: 'ewa', password: 'pass', firebaseId: null, ...device },
  ],
  [
    () => requests.signInCompleteAPI(activation),
    '/user/register/service',
    { ...activation, deviceId: 'device', register_os: 'android' },
  ],
  [
    () => requests.signInSyncAccountAPI(activation),
    '/user/login/service',
    { ...service, email: 'ewa@example.com', password: 'pass', firebaseId: null, ...device },
  ],
  [
    () => requests.signUpAPI({ ...person, firebaseId: 'push' }),
    '/user/register',
    { ...person, firebaseId: 'push', ...device },
  ],
  [
    () => requests.resetPasswordAPI({ phone: '600', password: 'pass', smsToken: '12345678' }),
    '/user/recovery',
    { phone: '600', password: 'pass', smsToken: '12345678', deviceId: 'device' },
  ],
  [
    () => requests.registerEventAPI('opened'),
    '/user/event',
    { event_name: 'opened', event_data: '' },
  ],
])('%#: the body is what the path expects', async (send, path, body) => {
  // A fixed device id lets the whole body be compared. It has to be in place before `send` runs,
  // since the requests ask for it while they build the body.
  jest.spyOn(deviceFacts, 'getDeviceId').mockResolvedValue('device');
  answer(path, {});
  await send();
  expect(requestsTo()).toMatchObject([{ method: 'POST', path }]);
  // toEqual, unlike toMatchObject above, also fails on a field too many.
  expect(requestsTo()[0]?.data).toEqual(body);
});

test('signing out and usage events never fail', async () => {
  loseConnection('/user/logout');
  loseConnection('/user/event');
  await requests.logoutAPI();
  await requests.registerEventAPI('opened');
  // Without this check the test would also pass if nothing had been sent.
  expect(requestsTo().map(({ path }) => path)).toEqual(['/user/logout', '/user/event']);
});
