/*
 * Sends one event through `beforeSend` with SECRET in many of its fields, then checks that the
 * word is gone while the error, the device and the request remain.
 */
import { reportPrivacy } from './reportPrivacy';

const request = {
  category: 'xhr',
  data: { method: 'POST', status_code: 500, url: 'https://a.pl/api/v1/x?token=SECRET#SECRET' },
};

test('a report keeps the error and the requests before it, and nothing private', () => {
  const report = reportPrivacy.beforeSend({
    type: undefined,
    message: 'SECRET',
    user: { username: 'SECRET' },
    request: { url: 'https://a.pl/?SECRET', headers: { Authorization: 'SECRET' } },
    extra: { __serialized__: { password: 'SECRET' } },
    contexts: { device: { model: 'Pixel' }, route: { password: 'SECRET' } },
    exception: {
      values: [{ type: 'Error', value: 'Error #418 at https://a.pl/x?t=SECRET and /y#SECRET.' }],
    },
    breadcrumbs: [
      { category: 'console', message: 'SECRET' },
      { category: 'navigation', data: { to: 'ResetPassword', params: 'SECRET' } },
      { category: 'http', data: { 'http.query': 'SECRET' } },
      request,
    ],
  });

  // Searching the whole text also finds leaks in fields that the match below would ignore.
  expect(JSON.stringify(report)).not.toContain('SECRET');
  // `Error #418` stays because a cut starts only at a "?" or "#" that follows a path; the last dot
  // goes with the fragment. Arrays must match in length, so the other three breadcrumbs are gone.
  expect(report).toMatchObject({
    contexts: { device: { model: 'Pixel' } },
    exception: { values: [{ type: 'Error', value: 'Error #418 at https://a.pl/x and /y' }] },
    breadcrumbs: [{ data: { method: 'POST', status_code: 500, url: 'https://a.pl/api/v1/x' } }],
  });
  expect(reportPrivacy.beforeBreadcrumb({ category: 'console', message: 'SECRET' })).toBeNull();
});
