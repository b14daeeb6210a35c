import type { PasswordHash } from './PasswordHash';
import type { User } from './User';

export interface Account {
  readonly id: number;
  /**
   * The stored profile. A feature writes its facts straight into it (a new badge, a favourite);
   * what has to be worked out at every answer is a share of `DemoService.shareInUser`.
   */
  readonly user: User;
  password: PasswordHash;
  /** The person whose diet this one shares; always mutual. */
  partner: Account | null;
  /** What signing in leads to; anything but "ok" marks the login of a bought service. */
  signInStatus: 'ok' | 'service_register_required' | 'service_registered_login';
  /** Closed and replaced accounts are found no more and their tokens are void. */
  closed: boolean;
  /** Where single features start for this person, by the name they keep their state under. */
  readonly startingState: Readonly<Record<string, object>>;
}
