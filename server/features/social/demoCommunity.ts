import type { AccountDescription } from '../../core/AccountDescription';
import type { CommunityStart } from './CommunityState';
import { followedBy } from './interests';
import { readMembers } from './readMembers';
import { readPosts } from './readPosts';

const posts = readPosts();

/** The members whom nobody signs in as; more of them are among the demo's people. */
export const demoMembers: (AccountDescription & { password: string })[] = readMembers().map(
  ({ circles: _, ...member }) => ({
    ...member,
    state: { ...member.state, social: demoStart(member.login) },
  }),
);

/** What a person of the demo has written so far, and whom they follow. */
export function demoStart(login: string): CommunityStart {
  return {
    demoFollows: followedBy(login),
    demoPosts: posts.filter(({ author }) => author === login),
  };
}
