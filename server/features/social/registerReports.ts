/*
 * Takes complaints about comments, posts and people, and keeps them in the state of whoever
 * complains. One function builds the three handlers, which differ only in the type they store and
 * the lookup they use.
 */
import * as v from 'valibot';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import type { Community } from './Community';
import type { Report } from './CommunityState';

/**
 * The reason is a whole number from 0 to 4, so 2 passes, but 2.5 and 5 don't. The explanation may
 * be left out.
 */
const Reasons = v.object({
  reason: v.pipe(v.number('Podaj powód zgłoszenia'), v.integer(), v.minValue(0), v.maxValue(4)),
  explained: v.optional(
    v.pipe(v.string(), v.maxLength(8192, 'Maksymalna długość opisu to 8192 znaki.')),
    '',
  ),
});

/** Complaints about posts, comments and people. */
export function registerReports({ api }: DemoService, community: Community): void {
  const receive =
    (type: Report['type'], mustExist: (key: string, call: SignedInCall) => unknown) =>
    async (call: SignedInCall) => {
      const key = call.param('key');
      // The result is ignored: the lookup matters only because it can fail, which ends the call
      // before the body is read.
      mustExist(key, call);
      const report = { type, key, ...(await call.read(Reasons)) };
      const state = community.stateOf(call.account);
      // Whoever reports a thing again has more to say about it, or got no answer.
      state.reports = [
        ...state.reports.filter((other) => other.type !== type || other.key !== key),
        report,
      ];
    };

  api.post(
    '/social/post/comment/:key/report',
    receive('comment', (key, { account }) => community.comment(key, account)),
  );
  api.post(
    '/social/post/:key/report',
    receive('post', (key, { account }) => community.post(key, account)),
  );
  api.post(
    '/social/profile/:key/report',
    receive('profile', (key) => community.member(key)),
  );
}
