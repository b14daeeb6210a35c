/*
 * Shapes people, posts, comments and likes into the answers that one reader gets. `Community`
 * finds the data and leaves out closed accounts; the view adds what depends on the reader, such as
 * own posts, likes and follows, and makes full addresses from the request's URL. Posts, comments
 * and rows of people take their person's details from `person`, so a setting that hides something
 * works in each of them. `pageOf` cuts long lists into pages.
 */
import { differenceInYears, format } from 'date-fns';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { Community, Published } from './Community';
import type { Comment, Media } from './CommunityState';
import type { MemberSettings } from './MemberSettings';

const PAGE = 10;
/** How many people the summary of likes shows. */
const SHOWN_LIKES = 3;

/**
 * The community as one reader gets it. All that is said of a person goes through `person`, which
 * leaves out what they don't show.
 */
export class CommunityView {
  private readonly reader: Account;
  private readonly address: string;

  constructor(
    private readonly community: Community,
    call: SignedInCall,
  ) {
    this.reader = call.account;
    this.address = call.request.url;
  }

  /**
   * The settings can be given instead of the account's own. Without any, just the login is told:
   * the other fields are null and the avatar is ''.
   */
  person(account: Account, shows = account.user.social as MemberSettings | null) {
    const { user } = account;
    const fullName = `${user.personal.name} ${user.personal.surname}`.trim();
    // Full years by the service's clock, not the machine's, so a test that moves the clock gets a
    // matching age.
    const age = user.birthday && differenceInYears(this.community.now(), new Date(user.birthday));
    return {
      // Without a profile there is nothing to open.
      public_key: shows ? this.community.keyOf(account) : null,
      login: user.user_display,
      name: (shows?.perm_name && fullName) || null,
      avatar: shows?.perm_avatar ? this.complete(user.profile.user_avatar) : '',
      gender: (shows?.perm_gender && user.gender) || null,
      age: (shows?.perm_age && age) || null,
      weight: (shows?.perm_weight && Number(user.weight)) || null,
      address_city: (shows?.perm_address_city && shows.address_city) || null,
    };
  }

  /** A person in a list. */
  profileRow(account: Account) {
    // The weight is taken out here, even if the person shows it.
    const { weight: _, ...person } = this.person(account);
    return {
      ...person,
      my_buddy: this.isFollowed(account),
      me: account === this.reader,
    };
  }

  isFollowed(account: Account): boolean {
    return this.community.stateOf(this.reader).follows.includes(this.community.keyOf(account));
  }

  post({ post, author }: Published) {
    const isOwn = author === this.reader;
    const { login, name, avatar, gender, address_city, public_key } = this.person(author);
    return {
      post_public_key: post.key,
      post_text: post.text,
      ...this.postLikes(post.likes),
      post_comments: this.community.comments(post).length,
      post_publish_date: timestamp(post.publishedAt ?? post.createdAt),
      share_url: new URL(`/spolecznosc/${post.key}`, this.address).href,
      media: post.media.map((media) => this.media(media)),
      poster: { login, name, avatar, gender, address_city, public_key },
      can: { edit: isOwn, remove: isOwn },
    };
  }

  media({ key, type, mime, path, still }: Media) {
    return {
      media_public_key: key,
      media_type: type,
      media_url: this.complete(path),
      media_thumb_url: this.complete(still),
      media_mime: mime,
    };
  }

  postLikes(keys: string[]) {
    const likers = this.likers(keys);
    // `i_liked` relies on `likers` putting the reader first. Without likes the first is undefined,
    // which is no reader.
    return {
      post_likes: likers.length,
      i_liked: likers[0] === this.reader,
      like_info: likers.slice(0, SHOWN_LIKES).map((account) => {
        const { avatar, name, login } = this.person(account);
        return { avatar, me: account === this.reader, name, login };
      }),
    };
  }

  /** The reader first, then the latest. */
  likers(keys: string[]): Account[] {
    // Keys are stored with the latest last. `present` gives a new array, so reversing it leaves
    // the stored likes alone. Likes by A, the reader and B come out as the reader, B, A.
    const likers = this.community.present(keys).reverse();
    return likers.includes(this.reader)
      ? [this.reader, ...likers.filter((account) => account !== this.reader)]
      : likers;
  }

  comment(comment: Comment) {
    // Holds for comments that came through `Community.comments` or `Community.comment`, which pass
    // over authors whose accounts are closed.
    const author = this.community.find(comment.author)!;
    const isOwn = author === this.reader;
    const { login, name, avatar, gender, public_key } = this.person(author);
    return {
      comment_public_key: comment.key,
      comment_poster: { login, name, avatar, gender, public_key, is_guest: public_key === null },
      comment_date: timestamp(comment.writtenAt),
      comment_text: comment.text,
      comment_edited: comment.editedAt === null ? 0 : 1,
      comment_edited_date: comment.editedAt === null ? null : timestamp(comment.editedAt),
      ...this.commentLikes(comment.likes),
      can: { edit: isOwn, remove: isOwn },
    };
  }

  commentLikes(keys: string[]) {
    // Only the number and the reader's presence matter here, so the order is left as stored.
    const likers = this.community.present(keys);
    return { comment_likes: likers.length, i_liked: likers.includes(this.reader) };
  }

  private complete(path: string): string {
    // An empty path stays empty; resolved against the address it would become the address of the
    // request itself.
    return path && new URL(path, this.address).href;
  }
}

/** One page of a list, from 1. */
export function pageOf<Item, Row>(list: Item[], asked: string, describe: (item: Item) => Row) {
  // Text that is no number gives 1, as do 0 and negative numbers; "2.7" gives 2. Page 2 holds the
  // items at indexes 10 to 19, and `more` is true from 21 items on. A page past the end is empty.
  const page = Math.max(1, Math.floor(Number(asked)) || 1);
  return {
    items: list.slice((page - 1) * PAGE, page * PAGE).map((item) => describe(item)),
    page,
    more: list.length > page * PAGE,
  };
}

/**
 * date-fns writes the time in the time zone of the running process, and the text doesn't name the
 * zone.
 */
const timestamp = (time: number) => format(time, 'yyyy-MM-dd HH:mm:ss');
