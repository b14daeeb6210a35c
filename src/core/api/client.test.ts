/*
 * Sends GETs through both clients against prepared answers and looks at the two ends of their
 * interceptors: the headers a request leaves with, and the value a caller is rejected with. The
 * auth state in the store decides the headers, and holding an answer back gives a test time to
 * cancel or to end the sign-in while the request is on its way.
 */
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { API, API_FILE, CONNECTION_MESSAGE, isAnswerLost } from './client';
import { signInNumber } from './signInNumber';

beforeEach(() =>
  store.dispatch(setAuthState({ ...authDefaults, token: 'abc', userAgent: 'phone' })),
);

test('requests name the user and the device, as far as they are known', async () => {
  answer('steps', {});
  await API.get('/steps');
  // Identity is read anew for each request, so the same client drops both headers as soon as the
  // store holds empty texts.
  store.dispatch(setAuthState({ token: '', userAgent: '' }));
  await API.get('/steps');
  const [known, unknown] = requestsTo('steps');
  expect(known!.headers).toMatchObject({ Authorization: 'Bearer abc', 'User-Agent': 'phone' });
  expect(unknown!.headers).not.toHaveProperty('Authorization');
  expect(unknown!.headers).not.toHaveProperty('User-Agent');
});

test('every failure reaches the caller in a form that can be shown', async () => {
  const error = { errno: 1002, error: 'Złe hasło' };
  for (const [body, status, expected] of [
    [error, 200, error],
    [error, 422, error],
    [error, 503, error],
    ['Przerwa techniczna', 500, 'Przerwa techniczna'],
    ['<html><h1>502 Bad Gateway</h1></html>', 502, {}],
    ['upstream request timeout', 504, {}],
    [{ message: 'Endpoint request timed out' }, 504, {}],
    // Not "", which means a cancelled request and shows nothing.
    [undefined, 500, {}],
    ['<html><h1>404 Not Found</h1></html>', 404, { errno: 404 }],
    [{ error: 'Nie ma' }, 404, { errno: 404, error: 'Nie ma' }],
    ['Nie ma', 404, { errno: 404, error: 'Nie ma' }],
  ] as const) {
    answer('steps', body, { status });
    const failure: unknown = await API.get('/steps').catch((told) => told);
    expect(failure).toEqual(expected);
    // `isAnswerLost` compares by identity, so an equal but different `{}` would fail here: the
    // caller must get the one frozen object.
    expect(isAnswerLost(failure)).toBe(JSON.stringify(expected) === '{}');
  }
  loseConnection('steps');
  await expect(API.get('/steps')).rejects.toBe(CONNECTION_MESSAGE);

  const release = holdAnswers('steps');
  const search = new AbortController();
  const cancelled = API.get('/steps', { signal: search.signal });
  // A cancelled request has no response either, so the interceptor must ask `isCancel` first, or
  // this would end in CONNECTION_MESSAGE.
  search.abort();
  await expect(cancelled).rejects.toBe('');
  release();
});

test('answers that come after their user has left reach nobody and change nothing', async () => {
  const synced = { headers: { 'x-social-keep-up': 'newer' } };
  for (const [client, status, body] of [
    [API, 200, { steps: 1 }],
    [API, 401, { errno: 6401 }],
    [API_FILE, 200, { steps: 1 }],
  ] as const) {
    answer('steps', body, { status, ...synced });
    const release = holdAnswers('steps');
    const late = client.get('/steps');
    const outcome = expect(late).rejects.toBe('');
    // Lets the request interceptor run and stamp the config with the present sign-in number.
    // Without this turn the stamp would be taken after `endSignIn`, and the answer would pass as
    // the new user's.
    await Promise.resolve();
    signInNumber.endSignIn();
    release();
    await outcome;
  }
  // For an earlier sign-in `checkHeaders` is skipped, so the "newer" header of the late answers
  // leaves no trace in the store.
  expect(store.getState().social.currentFeed).toBeNull();
});
