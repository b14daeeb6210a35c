/*
 * Serves profiles, saves what their owners show, and keeps track of who follows whom. A profile is
 * put together from the member's settings as the caller may see them, a CommunityView, the follow
 * counts and the challenges kept by another feature. Following is stored on one side only, as keys
 * in the follower's state, and the followers of a person are worked out from there.
 */
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { ChallengesState } from '../challenges/ChallengesState';
import { describeChallenges } from '../challenges/describeChallenges';
import type { Community } from './Community';
import { CommunityView, pageOf } from './CommunityView';
import { favoriteArticles } from './favoriteArticles';
import { flipKey } from './flipKey';
import { settingsOf } from './readMembers';
import { summarizeChallenges } from './summarizeChallenges';
import { type MemberSettings, memberSettings } from './MemberSettings';

/** Profiles, what their owners show of themselves, and who follows whom. */
export function registerProfiles(service: DemoService, community: Community): void {
  const { api, clock } = service;
  // Reads the state kept under the name "challenges" and describes it as of the clock's present
  // time, so the result isn't stored.
  const challengesOf = (account: Account) => {
    const { challenges } = service.keptBy<ChallengesState>('challenges', account);
    return describeChallenges(challenges, clock.timestamp()).all;
  };

  // flipKey adds new keys at the end, so reversing puts the person followed last at the top.
  const followed = (account: Account) =>
    community.present(community.stateOf(account).follows).reverse();
  // Goes through all members and looks for the key in their lists. This costs more as members
  // grow, but there is no second list that could disagree with the first.
  const followers = (account: Account) => {
    const key = community.keyOf(account);
    return community
      .members()
      .filter((member) => community.stateOf(member).follows.includes(key))
      .reverse();
  };
  // Counts the same lists that the routes below page through, so the numbers and the lists agree.
  const counts = (account: Account) => ({
    buddy_count: followed(account).length,
    buddy_watching_me_count: followers(account).length,
  });

  // Registering and saving later are the same step. The settings are replaced as a whole, so a
  // switch left out becomes false instead of keeping its old value; if reading fails, the old
  // settings stay.
  const saveSettings = async (call: SignedInCall) => {
    call.account.user.social = await call.read(memberSettings);
    return { social: call.account.user.social };
  };
  api.post('/social/profile/register', saveSettings);
  api.post('/social/profile', saveSettings);

  /** What members hide, they hide from others: on their own profile they see all of it. */
  const settingsFor = (call: SignedInCall, member: Account): MemberSettings => {
    // Expects a member who has settings. An owner who hides their age still gets perm_age true
    // here, because settingsOf hides nothing unless told to; a city of null becomes an empty
    // string.
    const settings = member.user.social as MemberSettings;
    return member === call.account ? settingsOf(settings.address_city ?? '') : settings;
  };

  const describe = (call: SignedInCall, member: Account) => {
    const view = new CommunityView(community, call);
    const shows = settingsFor(call, member);
    // The key is taken out of the person because the answer gives it under social, as
    // profile_public_key.
    const { public_key, ...person } = view.person(member, shows);
    return {
      profile: {
        ...person,
        perm: {
          badges: Number(shows.perm_badges),
          challenges: Number(shows.perm_challenges),
          favorite_articles: Number(shows.perm_favorite_articles),
        },
      },
      social: {
        profile_public_key: public_key,
        me: member === call.account,
        my_buddy: view.isFollowed(member),
        ...counts(member),
        post_count: community.published().filter(({ author }) => author === member).length,
        user: {
          profile: { badges: shows.perm_badges ? service.userOf(member).profile.badges : [] },
        },
      },
      challenges: summarizeChallenges(shows.perm_challenges ? challengesOf(member) : []),
    };
  };

  api.get('/social/profile', (call) =>
    describe(call, community.member(community.keyOf(call.account))),
  );
  api.get('/social/profile/:key', (call) => describe(call, community.member(call.param('key'))));

  api.post('/social/profile/buddy/:key/toggle', (call) => {
    const member = community.member(call.param('key'));
    if (member === call.account) {
      return fail(errorCodes.refused, 'Nie możesz obserwować własnego profilu.');
    }
    const state = community.stateOf(call.account);
    // Changes only the caller's list. The counts in the answer are the other member's, worked out
    // afterwards, so they already include the change.
    state.follows = flipKey(state.follows, community.keyOf(member));
    return {
      my_buddy: new CommunityView(community, call).isFollowed(member),
      ...counts(member),
    };
  });

  // One handler serves both directions. "as const" keeps each path and its function together as a
  // typed pair.
  for (const [path, list] of [
    ['buddy', followed],
    ['buddy/watching', followers],
  ] as const) {
    api.get(`/social/profile/:key/${path}/profiles/:page`, (call) => {
      const view = new CommunityView(community, call);
      return {
        profiles: pageOf(list(community.member(call.param('key'))), call.param('page'), (account) =>
          view.profileRow(account),
        ),
      };
    });
  }

  api.get('/social/profile/:key/favorite/articles/:page', (call) => {
    const member = community.member(call.param('key'));
    // Hidden articles give an empty page, not a refusal, while owners see their own because
    // settingsFor shows them everything.
    const isShown = settingsFor(call, member).perm_favorite_articles;
    const articles = isShown ? favoriteArticles(member.user, call.request.url) : [];
    return { articles: pageOf(articles, call.param('page'), (article) => article) };
  });
}
