import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { Comment, CommunityStart, CommunityState, Post } from './CommunityState';
import { newKey } from './newKey';
import { startedPost } from './startedPost';

export interface Published {
  post: Post;
  author: Account;
}

/**
 * What all accounts share. Each account keeps its own posts and follows, so whoever closes it
 * takes them along.
 */
export class Community {
  readonly stateOf: (account: Account) => CommunityState;
  private readonly keys = new Map<Account, string>();
  private readonly people = new Map<string, Account>();

  constructor(private readonly service: DemoService) {
    this.stateOf = service.keep<CommunityState>('social', (account) => this.startOf(account));
  }

  now(): number {
    return this.service.clock.now().getTime();
  }

  keyOf(account: Account): string {
    let key = this.keys.get(account);
    if (!key) {
      key = newKey();
      this.keys.set(account, key);
      this.people.set(key, account);
    }
    return key;
  }

  /** Nobody once the account is closed. */
  find(key: string): Account | undefined {
    const account = this.people.get(key);
    return account?.closed ? undefined : account;
  }

  /** Those of the keys whose people are still there. */
  present(keys: string[]): Account[] {
    return keys.flatMap((key) => this.find(key) ?? []);
  }

  members(): Account[] {
    return this.service.accounts.open().filter(({ user }) => user.social);
  }

  /** The member's account; anybody else ends the request. */
  member(key: string): Account {
    const account = this.find(key);
    return account?.user.social ? account : fail(errorCodes.notFound, 'Nie ma takiego profilu.');
  }

  /** Every published post, the newest first. */
  published(): Published[] {
    return this.everPublished().filter(({ post }) => !post.removed);
  }

  /** Names the newest post; removing it doesn't bring an older name back. */
  marker(): string | undefined {
    return this.everPublished()[0]?.post.key;
  }

  /** What was published after the post of that key, be it removed since. */
  newerThan(key: string): Set<Post> {
    const posts = this.everPublished().map(({ post }) => post);
    const place = posts.findIndex((post) => post.key === key);
    return new Set(posts.slice(0, Math.max(0, place)));
  }

  /** Published posts and the reader's own drafts. */
  post(key: string, reader: Account): Published {
    const found = this.allPosts().find(({ post }) => post.key === key && !post.removed);
    return found && (found.post.publishedAt !== null || found.author === reader)
      ? found
      : fail(errorCodes.notFound, 'Tego wpisu już nie ma.');
  }

  ownPost(key: string, account: Account): Post {
    const { post, author } = this.post(key, account);
    return author === account ? post : fail(errorCodes.refused, 'To nie jest Twój wpis.');
  }

  comments(post: Post): Comment[] {
    return post.comments.filter(({ author }) => this.find(author));
  }

  comment(key: string, reader: Account): { comment: Comment; post: Post } {
    for (const { post, author } of this.allPosts()) {
      const comment = this.comments(post).find((other) => other.key === key);
      const isOpen = !post.removed && (post.publishedAt !== null || author === reader);
      if (comment && isOpen) return { comment, post };
    }
    return fail(errorCodes.notFound, 'Tego komentarza już nie ma.');
  }

  /** When it was published; what was published before it, or in the same moment, comes later. */
  private everPublished(): Published[] {
    return this.allPosts()
      .filter(({ post }) => post.publishedAt !== null)
      .sort((one, other) => other.post.publishedAt! - one.post.publishedAt!);
  }

  private allPosts(): Published[] {
    return this.service.accounts
      .open()
      .flatMap((author) => this.stateOf(author).posts.map((post) => ({ post, author })))
      .reverse();
  }

  private startOf(account: Account): CommunityState {
    const { demoFollows = [], demoPosts = [] } = (account.startingState.social ??
      {}) as CommunityStart;
    const keys = new Map<string, string>();
    const keyOfLogin = (login: string) => {
      const person = keys.has(login) || this.service.accounts.find(login);
      if (!person) throw new Error(`The community knows nobody called "${login}".`);
      if (person !== true) keys.set(login, this.keyOf(person));
      return keys.get(login)!;
    };
    return {
      key: this.keyOf(account),
      follows: demoFollows.map(keyOfLogin),
      posts: demoPosts
        .map((start) => startedPost(start, this.now(), keyOfLogin))
        .sort((one, other) => one.createdAt - other.createdAt),
      reports: [],
    };
  }
}
