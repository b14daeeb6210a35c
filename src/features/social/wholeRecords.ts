import { asFlag, asList, asNumber } from '@/core/api/asSent';
import { wholeChallenges } from '@/features/challenges/wholeChallenges';
import type {
  CommentRecord,
  MediaRecord,
  Page,
  PostRecord,
  ProfileRecord,
  ProfileRow,
  Rights,
} from './records';

/**
 * The service leaves out what is empty and sends some figures as texts. Its records are made whole here,
 * as they arrive, so that no screen has to ask. One without its key can't be opened, liked or removed: it
 * is left out alone.
 */

type Sent<Item> = readonly Partial<Item>[] | undefined;

const wholeRights = (sent: Partial<Rights> = {}): Rights => ({
  edit: asFlag(sent.edit),
  remove: asFlag(sent.remove),
});

const wholeMedia = (sent: Sent<MediaRecord>) =>
  asList(sent as MediaRecord[], (item) => item.media_public_key && item.media_url);

/** With every field: laid over an older record, a missing `media` would leave a removed photo there. */
export const wholePost = (sent: Partial<PostRecord> & { post_public_key: string }): PostRecord => ({
  ...sent,
  post_text: sent.post_text ?? '',
  post_likes: asNumber(sent.post_likes, 0),
  i_liked: asFlag(sent.i_liked),
  post_comments: asNumber(sent.post_comments, 0),
  like_info: asList(sent.like_info),
  share_url: sent.share_url ?? '',
  media: wholeMedia(sent.media),
  poster: sent.poster ?? {},
  can: wholeRights(sent.can),
});

export const wholePosts = (sent: Sent<PostRecord>): PostRecord[] =>
  asList(sent as PostRecord[], (post) => post.post_public_key).map(wholePost);

export const wholeComments = (sent: Sent<CommentRecord>): CommentRecord[] =>
  asList(sent as CommentRecord[], (comment) => comment.comment_public_key).map((comment) => ({
    ...comment,
    comment_poster: comment.comment_poster ?? {},
    comment_text: comment.comment_text ?? '',
    comment_edited: asNumber(comment.comment_edited),
    comment_likes: asNumber(comment.comment_likes, 0),
    i_liked: asFlag(comment.i_liked),
    can: wholeRights(comment.can),
  }));

/** Somebody may have no key: there is no profile to open then. */
export const wholePeople = (sent: Sent<ProfileRow>): ProfileRow[] =>
  asList(sent as ProfileRow[], (person) => person.name || person.login).map((person) => ({
    ...person,
    age: asNumber(person.age),
    my_buddy: asFlag(person.my_buddy),
    me: asFlag(person.me),
  }));

/** A page of a list as the service sends it. */
export type SentPage<Item> = { items?: Partial<Item>[]; more?: unknown };

export const wholePage = <Item>(
  sent: SentPage<Item> | undefined,
  whole: (items: Sent<Item>) => Item[],
): Page<Item> => ({ items: whole(sent?.items), hasMore: asFlag(sent?.more) });

/** The profile's record as the service sends it: badges and counts lie deeper. */
export type SentProfile = {
  profile?: Partial<Omit<ProfileRecord['profile'], 'perm'>> & {
    perm?: Partial<ProfileRecord['profile']['perm']>;
  };
  social?: Partial<ProfileRecord['social']> & {
    user?: { profile?: { badges?: ProfileRecord['social']['badges'] } };
  };
  challenges?: {
    active?: ProfileRecord['challenges']['active'];
    lastFinished?: ProfileRecord['challenges']['lastFinished'];
    stats?: Partial<ProfileRecord['challenges']>;
  };
};

/** `askedFor`: the key whose profile it is, nothing for the member's own. */
export function wholeProfile(sent: SentProfile, askedFor: string | undefined): ProfileRecord {
  const { profile = {}, social = {}, challenges: { active, lastFinished, stats = {} } = {} } = sent;
  const key = social.profile_public_key ?? askedFor;
  if (!key || !(profile.name || profile.login)) throw new Error('An answer without its profile');
  return {
    profile: {
      ...profile,
      login: profile.login ?? '',
      age: asNumber(profile.age),
      weight: asNumber(profile.weight),
      perm: {
        badges: asNumber(profile.perm?.badges, 0),
        challenges: asNumber(profile.perm?.challenges, 0),
        favorite_articles: asNumber(profile.perm?.favorite_articles, 0),
      },
    },
    social: {
      profile_public_key: key,
      me: social.me === undefined ? !askedFor : asFlag(social.me),
      my_buddy: asFlag(social.my_buddy),
      buddy_count: asNumber(social.buddy_count, 0),
      buddy_watching_me_count: asNumber(social.buddy_watching_me_count, 0),
      post_count: asNumber(social.post_count, 0),
      badges: asList(social.user?.profile?.badges, ({ type }) => type),
    },
    challenges: {
      active: wholeChallenges(active),
      lastFinished: wholeChallenges([lastFinished])[0],
      finished: asNumber(stats.finished, 0),
      failed: asNumber(stats.failed, 0),
      mostFrequentlyUndertaken: stats.mostFrequentlyUndertaken,
    },
  };
}
